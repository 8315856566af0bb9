/*
 * Lays out the farm's tables: lands, the parts on them, and the looks of each part with prices,
 * needs and pictures. PARTS and LANDS give the order, and every table is read by those indexes.
 * perLook runs a maker over each part and look, so prices, pictures and skins share the same
 * [part][look] shape.
 */
import {
  type FacadeRow,
  type LandPartsRow,
  type LandRow,
  NO_BUILDING,
  ROTATED_SKIN,
  type SkinData,
} from '../../../../src/declarations/features/farm'
import type { ManorGood } from '../../../../src/declarations/features/manor'
import { MoneyID } from '../../../../src/declarations/money'
import { canvasOfPart, LOOKS, PARTS, type Part, skinOf } from '../../../farm/parts'
import { farmPicture, LANDS, slant } from '../../../farm/plan'
import { describe, words } from '../../../farm/words'
import { GRAIN, STONE, WOOD } from '../../../manor/goods'
import box from '../box/config_box'

const FREE: ManorGood = [0, 0]
const MATERIALS = [WOOD, STONE, GRAIN]
const FARMHOUSE = 0
/** So many parts stand on a new farm. */
const FIRST_PARTS = 8
/** The parts that stand for the hut's four buildings. Their looks come with the buildings' levels. */
const BUILDINGS = [1, 2, 3, 4]
/**
 * The building level that brings each look. The first look needs none, so building_upgraded_op
 * leaves it out and lists only levels 2 and 8.
 */
const LEVELS_OF_LOOKS = [0, 2, 8]
/** By land: its own price, and the usual price of a part on it. */
const LAND_PRICES = [0, 40, 100, 200, 350, 550, 800, 1200]
/**
 * One entry per land, as in LAND_PRICES; a land without one would get NaN as its price.
 */
const PART_PRICES = [10, 30, 60, 100, 160, 240, 340, 480]
const BALLOON_LEAN = 5

/** Towers wait for the watchtower, houses for the smithy, and pens for the barn. */
const WAITS_FOR: Partial<Record<Part['kind'], number>> = { pen: 0, house: 1, hall: 1, tower: 2 }

function facade({ kind, land, at: [x, y], size }: Part, part: number, look: number): FacadeRow {
  const building = BUILDINGS.indexOf(part)
  // Land 0 waits for nothing. A pen waits for building 0, so the check below has to compare with
  // undefined and not just test for a falsy value.
  const awaited = land ? WAITS_FOR[kind] : undefined
  const usual = PART_PRICES[land]!
  // Buildings are free in every look, the other first parts only in look 0.
  const isFree = building >= 0 || (part < FIRST_PARTS && !look)
  const needs: FacadeRow[3] = building >= 0 ? [building, LEVELS_OF_LOOKS[look]!] : [NO_BUILDING, 0]
  const rewards: ManorGood[] = [
    [MoneyID.Gold, 5 + 5 * land],
    [box.box_id, 5 + 10 * land],
  ]
  // Part 13 on land 2 in look 1 costs 120 of MATERIALS[2], grain. Rewards come only with the first
  // look of a part that isn't free. The last entry numbers the cells row by row: y times the
  // land's width, plus x.
  return [
    part,
    look,
    Number(part !== FARMHOUSE),
    awaited === undefined ? needs : [awaited, land + 2 * look],
    isFree ? FREE : [MATERIALS[(part + look) % MATERIALS.length]!, usual * (1 + look)],
    isFree || look ? [] : rewards,
    size,
    10 * (1 + land + look),
    [land, y * LANDS[land]!.size[0] + x],
  ]
}

/** A picture hangs on the nearest corner of its cells. */
function anchorOf(part: Part): [x: number, y: number] {
  const { width, height, corner } = canvasOfPart(part)
  const [x, y] = slant(...part.size)
  // A fraction of the picture's size, so 100 of 300 becomes 0.3333; the plus turns the text from
  // toFixed back into a number.
  return [+((corner[0] + x) / width).toFixed(4), +((corner[1] + y) / height).toFixed(4)]
}

const perLook = <T>(make: (part: Part, index: number, look: number) => T): T[][] =>
  PARTS.map((part, index) => LOOKS.map(look => make(part, index, look)))

export default {
  moneys_id: MATERIALS,
  words,
  land_info: LANDS.map(
    ({ size }, land): LandRow => [
      land,
      land ? [MATERIALS[(land - 1) % MATERIALS.length]!, LAND_PRICES[land]!] : FREE,
      land
        ? [
            [MoneyID.Gold, 20 * land],
            [MoneyID.Coin, 1000 * land],
          ]
        : [],
      size,
    ],
  ),
  land_parts_info: LANDS.map(
    (_, land): LandPartsRow => [
      land,
      PARTS.flatMap((part, index) => (part.land === land ? index : [])),
      [[MoneyID.Gold, 50 + 20 * land]],
    ],
  ),
  land_descriptor: LANDS.map((_, land) => ({ icon: farmPicture(`land_icon${land}`) })),
  parts_facade_info: perLook(facade),
  parts_descriptor: perLook(({ name, kind }, part, look) => ({
    icon: farmPicture(`icon/${skinOf(part, look)}`),
    part_name: name,
    text_desc: describe(name, kind, look),
  })),
  parts_facade_anchor: PARTS.map(anchorOf),
  parts_facade_skin: perLook((_, part, look) => skinOf(part, look)),
  parts_facade_path: farmPicture('part/{p0}'),
  parts_facade_skin_data: Object.fromEntries(
    perLook((part, index, look): [string, SkinData][] => {
      const { width, height } = canvasOfPart(part)
      // Other kinds return an empty list, which flat(2) removes. It opens just the part and look
      // levels, so the [skin, data] pairs stay whole for fromEntries.
      return part.kind === 'balloon' ? [[skinOf(index, look), [ROTATED_SKIN, BALLOON_LEAN, width, height]]] : []
    }).flat(2),
  ),
  building_upgraded_op: BUILDINGS.map(
    (part): Record<number, number> => Object.fromEntries(LEVELS_OF_LOOKS.slice(1).map(level => [level, part])),
  ),
}
