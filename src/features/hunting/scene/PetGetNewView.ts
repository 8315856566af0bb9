import type { PetGetNewViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Caption } from '../../../declarations/captions'
import { ConfigUIDepth } from '../../../declarations/depths'
import { AnimalType, HuntWord } from '../../../declarations/features/hunting'
import { tweenFrom } from '../../../engine'
import { StructSize } from '../../../net/StructSize'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { GridTipObject } from '../../../ui/GridTipObject'
import { WriteLines } from '../../../ui/layout/FitText'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { AnimalActor } from '../Actor'
import type { PetItemInfo } from '../records'
import { ConfirmSale, cells, ctrl, DescribeAttr, data, Write } from '../screen_parts'
import {
  type AnimalConfig,
  GetAnimalTypeName,
  GetBasicConfig,
  GetPetConfig,
  NeedShowHighQualityInNewView,
} from '../tables'
import { GetScene, OpenWindow } from '../windows'

const [NAME_SIZE, SKILL_SIZE] = [34, 26]
const MODEL_SCALE = 1.9
const GROW = 300
const GLORY = 'ui_shouliepingzhi'
const GLORY_RISE = 120

export interface PetGetNewView extends PetGetNewViewScene {}

/** The caught animal, and what may become of it. Closed without a choice, it goes on waiting. */
export class PetGetNewView extends H5BaseView {
  constructor() {
    super('PetGetNewView')
    this.depth = ConfigUIDepth.UI_PET
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  override InitUI(): void {
    const item = data().new_pet.pet_item_info
    const config = GetPetConfig(item.item_id)
    const { name = '', quality = 0, subtype = AnimalType.Small } = config ?? {}
    const is_beast = subtype === AnimalType.RareBeast
    ShowQualityName(this.lbl_name, quality, NAME_SIZE, name)
    SetLabelString(this.lbl_type, GetAnimalTypeName(subtype))
    this.img_new.visible = is_beast ? !data().IsRareBeastActive(item.item_id) : item.IsUnlockNewPet()
    this.img_record.visible = !is_beast && !item.IsUnlockNewPet() && item.IsNewRecordSize()
    this.box_common.visible = !is_beast
    this.box_rare_beast.visible = is_beast
    this.ShowModel(item.item_id, quality)
    if (config && is_beast) this.ShowBeast(item.item_id, config)
    else {
      WriteLines(this.lbl_desc, config?.desc ?? '')
      this.ShowMeasures(item)
      this.ShowChoices(item.item_id, subtype)
    }
    this.Tap(this.btn_close, this.CloseView)
  }

  override OnDisplay(): void {
    GetScene()?.ShowCatch(false)
  }

  override RemoveFromStage(): void {
    GetScene()?.ShowCatch(true)
  }

  private ShowModel(pet_id: number, quality: number): void {
    const [x, y] = [GetBasicConfig('PetGetNewViewEffX'), GetBasicConfig('PetGetNewViewEffY')]
    const [title, glory, animal] = [new EffectHolder(), new EffectHolder(), new AnimalActor(pet_id)]
    this.box_title.add(title)
    this.box_model.add(glory.moveTo(x, y - GLORY_RISE)).add(animal.moveTo(x, y).scaleTo(MODEL_SCALE))
    title.Play('sl_gxhd', effect => effect.play('stat'))
    if (NeedShowHighQualityInNewView(quality)) glory.Play(GLORY, effect => effect.play(GLORY, true))
    animal.body.Play('stat').skewY = GetBasicConfig('PetGetNewViewSkewY')
    tweenFrom(animal, { scaleX: 1, scaleY: 1 }, GROW, { ease: 'backOut' })
  }

  private ShowMeasures(item: PetItemInfo): void {
    Write(this.lbl_size, HuntWord.Size)
    Write(this.lbl_size_value, HuntWord.SizeValue, item.GetSize() / 100)
    for (const [line, [name, value]] of item.GetAttrs().map(DescribeAttr).entries()) {
      SetLabelString(this.Comp(`lbl_attr_${line}`), name)
      SetLabelString(this.Comp(`lbl_attr_value_${line}`), `+${value}`)
    }
  }

  private ShowChoices(pet_id: number, type: AnimalType): void {
    const { loop } = ctrl()
    const sale = data().GetSale(pet_id)
    this.btn_save.visible = type < StructSize.MAX_HUNTING_EQUIP_ANIMAL_TYPE_NUM
    this.lbl_not_kept.visible = !this.btn_save.visible
    this.btn_task.visible = data().IsOrderTaskNeedAnimal(pet_id)
    this.box_sell.visible = !this.btn_task.visible
    SetButtonTextIcon(this.btn_save, Caption.Keep)
    SetButtonTextIcon(this.btn_task, Caption.HandIn)
    SetButtonTextIcon(this.btn_sell, Caption.Sell)
    if (sale) new GridTipObject(this.box_price, ...sale, sale[1])
    ShowDot(this.btn_save, !data().IsCapacityFull(type))
    this.Tap(this.btn_save, () =>
      data().IsCapacityFull(type) ? OpenWindow('pet_change_pet_view') : loop.ClickSavePet(),
    )
    this.Tap(this.btn_task, () => this.CloseWith(loop.ClickBtnTask))
    this.Tap(this.btn_sell, () => ConfirmSale(this, pet_id, () => this.CloseWith(loop.ClickSellPet)))
  }

  /** One that the player has already turns into chips. */
  private ShowBeast(pet_id: number, { quality, skill_id = 0 }: AnimalConfig): void {
    const skill = data().GetRareBeastSkillRes(skill_id, quality, 0)
    ShowQualityName(this.lbl_skill_name, quality, SKILL_SIZE, skill?.name ?? '')
    WriteLines(this.lbl_skill_desc, skill?.desc ?? '')
    SetIcon(this.img_skill, skill?.icon)
    SetButtonTextIcon(this.btn_tame, Caption.TameMount)
    this.Tap(this.btn_tame, () => this.CloseWith(ctrl().loop.ClickBtnTameRareBest))
    if (!data().IsRareBeastActive(pet_id)) return
    cells().ShowItem(
      this,
      this.box_chip,
      ItemCommonInfo.CreateItemInfo(pet_id, data().GetRareBeastconvertChip(quality)),
    )
  }

  private CloseWith(choice: () => void): void {
    choice.call(ctrl().loop)
    this.CloseView()
  }
}
