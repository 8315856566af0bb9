/*
 * Translates between the army's network messages and method calls. The constructor ties message
 * numbers to readers, which unpack the fields and hand values or records to the army controller,
 * its activities, its channel or the cross-battle data; the CS and Request methods pack and send
 * what goes out. Reading moves through a message from front to back, so formats and the order of
 * reads must match its layout: one field too many or too few shifts whatever is read after it.
 * RegisterAnswers names, for some requests, the sign by which an answer is known.
 */
import {
  type ApplySetType,
  type ApplyStatus,
  ArmyBossReqType,
  ArmyInfoChangeType,
  type ArmyPost,
  ArmyReqType,
  CrossArmyReqType,
} from '../../declarations/features/army'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, ReadList } from '../../net/ReadList'
import { RoleId } from '../../net/RoleId'
import { StructSize } from '../../net/StructSize'
import { CrossArmyBattleArmyInfo, CrossArmyBattleFortInfo, CrossArmyBattleFortUserInfo } from './cross_battle'
import {
  AcceptArmyTaskInfo,
  ArmyAssistInfo,
  ArmyAssistUserInfo,
  ArmyBossDamageInfo,
  ArmyInfo,
  ArmyMemberApplyInfo,
  ArmyMemberInfo,
  ArmySkillData,
  ArmyTaskInfo,
  ArmyVO,
  CrossArmyTaskRankItem,
  ReadRoleName,
} from './records'

/**
 * A class that can be built without arguments and then reads itself from a message. Within this
 * module the name hides TypeScript's built-in Record.
 */
type Record<T> = new () => { ReadFromProtocal(protocal: Protocal): T }

/**
 * Notices of these types carry a text after the type, which SCArmyInfoChangeNotify has to read as
 * well.
 */
const CHANGES_WITH_TEXT = [ArmyInfoChangeType.AICT_ARMY_CHANGE_NOTICE, ArmyInfoChangeType.AICT_ARMY_INHERIT_INFO]

/**
 * Functions rather than constants, so that the controller is looked up when it is needed and not
 * while the modules are still loading.
 */
const army = () => PublicClass.ArmyCtrl.GetInstance()
const activities = () => army().activities
const battle = () => army().GetData().cross_battle

const Read = <T>(protocal: Protocal, record: Record<T>): T => new record().ReadFromProtocal(protocal)
/** A count, and as many records as it says, the message holds and the cap allows. */
const ReadCounted = <T>(protocal: Protocal, record: Record<T>, cap = Number.POSITIVE_INFINITY): T[] =>
  ReadList(protocal, Math.min(ReadInt(protocal), cap), record)
/**
 * The count is a parameter because it doesn't always stand right before the helpers: in the full
 * list it comes from the slot read earlier.
 */
const ReadHelpers = (protocal: Protocal, count: number) =>
  ReadList(protocal, Math.min(count, StructSize.MAX_ARMY_ASSIST_NUM), ArmyAssistInfo)
/**
 * The order in which a role id is sent, and the reason why the formats that carry one begin with
 * 'hhi'.
 */
const FieldsOf = ({ platform_id, server_id, role_id }: RoleId) => [platform_id, server_id, role_id]

export class ProtocalArmy extends ProtocalBase {
  private static _Instance: ProtocalArmy | null = null

  /**
   * The first call builds the object and with it registers the handlers, so it must come before
   * any army message is expected.
   */
  static GetInstance(): ProtocalArmy {
    ProtocalArmy._Instance ??= new ProtocalArmy()
    return ProtocalArmy._Instance
  }

  private constructor() {
    super()
    this.RegisterMembership()
    this.RegisterActivities()
    this.RegisterCrossBattle()
    this.RegisterProtocal(12017, this.SCArmyAssistInfoGB)
    this.RegisterProtocal(12018, this.SCArmyAssistInfoChange)
    this.RegisterProtocal(2718, protocal => army().SCArmyAssistInfoGW(ReadInt(protocal)))
    this.RegisterAnswers()
  }

  /**
   * One message serves many actions. The type says which, and the parameters take their meaning
   * from it, such as the skill's index for ART_UPGRADE_SKILL; those not needed go out as 0.
   */
  CSArmyReq(type: ArmyReqType, param0 = 0, param1 = 0): void {
    this.Send(2798, 'iii', type, param0, param1)
  }

  /**
   * The first field goes out as 0, and the badge and terrain default to 0 too, so a name is
   * enough.
   */
  CreateArmyFromWindow(name: string, badge_type = 0, terrain_type = 0): void {
    this.Send(2755, 'is64HH', 0, name, badge_type, terrain_type)
  }

