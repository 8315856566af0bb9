/*
 * Applies the buffs, heals, shields and statuses of a report to the fighters. AddBuffer turns each
 * request into an Order and picks a method by buff type: quick kinds act at once, slower ones may
 * wait for a cast. What a slow method returns decides who calls the end, so that the requester is
 * told once. Each Order carries its own BattleMgr, and the shared instance keeps nothing of a
 * fight between calls.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { BattleFlyWordType, BattleZOrder, BuffType } from '../../declarations/battle'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectType } from '../../declarations/presentation'
import { clock, type Skeleton } from '../../engine'
import type { BuffInfo } from '../battle_contents'
import type { BattleEntity } from '../stage/BattleEntity'
import { BattleFlyWord } from '../stage/BattleFlyWord'
import type { BattleMgr } from './BattleMgr'

/**
 * A fixed wait in milliseconds; it doesn't follow the real length of the cast animation.
 */
const CAST_TIME = 700
const PURGE_TIME = 300
/** Signs over a fighter's head. */
const STATUS_ATTACK_UP = 3
/**
 * These numbers serve twice: as keys of buff_res, where ShowStatus finds what to play, and as the
 * status given to AddStatus.
 */
const STATUS_BLEED = 53
const STATUS_SPEED_DOWN = 54
const STATUS_FORBID_REALIVE = 55
/**
 * As the buff_value of a shield, this means that the shield is gone.
 */
const BROKEN = -1
const PROTECT_SHIELD = 'hudun3'

/** One order: who gets what, who waits for it. `target` is nobody for an empty slot. */
interface Order {
  mgr: BattleMgr
  info: BuffInfo
  target: BattleEntity | null
  caller: object | null
  end: () => void
  /** A step of its own: its caster shows the cast, and somebody waits for its end. */
  is_step: boolean
}

/** What the entries of a report do to a fighter besides blows. */
export class BuffMgr {
  private static _Instance: BuffMgr | null = null
  private readonly class_name = 'BuffMgr'
  /**
   * Holds bare methods without their object, so AddBuffer must run them through `call`. A kind
   * listed here acts at once, and AddBuffer calls the end right after it.
   */
  private readonly moments: Partial<Record<BuffType, (order: Order) => void>> = {
    [BuffType.BT_REALIVE]: this.Realive,
    [BuffType.BT_HP_CHANGE]: this.BuckleBlood,
    [BuffType.BT_HP_CHANGE_DAMAGE]: this.BuckleBlood,
    [BuffType.BT_IGNORE_DIE]: this.IgnoreDie,
    [BuffType.BT_REMOVE_POSITIVE]: this.RemovePositive,
    [BuffType.BT_BLEED]: this.Bleed,
    [BuffType.BT_REMOVE_NEGATIVE]: this.RemoveNegative,
    [BuffType.BT_FORBID_REALIVE]: this.ForbidRealive,
    [BuffType.BT_SPEED_DOWN]: this.SpeedDown,
    [BuffType.BT_ATTACK_UP]: this.AttackUp,
  }

  static GetInstance(): BuffMgr {
    BuffMgr._Instance ??= new BuffMgr()
    return BuffMgr._Instance
  }

