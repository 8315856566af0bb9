/*
 * Keeps the records of a fight and answers questions about them. BattleCtrl passes the records in;
 * the brief has to arrive before the round report, because SetBattleRoundInfo uses its counts to
 * cut the report's flat list of attacks into rounds and turns. When a record is missing, the
 * getters fall back to null, 0, false, an empty list or a blank result. After a fight BattleCtrl
 * calls EndFight at once and ForgetResult a little later.
 */
import { JsonConfigManager } from '../core/JsonConfigManager'
import { AttackCount, FBType, ObjectType } from '../declarations/battle'
import { PublicClass } from '../declarations/PublicClass'
import { assign } from '../engine'
import { ModelInfo } from '../ui/widgets/models/ModelInfo'
import { BattleObjInfo, type BeastInfo, BigRoundContent, SmallRoundContent } from './battle_contents'
import type {
  AttackInfo,
  BattleRoundBriefInfo,
  BattleRoundInfo,
  BattleStartInfo,
  HPInfo,
  OtherObjInfo,
  RoundBriefInfo,
} from './battle_records'
import { CompleteFBResultInfo } from './CompleteFBResultInfo'

/** A round's entries, put together to the turns of the fighters. A pursuit always opens one, a counter-attack never. */
function GroupTurns(entries: readonly AttackInfo[]): BigRoundContent {
  // Example: two attacks by A, a counter-attack by B and another attack by A make one turn of A
  // with 4 entries. A pursuit by A after that opens a second turn with 1.
  const round = new BigRoundContent()
  let turn: SmallRoundContent | undefined
  for (const { obj_id, attack_count } of entries) {
    const is_same =
      attack_count === AttackCount.CounterAttack || (attack_count !== AttackCount.Pursuit && obj_id === turn?.obj_id)
    // The first entry of a round has no turn to join, so it opens one whatever its kind.
    if (turn && is_same) turn.info_count++
    else round.list.push((turn = new SmallRoundContent(obj_id, 1)))
  }
  return round
}

/** The records of the present fight. Rounds count from 1, turns and entries from 0. */
export class BattleData {
  private battle_start_info: BattleStartInfo | null = null
  private battle_round_brief_info: BattleRoundBriefInfo | null = null
  private battle_round_info: BattleRoundInfo | null = null
  private complete_fb_result_info: CompleteFBResultInfo | null = null
  private battle_round_content_list: BigRoundContent[] = []

  GetConfigBattleInfo() {
    return JsonConfigManager.GetInstance().GetJson('minigame/battle/config_battle_info')!
  }

  SetBattleStartInfo(info: BattleStartInfo): void {
    this.battle_start_info = info
  }

  SetBattleRoundBriefInfo(info: BattleRoundBriefInfo): void {
    this.battle_round_brief_info = info
  }

  SetCompleteFBResultInfo(info: CompleteFBResultInfo): void {
    this.complete_fb_result_info = info
  }

  SetBattleRoundInfo(info: BattleRoundInfo): void {
    this.battle_round_info = info
    // Runs through the flat list. With the counts begin 1, info 3, end 1, the first round's turns
    // take entries 1 to 3 and the next round starts at 5. Without a brief there are no rounds at
    // all.
    let cursor = 0
    this.battle_round_content_list = (this.battle_round_brief_info?.round_content_ist ?? []).map(brief => {
      // A negative count is taken as 0, so the cursor can't move back into an earlier round.
      const begin = cursor + Math.max(brief.begin_info_count, 0)
      const end = begin + Math.max(brief.info_count, 0)
      cursor = end + Math.max(brief.end_info_count, 0)
      return GroupTurns(info.attack_info_list.slice(begin, end))
    })
  }

  /** A fight without a start or a brief of its own isn't played with those of the one before. */
  EndFight(): void {
    // The round report and the turns made from it stay, so IsMyVictory still answers for the last
    // fight until the next report replaces them.
    this.battle_start_info = null
    this.battle_round_brief_info = null
  }

  /** Rewards are shown once. The record of a newer fight stays. */
  ForgetResult(info: CompleteFBResultInfo): void {
    // Compared by identity. The call comes delayed, and a result set in the meantime is another
    // object, so it is kept.
    if (this.complete_fb_result_info === info) this.complete_fb_result_info = null
  }

