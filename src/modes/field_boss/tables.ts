import { JsonConfigManager } from '../../core/JsonConfigManager'
import type { BossWord } from '../../declarations/features/field_boss'
import { PublicClass } from '../../declarations/PublicClass'

export enum BossState {
  LevelTooLow,
  Highest,
  Next,
  Beaten,
  Locked,
}

export const BossTable = () => JsonConfigManager.GetInstance().GetJson('minigame/field_boss/config_field_boss')!

export const GetBossWord = (key: BossWord | number, ...args: unknown[]): string =>
  PublicClass.CommonAttrUtil.GetInstance().FormatStringDesc(BossTable()?.field_boss_words[key], args)

export function GetBossState(index: number, highest: number, role_level: number): BossState {
  const { field_boss, field_boss_unlock_level } = BossTable()
  if (field_boss_unlock_level[field_boss.boss_info[index]![0]]! > role_level) return BossState.LevelTooLow
  if (index === highest) return BossState.Highest
  if (index === highest + 1) return BossState.Next
  return index < highest ? BossState.Beaten : BossState.Locked
}
