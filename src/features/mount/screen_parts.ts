import type { MountAdvanceViewScene, MountSwallowViewMountListCell } from '../../../generated/scenes'
import { type FacadeModelConfig, type MountInfo, MountReqType, MountWord } from '../../declarations/features/mounts'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import {
  Handler,
  Holder,
  type Label,
  type Picture,
  type Rows,
  type Skeleton,
  type UiNode,
  type With,
} from '../../engine'
import { StructSize } from '../../net/StructSize'
import { UICreater } from '../../ui/base/UICreater'
import type { GridTipObject } from '../../ui/GridTipObject'
import { WriteWithin } from '../../ui/layout/FitText'
import { OneRequest } from '../../ui/OneRequest'
import { ShowQualityName } from '../../ui/QualityName'
import { SetIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { UITool } from '../../ui/UITool'
import { CheckCost, LACK_PLACES, ShowStock } from '../../ui/widgets/CostLine'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { MessageBox } from '../../ui/windows/MessageBox'
import type { MountWordKey } from './MountTables'
import { type AttrLine, Hundredths } from './mount_attrs'

/** What several screens of the mounts show or do. */

const ctrl = () => PublicClass.MountCtrl.GetInstance()
const data = () => ctrl().GetData()

export const AttrName = (type: number): string => PublicClass.CommonAttrUtil.GetInstance().GetAttrName(type)
export const Percent = (value: number): string => `${Hundredths(value)}%`

export function Say(word: MountWordKey, ...args: (string | number)[]): void {
  Toast(data().GetWords(word, ...args))
}

/** Whether the player can pay. If not, the word says how much is lacking; `CheckSupply` also shows where to get it. */
export const CanPay = (word: MountWordKey, item_id: number, need_num: number, check = CheckCost): boolean =>
  check(item_id, need_num, data().GetWords(word, LACK_PLACES[1]))

export function Confirm(title: MountWordKey, text: string, confirmed: () => void): void {
  const box = UICreater.CreateLocalView(MessageBox, text)
  box.SetTitleText(data().GetWords(title)).BindRightEvent(new Handler(box, confirmed)).OpenDialog()
}

const slot_purchase = new OneRequest()

/** Offers the next slot of the stable, once the price of the last one has been taken. */
export function OfferSlot(check = CheckCost): void {
  if (slot_purchase.is_waiting) return
  if (data().GetMountListPostNum() >= StructSize.MAX_MOUNT_NUM) {
    Say('max_nount_pos_num')
    return
  }
  const price = data().GetBuyPosNeedGold()
  Confirm('buy_title', data().GetWords('buy_pos_msg', price), () => {
    if (CanPay('gold_not_enought', MoneyID.Gold, price, check))
      slot_purchase.Send(() => ctrl().CSMountReq(MountReqType.MRT_BUY_POS))
  })
}

/** How many of an item the player holds, with a plus that leads to more. */
export function AddStock(parent: UiNode, item_id: number, get_more: () => void): GridTipObject {
  const stock = ShowStock(parent, item_id)
  stock.ShowAddBtn()
  stock.BindAddBtnClickEvent(get_more)
  return stock
}

export function ShowMountName(label: Label, mount_id: number, size: number, is_type2 = false): void {
  const [color, name] = [data().GetMountColorByMountID(mount_id), data().GetMountNameById(mount_id)]
  ShowQualityName(label, UITool.GetMountNameColor(color), size, name, is_type2)
}

/** Fills a `portrait` of the scenes, or hides it. */
export function ShowPortrait(
  portrait: With<{ quality: Picture; head: Picture; lb_level?: Label }>,
  mount: Pick<MountInfo, 'mount_id'> | null,
): void {
  portrait.visible = !!mount
  if (!mount) return
  SetIcon(portrait.child('quality'), ctrl().GetMountIconFrame(mount.mount_id))
  SetIcon(portrait.child('head'), ctrl().GetMountItemIcon(mount.mount_id))
  const level = portrait.child('lb_level')
  if (level) WriteWithin(level, data().GetWords('lb_level', data().GetMountLevel()))
}

const MARKS = ['sp_lock', 'sp_select', 'sp_explore', 'sp_tick'] as const

/** Fills a `stall` of the scenes; `marks` tells which of its marks show. */
export function ShowStall(
  cell: MountSwallowViewMountListCell,
  mount: MountInfo | null,
  marks: Partial<Record<(typeof MARKS)[number], boolean>>,
): void {
  ShowPortrait(cell.child('portrait'), mount)
  for (const mark of MARKS) cell.child(mark).visible = !!marks[mark]
}

/** Fills `attrLines` of the scenes from the top. */
export function ShowAttrLines(
  box: Rows<With<{ name: Label; value: Label; range?: Label }>>,
  lines: readonly AttrLine[],
): void {
  for (const [i, row] of box.children.entries()) {
    const line = lines[i]
    row.visible = !!line
    if (!line) continue
    WriteInRow(row, 'name', AttrName(line.attr_type))
    WriteInRow(row, 'value', Percent(line.attr_value))
    const [low = 0, high = 0] = line.range ?? []
    const range = row.child('range')
    const text = low < high ? data().GetWords(MountWord.Range, Hundredths(low), Hundredths(high)) : ''
    if (range) WriteWithin(range, text)
  }
}

/** A mount alive on a screen, facing right. Another coat on the same rig needs no other model. */
export class MountModel extends Holder {
  private animation = ''

  constructor(parent: UiNode, scale: number) {
    super()
    parent.add(this.scaleTo(scale))
    this.skewY = 180
  }

  Show(look: FacadeModelConfig | null | undefined, animation = look?.idle_anim || 'stat'): void {
    if (!look) {
      this.clear()
      return
    }
    const name = `zq0${look.res_id}`
    const make = (done: (model: Skeleton) => void) =>
      PublicClass.ModelResMgr.GetInstance().CreateSpineModel(name, ModelType.Mount, this, done)
    this.show<Skeleton>(name, make, model => {
      ctrl().MountChangeSpineSlot(model, look.res_id, look.avatar)
      if (!model.playing || animation !== this.animation) model.play(animation, true)
      this.animation = animation
    })
  }
}

/** A mount on a `plinth` of the scenes, in the frame of its color. */
export class Plinth {
  private readonly model: MountModel

  constructor(private readonly plinth: MountAdvanceViewScene['bg_old']) {
    this.model = new MountModel(plinth.child('model'), 0.46)
  }

  /** Without a mount it shows a question mark. */
  Show(mount_id = 0): void {
    const config = data().GetMountInfoConfig(mount_id)
    SetIcon(
      this.plinth,
      config ? data().GetAdvanceIconFrameByQuality(config.color) : 'res/icon/mount/advance_quality_unknow.png',
    )
    ShowMountName(this.plinth.child('name'), mount_id, 24)
    this.model.Show(config)
  }
}