  RequestJoinArmy(army_id: number, is_remove_apply = 0): void {
    this.Send(2797, 'ii', army_id, is_remove_apply)
  }

  RequestMemberApplyList(): void {
    this.Send(12050)
  }

  RequestApprovalApply(user_id: RoleId, operation: ApplyStatus): void {
    this.Send(12051, 'hhii', ...FieldsOf(user_id), operation)
  }

  RequestExitArmy(): void {
    this.Send(12054)
  }

  RequestDeleteMember(user_id: RoleId): void {
    this.Send(12055, 'hhi', ...FieldsOf(user_id))
  }

  AppointedMember(role_id: RoleId, position: ArmyPost): void {
    this.Send(12056, 'hhii', ...FieldsOf(role_id), position)
  }

  RequestArmyMemberList(): void {
    this.Send(12057)
  }

  RequestArmyDetailInfo(): void {
    this.Send(12058)
  }

  CSArmyListReq(): void {
    this.Send(12061)
  }

  CSArmySearch(army_name: string): void {
    this.Send(12062, 's64', army_name)
  }

  CSArmyAssistOther(assist_user_id: RoleId): void {
    this.Send(12063, 'hhi', ...FieldsOf(assist_user_id))
  }

  CSGetArmyAssistInfo(): void {
    this.Send(12064)
  }

  CSArmyResetNameReq(name: string): void {
    this.Send(12082, 's64', name)
  }

  CSArmyChangeNotice(notice: string): void {
    this.Send(12084, 's512', notice)
  }

  CSArmyBossReq(req_type: ArmyBossReqType): void {
    this.Send(12085, 'i', req_type)
  }

  /**
   * The flag travels as 1 or 0, and SCApplySettingInfo turns the number back into a boolean.
   */
  CSChangeArmyApplySetting(type: ApplySetType, level: number, can_search: boolean): void {
    this.Send(12155, 'iii', type, level, Number(can_search))
  }

  CSGetApplySettingInfo(): void {
    this.Send(12156)
  }

  CSCrossArmyReq(req_type = CrossArmyReqType.CART_GET_TASK_RANK_INFO): void {
    this.Send(15205, 'i', req_type)
  }

  private RegisterMembership(): void {
    this.RegisterProtocal(9200, this.SynchronousArmyInfo)
    this.RegisterProtocal(9602, protocal => army().UpdateArmyMemberOnline(ReadCounted(protocal, RoleId)))
    this.RegisterProtocal(9603, protocal => army().UpdateArmyMemberOffline(Read(protocal, RoleId)))
    this.RegisterProtocal(12000, protocal => army().SetMemberApplyList(ReadCounted(protocal, ArmyMemberApplyInfo)))
    // Both fields are read, but only the first is passed on.
    this.RegisterProtocal(12003, protocal => army().BackArmyMemberOperation(protocal.ReadFMT('ii')[0]))
    this.RegisterProtocal(12004, protocal => army().BackArmyInfoOperation(ReadInt(protocal)))
    this.RegisterProtocal(12008, this.SBackAppliedArmyList)
    this.RegisterProtocal(12010, protocal => army().SCArmyList(ReadCounted(protocal, ArmyInfo)))
    // Nothing is taken from this message. Its arrival makes the client ask for the list of
    // applications again.
    this.RegisterProtocal(12012, this.RequestMemberApplyList)
    this.RegisterProtocal(12020, protocal => {
      // The fields are read and dropped; the controller learns just that somebody has joined.
      protocal.ReadFMT('hhis64')
      army().SCArmyMemberJoinBroadcast()
    })
    this.RegisterProtocal(12021, protocal => army().SetArmyMemberList(ReadCounted(protocal, ArmyMemberInfo)))
    this.RegisterProtocal(12022, protocal => army().SetArmyDetailInfo(Read(protocal, ArmyVO)))
    this.RegisterProtocal(12044, protocal => {
      // Here too the contents are dropped, and the army's details are requested afresh instead of
      // being patched.
      protocal.ReadFMT('hhis64is64')
      army().RequestArmyDetailInfo()
    })
    // What became of an application shows in the messages that follow.
    this.RegisterProtocal(12048, protocal => protocal.ReadFMT('is64'))
    this.RegisterProtocal(12102, this.SCApplySettingInfo)
    this.RegisterProtocal(12111, this.SCArmyInfoChangeNotify)
    this.RegisterProtocal(12117, this.SCArmyMemberInfoChange)
    this.RegisterProtocal(2708, protocal => army().SCArmyInfo(...protocal.ReadFMT('iii')))
  }

