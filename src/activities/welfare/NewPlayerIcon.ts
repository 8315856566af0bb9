import { NewPlayerGiftState } from '../../declarations/features/welfare'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import type { WelfareData } from './WelfareData'

const EFFECT = 'ui_xinrentehui'
const EFFECT_PLACE = [262, 548] as const

const hub = () => PublicClass.MainNavigate.GetInstance()

/** The icon of the new players' packs on the main screen. Its dot and its effect go when it goes. */
export class NewPlayerIcon {
  constructor(
    private readonly data: WelfareData,
    private readonly open: () => void,
  ) {}

  Show(is_shown: boolean): void {
    if (is_shown) hub().AddIcon(IconType.NewPlayer, this, this.open, this.UpdateRemind)
    else hub().RemoveIcon(IconType.NewPlayer)
    this.UpdateRemind()
  }

  /** A pack waits, or the player hasn't looked in since the login. */
  UpdateRemind(): void {
    const icon = hub().GetActivityIcon(IconType.NewPlayer)
    if (!icon) return
    const is_claimable = this.data.GetNewPlayerGiftStatus() === NewPlayerGiftState.NPGS_CAN_GET
    hub().ShowActivityIconRemind(IconType.NewPlayer, is_claimable || !this.data.GetNewPlayerGiftLoginRemind())
    if (icon.find(EFFECT)) return
    const holder = assign(new EffectHolder(), { name: EFFECT, depth: -1 })
    icon.add(holder.moveTo(...EFFECT_PLACE))
    holder.Play(EFFECT, effect => effect.play(EFFECT, true))
  }

  ClearEffect(): void {
    hub().GetActivityIcon(IconType.NewPlayer)?.find(EFFECT)?.destroy()
  }
}
