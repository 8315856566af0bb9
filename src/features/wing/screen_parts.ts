import { WingWord } from '../../declarations/features/wings'
import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import { type Button, Holder, type Label, type Skeleton, type UiNode } from '../../engine'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { ShowQualityName } from '../../ui/QualityName'
import { Toast } from '../../ui/Toast'
import { CheckSupply, LACK_PLACES, ShowCost, ShowStock } from '../../ui/widgets/CostLine'
import type { Growth } from '../../ui/widgets/GrowthRows'
import type { WingCost, WingGain } from './WingData'

/** What several screens of the wings show or do. */

const RIG = 'cb01'
const NAME_SIZE = 28

const data = () => PublicClass.Wing.GetInstance().GetData()

export const Percent = (value: number): string => CommonAttrUtil.GetInstance().GetNumPercentageDesc(value)

export function Say(word: WingWord): void {
  Toast(data().GetWordsConfig(word))
}

const Has = (item_id: number, num: number): boolean =>
  CheckSupply(item_id, num, data().GetWordsConfig(WingWord.Lacking, ...LACK_PLACES))

/** If the player can't, the first thing lacking is told: the material before the coins. */
export const CanPay = ({ item_id, num, coins }: WingCost): boolean =>
  Has(item_id, num) && Has(data().GetBasicConfig('gold_id'), coins)

export function ShowWingCost(
  button: Button,
  material_holder: UiNode,
  coin_holder: UiNode,
  { item_id, num, coins }: WingCost,
): void {
  ShowCost(material_holder, item_id, num, button)
  ShowCost(coin_holder, data().GetBasicConfig('gold_id'), coins, button)
}

/** How many the player holds, for upgrades and for ranks. */
export function ShowFeathers(upgrade_holder: UiNode, step_holder: UiNode): void {
  ShowStock(upgrade_holder, data().GetBasicConfig('wing_upgrade_item_id'))
  ShowStock(step_holder, data().GetBasicConfig('wing_advance_item_id'))
}

/** On a dark plate, in the color of a quality. */
export function ShowName(label: Label, name: string, quality: number): void {
  ShowQualityName(label, quality, NAME_SIZE, name)
}

export function ShowSkinName(label: Label, id: number): void {
  ShowName(label, data().GetWingConfig(id)?.name ?? '', data().GetWingQuality(id))
}

/** What stays as it is gets no arrow. */
export function AsGrowth([type, now, next, name]: WingGain): Growth {
  const util = CommonAttrUtil.GetInstance()
  const coming = next > now ? util.GetAttrValueShowStr(type, next) : undefined
  return [name ?? util.GetAttrName(type), util.GetAttrValueShowStr(type, now), coming]
}

/** Wings alive in their place on a screen. One model serves all pictures. */
export function ShowWingModel(place: UiNode, avatar: number): void {
  const models = PublicClass.ModelResMgr.GetInstance()
  if (!place.children.length) place.add(new Holder())
  const holder = place.children[0] as Holder
  const make = (done: (model: Skeleton) => void) => models.CreateSpineModel(RIG, ModelType.Wing, holder, done)
  holder.show<Skeleton>(RIG, make, model => {
    // A model from the pool still wears what it wore last.
    model.visible = model.playing
    models.ChangeWingSlot(model, avatar, holder, () => {
      model.visible = true
      if (!model.playing) model.play('stat', true)
    })
  })
}
