/*
 * Runs the mine's screen with its two tabs, of which only the open one is redrawn. The visibility
 * of box_draw is itself the record of which tab is open, so no field has to be kept in step with
 * it. The mine half is drawn here from the pass index, and the draw half is left to GemstoneDraw.
 * InitUI must run before InitEvent, which binds the buttons in the offers of gem_draw. Taps go out
 * as requests through the controller, and UpdateView shows what the data then says.
 */
import type { GemstoneFbViewScene } from '../../../generated/scenes'
import { GemWord, MAX_FB_SECTION_NUM } from '../../declarations/features/gemstones'
import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import { Holder, type Skeleton } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteMarked } from '../../ui/layout/FitText'
import { SetIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { UITool } from '../../ui/UITool'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { AskToSpend } from '../../ui/windows/Ask'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import { GemstoneDraw } from './GemstoneDraw'
import { AddLight, ShowDot, ShowSwitch, Word } from './screen_parts'

const MARKER = 'kezhandouzhuangtai'
/** Later chapters lead through them again. */
const MINES = 6
/** Above the foot of its stop. */
const MARKER_LIFT = 96

export interface GemstoneFbView extends GemstoneFbViewScene {}
/** The gem mine: the ten stops of a chapter, and the draw beside it. */
export class GemstoneFbView extends H5BaseView {
  private readonly marker = new Holder()
  /**
   * Filled in InitUI and not in the constructor, because GemstoneDraw reads scene nodes as it is
   * built.
   */
  private gem_draw!: GemstoneDraw

  constructor(
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    super('GemstoneFbView')
  }

  override InitUI(): void {
    // Comes first, since UpdateView below uses it when the draw tab is the visible one.
    this.gem_draw = new GemstoneDraw(this, this.ctrl, this.data)
    this.box_marker.add(this.marker)
    const make = (done: (model: Skeleton) => void) =>
      PublicClass.ModelResMgr.GetInstance().CreateSpineModel(MARKER, ModelType.Item, this, done)
    this.marker.show<Skeleton>(MARKER, make, model => model.play('stat', true))
    AddLight(this.box_glints, 'glints')
    this.UpdateView()
  }

  override InitEvent(): void {
    const { ctrl } = this
    this.Tap(this.btn_tab_1, () => this.SwitchTab(false))
    // While the draw is closed the tab does not switch, and a toast tells why.
    this.Tap(this.btn_tab_2, () => (ctrl.IsDrawOpen() ? this.SwitchTab(true) : Toast(this.data.GetDrawNoOpenTIP())))
    this.Tap(this.challenge_btn, () => ctrl.OnFbChallengeReq())
    this.Tap(this.buy_pass_count_btn, this.OfferAttempt)
    this.Tap(this.chapter_reward_btn, () => ctrl.OpenFBRewardView())
    this.Tap(this.daily_reward_btn, () => ctrl.OnFbGetDailyRewardReq())
    this.Tap(this.shop_btn, () => ctrl.OpenShopView())
    for (const { count, button } of this.gem_draw.offers) this.Tap(button, () => this.gem_draw.Draw(count))
  }

  UpdateView(): void {
    const is_draw = this.box_draw.visible
    ShowSwitch(this.btn_tab_1, Word(GemWord.MineTab), !is_draw)
    ShowSwitch(this.btn_tab_2, Word(GemWord.DrawTab), is_draw)
    // Both tab tips are refreshed whichever tab is open, so the hidden half can still call for
    // attention.
    this.btn_tab_tip_1.visible = this.ctrl.GetFbRemind()
    this.btn_tab_tip_2.visible = this.ctrl.GetDrawRemind()
    if (is_draw) this.gem_draw.Update()
    else this.UpdateFBView()
  }

  private SwitchTab(is_draw: boolean): void {
    // Visibility has to change before UpdateView, which reads it to choose the half to draw.
    this.box_draw.visible = is_draw
    this.box_fb.visible = !is_draw
    this.UpdateView()
  }

  private UpdateFBView(): void {
    const { ctrl, data } = this
    const passed = data.GetGemstoneFbPassIndex()
    const has_next = !!data.GetFbPassConfigByIndex(passed + 1)
    // The stop shown is the next one to beat. When the config has none after the last passed, that
    // last one is shown instead.
    const { chapter, section } = data.GetFbChapter(has_next ? passed + 1 : passed)
    // Picture numbers run from 1 to 6 and start over: chapter 6 gives 6 and chapter 7 gives 1. A
    // chapter of 0 is lifted to the first picture.
    const Art = (name: string) => `res/icon/gemstone/${name}${(Math.max(0, chapter - 1) % MINES) + 1}.png`
    SetIcon(this.img_mine, Art('mine'))
    WriteMarked(this.fb_title_lab, Word(GemWord.Chapter, UITool.AnyNumToWord(chapter), section))
    this.marker.visible = has_next
    for (let index = 0; index < MAX_FB_SECTION_NUM; index++) {
      // Node names count from 0 and sections from 1, so the comparisons use stop and the lookups
      // use index.
      const stop = index + 1
      // At section 4 with more to come, stops 1 to 3 are passed. If nothing follows, stop 4 is
      // passed too, for then section is the last one beaten.
      const is_passed = stop < section || (stop === section && !has_next)
      const icon = this.Comp(`fb_icon${index}`)
      SetIcon(icon, Art(stop === MAX_FB_SECTION_NUM ? 'door' : 'stop'))
      // The current stop keeps its colour though it is not passed yet; only those beyond it turn
      // gray.
      icon.gray = stop > section
      // Ways are looked up from index 1 on, and each takes the gray of the stop with its own
      // index.
      if (index > 0) this.Comp(`fb_way${index}`).gray = icon.gray
      WriteMarked(this.Comp(`fb_lab${index}`), is_passed ? Word(GemWord.Passed) : Word(GemWord.Section, chapter, stop))
      this.Comp(`fb_status_img${index}`).visible = is_passed
      if (stop === section) this.marker.moveTo(icon.x, icon.y - MARKER_LIFT)
    }
    const attempts = data.GetGemstoneFbDailyPassCount()
    WriteMarked(this.pass_count_lab, Word(GemWord.Attempts, attempts))
    // Gray means that no stop is left, while the ready sign depends on the attempts alone.
    this.challenge_btn.gray = !has_next
    ShowReady(this.challenge_btn, attempts > 0)
    ShowDot(this.chapter_reward_btn, ctrl.GetChapterRrewardRemind())
    ShowDot(this.daily_reward_btn, ctrl.GetDailyRrewardRemind())
  }

  /** With none left to buy, the box names the last price. */
  private OfferAttempt(): void {
    const { data } = this
    // Nothing is offered while a request is waiting, as its answer may change the number bought
    // and so the price.
    if (this.ctrl.is_waiting) return
    const [bought, most] = [data.GetGemstoneFbBuyDailyPassCount(), data.GetFbMaxBuyDailyPassCountNum()]
    // The number bought is the index of the next price. With 2 of 5 bought it reads index 2; with
    // all 5 bought it is held at index 4, and the question says 0 are left.
    const price = data.GetFbBuyDailyPassCountNeedGold(Math.min(bought, most - 1)) ?? 0
    const question = Word(GemWord.AskAttempt, price, Math.max(0, most - bought))
    AskToSpend(question, price, () => this.ctrl.OnFbBuyDailyPassCountReq())
  }
}
