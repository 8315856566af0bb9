import type { CommonInfoDialog3Scene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { SetLabelString, SetLabelStyle } from '../../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { AttributeType } from '../../../declarations/attributes'
import { ConfigGlobalDepth } from '../../../declarations/depths'
import { MINI_EQUIP_TYPE } from '../../../declarations/equipment'
import { Global } from '../../../declarations/Global'
import { ItemType, ItemNologicSubType as Kind } from '../../../declarations/items'
import { PublicClass } from '../../../declarations/PublicClass'
import { inks, ModelType } from '../../../declarations/presentation'
import { Handler, Holder, type Label, type Skeleton, stage } from '../../../engine'
import { GameUtil } from '../../../platform/GameUtil'
import type { AttrPair } from '../../../role/attr_sums'
import { GetItemConfig } from '../../../role/ItemConfig'
import { H5BaseView } from '../../base/H5BaseView'
import { AddBackdrop } from '../../layout/Backdrop'
import { ModelInfo } from '../models/ModelInfo'
import { ObjInfo } from '../models/ObjInfo'
import { AdaptUIScale } from '../OverlayRoot'

type Make = (done: (model: Skeleton) => void) => void

/** A pet grants no attributes, so its window is lower. */
const PET_HEIGHT = 540
const PET_PANEL_HEIGHT = 100
/** Below the last line of a text. */
const PANEL_MARGIN = 12

const ONE_LINE = 40
const NameStyle = (size: number) => UIFontStyleTemp.SetColorSize('#FEC06F', size).SetStroke('#61190B')

const APPEARANCE_FIELDS = {
  [MINI_EQUIP_TYPE.ME_TYPE_HELMET]: 'helmet_avatar_id',
  [MINI_EQUIP_TYPE.ME_TYPE_ARMOR]: 'armor_avatar_id',
  [MINI_EQUIP_TYPE.ME_TYPE_WEAPON]: 'weapon_avatar_id',
  [MINI_EQUIP_TYPE.ME_TYPE_SHIELD]: 'shield_avatar_id',
} as Partial<Record<MINI_EQUIP_TYPE, 'helmet_avatar_id' | 'armor_avatar_id' | 'weapon_avatar_id' | 'shield_avatar_id'>>

const models = () => PublicClass.ModelResMgr.GetInstance()
const words = () => PublicClass.CommonAttrUtil.GetInstance()

/** Latin words stand apart from a number. */
const GetName = (type: number) => words().GetAttrName2(type) + (GameUtil.IsENPlatform() ? ' ' : '')
/** Attributes as shares: ten-thousandths with two decimals. */
const ShareLine = ([type, value]: AttrPair) => `${GetName(type)}+${(value / 100).toFixed(2)}%`
const AttrLine = ([type, value]: AttrPair) => `${GetName(type)}+${words().GetAttrValueShowStr(type, value)}`
/** A missing attribute leaves no empty line. */
const Lines = (attributes: readonly AttrPair[] | null | undefined, line: (attribute: AttrPair) => string) =>
  (attributes ?? []).flatMap(line).join('\n')

export interface CommonInfoDialog3 extends CommonInfoDialog3Scene {}

/** Tells of an item that unlocks a mount, a look or a pet, and shows it alive. Any tap closes it. */
export class CommonInfoDialog3 extends H5BaseView {
  private readonly preview = new Holder()

  constructor(private readonly item_id: number) {
    super('CommonInfoDialog3')
    this.depth = ConfigGlobalDepth.GLOBAL_ITEM_POPUP
  }

  override OpenView(): void {
    super.OpenView(stage)
  }

  override InitUI(): void {
    this.moveTo(0, 0)
    AdaptUIScale(this.main_wid)
    const tap = new Handler(this, this.BgTouch)
    AddBackdrop(this, { depth: -1, color: Global.ViewBgColor, alpha: Global.ViewBgAlpha, tap })
    this.model_wid.add(this.preview)
    if (!this.InitItemInfo()) this.CloseView()
  }

  private BgTouch(): void {
    this.CloseView()
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
  }

  /** False for items that have nothing to show. */
  private InitItemInfo(): boolean {
    const config = GetItemConfig(this.item_id)
    if (config?.type !== ItemType.Nologic) return false
    const { value = 0, exvalue = 0, name, desc } = config
    const builders: Partial<Record<number, () => boolean>> = {
      [Kind.NPMIT_MOUNT]: () => this.CreatMountInfo(value),
      [Kind.NPMIT_EQUIP_APPEARANCE]: () => this.CreatRoleEquipAppearance(value, exvalue),
      [Kind.NPMIT_WING_FACADE]: () => this.CreatWingAvatarInfo(value),
      [Kind.NPMIT_MOUNT_FACADE]: () => this.CreatMountAvatarInfo(value),
      [Kind.NPMIT_PET]: () => this.CreatPetInfo(value),
    }
    if (!builders[config.subtype ?? -1]?.()) return false
    SetLabelString(this.lb_desc, desc ?? '', UIFontStyleTemp.SetColorSize(inks.first, 22))
    this.MakeRoom()
    const height = SetLabelString(this.lb_item_name, name ?? '', NameStyle(26))
    // Two lines have room on the board when they are smaller.
    if (height > ONE_LINE) SetLabelStyle(this.lb_item_name, NameStyle(20))
    return true
  }

  private SetAttrLabelStr(attr_str0: string, attr_str1 = ''): void {
    SetLabelString(this.lb_attr1, attr_str1, UIFontStyleTemp.SetColorSize(inks.good, 22))
    SetLabelString(this.lb_attr0, attr_str0, UIFontStyleTemp.SetColorSize(inks.good, 22))
  }

  /** A long description moves the attributes down, and the window grows with both. */
  private MakeRoom(): void {
    const { img_bg1, img_bg2, img_line, lb_desc, lb_attr0, lb_attr1 } = this
    const endOf = (label: Label) => label.y + label.textHeight + PANEL_MARGIN
    const shift = Math.max(endOf(lb_desc) - img_line.y, 0)
    for (const part of [img_line, lb_attr0, lb_attr1]) part.y += shift
    const lacking = Math.max(endOf(img_line.visible ? lb_attr0 : lb_desc) - (img_bg2.y + img_bg2.height), 0)
    img_bg1.height += lacking
    img_bg2.height += lacking
  }

  private CreatMountInfo(mount_id: number): boolean {
    const mount = PublicClass.MountCtrl.GetInstance().GetData().GetMountInfoConfig(mount_id)
    if (!mount) return false
    const types = [AttributeType.AT_HP, AttributeType.AT_ATTACK, AttributeType.AT_DEFENSE]
    const special = (mount.sp_attr ?? [])
      .slice(0, 2)
      .flatMap(([type, value]): AttrPair[] => (type && value ? [[type, value]] : []))
    this.SetAttrLabelStr(
      Lines(
        types.map((type, i): AttrPair => [type, mount.original_attr[i]!]),
        ShareLine,
      ),
      Lines(special, ShareLine),
    )
    this.ShowMount(mount.res_id, mount.avatar)
    return true
  }

  private CreatMountAvatarInfo(facade_index: number): boolean {
    const data = PublicClass.MountCtrl.GetInstance().GetData()
    const facade = data.GetFacadeConfig(facade_index)
    if (!facade) return false
    this.SetAttrLabelStr(Lines(facade[2], AttrLine))
    const model = data.GetFacadeModelConfig(facade[0])
    if (model) this.ShowMount(model.res_id, model.avatar)
    return true
  }

  private CreatWingAvatarInfo(facade_index: number): boolean {
    const facade = PublicClass.Wing.GetInstance().GetBasicConfig('wing_facade_info')[facade_index]
    if (!facade) return false
    this.SetAttrLabelStr(Lines(facade[1], AttrLine))
    const make: Make = done =>
      models().CreateSpineModel('cb01', ModelType.Wing, this, wing =>
        models().ChangeWingSlot(wing, facade[2].avatar, this, () => done(wing)),
      )
    this.ShowModel(make, wing => wing.moveTo(10, -80).scaleTo(0.8))
    return true
  }

  private CreatRoleEquipAppearance(appearance_id: number, equip_pos: MINI_EQUIP_TYPE): boolean {
    const looks = new ObjInfo()
    looks.professional = PublicClass.MainRoleInfo.GetInstance().GetMainRoleProfessional()
    const field = APPEARANCE_FIELDS[equip_pos]
    if (field) looks[field] = appearance_id
    const list = PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetAppearanceAttrList(appearance_id, equip_pos)
    this.SetAttrLabelStr(Lines(list || [], AttrLine))
    this.ShowModel(
      done => models().CreateRole(new ModelInfo(looks), this, done),
      role => {
        role.scaleTo(0.8).skewY = 180
      },
    )
    return true
  }

  private CreatPetInfo(pet_id: number): boolean {
    this.img_bg1.height = PET_HEIGHT
    this.img_bg2.height = PET_PANEL_HEIGHT
    this.img_line.visible = false
    this.ShowModel(done => models().CreatePet(pet_id, this, done))
    return true
  }

  private ShowMount(res_id: number, avatar: number): void {
    this.ShowModel(
      done => models().CreateSpineModel(`zq0${res_id}`, ModelType.Mount, this, done),
      mount => {
        mount.scaleTo(0.6).skewY = 180
        PublicClass.MountCtrl.GetInstance().MountChangeSpineSlot(mount, res_id, avatar)
      },
    )
  }

  private ShowModel(make: Make, place?: (model: Skeleton) => void): void {
    this.preview.show('model', make, (model: Skeleton) => {
      place?.(model)
      model.play('stat', true)
    })
  }
}
