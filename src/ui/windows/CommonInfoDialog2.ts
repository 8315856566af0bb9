import type { CommonInfoDialog2Scene } from '../../../generated/scenes'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import type { BeStrongerType } from '../../declarations/BeStrongerType'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { ItemType } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import { assign, Handler, type Picture, stage } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { GetItemConfig } from '../../role/ItemConfig'
import { H5BaseView } from '../base/H5BaseView'
import { AddBackdrop } from '../layout/Backdrop'
import { FitLines } from '../layout/FitText'
import { ShowQualityName } from '../QualityName'
import { SetIcon } from '../resources/Icon'
import { GetMessageConfig } from '../widgets/messages/RisingMessages'
import { AdaptUIScale } from '../widgets/OverlayRoot'

/** Where the icons of the ways to get more stand, by how many there are. */
const ICON_X = [[], [330], [289, 364], [256, 330, 404], [214, 289, 364, 439]]
/** How high the window is, and how far below its top a message may lie and cover no words. */
const WITH_WAYS = { height: 486, gap: 303 }
const WITHOUT_WAYS = { height: 328, gap: 119 }
/** The colour of a rune's name by its quality. */
const RUNE_COLORS = [1, 2, 3, 5, 6]

export interface CommonInfoDialog2 extends CommonInfoDialog2Scene {}

/** Tells what an item is and where more of it comes from. Lies over everything. */
export class CommonInfoDialog2 extends H5BaseView {
  constructor(private readonly item_id: number) {
    super('CommonInfoDialog2')
    this.depth = ConfigGlobalDepth.GLOBAL_ITEM_POPUP
  }

  override OpenView(): void {
    super.OpenView(stage)
  }

  /** Callers open it as they do dialogs. */
  OpenDialog(): void {
    this.OpenView()
  }

  override AfterLoad(): void {
    if (!GetItemConfig(this.item_id)) this.CloseView()
  }

  override InitUI(): void {
    // Below a notch it stands as much lower as the messages do.
    AdaptUIScale(this.main_wid)
    const tap = new Handler(this, this.OnClickClose)
    AddBackdrop(this, { depth: -1, color: Global.ViewBgColor, alpha: Global.ViewBgAlpha, tap })
    SetLabelString(this.lb_get_title, Lan(40100), UIFontStyleTemp.SetColorSize('#fdf6e4', 30).SetShadow('#7a4d1c'))
    this.ShowItem()
    this.ShowWays()
  }

  override InitEvent(): void {
    this.btn_close.on('tap', this, this.OnClickClose)
  }

  private OnClickClose(): void {
    this.CloseView()
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
  }

  private ShowItem(): void {
    const config = GetItemConfig(this.item_id)!
    const quality = config.quality ?? config.color ?? 0
    const color = config.type === ItemType.PetRune ? (RUNE_COLORS[quality] ?? 0) : quality
    ShowQualityName(this.lb_item_name, color, 30, config.name)
    SetLabelString(this.lb_desc, config.desc ?? '', UIFontStyleTemp.SetColorSize(inks.first, 22))
    FitLines(this.lb_item_name)
    FitLines(this.lb_desc)
    const item = ItemCommonInfo.CreateItemInfo(this.item_id, 0)
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, this.item_wid, item)
  }

  private ShowWays(): void {
    const table = PublicClass.BeStrongerLink.GetBeStrongerConfig()
    const ways: BeStrongerType[] | undefined = table?.item_get_way[this.item_id]
    const places = ways && ICON_X[ways.length]
    for (const [i, icon] of [this.icon0, this.icon1, this.icon2, this.icon3].entries()) {
      icon.visible = i < (places?.length ?? 0)
      if (icon.visible) this.ShowWay(icon, ways![i]!, places![i])
    }
    this.box_get.visible = !!ways
    this.PlacePanel(ways ? WITH_WAYS : WITHOUT_WAYS)
    this.icon_list.visible = !!ways && !places
    if (!this.icon_list.visible) return
    this.icon_list.render = new Handler(this, cell => this.ShowWay(cell.icon, cell.item as BeStrongerType))
    this.icon_list.items = ways!
  }

  /** As near to the middle as the message on what is lacking allows. */
  private PlacePanel({ height, gap }: typeof WITH_WAYS): void {
    const message = GetMessageConfig()
    const middle = (Global.UIStandardHeight - height) / 2
    const [above, below] = [message.stay_y - gap, Math.max(message.stay_y + message.height, middle)]
    assign(this.box_panel, { height, y: middle - above < below - middle ? above : below })
  }

  private ShowWay(icon: Picture, kind: BeStrongerType, x = icon.x): void {
    icon.x = x
    SetIcon(icon, PublicClass.BeStrongerLink.GetBeStrongerIconPath(kind))
    icon.off('tap').on('tap', this, () => {
      PublicClass.BeStrongerLink.OnClickBeStrongerIcon(kind, this.item_id)
      this.CloseView()
    })
  }
}