  private RegisterActivities(): void {
    const { MAX_ARMY_SKILL_NUM, MAX_ARMY_FLUSH_TASK_NUM, MAX_ARMY_BOSS_DAMAGE_USER_NUM } = StructSize
    // Taken off its object like this, the method would lose its `this`, hence the bind.
    const on = this.RegisterProtocal.bind(this)
    // No count comes before the skills, so the list is read with its fixed length. The tasks of
    // 2716 are read the same way.
    on(2709, protocal =>
      activities().SCArmySkillInfo({ skill_info_list: ReadList(protocal, MAX_ARMY_SKILL_NUM, ArmySkillData) }),
    )
    // Arguments are evaluated from left to right, so the index is read before the record. Swapping
    // them would misread both. In 12007 the role id comes first and the number second.
    on(2710, protocal => activities().SCArmySkillInfoChange(ReadInt(protocal), Read(protocal, ArmySkillData)))
    on(2713, protocal => activities().SCArmyTaskCommonInfo(...protocal.ReadFMT('iI')))
    on(2714, protocal => activities().SCArmyTaskInfo(new AcceptArmyTaskInfo(ReadCounted(protocal, ArmyTaskInfo))))
    on(2715, protocal => activities().SCArmyTaskInfoChange(ReadInt(protocal), Read(protocal, ArmyTaskInfo)))
    on(2716, protocal => activities().SCArmyTaskFlushInfo(ReadList(protocal, MAX_ARMY_FLUSH_TASK_NUM, ArmyTaskInfo)))
    on(2717, protocal => activities().SCArmyTaskFlushInfoChange(ReadInt(protocal), Read(protocal, ArmyTaskInfo)))
    on(12007, protocal => activities().SCArmyMemberTaskStarChange(Read(protocal, RoleId), ReadInt(protocal)))
    on(15190, protocal => activities().SCCrossArmyTaskRankInfo(ReadCounted(protocal, CrossArmyTaskRankItem)))
    on(15191, protocal => activities().SCCrossArmyTaskRankInfoChange(Read(protocal, CrossArmyTaskRankItem)))
    on(12005, protocal => activities().SCArmyBossInfoGB(...protocal.ReadFMT('ii')))
    on(12006, protocal => {
      // The cap limits how many entries are read, even if the count in the message is higher.
      activities().SCArmyBossDamageInfo(ReadCounted(protocal, ArmyBossDamageInfo, MAX_ARMY_BOSS_DAMAGE_USER_NUM))
    })
    on(2711, protocal => activities().SCArmyBossInfoGW(...protocal.ReadFMT('hh')))
    on(2712, protocal => activities().SCArmyBossMaxHp(ReadInt(protocal)))
  }

  private RegisterCrossBattle(): void {
    const { MAX_CROSS_ARMY_BATTLE_FORT_NUM: FORTS, MAX_CROSS_ARMY_BATTLE_MATCH_ARMY_NUM: ARMIES } = StructSize
    this.RegisterProtocal(12103, protocal => {
      battle().army_open = ReadInt(protocal)
    })
    // The two times come first, then the count and the forts. The whole list is replaced, while
    // 12105 replaces a single fort in it.
    this.RegisterProtocal(12104, protocal => {
      ;[battle().next_fort_get_score_time, battle().next_fort_refresh_buff_time] = protocal.ReadFMT('II')
      battle().battle_fort_list = ReadCounted(protocal, CrossArmyBattleFortInfo, FORTS)
    })
    this.RegisterProtocal(12105, protocal => {
      const index = ReadInt(protocal)
      // An index outside the list is ignored. If FORTS were 5, indexes 0 to 4 would be stored, and
      // -1 or 5 would leave the list as it was.
      if (index >= 0 && index < FORTS) battle().battle_fort_list[index] = Read(protocal, CrossArmyBattleFortInfo)
    })
    this.RegisterProtocal(12106, protocal => {
      battle().battle_army_list = ReadCounted(protocal, CrossArmyBattleArmyInfo, ARMIES)
    })
    // Here the existing object does the reading, where the neighbouring handlers build new
    // records.
    this.RegisterProtocal(12107, protocal => battle().battle_user_info.ReadFromProtocal(protocal))
    this.RegisterProtocal(12108, protocal => {
      const [fort_index, count] = protocal.ReadFMT('hh')
      const most = Math.min(count, StructSize.MAX_CROSS_ARMY_BATTLE_FORT_USER_NUM)
      // Users are kept per fort: a message for fort 2 replaces that fort's list and leaves the
      // others alone.
      battle().fort_user_list.set(fort_index, ReadList(protocal, most, CrossArmyBattleFortUserInfo))
    })
  }

