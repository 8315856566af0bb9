import { SoundManager, UISoundType } from '../core/SoundManager'
import { SetLabelStyle } from '../core/text/LabelStyle'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { PublicClass } from '../declarations/PublicClass'
import { inks, outlines } from '../declarations/presentation'
import type { Label, UiNode } from '../engine'
import { BagCtrl } from '../role/BagCtrl'
import { WriteFitted } from '../ui/layout/FitText'
import { HubPart } from './Hub'

const TICKET_SIZE = 22
const MENU_MARGIN = 16
const MENU_STEP = { x: 85, y: 88 }

const play = (sound: UISoundType) => SoundManager.GetInstance().PlayUISound(sound)
const arena = () => PublicClass.ArenaCtrl.GetInstance()

/** The three panels that icons open, the tickets for the arena, and the buttons that only some players have. */
export class MainMenus extends HubPart {
  BindTaps(): void {
    const { btn_menu, icon_other, menu_click_bg, right_menu_box, gameplay_menu_box } = this.view
    btn_menu.on('tap', this, this.OpenRightMenuBG)
    icon_other.on('tap', this, this.OpenGameplayMenuBox)
    menu_click_bg.on('tap', this, this.OnClickMenuBG)
    // Taps between the icons neither close the menu nor reach what lies below.
    for (const menu of [right_menu_box, gameplay_menu_box]) menu.on('tap', this, () => {})
  }

  OpenRightMenuBG(): void {
    this.ArrangeRightMenu()
    this.Show(this.view.right_menu_box, true)
    play(UISoundType.UI_MIAN_ACTIVITY)
  }

  CloseRightMenuBG(): void {
    this.Show(this.view.right_menu_box, false)
  }

  OpenGameplayMenuBox(): void {
    this.Show(this.view.gameplay_menu_box, true)
    play(UISoundType.UI_MAIN_TAB)
  }

  CloseGameplayMenuBox(): void {
    this.Show(this.view.gameplay_menu_box, false)
  }

  OpenArenaMenuBox(): void {
    if (!this.view.is_open) return
    this.Show(this.view.arena_box, true)
    this.UpdatgeArenaItemNum()
  }

  CloseArenaMenuBox(): void {
    if (this.view.is_open) this.Show(this.view.arena_box, false)
  }

  /** On the screen itself. */
  UpdatgeArenaItemNumBase(): void {
    if (!this.view.is_open) return
    const { arena_item, lab_arena_item, cross_arena_item, lab_cross_arena_item } = this.view
    const is_open = arena().IsArenaOpen()
    const is_cross_open = is_open && arena().IsCrossArenaOpen()
    arena_item.visible = lab_arena_item.visible = is_open
    cross_arena_item.visible = lab_cross_arena_item.visible = is_cross_open
    if (is_open) WriteTickets(lab_arena_item, false)
    if (is_cross_open) WriteTickets(lab_cross_arena_item, true)
  }

  CheckChatOpen(): void {
    if (!this.view.is_open) return
    const chat = PublicClass.ChatCtrl.GetInstance().GetData()
    const { btn_chat } = this.view
    btn_chat.visible = chat.IsPlatformChatOpen() && chat.IsAnyChatOpen()
    btn_chat.on('tap', this, this.OnClickBtnChat)
  }

  ChackShowAddQQGroupIcon(): void {
    if (!this.view.is_open) return
    const settings = PublicClass.SettingCrtl.GetInstance()
    const { btn_add_qq_grou_bg, btn_add_qq_group } = this.view
    btn_add_qq_grou_bg.visible = settings.CanShowAddQQGroupIcon()
    btn_add_qq_group.off('tap')
    if (btn_add_qq_grou_bg.visible) btn_add_qq_group.on('tap', settings, settings.OpenAddQQGropuProfile)
  }

  HideAddQQGroupIcon(): void {
    if (this.view.is_open) this.view.btn_add_qq_grou_bg.visible = false
  }

  /** Within the arena's menu. */
  private UpdatgeArenaItemNum(): void {
    const { lab_arena_i, lab_arena_cross_i, img_cross_item_bg, img_cross_item } = this.view
    const is_cross_open = arena().IsCrossArenaOpen()
    WriteTickets(lab_arena_i, false)
    for (const node of [lab_arena_cross_i, img_cross_item_bg, img_cross_item]) node.visible = is_cross_open
    if (is_cross_open) WriteTickets(lab_arena_cross_i, true)
  }

  /** Channels differ in what they show. */
  private ArrangeRightMenu(): void {
    const menu = this.view.right_menu_box
    const [frame, ...icons] = menu.children
    const shown = icons.filter(icon => icon.visible)
    for (const [i, icon] of shown.entries())
      icon.moveTo(MENU_MARGIN + (i % 2) * MENU_STEP.x, MENU_MARGIN + Math.floor(i / 2) * MENU_STEP.y)
    menu.height = Math.ceil(shown.length / 2) * MENU_STEP.y + 2 * MENU_MARGIN
    frame!.height = menu.height
  }

  private OnClickMenuBG(): void {
    for (const menu of [this.view.right_menu_box, this.view.gameplay_menu_box, this.view.arena_box]) {
      this.Show(menu, false)
    }
  }

  private OnClickBtnChat(): void {
    play(UISoundType.UI_MIAN_ACTIVITY)
    PublicClass.ChatCtrl.GetInstance().OpenView()
  }

  private Show(menu: UiNode, is_open: boolean): void {
    menu.visible = this.view.menu_click_bg.visible = is_open
  }
}

function WriteTickets(label: Label, is_cross: boolean): void {
  const item_id = arena().GetArenaData().GetChallengeItemID(is_cross)
  const style = is_cross
    ? UIFontStyleTemp.SetColorSize(inks.onDark, TICKET_SIZE).SetStroke(outlines.dark)
    : UIFontStyleTemp.SetColorSize('#FEF26F', TICKET_SIZE).SetStroke('#612812')
  SetLabelStyle(label, style)
  WriteFitted(label, BagCtrl.GetInstance().GetBagItemNumById(item_id), TICKET_SIZE)
}
