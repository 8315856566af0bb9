import { expect, test } from 'vitest'
import { goToDay, serverDay } from '../../server/rules/schedule/days'
import {
  Button,
  type Cell,
  Label,
  List,
  type Picture,
  type Progress,
  RichText,
  Skeleton,
  stage,
  type UiNode,
} from '../engine'
import type { Openable } from '../ui/base/Openable'
import { GridObjectBase } from '../ui/widgets/cells/GridObjectBase'
import { dayOfScreen, listPlayScreens } from './openings'
import { shownBelow, upFrom } from './shown'
import { game, live, logIn, logOut, show, useGame } from './test-game'

useGame()

/** In which a row's pictures and figures have arrived. */
const DRAWN = 100
/** So many kinds of rows of one list are drawn after each other. Rows of one kind differ only in the rest of `lookOf`. */
const KINDS = 8
const LOOK_OF_KIND = 7
const PATIENCE = 600_000

function isHeard(button: Button): boolean {
  if (button.hears('press')) return true
  for (const node of upFrom(button)) {
    if ('scene_name' in node) return false
    const list = node.parent
    // The rows of a list always hear taps. Not every list does something with them.
    if (node.hears('tap') && !(list instanceof List && !list.select)) return true
  }
  return false
}

const takesTouch = (button: Button) => !button.disabled && [...upFrom(button)].every(({ touch }) => touch !== 'none')

/** The one cell that shows what its dialog tells about. */
const isSubject = ({ parent }: UiNode) =>
  parent instanceof GridObjectBase && ![...upFrom(parent)].some(above => above instanceof List)

const findSilentButtons = (key: string) =>
  [...shownBelow(stage, key)].filter(
    node => node instanceof Button && takesTouch(node) && !isHeard(node) && !isSubject(node),
  ) as Button[]

/** All that a row shows, part by part, but for times, which go on. */
function lookOf(cell: UiNode): string[] {
  const parts: string[] = []
  const add = (node: UiNode, place: string): boolean => {
    const { skin } = node as Picture
    const text = node instanceof RichText ? node.markup : node instanceof Label ? node.text : ''
    const own = [skin, text.replace(/\d+(:\d\d)+/g, 'time'), (node as Progress).value]
    const at = parts.length
    const isShown = node.children.filter(child => [...shownBelow(child)].length && add(child, `${place}/${child.name}`))
    if (!skin && !text && !(node instanceof Skeleton) && !isShown.length && !node.hears('tap')) return false
    const { x, y, scaleX, scaleY, alpha, gray, touch } = node
    const color = node instanceof Label && text ? node.color : ''
    const look = [place, color, scaleX, scaleY, alpha, gray, touch, ...(node === cell ? [] : [x, y]), ...own]
    parts.splice(at, 0, look.join(' ').replace(/_\d+\b/g, ''))
    return true
  }
  add(cell, '')
  return parts
}

/** A cell that has shown nothing yet. */
function newCell(list: List): Cell {
  const { render, cell } = list
  list.render = null
  list.cell = cell
  list.refresh()
  list.render = render
  return list.cellAt(list.first)!
}

async function draw(list: List, cell: Cell, index: number): Promise<string[]> {
  Object.assign(cell, { index, item: list.items[index], visible: true })
  list.render!.run(cell, index)
  await live(DRAWN)
  return lookOf(cell)
}

/** What rows show only because their cell has shown another one before. */
async function findLeftovers(list: List): Promise<string[]> {
  const looks = new Map<string, [index: number, look: string[]]>()
  for (const index of list.items.keys()) {
    if (looks.size === KINDS || !(index in list.items)) continue
    const look = await draw(list, newCell(list), index)
    const kind = look.map(part => part.split(' ', LOOK_OF_KIND).join(' ')).join()
    if (!looks.has(kind)) looks.set(kind, [index, look])
  }
  const faults: string[] = []
  for (const [index, look] of looks.values()) {
    for (const [before] of looks.values()) {
      if (before === index) continue
      const cell = newCell(list)
      await draw(list, cell, before)
      const used = await draw(list, cell, index)
      const part = used.find(line => !look.includes(line)) ?? look.find(line => !used.includes(line))
      if (part) faults.push(`row ${index} after row ${before}: ${part}`)
    }
  }
  return faults
}

test(
  'every button that gives way does something, and no row of a list keeps anything of the one that its cell showed before',
  async () => {
    await logIn('rich')
    const faults = new Set<string>()
    const known = new Set<string>()
    for (const key of listPlayScreens().sort((a, b) => dayOfScreen(a) - dayOfScreen(b))) {
      if (dayOfScreen(key) > serverDay(game)) {
        await logOut()
        goToDay(game, dayOfScreen(key))
        await logIn('rich')
      }
      await show(key)
      for (const { name, skin } of findSilentButtons(key)) faults.add(`${key}: ${name || skin} does nothing`)
      for (const list of [...shownBelow(stage)].filter(node => node instanceof List)) {
        const name = `${(list.view as Openable | null)?.scene_name} ${list.name}`
        if (known.has(name) || list.destroyed || !list.render || !list.items.length) continue
        known.add(name)
        for (const fault of await findLeftovers(list)) faults.add(`${name}, ${fault}`)
      }
    }
    expect([...faults]).toEqual([])
  },
  PATIENCE,
)
