const ICONS = 9
/** Where the caught animal stands, seen from the start. */
const ANIMAL_Y = 60

/** Springs up in a fan, hangs, and flies off. The game aims the last two steps at the counter. */
function flight(icon: number) {
  const turn = ((icon - 4) * Math.PI) / 9
  const reach = icon % 2 ? 130 : 90
  const [x, y] = [Math.round(reach * Math.sin(turn)), Math.round(ANIMAL_Y - reach * Math.cos(turn))]
  return [
    { duration: 0, props: { x: 0, y: ANIMAL_Y, scaleX: 0.4, scaleY: 0.4, alpha: 1 } },
    { duration: 150, props: { x, y, scaleX: 1.4, scaleY: 1.4 } },
    { duration: 120 + 30 * icon, props: { x: x * 1.15, y: y + 14 } },
    { duration: 300, props: { scaleX: 1, scaleY: 1 } },
    { duration: 80, props: { alpha: 0 } },
  ]
}

export default Object.fromEntries(Array.from({ length: ICONS }, (_, i) => [`hunting_drop_label_list${i}`, flight(i)]))
