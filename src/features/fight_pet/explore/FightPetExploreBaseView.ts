import type { FightPetExploreBaseViewScene } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { Caption } from '../../../declarations/captions'
import { ExploreWord } from '../../../declarations/features/pet_exploration'
import { PetReqType } from '../../../declarations/features/pets'
import { MoneyID } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign, clock, Picture, type Point, type Rows, type UiNode } from '../../../engine'
import { GameUtil } from '../../../platform/GameUtil'
import { UICreater } from '../../../ui/base/UICreater'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ScreenAdaptation } from '../../../ui/layout/ScreenAdaptation'
import { AddSides } from '../../../ui/layout/Sides'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { UITool } from '../../../ui/UITool'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { OutdoorView } from '../../../ui/widgets/OutdoorView'
import { CommonInfoDialog2 } from '../../../ui/windows/CommonInfoDialog2'
import { ctrl, data, Say, Word } from '../views/screen_parts'
import { DropBox } from './DropBox'
import { IdleFight } from './IdleFight'
import { ShowIncome } from './income'

/** Of the two layers of the land, in design units a second. */
const [NEAR_SPEED, FAR_SPEED] = [160, 16]
/** After a pause of the page nobody leaps. */
const LONGEST_FRAME = 0.1
const LOOK_EVERY = 1000
/** There is no room for more. */
const MOST_DROPS = 5

const welfare = () => PublicClass.WelfareCtrl.GetInstance()

/** A layer is one picture twice: when the second stands where the first began, it begins anew. */
function Roll(layer: UiNode, distance: number): void {
  layer.x = (layer.x - distance) % layer.children[1]!.x
}

/** A wide window needs more than the two pictures. */
function Widen(layer: Rows<Picture>): void {
  const { x: step, width, height, skin } = layer.children[1]!
  const [from, to] = ScreenAdaptation.GetScreenSpecialPoints(layer) as [Point, Point]
  const Add = (x: number) => {
    const copy = assign(new Picture(), { width, height, x })
    layer.add(copy)
    SetIcon(copy, skin)
  }
  for (let x = 0; x > from.x; x -= step) Add(x - step)
  for (let x = step; x < to.x; x += step) Add(x + step)
}

export interface FightPetExploreBaseView extends FightPetExploreBaseViewScene {}
/** Role and pet on their endless way, with the chest that they fill and the floor that waits to be fought. */
export class FightPetExploreBaseView extends OutdoorView {
  private readonly drop_box_model = new DropBox()
  private fight: IdleFight | null = null

  constructor() {
    super('FightPetExploreBaseView', 'ui_tanxian', 'res/icon/fight_pet/explore_bg_side.png')
    this.is_use_open_loading = true
  }

  override InitUI(): void {
    super.InitUI()
    this.img_deck.height = Math.max(this.img_deck.height, ScreenAdaptation.GetScreenSpecialPoints(this.img_deck)[1]!.y)
    AddSides(this.img_deck, 'res/icon/fight_pet/explore_deck_side.png')
    for (const layer of [this.roll2, this.roll3]) Widen(layer)
    SetButtonTextIcon(this.btn_challenge, Caption.FightLarge)
    this.btn_forever_card.visible = GameUtil.IsWXSDKShowPay()
    WriteInRow(this.btn_forever_card, 'text', Word(ExploreWord.CardBonus))
    WriteInRow(this.btn_auto, 'text', Word(ExploreWord.FastTitle))
    this.box_chest.add(this.drop_box_model)
    this.fight = new IdleFight(this.box_fight)
    this.UpdateView()
    clock.everyFrames(1, this, this.Update)
    clock.loop(LOOK_EVERY, this, this.UpdateRemind)
  }

  override InitEvent(): void {
    this.Tap(this.btn_return, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.drop_box, this.OnClickDropBox)
    this.Tap(this.btn_challenge, this.Challenge)
    this.Tap(this.btn_auto, () => ctrl().OpenFightPetHangupBGView())
    this.Tap(this.btn_fb_reward, () => ctrl().OpenExploreRewardView())
    this.Tap(this.btn_shop, () => ctrl().OpenExploreShopView())
    this.Tap(this.btn_forever_card, () => welfare().OpenBenefitCardDialog())
    this.Tap(this.box_food, () => UICreater.CreateLocalView(CommonInfoDialog2, MoneyID.FightPetFood).OpenView())
    this.Tap(this.box_coin, () => UICreater.CreateLocalView(CommonInfoDialog2, MoneyID.FightPetCoid).OpenView())
  }

  override RemoveFromStage(): void {
    this.fight?.Destroy()
    this.fight = null
  }

  UpdateView(): void {
    const floor = Math.min(data().GetExploreIndex() + 1, data().GetFightPetConfig().max_pet_explore_fb_count)
    WriteWithin(this.lab_floor, Word(ExploreWord.Floor, floor))
    WriteWithin(this.lab_food, UITool.FormatNumWord(data().GetPetFood()))
    WriteWithin(this.lab_coin, UITool.FormatNumWord(data().GetPetCoin()))
    this.btn_challenge.gray = !data().HasNextFloor()
    ShowIncome(this, data().GetExploreHangDropIDList().slice(0, MOST_DROPS))
    this.UpdateRemind()
  }

  Challenge(): void {
    if (data().HasNextFloor()) this.SendOnce(() => ctrl().CSPetReq(PetReqType.PRT_EXPLORE))
    else Say(ExploreWord.LastFloor)
  }

  /** What changes without a message of the pets. */
  private UpdateRemind(): void {
    // Over a reconnect the start is 0 for a while: a chest that is on show would spring open.
    if (!data().GetExploreInfo().hang_start_time && this.drop_box_model.children.length) return
    ShowDot(this.btn_auto, data().GetExploreInfo().fast_hang_left_free_count > 0)
    ShowDot(this.drop_box, data().GetHangTime() >= data().GetFightPetConfig().hangup_remind_time)
    this.drop_box_model.Fill(data().GetHangRewardCount())
    this.img_card.gray = !welfare().IsForeverCardAlreadyBuy()
  }

  private Update(): void {
    if (!this.fight || PublicClass.BattleCtrl.GetInstance().IsInBattle()) return
    const seconds = Math.min(clock.delta / 1000, LONGEST_FRAME)
    this.fight.Update(seconds)
    if (this.fight.IsStopRoll()) return
    Roll(this.roll2, NEAR_SPEED * seconds)
    Roll(this.roll3, FAR_SPEED * seconds)
  }

  private OnClickDropBox(): void {
    if (data().GetHangRewardCount() > 0) this.SendOnce(() => ctrl().ReqHangReward(false))
    else Say(ExploreWord.NothingYet)
  }
}
