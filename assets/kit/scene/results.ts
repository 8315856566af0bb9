import type { Scene } from '../recipe'
import { node } from './node'

/** The rewards on a `FightResultPopup`: a few in the middle, or many in a strip that scrolls. */
export const resultItems = (y: number): Scene[] => [
  node({ var: 'item_list_box', x: 375, y: y + 50, width: 698, height: 100, anchorX: 0.5, anchorY: 0.5 }),
  {
    type: 'panel',
    var: 'item_list_panel',
    x: 26,
    y,
    width: 698,
    height: 100,
    direction: 'x',
    elastic: true,
    visible: false,
    children: [{ type: 'hbox', var: 'item_list_hbox', space: 20, height: 100 }],
  },
]
