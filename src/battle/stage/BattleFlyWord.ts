/*
 * Lets damage numbers, healing and labels such as a miss rise over a fighter. FlyWord takes a word
 * from the shared manager, dresses it by its entry in LOOKS, loads the flight for its motion and
 * side from the battle config, and starts it from a point kept inside the screen. It holds no
 * state for a flight; the manager carries on from there.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { BattleZOrder, BattleFlyWordType as Type } from '../../declarations/battle'
import { ConfigUIDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { FlyWordObjType } from '../../declarations/presentation'
import { FlyWordManager } from '../../ui/widgets/words/FlyWordManager'
import type { BattleEntity } from './BattleEntity'
import { BattleObj } from './BattleObj'
import { SeenAt } from './closeness'

type Motion = 'behit' | 'recover' | 'miss' | 'crit' | 'skill'
interface Look {
  image: string
  motion: Motion
  /** Where the digits stand; labels have none. */
  num_x?: number
  num_y?: number
}

/**
 * `motion` is the first part of a flight's name in the config: `behit` gives `behit_label_list`
 * for my side and `behit_label_list_1` for the other. The three skill labels share one flight.
 */
const LOOKS: Record<Type, Look> = {
  [Type.Behit]: { image: 'behit', motion: 'behit', num_x: 22 },
  [Type.Recover]: { image: 'recover', motion: 'recover', num_x: 22 },
  [Type.Miss]: { image: 'miss', motion: 'miss' },
  [Type.Crit]: { image: 'crit', motion: 'crit', num_x: 107, num_y: 5 },
  [Type.DoubleHit]: { image: 'double_hit', motion: 'skill' },
  [Type.AntiAttack]: { image: 'anti_attack', motion: 'skill' },
  [Type.Pursuit]: { image: 'pursuit', motion: 'skill' },
}
/** Between a word and the edge of the screen. */
const MARGIN = 8

/** Words that rise over fighters. */
export class BattleFlyWord {
  private static _Instance: BattleFlyWord | null = null

  static GetInstance(): BattleFlyWord {
    BattleFlyWord._Instance ??= new BattleFlyWord()
    return BattleFlyWord._Instance
  }

  /** `damage` is never negative; labels show no number. */
  FlyWord(damage: number, type: Type, owner: BattleEntity | null): void {
    if (!owner) return
    const words = FlyWordManager.GetInstance()
    const word = words.GetWordObj(FlyWordObjType.Damage)
    const { image, motion, num_x, num_y } = LOOKS[type]
    // Without `num_x` the digit image is null, which marks a label.
    word.SetSprite(damage, image, num_x === undefined ? null : image, num_x, num_y)
    word.depth = ConfigUIDepth.UI_UP_3 + BattleZOrder.FlyWord
    const is_my = owner.IsMy()
    const flights = JsonConfigManager.GetInstance().GetJson('minigame/battle/config_battle_info')!
    const steps = flights[`${motion}_label_list${is_my ? '' : '_1'}`]
    // The flights are drawn for a role that stands on the start.
    const head = BattleObj.ConfigBattleHeight.role.blood_height
    const feet = owner.GetPos()
    const { x, y } = SeenAt({ x: feet.x, y: feet.y - owner.GetBloodHeight() })
    // Where the flight ends sideways. Both limits are shifted by it, so the word is inside the
    // margins at its end: in a width of 750, a word 100 wide with its pivot at 50 and a drift of
    // 30 may start between 28 and 662, and from 662 its right edge ends at 742.
    const drift = steps.at(-1)?.props.x ?? 0
    const least = MARGIN + word.pivotX - drift
    const most = Global.UIStandardWidth - MARGIN - (word.width - word.pivotX) - drift
    // If the word is too wide for both limits, the left one wins.
    const start = { x: Math.max(least, Math.min(x, most)), y: y + head }
    words.StartToFly(word, steps, is_my ? 1 : -1, start, owner.IsRide())
  }
}
