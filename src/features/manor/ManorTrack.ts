import { SetLabelString } from '../../core/text/LabelStyle'
import { ManorWord, TRACK_SCALE } from '../../declarations/features/manor'
import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import { Holder, type Label, random, type Skeleton, type UiNode, type With } from '../../engine'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { GetDistanceNow, IsBusy, type ManorSlotInfo } from './contest'
import { GetBubbleRules, GetFormatWord, GetManorTable, GetWorkerBubbleInfo } from './manor_table'
import { type CrewBadge, ShowCrew, ShowTimeLeft } from './screen_parts'

const PACKING = 'ui_jiayuantuoche'
/** The height of a bubble for one line, and what it has above and below longer sayings. */
const [BUBBLE, BUBBLE_EDGES] = [52, 24]

type GangBadge = CrewBadge & With<{ img_bb: With<{ lb_bb: Label }> }>
type Track = With<{
  btn_item: With<{ box_eff_area: UiNode; lbl_item_level: Label; lbl_time: Label }>
  box_owner_army: GangBadge
  owner_stand: UiNode
  box_attacker_army: GangBadge
  attacker_stand: UiNode
}>

class Figure extends Holder {
  private animation = ''

  constructor(
    parent: UiNode,
    private readonly model_name: string,
  ) {
    super()
    parent.add(this)
  }

  /** Runs with the model as soon as it is there. */
  With(ready: (model: Skeleton) => void): void {
    const models = PublicClass.ModelResMgr.GetInstance()
    this.show(this.model_name, done => models.CreateSpineModel(this.model_name, ModelType.Item, this, done), ready)
  }

  /** What plays already goes on without a jolt. */
  Play(model: Skeleton, animation: string, is_loop: boolean): void {
    if (animation !== this.animation) model.play(animation, is_loop)
    this.animation = animation
  }
}

/** The workers at one side of a cart. Now and then they say how they feel. */
class Gang {
  private readonly figure: Figure
  private readonly bubble
  private fatigue = 0
  /** Seconds until the bubble comes or goes. Gangs begin apart, so that they don't speak in chorus. */
  private wait = GetBubbleRules().wait * random()

  constructor(
    private readonly badge: GangBadge,
    private readonly stand: UiNode,
  ) {
    this.figure = new Figure(stand, 'chefu')
    this.bubble = badge.child('img_bb')
  }

  Show(side: ManorSlotInfo['own_info'], is_pulling: boolean, animation: string): void {
    ShowCrew(this.badge, side, is_pulling)
    this.fatigue = side.fatigue
    this.stand.visible = side.count > 0
    if (this.stand.visible) this.figure.With(model => this.figure.Play(model, animation, true))
    else this.bubble.visible = false
  }

  Pass(seconds: number): void {
    this.wait -= seconds
    if (this.wait > 0) return
    const { wait, stay, rate } = GetBubbleRules()
    const is_due = !this.bubble.visible && this.stand.visible && random() <= rate
    const text = is_due ? GetWorkerBubbleInfo(GetManorTable().max_worker_fatigue - this.fatigue) : ''
    const label = this.bubble.child('lb_bb')
    SetLabelString(label, text)
    this.bubble.height = Math.max(BUBBLE, label.textHeight + BUBBLE_EDGES)
    this.bubble.visible = !!text
    this.wait = text ? stay : wait
  }
}

/** One of the six tracks of the yard, with its cart and those who pull it. */
export class ManorTrack {
  readonly button
  private readonly cart: Figure
  private readonly packing = new EffectHolder()
  private readonly owners: Gang
  private readonly snatchers: Gang
  private slot: ManorSlotInfo | undefined
  private res_dis = 0
  /** A new cart waits for its model, then drops in. */
  private arrival: 'due' | 'playing' | null = null
  private is_inviting = false

  constructor(private readonly box: Track) {
    this.button = box.child('btn_item')
    const area = this.button.child('box_eff_area')
    this.cart = new Figure(area, 'tuoche')
    area.add(this.packing)
    this.owners = new Gang(box.child('box_owner_army'), box.child('owner_stand'))
    this.snatchers = new Gang(box.child('box_attacker_army'), box.child('attacker_stand'))
  }

  /** The owner's workers run as tired as `status` says. A cart that invites waits for a tap. */
  Show(slot: ManorSlotInfo | undefined, status: number, is_new: boolean, is_inviting: boolean): void {
    this.slot = slot
    this.is_inviting = is_inviting
    this.box.visible = !!slot
    if (!slot) return
    WriteInRow(this.button, 'lbl_item_level', GetFormatWord(ManorWord.ResourceLevel, slot.resource_level + 1))
    ShowTimeLeft(this.button.child('lbl_time'), slot.collect_end_time)
    this.owners.Show(slot.own_info, slot.collect_speed < 0, `run${status + 1}`)
    this.snatchers.Show(slot.army_info, slot.collect_speed > 0, 'run_b')
    if (is_new) {
      this.arrival ??= 'due'
      this.packing.Play(PACKING, effect => effect.play(PACKING))
    }
    this.ShowCart()
    this.res_dis = GetDistanceNow(slot)
    this.Place(slot)
  }

  Pass(seconds: number): void {
    if (!this.slot?.collect_speed) return
    this.res_dis += this.slot.collect_speed * seconds
    this.Place(this.slot)
    this.owners.Pass(seconds)
    this.snatchers.Pass(seconds)
  }

  /** The owner's end is the lower one. */
  private Place({ res_max_dis }: ManorSlotInfo): void {
    const { box, button } = this
    const way = Math.min(1, Math.max(0, this.res_dis / (res_max_dis * TRACK_SCALE)))
    box.y = (1 - way) * (box.parent!.height - button.height) - button.y
  }

  private ShowCart(): void {
    this.cart.With(model => {
      if (!this.slot) return
      model.showSkin(GetManorTable().manor_main_effect_skin[this.slot.resource_id] ?? '')
      if (this.arrival === 'due') {
        this.arrival = 'playing'
        model.once('stopped', this, this.OnArrived)
      }
      const idle = this.is_inviting ? 'invite' : 'stat'
      if (this.arrival) this.cart.Play(model, 'born', false)
      else this.cart.Play(model, IsBusy(this.slot) ? 'run' : idle, true)
    })
  }

  private OnArrived(): void {
    this.arrival = null
    this.ShowCart()
  }
}