  GetBattleRoundBriefInfo(): BattleRoundBriefInfo | null {
    return this.battle_round_brief_info
  }

  GetStartInfoFBType(): FBType {
    return this.battle_start_info?.fb_type ?? FBType.None
  }

  GetCompleteFBResultInfo(): CompleteFBResultInfo {
    // Without a record each call makes a new blank one, so changes to it are lost.
    return this.complete_fb_result_info ?? new CompleteFBResultInfo()
  }

  GetFBType(): FBType {
    return this.GetCompleteFBResultInfo().fb_type
  }

  GetEnemyHuntList(): readonly BeastInfo[] {
    return this.battle_start_info?.enemy_rare_beast_list ?? []
  }

  IsMyVictory(): boolean {
    return this.battle_round_info?.is_win === 1
  }

  /** Rounds that both the report and its brief know. */
  GetRoundCount(): number {
    // With 5 rounds in the report and 4 in the brief, 4 count, as the fifth has no turns.
    return Math.min(this.battle_round_info?.round_count ?? 0, this.battle_round_content_list.length)
  }

  GetNowRoundSmallRoundCount(round_index: number): number {
    // The list starts at 0, so round 1 is entry 0. A round outside the list has 0 turns.
    return this.battle_round_content_list[round_index - 1]?.list.length ?? 0
  }

  GetRoundAttackCount(round_index: number, cur_index: number): number {
    return this.battle_round_content_list[round_index - 1]?.list[cur_index]?.info_count ?? 0
  }

  GetRoundBeginAttackCount(round_index: number): number {
    return this.GetBrief(round_index)?.begin_info_count ?? 0
  }

  GetRoundEndAttackCount(round_index: number): number {
    return this.GetBrief(round_index)?.end_info_count ?? 0
  }

  GetAttackInfo(index: number): AttackInfo | null {
    // Counts through the whole report, not from the start of a round.
    return this.battle_round_info?.attack_info_list[index] ?? null
  }

  GetAutoCloseResultCDSec(): number {
    return this.GetConfigBattleInfo().auto_close_result_cd_sec
  }

  GetOhterInfo(obj_id: number): OtherObjInfo | null {
    return this.battle_start_info?.other_obj_list.find(other => other.obj_id === obj_id) ?? null
  }

  /** -1 when there is no pet in the slot. */
  GetPetId(obj_id: number): number {
    const other = this.GetOhterInfo(obj_id)
    return other?.obj_type === ObjectType.Pet ? other.monster_pet_id : -1
  }

  /** Nothing for an empty slot. */
  GetBattleObjInfo(obj_id: number): BattleObjInfo | null {
    const start = this.battle_start_info
    const table = this.GetConfigBattleInfo()
    const station = table.station[obj_id]
    // A slot without a station in the table counts as empty too.
    if (!start || !station) return null
    const info = new BattleObjInfo()
    info.obj_id = obj_id
    info.pos_x = station.x
    info.pos_y = station.y
    info.skew = station.skew
    info.move_speed = table.move_speed
    // The common last step for all kinds of fighters: sets the health and picks the scale, which
    // differs only for pets.
    const fill = (type: ObjectType, { cur_hp, max_hp }: HPInfo) =>
      assign(info, {
        obj_tpye: type,
        cur_hp,
        max_hp,
        scale: type === ObjectType.Pet ? table.pet_scale : table.model_scale,
      })
    // The two players come first, as their health is in the start info itself and not in
    // other_obj_list.
    if (obj_id === start.my_obj_id) {
      info.model_info = new ModelInfo(PublicClass.MainRoleInfo.GetInstance().GetMainRoleObjInfo())
      return fill(ObjectType.MainRole, start.my_hp_info)
    }
    if (obj_id === start.enemy_obj_id) {
      info.model_info = new ModelInfo(start.obj_info)
      return fill(ObjectType.Player, start.enemy_hp_info)
    }
    const other = this.GetOhterInfo(obj_id)
    if (!other) return null
    // No model_info is set for the others; they carry a monster or pet id and a profession
    // instead.
    info.monster_pet_id = other.monster_pet_id
    info.professional = other.professional
    return fill(other.obj_type, other.hp_info)
  }

  private GetBrief(round_index: number): RoundBriefInfo | undefined {
    return this.battle_round_brief_info?.round_content_ist[round_index - 1]
  }
}
