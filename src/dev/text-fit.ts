import { Label, List, Panel, Picture, RichText, stage, type UiNode } from '../engine'
import { open_views } from '../ui/base/LiveViews'
import { shownBelow, upFrom } from './shown'

/** Units by which letters may stand out without anybody seeing it. */
const SLACK = 3
/** The share of a line's height that is empty above its letters, and below. */
const LINE_MARGIN = 0.15
const SHARE = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 }
/** Their numbers leave the screen with them. */
const RACERS = 'box_racers'

type Text = Label | RichText
interface Area {
  left: number
  top: number
  right: number
  bottom: number
}

function areaOf(node: UiNode, x = 0, y = 0, width = node.width, height = node.height): Area {
  const [a, b] = [node.toStage(x, y), node.toStage(x + width, y + height)]
  return { left: Math.min(a.x, b.x), top: Math.min(a.y, b.y), right: Math.max(a.x, b.x), bottom: Math.max(a.y, b.y) }
}

const sizeOf = (text: Text) =>
  text instanceof Label
    ? { width: text.textWidth, height: text.textHeight, line: text.size * 1.2 }
    : { width: text.contentWidth, height: text.contentHeight, line: Math.min(text.contentHeight, 40) }

/** Where the letters stand on the stage, less the slack. */
function lettersOf(text: Text): Area {
  const { width, height, line } = sizeOf(text)
  const margin = SLACK + line * LINE_MARGIN
  const x = (text.width - width) * SHARE[text.align] + SLACK
  const y = (text.height - height) * SHARE[text.valign] + margin
  return areaOf(text, x, y, Math.max(0, width - 2 * SLACK), Math.max(0, height - 2 * margin))
}

const leavesAcross = (inner: Area, outer: Area) => inner.left < outer.left || inner.right > outer.right
const leavesDown = (inner: Area, outer: Area) => inner.top < outer.top || inner.bottom > outer.bottom
const meets = (a: Area, b: Area) => a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom

function holdsMiddle(outer: Area, { left, top, right, bottom }: Area): boolean {
  const [x, y] = [(left + right) / 2, (top + bottom) / 2]
  return x > outer.left && x < outer.right && y > outer.top && y < outer.bottom
}

function leavesBox(text: Text): boolean {
  const { width, height, line } = sizeOf(text)
  const scrolls = text instanceof Label && text.overflow === 'scroll'
  // A box without a size only places its text, and so does one lower than a single line.
  const is_too_high = text.height > 0 && !scrolls && height > Math.max(text.height, line) + line / 2
  return (text.width > 0 && width > text.width + 2 * SLACK) || is_too_high
}

function breaksWord(text: Text): boolean {
  if (!(text instanceof Label)) return false
  const { lines } = text as unknown as { lines: string[] }
  const joints = lines.slice(1).map((line, i) => `${lines[i]!.slice(-1)}${line.slice(0, 1)}`)
  return joints.some((joint, i) => /^[a-z]{2}$/i.test(joint) && text.text.includes(`${lines[i]}${lines[i + 1]}`))
}

/** What is wrong with a text, given the stretched pictures that were drawn before it. */
function faultOf(text: Text, plates: Picture[]): string | undefined {
  const letters = lettersOf(text)
  let [moves_across, moves_down] = [false, false]
  let scroller: UiNode = stage
  for (const node of upFrom(text.parent)) {
    if (node.name === RACERS) return
    const direction = node instanceof List || node instanceof Panel ? node.direction : 'none'
    moves_across ||= direction === 'x' || direction === 'both'
    moves_down ||= direction === 'y' || direction === 'both'
    if (direction !== 'none' && scroller === stage) scroller = node
    if (!node.clip && node !== stage) continue
    const { clip } = node
    const room = typeof clip === 'object' ? areaOf(node, clip.x, clip.y, clip.width, clip.height) : areaOf(node)
    if (node !== stage && !meets(letters, room)) return
    if ((!moves_across && leavesAcross(letters, room)) || (!moves_down && leavesDown(letters, room))) {
      return node === stage ? 'leaves the screen' : 'is cut'
    }
  }
  if (leavesBox(text)) return 'leaves its box'
  if (breaksWord(text)) return 'breaks within a word'
  const plate = plates.findLast(one => scroller.contains(one) && holdsMiddle(areaOf(one), letters))
  if (!plate) return
  const room = areaOf(plate)
  // A rich text without a height has no box that it could leave.
  const leaves = leavesAcross(letters, room) || (text instanceof RichText && leavesDown(letters, room))
  return leaves ? `leaves its plate ${plate.skin}` : undefined
}

/** The texts of the open screens that are cut, or that leave their box, their plate or the screen. */
export function findUnfitTexts(key: string): string[] {
  const faults = new Set<string>()
  for (const view of open_views) {
    const plates: Picture[] = []
    for (const node of shownBelow(view, key)) {
      if (node instanceof Picture && node.slice) plates.push(node)
      if (!(node instanceof Label || node instanceof RichText)) continue
      const words = node instanceof Label ? node.text : node.markup.replace(/<[^>]*>/g, '')
      const fault = words.trim() && faultOf(node, plates)
      if (fault) faults.add(`the text "${words.slice(0, 50)}"${node.name && ` in ${node.name}`}, which ${fault}`)
    }
  }
  return [...faults]
}
