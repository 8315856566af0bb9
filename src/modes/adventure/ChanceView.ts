import type { ChanceViewScene } from '../../../generated/scenes'
import { ProtocalFb } from '../../battle/ProtocalFb'
import { CheckBoxFree, GetEquipPreview, OpenEquipPreview } from '../../box/equip/equip_rewards'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { SoundManager } from '../../core/SoundManager'
import { SetLabelSize, SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { Caption } from '../../declarations/captions'
import { ConfigUIDepth } from '../../declarations/depths'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import { Holder, type Label, type Skeleton, type UiNode } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { OneRequest } from '../../ui/OneRequest'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { MonsterHelper } from '../../ui/widgets/models/MonsterHelper'
import { type RewardsLook, ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import type { ChanceData, ChapterInfo } from './ChanceData'
import { ChapterRewardStatus } from './SCChanceInfo'

const FIGHT = 0
const CLAIM = 1
const WORD_ALL_WON = 39100
const WORD_BOX_IN_USE = 40009

/** Later chapters lead through them again. */
const LANDS = 12
const MONSTER = { x: 340, y: 380, scale: 0.7 }
/** Where the first reward of a pass stands, by their number; more take the whole width. */
const PASS_X = [0, 210, 210, 150, 150]
const PASS_MARGIN = 10
const PASS_CELL = { space: 22 }
const CHAPTER_CELL = { scale: 0.8, space: 11.6 }
/** Behind the rewards, by their number; more stand closer together. */
const CHAPTER_WORDS_X = [34, 124, 214, 304]
const CHAPTER_WORDS_SIZE = 24
/** Before the button. */
const CHAPTER_WORDS_END = 510

export interface ChanceView extends ChanceViewScene {}
/** The monster of the next pass, what it brings, and the reward of the chapter. */
export class ChanceView extends H5BaseView {
  private readonly monster = new Holder()
  /** A second tap before the fight begins would fight for the next pass too. */
  private readonly fight = new OneRequest()
  private readonly claim = new OneRequest()

  constructor(private readonly chance_data: ChanceData) {
    super('ChanceView')
    this.depth = ConfigUIDepth.UI_UP
  }

  override InitUI(): void {
    this.bg.add(this.monster.moveTo(MONSTER.x, MONSTER.y))
    SetButtonTextIcon(this.attack_btn, Caption.Attack)
    SetButtonTextIcon(this.receive_btn, Caption.ClaimSmall)
    SetLabelString(this.lab_not_yet, Lan(OwnWord.NotYet))
    this.UpdateChanceView()
  }

  override InitEvent(): void {
    this.attack_btn.on('tap', this, this.OnAttack)
    this.receive_btn.on('tap', this, this.OnReceive)
  }

  UpdateChanceView(): void {
    const data = this.chance_data
    if (!data.GetChanceInfo()) return
    const chapter = data.GetCurChapterIndex()
    SetIcon(this.bg, `res/icon/chance/bg_${((chapter - 1) % LANDS) + 1}.png`)
    SetLabelString(this.title_lab, `${Lan(40001)}${chapter}-${data.GetCurPassIndex()}`)
    SetLabelString(this.pass_title, Lan(40007))
    const rewards = data.GetCurReward()
    this.pass_root.x = PASS_X[rewards.length] ?? PASS_MARGIN
    this.ShowCells(this.pass_root, rewards, PASS_CELL)
    this.ShowChapterReward(data.GetCurChapterInfo())
    this.ShowWeakness(data.GetAttrSubPercent())
    this.ShowMonster(data.GetCurMonsterID())
    this.attack_btn.gray = data.CheckIsEnd()
  }

  OnContinueChallenge(): void {
    this.OnAttack()
  }

  private OnAttack(): void {
    if (!this.chance_data.GetChanceInfo()) return
    SoundManager.GetInstance().PlayUISound()
    if (this.chance_data.CheckIsEnd()) Toast(Lan(WORD_ALL_WON))
    else this.fight.Send(() => ProtocalFb.GetInstance().CSAdventureReq(FIGHT, 0))
  }

  private OnReceive(): void {
    const info = this.chance_data.GetCurChapterInfo()
    if (!info || (this.HasEquipment(info) && !CheckBoxFree(Lan(WORD_BOX_IN_USE)))) return
    this.claim.Send(() => ProtocalFb.GetInstance().CSAdventureReq(CLAIM, info.chapter - 1))
    SoundManager.GetInstance().PlayUISound()
    if (info.chapter === 1) PlatformAdapter.AppStore()
  }

  private HasEquipment({ reward }: ChapterInfo): boolean {
    return reward.some(([item_id]) => GetEquipPreview(item_id))
  }

  private ShowChapterReward(info: ChapterInfo | null): void {
    const reward = info?.reward ?? []
    this.ShowCells(this.chapter_root, reward, CHAPTER_CELL)
    const words: [Label, string, string][] = [
      [this.chapter_lab_1, info ? Lan(40002) : '', inks.first],
      [this.chapter_lab_2, info ? `${info.chapter}-${info.max_pass_conut}` : '', inks.accent],
      [this.chapter_lab_3, info ? Lan(40003) : '', inks.first],
    ]
    let x = CHAPTER_WORDS_X[reward.length] ?? CHAPTER_WORDS_X.at(-1)!
    for (const [label, text, color] of words)
      SetLabelString(label, text, UIFontStyleTemp.SetColorSize(color, CHAPTER_WORDS_SIZE))
    const width = words.reduce((sum, [label]) => sum + label.width, 0)
    const part = Math.min(1, (CHAPTER_WORDS_END - x) / width)
    for (const [label] of words) {
      SetLabelSize(label, Math.floor(part * CHAPTER_WORDS_SIZE))
      label.x = x
      x += label.width
    }
    SetLabelString(this.end_lab, info ? '' : Lan(WORD_ALL_WON))
    this.receive_btn.visible = info?.status === ChapterRewardStatus.CanReceive
    this.img_not_yet.visible = !!info && !this.receive_btn.visible
  }

  private ShowWeakness(percent: number): void {
    this.attr_bg.visible = percent > 0
    if (percent <= 0) return
    const style = UIFontStyleTemp.SetColorSize(inks.goodOnDark, GameUtil.IsENPlatform() ? 20 : 24)
    SetLabelString(this.attr_sub_lab, Lan(40000, percent), style)
  }

  private ShowMonster(monster_id: number | undefined): void {
    const monsters = JsonConfigManager.GetInstance().GetJson('config_monsters')
    SetLabelString(this.name_lab, monsters?.[monster_id ?? '']?.name ?? '')
    if (monster_id === undefined) {
      this.monster.clear()
      return
    }
    const make = (done: (model: Skeleton) => void) =>
      PublicClass.ModelResMgr.GetInstance().CreateMonster(monster_id, this, done)
    this.monster.show<Skeleton>(String(monster_id), make, model =>
      model.scaleTo(MONSTER.scale).play(MonsterHelper.IsRide(monster_id) ? 'zq_stat' : 'stat', true),
    )
  }

  private ShowCells(parent: UiNode, rewards: readonly ItemPair[], look: RewardsLook): void {
    for (const [index, grid] of ShowRewards(this, parent, rewards, look).entries()) {
      const preview = GetEquipPreview(rewards[index]![0])
      if (preview) grid.bindClickEvent(() => OpenEquipPreview(preview))
    }
  }
}
