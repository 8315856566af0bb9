/*
 * Shows the army's boss with its blood, its rewards and the attempts left, and lets the player
 * fight it, buy an attempt or ask for the damage list. InitUI writes the fixed captions and ties
 * the buttons; UpdateView fills in the rest from the activities data, where the boss's index picks
 * its row in the table. Orders leave by two roads: fights and the damage list as boss requests, a
 * purchase as a general army request through the base class.
 */
import type { ArmyBossViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Caption } from '../../../declarations/captions'
import { ConfigUIDepth } from '../../../declarations/depths'
import { ArmyBossReqType, ArmyReqType, ArmyWord } from '../../../declarations/features/army'
import { ActivityWord } from '../../../declarations/features/army_activities'
import { MoneyID } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { Holder, type Skeleton, type UiNode } from '../../../engine'
import { UICreater } from '../../../ui/base/UICreater'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { UITool } from '../../../ui/UITool'
import { CheckCost, GetOwnedNum } from '../../../ui/widgets/CostLine'
import type { ItemPair } from '../../../ui/widgets/items/GetNewItemView'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { AskToSpend } from '../../../ui/windows/Ask'
import { QuestionDialog } from '../../../ui/windows/QuestionDialog'
import { ProtocalArmy } from '../ProtocalArmy'
import { ctrl, data, Say, Word, Write } from '../screen_parts'
import { OpenArmyPopup, TieToArmy } from '../screens'
import { GetArmyBossBuyPrice, GetArmyBossInfo, GetArmyBossMaxBuyCount } from '../tables'
import { ActivityDialog } from './ActivityDialog'
import { GetBloodPercent } from './rules'

const FEET_Y = 220
const REWARDS = { scale: 0.78, space: 10, is_centered: true }
const MOST_REWARDS = 4

const Ask = (type: ArmyBossReqType) => ProtocalArmy.GetInstance().CSArmyBossReq(type)

export interface ArmyBossView extends ArmyBossViewScene {}
/** The boss that the whole army wears down, in its lair. */
export class ArmyBossView extends ActivityDialog {
  /**
   * One holder serves the window throughout; UpdateBossModel changes or empties what is in it.
   */
  private readonly model = new Holder()

  constructor() {
    super('ArmyBossView', ConfigUIDepth.UI_MID)
  }

  override InitUI(): void {
    this.box_model.add(this.model.moveTo(0, FEET_Y))
    Write(this.lab_challenge_reward, ActivityWord.ChallengeRewards)
    Write(this.lab_kill_reward, ActivityWord.KillRewards)
    Write(this.lab_count_title, ActivityWord.Attempts)
    SetButtonTextIcon(this.btn_challenge, Caption.FightBoss, 0, -4)
    this.Tap(this.btn_tip, () => OpenArmyPopup(UICreater.CreateLocalView(QuestionDialog, 'QT_ARMY_BOSS')))
    this.Tap(this.btn_challenge, this.OnClickChallenge)
    this.Tap(this.btn_add, this.OnClickAdd)
    this.Tap(this.btn_injure_rank, () => Ask(ArmyBossReqType.ABRT_GET_DAMAGE_INFO))
  }

  override UpdateView(): void {
    const { activities } = data()
    const index = activities.GetArmyBossIndex()
    // Without a row for the index all three stay undefined. Both reward panels are then hidden,
    // the name is looked up for id 0 and the model is cleared.
    const [monster_id, challenge_rewards, kill_rewards] = GetArmyBossInfo(index) ?? []
    const percent = GetBloodPercent(...activities.GetArmyBossHp())
    SetLabelString(this.lab_count, activities.GetArmyBossFreeCount())
    ShowReady(this.btn_challenge, activities.GetArmyBossFreeCount() > 0)
    this.img_challenge_tip.visible = ctrl().reminds.GetArmyBossRemind()
    WriteWithin(this.lab_name, UITool.GetMonsterNameByID(monster_id ?? 0) ?? '')
    Write(this.lab_floor, ActivityWord.Stage, index + 1)
    Write(this.lab_blood, ArmyWord.Percent, percent)
    // The bar takes a share where the label takes a percentage: 45 percent becomes 0.45.
    this.blood_red.value = percent / 100
    this.UpdateRewards(this.challenge_reward_bg, this.box_challenge_reward, challenge_rewards)
    this.UpdateRewards(this.kill_reward_bg, this.box_kill_reward, kill_rewards)
    this.UpdateBossModel(monster_id)
  }

  /**
   * Missing rewards count as an empty list, which hides the panel. Of six rewards the first four
   * are shown.
   */
  private UpdateRewards(panel: UiNode, box: UiNode, rewards: readonly ItemPair[] = []): void {
    panel.visible = rewards.length > 0
    ShowRewards(this, box, rewards.slice(0, MOST_REWARDS), REWARDS)
  }

  private UpdateBossModel(monster_id: number | undefined): void {
    if (monster_id === undefined) {
      this.model.clear()
      return
    }
    // The monster's id, as text, is the key under which the holder shows the model. A model that
    // is already playing is left alone, so a redraw doesn't start its motion over.
    this.model.show<Skeleton>(
      String(monster_id),
      done => PublicClass.ModelResMgr.GetInstance().CreateMonster(monster_id, this, done),
      model => model.playing || model.play('zq_stat', true),
    )
  }

  private OnClickChallenge(): void {
    // With no attempts left the player is told so and no request goes out.
    if (data().activities.GetArmyBossFreeCount() <= 0) Say(ActivityWord.NoAttempts)
    else this.SendOnce(() => Ask(ArmyBossReqType.ABRT_CHALLENGE))
  }

  private OnClickAdd(): void {
    // The number bought so far is also the index of the next price: after two purchases, index 2
    // holds the third price. With five prices, the question then gives 5 - 2 = 3 as the number
    // still to be had. An undefined price means that they are used up.
    const bought = data().activities.GetArmyBossBuyCount()
    const price = GetArmyBossBuyPrice(bought)
    if (price === undefined) {
      Say(ActivityWord.NoPurchases)
      return
    }
    // Too little gold doesn't prevent the question, it only changes its wording.
    const word = GetOwnedNum(MoneyID.Gold) >= price ? ActivityWord.AskAttempt : ActivityWord.AskDearAttempt
    const question = Word(word, price, GetArmyBossMaxBuyCount() - bought)
    // Runs on consent. The gold is checked at this point because the amount may have changed while
    // the question was open.
    const buy = () => {
      if (CheckCost(MoneyID.Gold, price, Word(ActivityWord.AttemptTooDear)))
        this.Request(ArmyReqType.ART_BUY_BOSS_COUNT)
    }
    TieToArmy(AskToSpend(question, price, buy))
  }
}
