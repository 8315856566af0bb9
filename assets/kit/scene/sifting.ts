import type { Scene } from '../recipe'
import { button } from './buttons'
import { node, type Place, picture, some } from './node'
import { text } from './text'

const BAR_HEIGHT = 52
const FILTER = { width: 188, pitch: 198 }
const OPTION = { width: 168, height: 48, space: 8 }
const MARGIN = 10
/** A drop-down with more options has two columns. */
const ONE_COLUMN = 6
/** Large enough to lie behind any screen, wherever the bar stands. */
const BACKDROP = { x: -2000, y: -2000, width: 4000, height: 4000 }

const NAMES = [
  { opener: 'btn_sift', backdrop: 'sift_bg1', sheet: 'img_sift_list', list: 'sift_list' },
  { opener: 'btn_sort', backdrop: 'sift_bg2', sheet: 'img_sift_list_2', list: 'sift_list_2' },
] as const

interface SiftLook {
  /** How many options each of the two filters has. */
  options: readonly [number, number]
  opens?: 'up' | 'down'
  paged?: boolean
}

const filterButton = (index: number, opens: 'up' | 'down'): Scene => ({
  ...button(
    { var: NAMES[index]!.opener, x: FILTER.pitch * index, width: FILTER.width, height: BAR_HEIGHT },
    { color: 'wood', size: 'small' },
  ),
  children: [
    text.onWood('', { name: 'text', x: 12, width: FILTER.width - 50, height: BAR_HEIGHT - 6, size: 22 }),
    picture(`rsl_img/arrow_${opens}.png`, { x: FILTER.width - 38, y: 11, width: 24, height: 24 }),
  ],
})

function dropDown(index: number, count: number, opens: 'up' | 'down', bar_width: number): Scene[] {
  const names = NAMES[index]!
  const columns = count > ONE_COLUMN ? 2 : 1
  const span = (cells: number, size: number) => cells * (size + OPTION.space) - OPTION.space
  const inner = { width: span(columns, OPTION.width), height: span(Math.ceil(count / columns), OPTION.height) }
  const [width, height] = [inner.width + 2 * MARGIN, inner.height + 2 * MARGIN]
  const size = { width: OPTION.width, height: OPTION.height }
  const option: Scene = {
    ...button({ name: 'btn_sift', ...size }, { color: 'wood', size: 'small' }),
    children: [text.onWood('', { name: 'text', x: 10, width: size.width - 20, height: size.height - 6, size: 22 })],
  }
  const place = {
    x: Math.min(FILTER.pitch * index, bar_width - width),
    y: opens === 'up' ? -height - 4 : BAR_HEIGHT + 4,
  }
  return [
    node({ var: names.backdrop, ...BACKDROP, visible: false }),
    {
      ...picture('rsl_img/jiugong25.png', { var: names.sheet, ...place, width, height }, '14,14,14,14'),
      touch: 'solid',
      visible: false,
      children: [
        {
          type: 'list',
          var: names.list,
          x: MARGIN,
          y: MARGIN,
          ...inner,
          direction: 'y',
          columns,
          spaceX: OPTION.space,
          spaceY: OPTION.space,
          sliced: true,
          cell: node(size, option),
        },
      ],
    },
  ]
}

export const pageButton = (name: string, x: number, rotation: number): Scene => ({
  ...button({ var: name, x, width: 60, height: BAR_HEIGHT }, { color: 'wood', size: 'small' }),
  children: [picture('rsl_img/arrow_up.png', { x: 30, y: 23, anchorX: 0.5, anchorY: 0.5, rotation })],
})

/** Back, "2/5", on. `Pager` of the widgets works it. */
export const pager = (place: Place): Scene =>
  node(
    { width: 220, height: BAR_HEIGHT, ...place },
    pageButton('btn_last_page', 0, -90),
    text.name('', { var: 'lab_page_num', x: 60, width: 100, height: BAR_HEIGHT - 4 }),
    pageButton('btn_next_page', 160, 90),
  )

/** Two filters with drop-downs, and a pager at the right. It comes last in its scene, to open over all the rest. */
export const siftBar = (place: Place & { width: number }, { options, opens = 'up', paged = true }: SiftLook): Scene =>
  node(
    { height: BAR_HEIGHT, ...place },
    ...some(paged && pager({ right: 0 })),
    ...options.map((_, index) => filterButton(index, opens)),
    ...options.flatMap((count, index) => dropDown(index, count, opens, place.width)),
  )
