import { say, type Words } from '../kit/recipe'

/** A rich text on parchment. What stands in square brackets is green. */
export function rich(size: number, { zh, tw, en }: Words): Words {
  const span = (color: string, text: string) => `<span style='fontSize:${size};color:${color}'>${text}</span>`
  const write = (text: string) =>
    text
      .split(/[[\]]/)
      .map((part, place) => span(place % 2 ? '#3c8f24' : '#745246', part))
      .join('')
  return say(write(zh), write(tw), write(en))
}
