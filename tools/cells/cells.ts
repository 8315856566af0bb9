/*
 * Sets up enough of the game to show item cells without playing it, and lays them out in titled
 * rows. The code at the end runs as the page loads: it prepares language, stage and interface,
 * then loads versions, atlas map, font and tables one after the other. Only when these are there
 * are the items created and put into cells from the game's own pool.
 */
import { equipId } from '../../assets/items/equipment'
import { DEFAULTS, JsonConfigManager } from '../../src/core/JsonConfigManager'
import { TimeUtil } from '../../src/core/TimeUtil'
import { ItemType } from '../../src/declarations/items'
import { PublicClass } from '../../src/declarations/PublicClass'
import { GridStyle } from '../../src/declarations/presentation'
import { assign, clock, Label, loader, setDefaultFont, stage, UiNode } from '../../src/engine'
import { PlatformConfig } from '../../src/platform/platform_config'
import { registry } from '../../src/registry'
import { ItemCommonInfo } from '../../src/role/ItemCommonInfo'
import { MiniEquipInfo } from '../../src/role/MiniEquipInfo'
import { GameUIManager } from '../../src/ui/base/GameUIManager'
import { ScreenAdaptation } from '../../src/ui/layout/ScreenAdaptation'
import type { GridObjectBase } from '../../src/ui/widgets/cells/GridObjectBase'
import type { GridObjectEquip } from '../../src/ui/widgets/cells/GridObjects'
import type { GridItem } from '../../src/ui/widgets/cells/ItemLook'

/** Item cells of every style, quality and kind beside each other. "?lang=en" shows them in another language. */
const language = new URLSearchParams(location.search).get('lang') ?? 'zh'
/**
 * Used both as the name of the font's file and as the default font; any language but "en" takes
 * the CN one.
 */
const font = `ResourceHanRounded${language === 'en' ? 'EN' : 'CN'}`

const STEP = 108
const COLUMNS = 9
const view = { scene_name: 'cells', view_key: 'cells' }
const range = Array.from({ length: COLUMNS }, (_, i) => i)

/**
 * Without a type, false is assigned, which changes nothing, so the item keeps the type it was
 * created with.
 */
const item = (id: number, num = 12, type?: ItemType): GridItem =>
  Object.assign(ItemCommonInfo.CreateItemInfo(id, num), type !== undefined && { type })

function piece(position: number, quality: number): GridItem {
  const equipment = new MiniEquipInfo()
  equipment.SetItemAttribute(equipId(position, quality, quality), 1)
  return equipment
}

/**
 * The last part runs for each cell after it is filled and placed, with the column counted from 0,
 * and so can override what the item set.
 */
type Row = [name: string, items: GridItem[], style?: GridStyle, finish?: (grid: GridObjectBase, i: number) => void]

/**
 * A function, since the items may only be created once the tables are cached. The counts grow
 * twelvefold, from 1 to 429,981,696, to show short and long numbers. In the costs the first number
 * stays below the second up to 15,625 and 16,384, and exceeds it from 78,125 and 65,536 on, so
 * both cases appear.
 */
const rows = (): Row[] => [
  ['Equipment', range.map(i => piece(i, i)), GridStyle.GridStyle2],
  [
    'Worn, with souls',
    range.map(i => piece(11 - i, i)),
    GridStyle.GridStyleEquip,
    (grid, i) => {
      const worn = grid as GridObjectEquip
      worn.SetInjectSoulLevel(i * 3)
      // Only odd columns get an end time, so the row shows cells with and without one.
      if (i % 2) worn.SetInjectSoulEndTime(TimeUtil.ServerTime() + 60)
    },
  ],
  ['Counts', [2003, 2012, 2207, 2209, 2275, 3001, 3002, 3020, 3019].map((id, i) => item(id, 12 ** i))],
  [
    'Costs',
    [3008, 3009, 3010, 3011, 3012, 3013, 3014, 3015, 3017].map(id => item(id)),
    GridStyle.GridStyle1,
    (grid, i) => grid.SetNum(5 ** (i + 1), 4 ** (i + 2)),
  ],
  ['Gemstones', range.map(i => item(40_001 + i * 75))],
  ['Runes, star stones', [8001, 8002, 8003, 8004, 8005, 6001, 6012, 6025, 6039].map(id => item(id, 1))],
  ['Hunting animals', range.map(i => item(7001 + i, 1)), GridStyle.Base],
  [
    'Pets, own texts, grey, unknown',
    [601, 602, 603, 3020, 3017, 3018, 3019, 3012, 9].map(id => item(id, 1, id < 1000 ? ItemType.FightPet : undefined)),
    GridStyle.GridStyle4,
    (grid, i) => {
      // The list has five texts, so the columns from 5 on pass undefined.
      grid.SetNum(['', 'LV.3', '', 'LV.9', '95%'][i])
      grid.SetGray(i === 6)
      grid.SetAlpha(i === 7 ? 0.5 : 1)
    },
  ],
]

function show(): void {
  // Nine steps and the left margin make 982 units, which are scaled to the stage's width: a stage
  // of 750 gives about 0.76.
  const sheet = new UiNode().scaleTo(stage.width / (STEP * COLUMNS + 10))
  stage.add(sheet)
  for (const [line, [name, items, style, finish]] of rows().entries()) {
    const y = line * (STEP + 34)
    sheet.add(assign(new Label(), { text: name, x: 10, y: y + 6, size: 20, color: '#745246' }))
    for (const [i, item_info] of items.entries()) {
      const grid = PublicClass.GridPoolManager.GetInstance().GetGridObject(view, sheet, item_info, style)!
      grid.SetPosition(10 + i * STEP, y + 36)
      grid.SetDefaultClickEvent()
      finish?.(grid, i)
    }
  }
}

// Has to come first, as the code below and the cells reach the game's classes through PublicClass.
Object.assign(PublicClass, registry)
// Language is set for both the game and the loader before the first file is asked for.
PlatformConfig.DefaultLanguageInfo.language_path = language
PlatformConfig.LanguagePathMap = {}
loader.language = language
ScreenAdaptation.InitScreenAdaptation()
const { clientWidth, clientHeight } = document.documentElement
// The stage is measured in device pixels: a window of 375 by 667 at a ratio of 2 gives 750 by
// 1334.
stage.open({ width: clientWidth * devicePixelRatio, height: clientHeight * devicePixelRatio, background: '#f6e2b9' })
GameUIManager.GetInstance().CreateUIRoot()
// The clock counts in milliseconds, while Update is given seconds: 16 becomes 0.016.
clock.everyFrames(1, stage, () => PublicClass.UICreater.GetInstance().Update(clock.delta / 1000))

const tables = JsonConfigManager.GetInstance()
// Nested because each step waits for the one before: the atlas map is asked for once the versions
// are in, and the font and tables after that.
loader.useVersions('version.json', () =>
  loader.useAtlasMap('fileconfig.json', () =>
    loader.load([`font/${font}.ttf`, ...tables.GetPreLoadList(), ...tables.GetLoadList()[0]!, DEFAULTS], {
      done() {
        // Font and tables have to be in place before show, which creates the labels and items at
        // once.
        setDefaultFont(font, 24)
        for (const name of ['jsonconfig.json', 'constant_jsonconfig.json']) tables.CacheConfig(name)
        show()
      },
    }),
  ),
)
