import { SetLabelString } from '../core/LabelStyle'
import { SoundManager } from '../core/SoundManager'
import { SysInfoType } from '../declarations/messages'
import { PublicClass } from '../declarations/PublicClass'
import { Button, type Cell, clock, Handler, type List, Picture, type UiNode } from '../engine'
import type { ADFromType } from '../platform/ADCtrl'
import { FitText } from '../ui/FitText'
import type { H5BaseView } from '../ui/H5BaseView'
import { SetButtonTextIcon } from '../ui/Icon'
import { GOODS_BUTTON, GoodsCell, type GoodsLook } from '../ui/widgets/GoodsCell'

const SECOND = 1000
/** The caption shares its button with the sign for a video. */
const CAPTION_SCALE = 0.88
const WORD_NONE_LEFT = 3004
const WORD_WAIT = 3005

export interface PackLook extends GoodsLook {
  /** The first purchase brings twice as much. */
  is_double?: boolean
  /** The pack isn't sold but given for an ad of this kind. */
  ad?: ADFromType
}

const GetWelfare = () => PublicClass.WelfareCtrl.GetInstance()

function IsUsedUp(ad: ADFromType): boolean {
  const [watched, most] = GetWelfare().GetData().GetAdCount(ad)
  return watched >= most
}

/** Why an ad can't be watched now; nothing when it can. */
function GetAdRefusal(ad: ADFromType): string | undefined {
  const data = GetWelfare().GetData()
  const [has_level, level_text] = data.CheckADLevel(ad)
  if (!has_level) return level_text
  if (data.GetAdCoolTime(ad)[0]) return data.GetWords(WORD_WAIT)
  return IsUsedUp(ad) ? data.GetWords(WORD_NONE_LEFT) : undefined
}

/** A pack of coins or shells, for a price or for an ad. */
export class PackCell extends GoodsCell {
  readonly btn_ad = Object.assign(new Button(), { skin: 'rsl_img/btn1-1_s.png', ...GOODS_BUTTON })
  readonly img_double = Object.assign(new Picture(), { skin: 'shop/double.png' })

  constructor() {
    super()
    this.btn_ad.add(Object.assign(new Picture(), { skin: 'rsl_img/video.png', x: 10, y: 12, scaleX: 0.8, scaleY: 0.8 }))
    SetButtonTextIcon(this.btn_ad, 'mianfeihuoqu_s', 16, -3)
    this.btn_ad.child('title_icon')?.scaleTo(CAPTION_SCALE)
    this.add(this.btn_ad).add(this.img_double)
  }

  ShowPack(view: H5BaseView, look: PackLook): void {
    const { ad, is_double = false } = look
    this.Show(view, look)
    this.img_double.visible = is_double
    this.btn_buy.visible = ad === undefined
    this.btn_ad.visible = ad !== undefined
    clock.clear(this, this.UpdateItemFree)
    if (ad === undefined) return
    this.btn_ad.on('tap', this, this.OnClickAD, ad)
    this.UpdateItemFree(ad)
  }

  /** Again each second while the next ad has to be waited for. */
  private UpdateItemFree(ad: ADFromType): void {
    const [is_waiting, text] = GetWelfare().GetData().GetAdCoolTime(ad)
    SetLabelString(this.lb_limit, text)
    FitText(this.lb_limit)
    this.btn_ad.gray = IsUsedUp(ad)
    PublicClass.FunctionRemindCtrl.GetInstance().ShowRemind(this.btn_ad, GetWelfare().CheckADRemind(ad))
    if (is_waiting) clock.once(SECOND, this, this.UpdateItemFree, ad)
  }

  private OnClickAD(ad: ADFromType): void {
    SoundManager.GetInstance().PlayUISound()
    const refusal = GetAdRefusal(ad)
    if (refusal === undefined) GetWelfare().OpenAdMessageView(ad)
    else PublicClass.SysInfoCtrl.GetInstance().AppendMsg(SysInfoType.NORMAL, refusal)
  }
}

/** Fills a list of the scene with packs. Each cell gets all it shows and does from its own entry. */
export function ShowPacks(view: H5BaseView, list: List, packs: PackLook[]): void {
  if (!list.render) {
    list.cell = PackCell
    list.render = new Handler(view, (cell: Cell<PackLook>) => (cell as UiNode as PackCell).ShowPack(view, cell.item))
  }
  list.items = packs
}
