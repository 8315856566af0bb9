import type { ShopBGViewScene } from '../../generated/scenes'
import { SoundManager, UISoundType } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { ConfigUIDepth } from '../declarations/depths'
import { BagEventName } from '../declarations/events'
import { Global } from '../declarations/Global'
import { MoneyType } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { CommonShopViewIndex } from '../declarations/shop'
import { assign, type Button, Picture } from '../engine'
import { GetLoginBackdrop, ShowBackdrop } from '../login/login_backdrop'
import { GameUtil } from '../platform/GameUtil'
import { H5BaseView } from '../ui/base/H5BaseView'
import { UICreater } from '../ui/base/UICreater'
import { GridTipObject } from '../ui/GridTipObject'
import { ConfigPreLoad } from '../ui/resources/ConfigPreLoad'
import { SetIcon } from '../ui/resources/Icon'
import { ShowTab } from '../ui/windows/TabButton'

/** Without a text the tab has no button. Title: the name of a picture below title_font. */
export type ShopTab = [view_key: string, text?: string, money?: MoneyType, title?: string, second_money?: MoneyType]

type TabView = H5BaseView & { UpdateData?(title: string): void }

const WORD_CLOSE_HINT = 40013
const MONEY_X = [25, 160]
/** The second box makes way for the first one's plus. */
const ADD_MARK_WIDTH = 48
const MONEY_Y = 224
/** Just above the dark backdrop. */
const LAND_DEPTH = -99

const OpenTopUp = () => PublicClass.ShopCtrl.GetInstance().OpenView(CommonShopViewIndex.RechargeDiamonShop)

export interface ShopBGView extends ShopBGViewScene {}

/** The stall of any shop: tabs, of which only the shown one is alive, and the money that it takes. */
export class ShopBGView extends H5BaseView {
  private readonly tabs: readonly ShopTab[]
  private cur_tab_index = 0
  private has_add_marks = true
  private readonly money_boxes = new Map<number, { type: MoneyType; box: GridTipObject }>()

  /** A function is asked at each opening, for tabs that aren't known when the window is registered. */
  constructor(tabs: readonly ShopTab[] | (() => readonly ShopTab[])) {
    super('ShopBGView')
    this.tabs = typeof tabs === 'function' ? tabs() : tabs
    this.depth = ConfigUIDepth.UI_MID
    this.is_need_black_bg = true
    this.is_need_close_bg = true
    this.is_multi_open = true
  }

  /** Whoever is sent to a tab while the window is open gets there too. */
  override OpenView(tab_index = 0): void {
    const index = this.tabs[tab_index]?.[1] ? tab_index : 0
    if (this.is_open) this.SwitchTab(index)
    else {
      this.cur_tab_index = index
      super.OpenView()
    }
  }

  /** Before the opening: false leaves out the plus beside the money. */
  SubData([has_add_marks]: [boolean]): void {
    this.has_add_marks = has_add_marks
  }

  SwitchTab(tab_index: number): void {
    SoundManager.GetInstance().PlayUISound()
    if (tab_index === this.cur_tab_index || !this.tabs[tab_index]?.[0]) return
    UICreater.DestroyView(this.tabs[this.cur_tab_index]?.[0] ?? null)
    this.cur_tab_index = tab_index
    this.OpenTab()
  }

  /** Also for owners whose money no event tells of. */
  UpdateMoney(): void {
    const wallet = PublicClass.MoneyCtrl.GetInstance()
    for (const { type, box } of this.money_boxes.values()) {
      const amount = wallet.GetMoneyByType(type)
      box.ChangeGridTipInfo(wallet.GetItemIDByMoneyBuyType(type) ?? 0, amount)
    }
  }

  /** For the red dots. */
  GetTabButtonByView(tab_view_key: string): Button | undefined {
    return this.GetTabButtons()[this.tabs.findIndex(([key]) => key === tab_view_key)]
  }

  override InitUI(): void {
    SetLabelString(this.lb_tips, Lan(WORD_CLOSE_HINT))
    if (ConfigPreLoad.IsFullSceneUI(this.view_key ?? '')) this.ShowLand()
    this.OpenTab()
  }

  override InitEvent(): void {
    for (const part of [this.btn_close, this.box1, this.box2])
      this.Tap(part, this.CloseView, UISoundType.UI_COMMON_VIEW)
    for (const [i, button] of this.GetTabButtons().entries()) button.on('tap', this, () => this.SwitchTab(i))
    this.Listen(BagEventName.MONEY_CHANGE, this.UpdateMoney)
  }

  override RemoveFromStage(): void {
    for (const [view_key] of this.tabs) UICreater.DestroyView(view_key)
  }

  private GetTabButtons(): Button[] {
    return [this.btn_tab_0, this.btn_tab_1, this.btn_tab_2, this.btn_tab_3, this.btn_tab_4]
  }

  /** Where the main screen hides, the stall stands in the open. */
  private ShowLand(): void {
    const land = assign(new Picture(), { depth: LAND_DEPTH })
    this.add(land)
    ShowBackdrop(land, GetLoginBackdrop())
  }

  private OpenTab(): void {
    for (const [i, button] of this.GetTabButtons().entries()) {
      const text = this.tabs[i]?.[1]
      button.visible = !!text
      if (text) ShowTab(button, text, i === this.cur_tab_index)
    }
    const [view_key, , money, title, second_money] = this.tabs[this.cur_tab_index] ?? []
    if (!view_key) return
    const view = UICreater.CreateView<TabView>(view_key)
    if (title) {
      SetIcon(this.img_title, `${Global.UIIconDirPath}title_font/${title}.png`)
      view?.UpdateData?.(title)
    }
    view?.OpenView(this.box_child, this)
    for (const [place, type] of [money, second_money].entries()) if (type !== undefined) this.ShowMoney(place, type)
  }

  private ShowMoney(place: number, type: MoneyType): void {
    const x = MONEY_X[place]! + (this.has_add_marks ? place * ADD_MARK_WIDTH : 0)
    const box = this.money_boxes.get(place)?.box ?? new GridTipObject(this, 0).moveTo(x, MONEY_Y)
    box.ShowAddBtn(this.has_add_marks)
    // Any other plus tells where its money comes from, as the box does.
    if (type === MoneyType.Gold && GameUtil.IsWXSDKShowPay()) box.BindAddBtnClickEvent(OpenTopUp)
    this.money_boxes.set(place, { type, box })
    this.UpdateMoney()
  }
}
