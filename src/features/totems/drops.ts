/*
 * Lets pieces fall onto a cell and a number float up where each one lands. A Drop asks for all its
 * models when it is made and uses the same ones for each shower; until they have all loaded, a
 * call to show is skipped. LetFall places a model and plays its fall, the end of that animation
 * calls ShowNumber, and HideLater takes the pieces away. The two subclasses choose how many models
 * there are, which skin they wear and where they land, and name the config table that the base
 * class reads.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { PublicClass } from '../../declarations/PublicClass'
import { FlyWordObjType, ModelType } from '../../declarations/presentation'
import { assign, clock, type Point, random, randomInt, type Skeleton, UiNode } from '../../engine'
import { FlyWordManager } from '../../ui/widgets/words/FlyWordManager'

const MODEL = 'xunbao'
/** The paths that a piece may fall along, from the middle outward. */
const PATHS = [6, 5, 7, 4, 8]
const BASE_DEPTH = 5
const SCATTER = 30
const SHOW_TIME = 1200

const Table = <K extends 'totems' | 'xunbao'>(name: K) =>
  JsonConfigManager.GetInstance().GetJson(`minigame/drop/config_${name}_drop` as const)!
/**
 * An offset between -15 and 15, so repeated drops don't land on the same spot.
 */
const Scatter = () => (random() - 0.5) * SCATTER

interface Fall extends Point {
  skin: string
  path: number
  /** What floats up when the piece has landed. */
  num: number
  /**
   * 0 is the front row. A higher row lies further back.
   */
  row?: number
}

/** Pieces that fall onto a cell. They are made once, and end with their parent. */
abstract class Drop extends UiNode {
  protected readonly models: Skeleton[] = []

  protected constructor(
    parent_node: UiNode,
    private readonly model_count: number,
  ) {
    super()
    parent_node.add(this)
    for (let i = 0; i < model_count; i++) {
      PublicClass.ModelResMgr.GetInstance().CreateSpineModel(MODEL, ModelType.Item, this, this.OnModel)
    }
  }

  protected get is_finish_load(): boolean {
    // Models arrive one at a time through OnModel, so the length tells how many are ready.
    return this.models.length === this.model_count
  }

  protected abstract GetDropConfig(): Pick<ReturnType<typeof Table<'totems'>>, 'fly_word_pos_src' | 'drop_label_list'>

  protected LetFall(model: Skeleton, { x, y, skin, path, num, row = 0 }: Fall): void {
    // Row 0 gets depth 5 and row 1 depth 4, which keeps the back row behind the front one.
    assign(model, { visible: true, depth: BASE_DEPTH - row }).moveTo(x, y)
    model.showSkin(skin)
    model.play(`down${path}`)
    // Listens once only, because the model is used again and an old listener would bring up a
    // second number with the next fall.
    model.once('stopped', this, this.ShowNumber, model, path, num)
  }

  protected HideLater(): void {
    clock.once(SHOW_TIME, this, this.Hide)
  }

  private Hide(): void {
    for (const model of this.models) model.visible = false
  }

  private ShowNumber({ x, y }: Skeleton, path: number, num: number): void {
    const { fly_word_pos_src, drop_label_list } = this.GetDropConfig()
    // A path without an offset in the table lets the number start at the piece itself.
    const [dx = 0, dy = 0] = fly_word_pos_src[path] ?? []
    const words = FlyWordManager.GetInstance()
    const word = words.GetWordObj(FlyWordObjType.CoinDropWord)
    word.SetSprite(num)
    words.StartToFly(word, drop_label_list, 1, { x: x + dx, y: y + dy }, false, this, BASE_DEPTH + 1)
  }

  private OnModel(model: Skeleton): void {
    // The parent may have gone while the model was loading. Nothing would own the model then, so
    // it is destroyed here.
    if (this.destroyed) {
      model.destroy()
      return
    }
    // Stays hidden until LetFall shows it.
    model.visible = false
    this.models.push(model)
    this.add(model)
  }
}

/** One item, and its count. */
export class XunBaoDrop extends Drop {
  static Create(parent_node: UiNode): XunBaoDrop {
    return new XunBaoDrop(parent_node, 1)
  }

  ShowXunBaoDrop(item_id: number, show_num: number, { x, y }: Point): void {
    const skin = this.GetDropConfig().item_id_map[item_id]
    // An item without a skin in the table has nothing to drop, so the call ends quietly.
    if (!this.is_finish_load || !skin) return
    const path = PATHS[randomInt(0, PATHS.length)]!
    this.LetFall(this.models[0]!, { x: x + Scatter(), y: y + Scatter(), skin, path, num: show_num })
    this.HideLater()
  }

  protected GetDropConfig() {
    return Table('xunbao')
  }
}

const FRAGMENT_SKIN = '15'
const MOST_PIECES = 10
/** Fewer pieces than this keep to as many places in front. */
const FEW_PIECES = 6
const ROW_HEIGHT = 35

/** A shower of fragments, in two rows. */
export class TotemsDrop extends Drop {
  static Create(parent_node: UiNode): TotemsDrop {
    return new TotemsDrop(parent_node, MOST_PIECES)
  }

  /**
   * Each piece stands for one fragment, but there are only ten models: 25 fragments still show ten
   * pieces.
   */
  ShowTotemsDrop(show_num: number, { x, y }: Point): void {
    if (!this.is_finish_load) return
    // A part of a piece counts as a whole one, 2.3 becoming 3, and a negative number becomes 0.
    const count = Math.max(0, Math.ceil(show_num))
    // Four pieces choose among 6 places, seven among 10.
    const slots = [...Array(count < FEW_PIECES ? FEW_PIECES : MOST_PIECES).keys()]
    for (const model of this.models.slice(0, count)) {
      // The chosen place is taken out of the list, so no two pieces of a shower share one.
      const slot = slots.splice(randomInt(0, slots.length), 1)[0]!
      // Place 7 gives 7 % 5 = 2, which is path 7, and row 1; places 0 to 4 make up row 0.
      const [path, row] = [PATHS[slot % PATHS.length]!, Math.floor(slot / PATHS.length)]
      // The height varies within the row: row 0 lies from 35 above y down to y, row 1 from 70 to
      // 35 above it.
      const fall = {
        x: x + Scatter(),
        y: y + (random() - 1 - row) * ROW_HEIGHT,
        skin: FRAGMENT_SKIN,
        path,
        num: 1,
        row,
      }
      clock.once(random() * this.GetDropConfig().rand_delay, this, () => this.LetFall(model, fall))
    }
    // Counted from this call and not from the landing, so the longest delay and the fall must fit
    // into SHOW_TIME.
    this.HideLater()
  }

  protected GetDropConfig() {
    return Table('totems')
  }
}
