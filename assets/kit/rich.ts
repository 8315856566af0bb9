import { say, type Words } from './recipe'

/** A rich text in one style: a number of "config_color" and the size of its letters. */
export function styled(color: number, size: number, { zh, tw, en }: Words): Words {
  const span = (text: string) => `<span style='c${color}#${size}'>${text}</span>`
  return say(span(zh), span(tw), span(en))
}
