/** Columns stand side by side from 1 to 10, the last one is 0. */
const columns = Array.from({ length: 11 }, (_, column) => (column || 11) - 6)

/** Small amounts drop few things: [below this amount, at most so many]. */
const money: [limit: number, models: number][] = [
  [10, 1],
  [50, 2],
  [500, 3],
  [5000, 4],
]

export default {
  each_skin_num_max_pos: {
    jb: money,
    exp: money,
    w1: [[99, 1]],
    w2: [[99, 1]],
    w3: [[99, 1]],
    w4: [[99, 1]],
  } as Record<string, [number, number][]>,
  item_id_map: { 3009: 'w1', 3008: 'w2' } as Record<number, string>,
  rand_delay: 150,
  force_hide_delay: 1800,
  /** Three steps, so that the numbers of neighbours don't cover each other. */
  fly_word_pos_src: columns.map(place => [375 + 54 * place, 160 - 38 * ((place + 6) % 3)]),
  /** Pops up, hangs a moment and fades. */
  drop_label_list: [
    { duration: 0, props: { scaleX: 0.5, scaleY: 0.5, alpha: 0.4, y: 0 } },
    { duration: 110, props: { scaleX: 1.05, scaleY: 1.05, alpha: 1, y: -34 } },
    { duration: 60, props: { scaleX: 0.9, scaleY: 0.9, y: -40 } },
    { duration: 300, props: { y: -58 } },
    { duration: 200, props: { y: -84, alpha: 0 } },
  ],
  max_delay: 120,
}
