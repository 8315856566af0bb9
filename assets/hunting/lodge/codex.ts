/*
 * Builds the codex tables from the species list: each book gets its sets of animal ids with the
 * attributes they grant, plus a name and an icon. One book number serves as the row of
 * `SET_NAMES`, as the ground whose species are collected and as the position in `bookNames`, so
 * these must keep the same order, with the critters last.
 */
import { AttributeType as AT, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../../src/declarations/attributes'
import { AnimalType } from '../../../src/declarations/features/hunting'
import { say, type Words } from '../../kit/recipe'
import { species, told } from '../animals'
import { grounds } from '../grounds'
import type { Pair } from './goods'

type CodexSet = [type: number, animals: number[], attrs: Pair[], name: Words]

/** Each ground has a book, and the critters of all grounds share the last. */
export const TREASURES = grounds.length

const SET_NAMES = [
  [
    '草丛里的动静|草叢裡的動靜|Rustle in the Grass',
    '农家小院|農家小院|Farmyard Friends',
    '草甸之王|草原之王|Lords of the Meadow',
  ],
  ['池塘晨曲|池塘晨曲|Morning Pond', '河岸邻居|河岸鄰居|Riverbank Neighbors', '深水巨客|深水巨客|Deep Waders'],
  ['热沙行者|熱沙行者|Hot Feet', '沙海赛跑|沙海賽跑|The Dune Race', '高处的风景|高處的風景|A View from Above'],
  ['过冬的粮仓|過冬的糧倉|Winter Stores', '厚外套|厚外套|Thick Coats', '冰川传说|冰川傳說|Glacier Legends'],
  ['夜行者|夜行者|Night Prowlers', '树冠议会|樹冠議會|Canopy Council', '月下的眼睛|月下的眼睛|Eyes in the Moonlight'],
  ['小小收藏家|小小收藏家|Little Collectors', '硬壳宝库|硬殼寶庫|Armored Vaults', '冰与萤火|冰與螢火|Frost and Glow'],
]
/** Where a book's three sets begin and end among its ten animals. */
const CUTS = [0, 3, 6, 10]
/**
 * Indexed by a set's place in its book: health for the first, defense for the second, attack for
 * the third.
 */
const BONUSES = [AT.AT_HP, AT.AT_DEFENSE, AT.AT_ATTACK].map(type => BONUS + type)
const TALENTS = [AT.AT_IGNORE_CRIT, AT.AT_IGNORE_SHUN, AT.AT_CRIT]

/**
 * Members keep the order of `species`, so reordering that list moves animals between sets, and a
 * book with too few members leaves its last sets short or empty. Book 1, place 2 grants 50 + 20 +
 * 40 = 110 attack and, as (1 + 2) % 3 is 0, `AT_IGNORE_CRIT` at 20 + 5 = 25.
 */
function setsOf(names: string[], book: number): CodexSet[] {
  const members = species.filter(one => (one.subtype === AnimalType.Critter ? TREASURES : one.ground) === book)
  return names.map((name, place) => {
    const attrs: Pair[] = [[BONUSES[place]!, 50 + 20 * book + 20 * place]]
    if (place > 0 || book === TREASURES) attrs.push([TALENTS[(book + place) % TALENTS.length]!, 20 + 5 * book])
    return [book, members.slice(CUTS[place], CUTS[place + 1]).map(({ id }) => id), attrs, told(name)]
  })
}

const bookNames = [...grounds.map(({ name }) => name), say('珍珠虫蟹', '珍珠蟲蟹', 'Pearl Critters')]

export const codex = {
  illustrate_info: SET_NAMES.flatMap(setsOf),
  illustrate_resource_conifg: bookNames.map((name, book) => ({ name, icon_path: `res/icon/lodge/book${book}.png` })),
  treasure_illustrate_id: TREASURES,
}
