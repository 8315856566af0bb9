import type { Scene } from '../kit/recipe'
import {
  backButton,
  card,
  emptiness,
  helpButton,
  node,
  type Place,
  picture,
  sign,
  type Text,
  text,
  well,
} from '../kit/scene'

/** The land is drawn for the tallest phone: this much of it lies above and below the common screen. */
export const OVERHANG = 167

interface Outdoors {
  land: string
  title: Text
  /** The name of the help button. */
  help: string
}

/** A place that fills the screen. A tap above or below what can be played closes it. */
export const outdoors = ({ land, title, help }: Outdoors, ...parts: Scene[]): Scene =>
  node(
    { width: 750, height: 1334, touch: 'through' },
    picture(land, { var: 'img_bg', y: -OVERHANG, width: 750, height: 1334 + 2 * OVERHANG }),
    node({ var: 'box_life' }),
    node({ y: 180, width: 750, height: 1108, touch: 'solid' }),
    sign(title, { x: 20, y: 30, touch: 'solid' }),
    helpButton({ var: help, x: 240, y: 27 }),
    backButton({ var: 'btn_close', x: 26, y: 1196 }),
    ...parts,
    node({ var: 'drop_box' }),
  )

export const medalButton = (skin: string, place: Place): Scene => ({ type: 'button', skin, ...place })

/** Past draws or rolls: in each row the time, the cells that code adds, and their names. */
export const recordList = (empty: Text, icon: string): Scene =>
  node(
    { width: 464, height: 690 },
    well(
      { top: 6, bottom: 4, width: 464 },
      {
        type: 'list',
        var: 'list_record',
        x: 10,
        top: 10,
        bottom: 10,
        width: 444,
        columns: 1,
        direction: 'y',
        spaceY: 12,
        cell: card(
          { width: 444, height: 130 },
          text.note('', { name: 'lbl_time', x: 18, y: 8, height: 28 }),
          node({ name: 'list_item', x: 14, y: 40 }),
          text.body('', { name: 'lbl_names', y: 40, width: 240, height: 78, align: 'left', wrap: true }),
        ),
      },
      emptiness({ var: 'box_empty', x: 42, width: 380 }, icon, empty),
    ),
  )
