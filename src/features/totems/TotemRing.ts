/*
 * Draws the stones of the totem ring and plays the results of a draw as lights running over them.
 * Play starts one RunningLight for each result, and each moves its own frame by a timer until it
 * arrives. Arrival redraws the stone, plays an effect and drops the reward. A shared count of
 * running lights tells when to call OnDrawEnd, and the box where a light last arrived is where the
 * next draw sets out.
 */
import type { TotemsMainViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { ABOVE_STONES, DrawRewardType, MAX_LIST_NUM, type TotemsDrawResult } from '../../declarations/features/totems'
import { assign, clock, Picture, type UiNode } from '../../engine'
import { GetItemConfig } from '../../role/ItemConfig'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { TotemsDrop, XunBaoDrop } from './drops'
import { IsItemBox, RunningLight } from './RunningLight'
import { LuckyCall, MiddleOf } from './screen_parts'
import type { TotemsData } from './TotemsData'

const EFFECT = 'ui_tuteng'
/**
 * The numbers of results that get a call. Another number above one, such as 4, waits just as long
 * without it.
 */
const CALLED_OUT = [2, 3, 5]
/** A lucky draw is called out before its lights set off. */
const CALL_TIME = 1500
/**
 * The drops are made once and used in turn: the result at place 5 takes the pair of place 0 again.
 */
const DROPS = 5
/** Where the mark of the worn totem hangs on its stone. */
const WORN_MARK = [-8, 40] as const

type RingParts = Pick<TotemsMainViewScene, 'item_box' | 'drop_box' | 'box_call' | 'img_put_on'>

export interface RingWatcher {
  /**
   * Asked anew at each step, so a light can be hurried on its way: it then needs the quick number
   * of circles and no longer slows down, but keeps the period it has.
   */
  IsHurried(): boolean
  /** Every light has stopped. */
  OnDrawEnd(): void
}

/** The stones of the ring, and the lights that run over them. */
export class TotemRing {
  /** The entries of the table, each with its stone. */
  readonly boxes
  /**
   * A copy with gaps removed and cut to the number of stones, so that a light's box is also a
   * place in `boxes`.
   */
  private readonly table
  private readonly effect = new EffectHolder()
  private readonly drops: { item: XunBaoDrop; fragments: TotemsDrop }[]
  private frame_list: Picture[] = []
  /**
   * Lights of the current draw that haven't ended, including those still waiting for the call.
   */
  private running = 0
  private last_draw_index = 0

  constructor(
    private readonly view: RingParts & RingWatcher,
    private readonly data: TotemsData,
  ) {
    const table = data.GetTable()
    this.table = { ...table, list_info: table.list_info.filter(Boolean).slice(0, MAX_LIST_NUM) }
    this.boxes = this.table.list_info.map(({ id, pos, num }, index) => {
      const stone = view.item_box.child(`img_grid_${index}` as 'img_grid_0').moveTo(...pos)
      // The id of an item box is an item id already; that of a totem has to be looked up.
      const item = GetItemConfig(IsItemBox(id) ? id : (data.GetTotemsItemId(id) ?? 0))
      stone.child('img_frame').skin = item ? `totems_res/quality${item.quality}.png` : ''
      stone.child('img_icon').skin = item ? `totems_res/${item.icon}.png` : ''
      if (IsItemBox(id)) SetLabelString(stone.child('lab_bottom'), `×${num}`)
      return { id, stone }
    })
    this.drops = Array.from({ length: DROPS }, () => ({
      item: XunBaoDrop.Create(view.drop_box),
      fragments: TotemsDrop.Create(view.drop_box),
    }))
    view.drop_box.add(this.effect, 0)
    this.effect.Play(EFFECT, () => {})
  }

  UpdateItemList(): void {
    for (const index of this.boxes.keys()) this.UpdateSingleItem(index)
    const worn = this.boxes.find(({ id }) => id === this.data.GetPutOnTotemsID())?.stone
    this.view.img_put_on.visible = !!worn
    if (worn) this.view.img_put_on.moveTo(worn.x + WORN_MARK[0], worn.y + WORN_MARK[1])
  }

  /** In place of the draw before. */
  Play(results: readonly TotemsDrawResult[]): void {
    // Destroying the frames also stops their timers, and the next line drops a start that is still
    // waiting. Otherwise a light of the old draw could arrive late and lower the count of the new
    // one.
    for (const frame of this.frame_list.splice(0)) frame.destroy()
    clock.clear(this.effect, this.StartFrames)
    // Set before any light starts, since one without a target ends at once. `results` must not be
    // empty, because only the end of a light leads to OnDrawEnd.
    this.running = results.length
    if (CALLED_OUT.includes(results.length)) this.PlayEffect(LuckyCall(results.length), this.view.box_call)
    if (results.length > 1) clock.once(CALL_TIME, this.effect, this.StartFrames, results)
    else this.StartFrames(results)
  }

  private UpdateSingleItem(index: number): void {
    const { id, stone } = this.boxes[index]!
    if (IsItemBox(id)) return
    const { level, fragments, need, can_rise } = this.data.GetProgress(id)
    SetLabelString(stone.child('lab_top'), `Lv.${level}`)
    SetLabelString(stone.child('lab_bottom'), need === undefined ? 'max' : `${fragments}/${need}`)
    stone.child('remind_img').visible = can_rise
    // Gray is for a totem at level 0 that can't rise yet; one with enough fragments has its colour
    // already.
    stone.child('img_icon').gray = level === 0 && !can_rise
  }

  /**
   * An arrow function, so that `this` stays the ring although the clock has the effect as its
   * owner.
   */
  private readonly StartFrames = (results: readonly TotemsDrawResult[]): void => {
    const start = this.last_draw_index
    for (const [place, result] of results.entries()) {
      const light = new RunningLight(this.table, result, place, start, this.view.IsHurried())
      // Such a light would circle for ever, and the draw would never end. It is struck off the
      // count at once.
      if (!light.HasTarget()) {
        this.EndFrame()
        continue
      }
      const frame = assign(new Picture(), { skin: 'totems_res/select.png', anchorX: 0.5, anchorY: 0.5 })
      frame.depth = ABOVE_STONES
      this.view.item_box.add(frame)
      this.frame_list.push(frame)
      this.Run(frame, light, () => this.Arrive(result, light.box, place))
    }
  }

  /** The timer is the frame's own, and ends with it. */
  private Run(frame: Picture, light: RunningLight, arrive: () => void): void {
    const stand = () => {
      const { x, y } = MiddleOf(this.boxes[light.box]!.stone, this.view.item_box)
      frame.moveTo(x, y)
    }
    const step = () => {
      // Kept from before the step, which may lengthen it. The timer runs at a fixed pace, so it is
      // booked again only when the period has changed: from 60 to 90, say, it restarts at 90.
      const { period } = light
      const has_arrived = light.Step(this.view.IsHurried())
      stand()
      if (has_arrived) {
        clock.clear(frame, step)
        // It rests behind its stone, whose level and red dot stay in sight.
        frame.depth = this.boxes[light.box]!.stone.depth - 1
        arrive()
      } else if (light.period !== period) clock.loop(light.period, frame, step)
    }
    stand()
    clock.loop(light.period, frame, step)
  }

  /**
   * The stone shows its new level and fragments only now, when the light is there. EndFrame comes
   * last, so that the watcher hears of the end after the last drop has been started.
   */
  private Arrive(result: TotemsDrawResult, box: number, place: number): void {
    this.last_draw_index = box
    this.UpdateSingleItem(box)
    this.PlayEffect('ui_tutenghuoqu', this.boxes[box]!.stone)
    this.Drop(result, box, place)
    this.EndFrame()
  }

  private EndFrame(): void {
    if (--this.running === 0) this.view.OnDrawEnd()
  }

  private Drop({ reward_type, reward_value }: TotemsDrawResult, box: number, place: number): void {
    const { totems_return, common_totems_return, common_totems_item_id } = this.data.GetTable()
    const { item, fragments } = this.drops[place % DROPS]!
    const point = MiddleOf(this.boxes[box]!.stone, this.view.drop_box)
    const is_totem = reward_type === DrawRewardType.DRT_TOTEMS
    // For a totem, `reward_value` is its id and picks the number of pieces, none if the table has
    // no entry. For other results the number of pieces is fixed, and `reward_value` goes to the
    // item drop instead, unless it is 0.
    const pieces = is_totem ? (totems_return[reward_value] ?? 0) : common_totems_return
    if (pieces > 0) fragments.ShowTotemsDrop(pieces, point)
    if (!is_totem && reward_value) item.ShowXunBaoDrop(common_totems_item_id, reward_value, point)
  }

  private PlayEffect(animation: string, over: UiNode): void {
    const { x, y } = MiddleOf(over, this.view.drop_box)
    this.effect.moveTo(x, y).Play(EFFECT, effect => effect.play(animation))
  }
}
