/*
 * Shows the current pack of a chain with a button that buys or claims it, beside a model of the
 * player in the configured gear. OnDisplay builds the model and then calls UpdateView, which
 * redraws the pack and the button and can be run again by itself. The state isn't stored here:
 * both the drawing and the tap read it afresh from WelfareData. Only the preview of the top item
 * is kept between them.
 */
import type { NewPlayerGiftDialogScene } from '../../../generated/scenes'
import {
  CheckBoxFree,
  type EquipPreview,
  GetCapacityGain,
  GetEquipPreview,
  OpenEquipPreview,
} from '../../box/equip/equip_rewards'
import { UISoundType } from '../../core/SoundManager'
import { Caption } from '../../declarations/captions'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { ConfigDialogDepth } from '../../declarations/depths'
import { NewPlayerGiftState } from '../../declarations/features/welfare'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, Handler, Holder, type Skeleton } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { FightingCapacityNumView } from '../../ui/widgets/FightingCapacityNumView'
import { ModelInfo } from '../../ui/widgets/models/ModelInfo'
import { ShowPriceDigits } from '../../ui/widgets/PriceDigits'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { Buy, PriceOf } from './offers'
import type { WelfareData } from './WelfareData'

const WORD_NOT_OPEN = 2005
const WORD_BOX_IN_USE = 2006
const TOP_SCALE = 1.6
const MODEL_SCALE = 0.9
const GAIN_PLACE = [130, 14] as const

export interface NewPlayerGiftDialog extends NewPlayerGiftDialogScene {}
/** The pack of the new players' chain whose turn it is, and the player in the suit that the chain brings. */
export class NewPlayerGiftDialog extends H5BaseDialog {
  /**
   * Set by ShowPack and read by ClickGet: if it isn't null, the top item has an equipment preview
   * and a claim must first pass CheckBoxFree.
   */
  private preview: EquipPreview | null = null
  private fighting_capacity_view: FightingCapacityNumView | null = null

  constructor(private readonly m_data: WelfareData) {
    super('NewPlayerGiftDialog')
    this.is_undisturbed = true
    this.depth = ConfigDialogDepth.UID_POPUP
    // It may come up in the middle of the player's taps, and one of them shouldn't close it unseen.
    this.click_bg_handel = new Handler(this, () => {})
  }

  override InitEvent(): void {
    // The second tap of a claim would buy the pack that follows.
    this.Tap(this.btn_get, () => this.SendOnce(() => this.ClickGet()))
    this.Tap(this.btn_close, () => this.CloseDialog(), UISoundType.UI_COMMON_VIEW)
  }

  override OnDisplay(): void {
    // Kept out of UpdateView because it adds a new holder each time, so a redraw would stack a
    // second model on the first.
    this.InitModel()
    this.UpdateView()
  }

  UpdateView(): void {
    this.ShowPack()
    // A waiting claim comes first, so the pack counts as finished only when nothing is left to
    // claim.
    const is_finished = !this.is_claimable && this.m_data.IsBuyAllNewPlayerGift()
    this.btn_get.disabled = is_finished
    this.btn_get.skin = this.is_claimable ? 'rsl_img/btn4-2.png' : 'rsl_img/btn4-1.png'
    SetButtonTextIcon(this.btn_get, this.is_claimable ? Caption.Claim : is_finished ? Caption.ClaimedSmall : '', 0, -4)
    // The price is passed on only for a pack that is still to be bought; the other two states pass
    // 0.
    ShowPriceDigits(this.box_num, this.is_claimable || is_finished ? 0 : PriceOf(this.plan))
    ShowDot(this.btn_get, this.is_claimable, [240, 10])
  }

  private get config() {
    return this.m_data.GetConfig('new_player_gift')
  }

  private get plan(): number {
    // The plans of the chain follow one another, so index 2 is the first plan plus 2.
    return CHARGE_PLAN_TYPE.CPT_NEW_PLAYER_GIFT_BEGIN + this.m_data.GetNewPlayerGiftIndex()
  }

  private get is_claimable(): boolean {
    return this.m_data.GetNewPlayerGiftStatus() === NewPlayerGiftState.NPGS_CAN_GET
  }

  private ShowPack(): void {
    // The first entry is the single item for the big cell and the second is the list for the row.
    // Without a pack the method stops, and the cells and the preview stay as they were.
    const [top_item, items = []] = this.m_data.GetNewPlayerCurGiftConfig() ?? []
    if (!top_item) return
    ShowRewards(this, this.box_item_list, items, { space: 20, is_centered: true })
    const [grid] = ShowRewards(this, this.box_top, [top_item], { scale: TOP_SCALE })
    const preview = GetEquipPreview(top_item[0], this.config?.show_attr)
    const gain = preview ? GetCapacityGain(preview) : 0
    this.preview = preview
    this.img_fight.visible = gain > 0
    // Made once and then reused, since each redraw comes through here and would otherwise create
    // another number view.
    this.fighting_capacity_view ??= FightingCapacityNumView.CreateNum(this.img_fight, 0, ...GAIN_PLACE)
    this.fighting_capacity_view.UpdateNumView(gain)
    if (!preview) return
    grid?.SetNum(`Lv.${preview.equip.GetItemLevel()}`)
    grid?.bindClickEvent(() => OpenEquipPreview(preview))
  }

  private InitModel(): void {
    if (!this.config) return
    const { show_avatar, model_pos } = this.config
    const look = PublicClass.MainRoleInfo.GetInstance().GetMainRoleObjInfo()
    ;[look.helmet_avatar_id, look.armor_avatar_id, look.weapon_avatar_id, look.shield_avatar_id] = show_avatar
    look.mount_avatar_id = look.wing_avatar_id = 0
    const holder = new Holder().moveTo(...model_pos)
    this.box_model.add(holder)
    holder.show<Skeleton>(
      'role',
      done => PublicClass.ModelResMgr.GetInstance().CreateRole(new ModelInfo(look), this, done),
      model => assign(model.scaleTo(MODEL_SCALE), { skewY: 180 }).play('stat', true),
    )
  }

  /**
   * The checks run in order: a closed chain gives a message, a pack that can't be claimed yet is
   * bought, and only then is a claim sent. For a pack with a preview, CheckBoxFree has to agree
   * first.
   */
  private ClickGet(): void {
    if (!PublicClass.WelfareCtrl.GetInstance().CheckNewPlayerGiftOpen())
      Toast(this.m_data.GetWords(WORD_NOT_OPEN, this.config?.open_level))
    else if (!this.is_claimable) Buy(this.plan)
    else if (!this.preview || CheckBoxFree(this.m_data.GetWords(WORD_BOX_IN_USE)))
      PublicClass.ProtocalWelfare.GetInstance().CSGetNewPlayerGiftReq(0)
  }
}