  /**
   * The table must be loaded before a buff that reads it arrives; the `!` checks nothing at run
   * time.
   */
  GetConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_skill')!
  }

  /**
   * With a caller and its function it is a step that shows the cast and then calls back; with a caller alone it waits
   * for the cast of another; with neither it acts at once.
   */
  AddBuffer(battle_mgr: BattleMgr, info: BuffInfo, caller: object | null, end_cb: (() => void) | null): void {
    // In a skipped battle the end isn't called either.
    if (battle_mgr.IsSkipBattle()) return
    const end = () => {
      if (caller) end_cb?.call(caller)
    }
    const target = battle_mgr.GetObject(info.obj_id)
    const order: Order = { mgr: battle_mgr, info, target, caller, end, is_step: !!(caller && end_cb) }
    const cast = this.GetCast(info.buff_type)
    if (cast) {
      // True means that the method calls the end itself later, and a second call here would count
      // the entry twice. A method that returns false must leave the end to this line, or the turn
      // would wait for good.
      if (!cast.call(this, order)) end()
      return
    }
    const moment = this.moments[info.buff_type]
    // A type without a method is only logged, and it still ends, so the report goes on.
    if (moment) moment.call(this, order)
    else this.Log(order, `  buff ${JSON.stringify(info)}`)
    end()
  }

  /** Kinds that may take their time. They return true when they call the end themselves. */
  private GetCast(type: BuffType): ((order: Order) => boolean) | null {
    // Both bounds belong to the range. These kinds are looked up before `moments`, so they would
    // win over an entry there.
    if (type >= BuffType.BT_RECOVER_BEGIN && type <= BuffType.BT_RECOVER_END) return this.Recove
    if (type >= BuffType.BT_HUDUN_BEGIN && type <= BuffType.BT_HUDUN_END) return this.Shield
    if (type === BuffType.BT_ATTR_BUFF || type === BuffType.BT_ATTR_BUFF_NEGATIVE) return this.AttrBuff
    return type === BuffType.BT_CONNECT ? this.Connect : null
  }

  private AttackUp(order: Order): void {
    this.Log(order, `玩家 ${order.info.obj_id}  增加攻击buff`)
    order.target?.AddStatus(STATUS_ATTACK_UP, order.info.buff_value)
  }

  private SpeedDown(order: Order): void {
    this.Log(order, `玩家 ${order.info.obj_id}  增加减速buff`)
    this.ShowStatus(order, STATUS_SPEED_DOWN)
  }

  private ForbidRealive(order: Order): void {
    this.Log(order, `玩家 ${order.info.obj_id}  增加禁止死亡buff`)
    this.ShowStatus(order, STATUS_FORBID_REALIVE)
  }

  private Bleed(order: Order): void {
    this.Log(order, `玩家 ${order.info.obj_id}  增加流血buff`)
    this.ShowStatus(order, STATUS_BLEED)
  }

  private ShowStatus({ target, info }: Order, status: number): void {
    target?.PlayStatus(this.GetConfig().buff_res[status] ?? '')
    target?.AddStatus(status, info.buff_value)
  }

  private RemovePositive(order: Order): void {
    this.Log(order, `玩家 ${order.info.obj_id}  驱散所有增益buff`)
    order.target?.RemoveStatusByType(0)
  }

  private RemoveNegative(order: Order): void {
    const { mgr, target, info } = order
    this.Log(order, `玩家 ${info.obj_id}  净化所有负面buff`)
    if (!target) return
    const root = mgr.ctrl.GetBattleObjRoot()
    // The effect may arrive later; the statuses below are removed without waiting for it.
    this.Create(order, 'cw_buff', effect => {
      effect.depth = BattleZOrder.Skill
      root.add(effect.moveTo(target.GetPos().x, target.GetPos().y))
      effect.play('buff_qusan')
      clock.once(PURGE_TIME, root, () => effect.destroy())
    })
    target.RemoveStatusByType(1)
  }

  private IgnoreDie(order: Order): void {
    const { target, info } = order
    this.Log(order, `玩家 ${info.obj_id}  增加一个不死状态`)
    if (!target) return
    this.Create(order, 'cw_buff', effect => {
      target.AddIgnoreDie(effect, info.buff_value)
      effect.play('buff_busi', true)
    })
  }

  /** The bond of a side shows once, at its caster. */
  private Connect(order: Order): boolean {
    const { target, info, is_step } = order
    // Returning false ends the step at once, so entries for the other fighters of the bond take no
    // time.
    if (!target || info.caster_obj_id !== info.obj_id) return false
    this.Log(order, `玩家 ${info.caster_obj_id}  使用连接技能`)
    this.Cast(order)
    this.Create(order, 'cw_hudun', effect => {
      effect.play('hudun1', true)
      target.AddConnect(effect, info.buff_value)
    })
    // The step lasts for the cast time, whether or not the effect has arrived by then.
    if (is_step) this.AfterCast(order, order.end)
    return is_step
  }

  /**
   * The skill's buff_type list may name several statuses: all are added with the same buff_value,
   * but only the first has its effect played. A skill that isn't in the table adds none, and the
   * step still runs to its end.
   */
  private AttrBuff(order: Order): boolean {
    const { target, info, is_step } = order
    const { skill_list, buff_res } = this.GetConfig()
    const types = skill_list[info.skill_id]?.buff_type ?? []
    const add = () => {
      for (const type of types) target?.AddStatus(type, info.buff_value)
    }
    const show = () => {
      if (types.length > 0) target?.PlayStatus(buff_res[types[0]!] ?? '')
      add()
    }
    // A beast's buff has no caster to animate: it shows first and the step waits afterwards, while
    // a fighter's buff shows after the cast.
    if (info.beast_hole_index !== -1) {
      this.Log(order, `异兽技能 : 异兽ID  ${info.beast_hole_index} 给玩家  ${info.obj_id} 增加一个Buff`)
      show()
      if (is_step) this.AfterCast(order, order.end)
      return is_step
    }
    this.Log(order, `玩家 ${info.caster_obj_id} 给 ${info.obj_id} 增加一个Buff`)
    // Outside a step, as with buffs that come with a strike, the statuses are added without an
    // effect.
    return this.CastFor(order, is_step ? show : add)
  }

  private Shield(order: Order): boolean {
    const { target, info } = order
    // A breaking shield needs no cast, so the step ends at once.
    if (info.buff_value === BROKEN) {
      this.Log(order, `玩家 ${info.obj_id} 给护盾破了`)
      target?.RemoveShield()
      return false
    }
    this.Log(order, `玩家 ${info.caster_obj_id} 给 ${info.obj_id} 增加一个护盾`)
    const add = () => {
      const animation = this.GetShieldAnimation(info)
      if (!target || !animation) return
      this.Create(order, 'cw_hudun', effect => {
        target.AddShield(effect, info.buff_value)
        effect.play(animation, true)
      })
    }
    return this.CastFor(order, add)
  }

  private GetShieldAnimation({ buff_type, skill_id }: BuffInfo): string | undefined {
    if (buff_type === BuffType.BT_HUDUN_PROTECT) return PROTECT_SHIELD
    const { skill_list, shield_res } = this.GetConfig()
    // A skill without a shield of its own falls back to key -1. If the table has nothing there,
    // Shield adds no shield, but its step still ends.
    return shield_res[skill_list[skill_id]?.shiel ?? -1]
  }

  private Recove(order: Order): boolean {
    const { target, info, caller, is_step } = order
    this.Log(order, `玩家 ${info.obj_id} 回复血到 ${info.injure}`)
    if (!target) return false
    const heal = () => {
      // Here injure is the HP to reach, not the amount: at 650 HP an injure of 800 gives 150. The
      // gain is worked out when the heal lands, so that HP changes during the cast, such as
      // another heal, are counted in.
      const gain = info.injure - target.GetCurHP()
      target.AddHP(gain, 1)
      BattleFlyWord.GetInstance().FlyWord(Math.abs(gain), BattleFlyWordType.Recover, target)
    }
    // Other recoveries, and those that come with a strike, heal at once and leave the end to
    // AddBuffer.
    if (info.buff_type !== BuffType.BT_SKILL_RECOVER || !caller) {
      heal()
      return false
    }
    if (is_step) this.Cast(order)
    this.AfterCast(order, () => {
      heal()
      order.end()
    })
    return true
  }

  private Realive(order: Order): void {
    this.Log(order, `玩家 ${order.info.obj_id}复活, 回复血到${order.info.injure}`)
    order.target?.DoReAlive(order.info.injure)
  }

  private BuckleBlood(order: Order): void {
    const { target, info } = order
    this.Log(order, `玩家 ${info.obj_id}, 扣血 ${info.injure}`)
    // Unlike in Recove, injure is the change itself and is added with its sign.
    target?.AddHP(info.injure, 0)
    BattleFlyWord.GetInstance().FlyWord(Math.abs(info.injure), BattleFlyWordType.Behit, target)
  }

  /** A step of its own begins with the caster and ends with what he gives; anything else is given at once. */
  private CastFor(order: Order, give: () => void): boolean {
    // False hands the end back to AddBuffer, since nothing is left to wait for.
    if (!order.is_step) {
      give()
      return false
    }
    this.Cast(order)
    this.AfterCast(order, () => {
      give()
      order.end()
    })
    return true
  }

  private Cast({ mgr, info }: Order): void {
    mgr.GetObject(info.caster_obj_id)?.Skill(true, 'cw_shifa', 'cw_shifa1')
  }

  /** Ends with the fight, not with whoever asked. */
  private AfterCast({ mgr }: Order, then: () => void): void {
    clock.once(CAST_TIME, mgr.ctrl.GetBattleObjRoot(), () => {
      // The battle can be skipped during the wait; then neither the gift nor the end may follow.
      if (!mgr.IsSkipBattle()) then()
    })
  }

  /** An effect that arrives after the end of its fight goes at once. */
  private Create({ mgr }: Order, name: string, use: (effect: Skeleton) => void): void {
    // The root is taken now, so that a late effect is checked against the fight that asked for it.
    const root = mgr.ctrl.GetBattleObjRoot()
    PublicClass.EffectMgr.GetInstance().CreateSpineEffect(name, EffectType.Scene, this, effect => {
      if (root.destroyed) effect.destroy()
      else use(effect)
    })
  }

  private Log({ mgr }: Order, text: string): void {
    mgr.ctrl.BattleLog(this.class_name, text)
  }
}
