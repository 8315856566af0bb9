import type { Tables } from '../../generated/tables'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { PublicClass } from '../declarations/PublicClass'
import { FlyWordObjType, ModelType } from '../declarations/presentation'
import { clock, Handler, random, randomInt, type Skeleton, type UiNode } from '../engine'
import { FlyWordManager } from '../ui/widgets/words/FlyWordManager'

/** What came: an amount, and how it looks or which item it is. */
export interface SellResult {
  show_num: number
  skin?: string
  get_item_id?: number
}

interface Piece {
  skin: string
  amount: number
  column: number
  /** The second layer lies behind and higher. */
  layer: number
}

const effect_name = 'chushou'
const effect_count = 11
const max_effect_pos = 11
const base_depth = 5
/** Slots from the middle outwards. */
const pos_map = [6, 5, 7, 4, 8, 3, 9, 2, 10, 1, 11]
/** Few things stay in the middle. */
const MIDDLE = 7
const START = [375, 75] as const
const SPREAD_X = 30
const SPREAD_Y = 35

const WORDS: Record<
  string,
  FlyWordObjType.CoinDropWord | FlyWordObjType.ExpDropWord | FlyWordObjType.InjectSoulDropWord
> = {
  jb: FlyWordObjType.CoinDropWord,
  exp: FlyWordObjType.ExpDropWord,
  w1: FlyWordObjType.InjectSoulDropWord,
  w2: FlyWordObjType.InjectSoulDropWord,
  w3: FlyWordObjType.InjectSoulDropWord,
  w4: FlyWordObjType.InjectSoulDropWord,
}

const table = (): Tables['minigame/drop/config_box_drop'] =>
  JsonConfigManager.GetInstance().GetJson('minigame/drop/config_box_drop')!

/** Spreads what a sale brought over things that fall out of the box. */
export function SharePieces(results: readonly SellResult[]): Piece[] {
  const { each_skin_num_max_pos, item_id_map } = table()
  const share = Math.floor(effect_count / results.length)
  const shares = results.map(({ show_num, skin = '', get_item_id = 0 }) => {
    const look = item_id_map[get_item_id] ?? skin
    const limit = each_skin_num_max_pos[look]?.find(([below]) => show_num < below)
    return { skin: look, show_num, count: limit ? Math.min(limit[1], share) : share }
  })
  const slots = RandShowDropIndex(shares.reduce((sum, { count }) => sum + count, 0))
  const pieces: Piece[] = []
  for (const { skin, show_num, count } of shares) {
    const part = Math.ceil(show_num / count)
    for (let left = show_num; left > 0; left -= part) {
      const slot = slots[pieces.length]!
      const place = { column: slot % max_effect_pos, layer: Math.floor(slot / max_effect_pos) }
      pieces.push({ skin, amount: Math.min(left, part), ...place })
    }
  }
  return pieces
}

/** That many different slots. */
function RandShowDropIndex(count: number): number[] {
  const places = pos_map.slice(0, count < MIDDLE ? MIDDLE : max_effect_pos)
  return Array.from({ length: count }, () => places.splice(randomInt(0, places.length), 1)[0]!)
}

/** Coins, experience and things that fall out of the box when its drop is sold. */
export class BoxDrop {
  private res_model: Skeleton[] = []
  private anim_fin_handler: Handler | null = null

  static Create(parent_node: UiNode | null, load_finish_handler: Handler | null = null): BoxDrop {
    return new BoxDrop(parent_node, load_finish_handler)
  }

  private constructor(
    private readonly parent_node: UiNode | null,
    private readonly load_finish_handler: Handler | null,
  ) {
    if (!parent_node?.onStage) return
    const models = PublicClass.ModelResMgr.GetInstance()
    for (let i = 0; i < effect_count; i++) models.CreateSpineModel(effect_name, ModelType.Item, this, this.OnModel)
  }

  /** Before the models have come nothing is shown and the show ends at once. */
  ShowSellEquipResModel(skin_type_list: readonly SellResult[], anim_fin_handler: Handler): void {
    if (this.res_model.length < effect_count) {
      anim_fin_handler.run()
      return
    }
    this.anim_fin_handler = anim_fin_handler
    const { rand_delay, force_hide_delay } = table()
    for (const [i, piece] of SharePieces(skin_type_list).entries()) {
      const model = this.res_model[i]!
      clock.once(random() * rand_delay, model, () => this.Drop(model, piece))
    }
    clock.once(force_hide_delay, this, this.HideAllSellEquipResModel)
  }

  destroy(): void {
    clock.clearAll(this)
    for (const model of this.res_model) model.destroy()
    this.res_model = []
  }

  private OnModel(model: Skeleton): void {
    if (!this.parent_node?.onStage) {
      model.destroy()
      return
    }
    model.name = `${effect_name}${this.res_model.length}`
    model.visible = false
    this.res_model.push(model)
    this.parent_node.add(model)
    if (this.res_model.length === effect_count) this.load_finish_handler?.run()
  }

  private Drop(model: Skeleton, piece: Piece): void {
    const x = (random() - 0.5) * SPREAD_X
    const y = (random() - 1 - piece.layer) * SPREAD_Y
    model.depth = base_depth - piece.layer
    model.visible = true
    model.moveTo(START[0] + x, START[1] + y)
    model.showSkin(piece.skin)
    model.off('stopped', this)
    model.once('stopped', this, this.ShowWord, piece, x, y)
    model.play(`down${piece.column}`)
  }

  private ShowWord({ skin, amount, column }: Piece, x: number, y: number): void {
    const type = WORDS[skin]
    if (type === undefined) return
    const words = FlyWordManager.GetInstance()
    const word = words.GetWordObj(type)
    word.SetSprite(amount)
    const { fly_word_pos_src, drop_label_list } = table()
    const [from_x, from_y] = fly_word_pos_src[column] as [number, number]
    const start = { x: from_x + x, y: from_y + y }
    const done = new Handler(this, this.HideAllSellEquipResModel)
    words.StartToFly(word, drop_label_list, 1, start, false, this.parent_node, base_depth + 1, done)
  }

  /** The first word that has flown ends the show. */
  private HideAllSellEquipResModel(): void {
    clock.clear(this, this.HideAllSellEquipResModel)
    for (const model of this.res_model) model.visible = false
    const handler = this.anim_fin_handler
    this.anim_fin_handler = null
    handler?.run()
  }
}