  private RegisterAnswers(): void {
    // Asked for during construction, so the controller and its data must be available when the
    // constructor runs.
    const data = army().GetData()
    const HasApplied = (id: number) => data.GetArmyList().some(({ army_id, has_apply }) => has_apply && army_id === id)
    // Joining can end in two ways, and either one counts: the army is now the player's own, or the
    // list marks it as applied for.
    this.AnswerTo(2797, id => data.GetArmyVo().army_id === id || HasApplied(id))
    // Keyed by the type of request. A function looks up a value that the action should change,
    // such as the skill's level or the number of attempts bought; a number names a message
    // instead.
    this.AnswerTo(2798, {
      [ArmyReqType.ART_UPGRADE_SKILL]: skill => data.activities.GetArmySkillData(skill)?.skill_level,
      [ArmyReqType.ART_BUY_BOSS_COUNT]: () => data.activities.GetArmyBossBuyCount(),
      [ArmyReqType.ART_FLUSH_TASK]: 2716,
      [ArmyReqType.ART_ACCPET_TASK]: () => data.activities.GetAcceptTaskInfo()?.GetAcceptCount(),
      [ArmyReqType.ART_FINISH_TASK]: slot => data.activities.GetAcceptTaskInfo()?.task_list[slot]?.task_state,
      [ArmyReqType.ART_BOX_ASSIST]: 2718,
    })
    // Undoes FieldsOf: the three numbers become a RoleId again, which the helper's lookup takes.
    this.AnswerTo(12063, (platform_id, server_id, role_id) =>
      data.help.IsMainroleAssistArmyUser(Object.assign(new RoleId(), { platform_id, server_id, role_id })),
    )
    this.AnswerTo(12085, { [ArmyBossReqType.ABRT_CHALLENGE]: 1426 })
  }

  private SynchronousArmyInfo(protocal: Protocal): void {
    const [army_id, army_name, position] = protocal.ReadFMT('is64cch')
    army().SynchronousArmyInfo(army_id, army_name, position)
  }

  private SBackAppliedArmyList(protocal: Protocal): void {
    // The entries are bare numbers and not records, so a reading function takes the place of a
    // class.
    army().SetAppliedArmyList(ReadEach(protocal, ReadInt(protocal), () => ReadInt(protocal)))
  }

  private SCArmyInfoChangeNotify(protocal: Protocal): void {
    const notify_type = ReadInt(protocal)
    // The text is read past and not handed on; the controller gets the type alone.
    if (CHANGES_WITH_TEXT.includes(notify_type)) protocal.ReadFMT('s64')
    army().SetArmyInfoChangeNotify(notify_type)
  }

  private SCApplySettingInfo(protocal: Protocal): void {
    const [type, apply_level, can_search] = protocal.ReadFMT('iii')
    army().SCApplySettingInfo({ type, apply_level, can_search: can_search !== 0 })
  }

  private SCArmyMemberInfoChange(protocal: Protocal): void {
    // The array is filled from left to right, which puts the id before the name, as the message
    // has them. The three numbers follow.
    const [user_id, role_name] = [Read(protocal, RoleId), ReadRoleName(protocal)]
    const [position, level, professional] = protocal.ReadFMT('hhi')
    army().OnArmyMemberInfoChange({ user_id, role_name, position, level, professional })
  }

  /** A slot for each possible member, then the helpers of those slots that hold a request. */
  private SCArmyAssistInfoGB(protocal: Protocal): void {
    const count = ReadInt(protocal)
    const slots = ReadList(protocal, StructSize.MAX_ARMY_MEMBER_NUM, ArmyAssistUserInfo)
    // A slot with an invalid id is empty and has no list of helpers behind the slots.
    const requests = slots.filter(({ assist_user_id }) => !assist_user_id.IsInvalid())
    // The helper lists follow one another in slot order, so they must be read in that order or
    // they would land on the wrong member. With a count of 2 and requests in slots 0, 3 and 7, the
    // lists go to 0 and 3; the third request is still passed on, without reading one. Math.max
    // matters because slice would take a negative count as an offset from the end.
    for (const request of requests.slice(0, Math.max(0, count))) {
      request.assist_me_list = ReadHelpers(protocal, request.data_count)
    }
    army().channel.SCArmyAssistInfoGB(requests)
  }

  private SCArmyAssistInfoChange(protocal: Protocal): void {
    const assist_user_id = Read(protocal, RoleId)
    const [assist_time, count] = protocal.ReadFMT('Ii')
    // The count goes along beside the list because the list is capped and can be shorter than it.
    army().channel.SCArmyAssistInfoChange(assist_user_id, assist_time, count, ReadHelpers(protocal, count))
  }
}
