import { BattleZOrder } from '../../declarations/battle'
import { assign, Box, type Picture, type UiNode } from '../../engine'
import { SetIcon } from '../../ui/resources/Icon'
import { BattleObjPoolType, BattleResMgr } from '../../ui/widgets/models/BattleResMgr'

interface Status {
  /** Rounds left. */
  value: number
  buff_type: number
  model: Picture
}

const GAP = 20
/** Clear of the bar. */
const ROW_Y = -24
const SCALE = 0.7
/** Types below the first or above the second help their owner, those between them harm it. */
const HARMFUL_FROM = 50
const HARMFUL_TO = 10000

const IsPositive = ({ buff_type }: Status): boolean => buff_type < HARMFUL_FROM || buff_type > HARMFUL_TO
const IsNegative = ({ buff_type }: Status): boolean => buff_type > HARMFUL_FROM && buff_type < HARMFUL_TO

/** The signs of what works on a fighter, in a row above its health. */
export class BattleStatusList {
  private readonly status_root = new Box()
  private status_list: Status[] = []

  constructor(root: UiNode) {
    this.status_root.depth = BattleZOrder.Blood
    root.add(this.status_root)
  }

  get status_count(): number {
    return this.status_list.length
  }

  moveTo(x: number, y: number): void {
    this.status_root.moveTo(x, y)
  }

  Add(buff_type: number, value: number): void {
    const model = BattleResMgr.GetInstance().GetStatusImage()
    SetIcon(model, `buff/${buff_type}.png`)
    this.status_root.add(assign(model, { anchorX: 0, anchorY: 1, depth: 0 }).scaleTo(SCALE))
    this.status_list.push({ value, buff_type, model })
    this.SortStatus()
  }

  /** 0 takes the good ones away, 1 the bad ones. */
  RemoveByType(kind: 0 | 1): void {
    this.Remove(kind === 0 ? IsPositive : IsNegative)
  }

  /** What was given for 0 rounds stays until something removes it. */
  RoundEnd(): void {
    for (const status of this.status_list) status.value--
    this.Remove(({ value }) => value === 0)
  }

  Clear(): void {
    this.Remove(() => true)
  }

  Destory(): void {
    this.Clear()
    this.status_root.destroy()
  }

  private Remove(is_over: (status: Status) => boolean): void {
    const over = this.status_list.filter(is_over)
    this.status_list = this.status_list.filter(status => !over.includes(status))
    for (const { model } of over) BattleResMgr.GetInstance().GiveBackPoolObj(BattleObjPoolType.StatusImage, model)
    this.SortStatus()
  }

  private SortStatus(): void {
    for (const [index, { model }] of this.status_list.entries()) model.moveTo(GAP * index, ROW_Y)
  }
}
