import { Skill } from '../../../assets/skills'
import { AttributeType as AT, BASE_ATTRIBUTES } from '../../../src/declarations/attributes'
import {
  AttackCount,
  AttackResult,
  BATTLE_SIDE_COUNT,
  BuffType,
  IsMySide,
  ObjectType,
} from '../../../src/declarations/battle'

/** What others see of a player, in a fight and on its card. `NO_LOOKS` has what stands for nothing. */
export interface Looks {
  helmet?: number
  armor?: number
  weapon?: number
  shield?: number
  mount?: number
  mountSkin?: number
  wing?: number
  hair?: number
  totem?: number
  /** Of the light below its wearer. */
  totemColor?: number
  mountLevel?: number
  totemLevel?: number
  pet?: number
  petLevel?: number
  titleType?: number
  title?: number
  titleLevel?: number
}

export interface Fighter {
  type: ObjectType
  /** Of the monster or the pet. */
  id?: number
  profession?: number
  /** By `AttributeType`. */
  attributes: readonly number[]
  /** Used in every other round. */
  skill?: Skill
  /** Of a skill that has levels, in place of the usual: the part of an attack, of the health or of an attribute. */
  skillPower?: number
  /** What is left from an earlier fight. */
  hp?: number
  looks?: Looks
}

/** A rare beast: its skill helps the first fighter of its side, or hinders that of the other. */
export interface Beast {
  id: number
  skill: Skill
  level: number
  /** In place of the skill's usual power. */
  percent?: number
}

export interface Side {
  /** At most six; the first is the role, the enemy player or the boss. */
  fighters: readonly Fighter[]
  /** At most three, by their hole. */
  beasts?: readonly (Beast | null)[]
}

/** One entry of a report. */
export interface Entry {
  actor: number
  target: number
  skill: number
  count: number
  beast: number
  buff: BuffType
  value: number
  /** Ten-thousandths of the damage that the actor gains. */
  steal: number
  result: number
  change: number
}

export interface Round {
  begin: Entry[]
  main: Entry[]
  end: Entry[]
}

interface Effect {
  attribute: AT
  /** For attack, defence and speed a part of them, for the chances points. */
  gain: number
  rounds: number
}

export interface Combatant {
  slot: number
  fighter: Fighter
  hp: number
  maxHp: number
  startHp: number
  stun: number
  shield: { left: number; rounds: number; kind: BuffType } | null
  effects: Effect[]
  hasActed: boolean
  /** Who of the equally quick comes first. */
  draw: number
}

export interface Report {
  combatants: Combatant[]
  rounds: Round[]
  won: boolean
}

/** Reports have no room for larger numbers. */
const MOST = 2 ** 31 - 1
const MAX_ROUNDS = 20
/** Sets how long fights last without changing who wins them: equals need about half a minute of the show. */
const BLOW = 0.6
/** After so many turns blows grow harder with each, so that a fight of many is hardly longer than a duel. */
const CALM_TURNS = 14
const RAGE = 1.2
/** A side that would need so many times fewer rounds than the other has all but won, and both strike harder. */
const CLEAR = 2
const MOST_HASTE = 4
const MAX_STRIKES = 3
const MAX_CHANCE = 0.75
const LONG = 3

/** What skills from 41 on change, and whether that helps. */
const EFFECTS: Record<number, [attribute: AT, gain: number]> = {
  [Skill.Strength]: [AT.AT_ATTACK, 0.2],
  [Skill.Armor]: [AT.AT_DEFENSE, 0.3],
  [Skill.Haste]: [AT.AT_ATTACK_SPEED, 0.3],
  [Skill.Aim]: [AT.AT_IGNORE_SHUN, 1000],
  [Skill.Nimbleness]: [AT.AT_SHUN, 800],
  [Skill.Thirst]: [AT.AT_VAMPIRE, 800],
  [Skill.Fear]: [AT.AT_DEFENSE, -0.3],
  [Skill.Mud]: [AT.AT_ATTACK_SPEED, -0.3],
  [Skill.Glare]: [AT.AT_IGNORE_CRIT, -1000],
}
/** What a skill's blow is worth against a plain one. */
const STORM = 0.7
const BOLT = 1.5
const HEAL = 0.07
const SHIELD = 0.08
/** A shield's part of each blow: a blow that does nothing would look like a mistake. */
const ABSORBED = 0.8

/** Fights until one side is down; who hasn't won after the last round has lost. */
export function decide(mine: Side, enemy: Side, random: () => number, rounds = MAX_ROUNDS): Report {
  return new Combat(mine, enemy, random).run(rounds)
}

class Combat {
  private readonly combatants: Combatant[]
  private readonly rounds: Round[] = []
  private round: Round = { begin: [], main: [], end: [] }
  private turns = 0
  private readonly haste: number

  constructor(
    private readonly mine: Side,
    private readonly enemy: Side,
    private readonly random: () => number,
  ) {
    const enter = (fighter: Fighter, slot: number): Combatant => {
      const maxHp = Math.min(Math.max(fighter.attributes[AT.AT_HP] ?? 0, 1), MOST)
      const hp = Math.min(fighter.hp ?? maxHp, maxHp)
      const draw = this.random()
      return { slot, fighter, hp, maxHp, startHp: hp, stun: 0, shield: null, effects: [], hasActed: false, draw }
    }
    const side = ({ fighters }: Side, first: number) =>
      fighters.slice(0, BATTLE_SIDE_COUNT).map((fighter, i) => enter(fighter, first + i))
    this.combatants = [...side(mine, 0), ...side(enemy, BATTLE_SIDE_COUNT)]
    const lead = this.roundsFor(true) / this.roundsFor(false)
    this.haste = Math.min(Math.max(1, Math.max(lead, 1 / lead) / CLEAR), MOST_HASTE)
  }

  /** About how long a side takes to beat the other. */
  private roundsFor(isMine: boolean): number {
    const foes = this.standing(!isMine)
    if (!foes.length) return 0
    const damage = this.standing(isMine).reduce((sum, one) => sum + this.blowOf(one, foes[0]!), 0)
    return foes.reduce((sum, { hp }) => sum + hp, 0) / damage
  }

  run(most: number): Report {
    while (this.rounds.length < most && this.standing(true).length > 0 && this.standing(false).length > 0) {
      this.playRound()
    }
    return { combatants: this.combatants, rounds: this.rounds, won: this.standing(false).length === 0 }
  }

  private playRound(): void {
    this.round = { begin: [], main: [], end: [] }
    this.rounds.push(this.round)
    if (this.rounds.length === 1) this.callBeasts()
    for (const one of this.combatants) one.hasActed = false
    const order = [...this.combatants].sort((a, b) => this.speedOf(b) - this.speedOf(a) || b.draw - a.draw)
    for (const one of order) {
      if (one.hp > 0 && one.stun === 0 && this.standing(!IsMySide(one.slot)).length > 0) this.act(one)
      one.hasActed = true
    }
    for (const one of this.combatants) this.endRound(one)
  }

  private callBeasts(): void {
    for (const [side, first] of [
      [this.mine, 0],
      [this.enemy, BATTLE_SIDE_COUNT],
    ] as const) {
      for (const [hole, beast] of (side.beasts ?? []).entries()) {
        const [owner, foe] = [this.standing(IsMySide(first))[0], this.standing(!IsMySide(first))[0]]
        if (!beast || !owner || !foe || !EFFECTS[beast.skill]) continue
        const [attribute, usual] = EFFECTS[beast.skill]!
        const power = beast.percent && (attribute < BASE_ATTRIBUTES ? beast.percent / 100 : beast.percent * 100)
        this.round.begin.push({ ...this.affect(owner, usual > 0 ? owner : foe, beast.skill, power), beast: hole })
      }
    }
  }

  private act(one: Combatant): void {
    this.turns++
    const { skill } = one.fighter
    if (skill && this.rounds.length % 2 === 1) this.useSkill(one, skill)
    else this.attack(one)
  }

  /** Plain blows: a combo goes on, and who is hit may strike back. */
  private attack(one: Combatant): void {
    const target = this.pick(this.standing(!IsMySide(one.slot)))
    for (let count = 1; count <= MAX_STRIKES; count++) {
      this.strike(one, target, { count })
      const strikesBack = target.hp > 0 && target.stun === 0 && target.fighter.type !== ObjectType.Pet
      if (strikesBack && this.rolls(target, one, AT.AT_ANTI_ATTACK, AT.AT_IGNORE_ANTI_ATTACK)) {
        this.strike(target, one, { count: AttackCount.CounterAttack })
      }
      if (one.hp <= 0 || target.hp <= 0 || one.stun > 0) return
      if (!this.rolls(one, target, AT.AT_DOUBLE_ATTACK, AT.AT_IGNORE_DOUBLE_ATTACK)) return
    }
  }

  private useSkill(one: Combatant, skill: Skill): void {
    const friends = this.standing(IsMySide(one.slot))
    const foes = this.standing(!IsMySide(one.slot))
    const { main } = this.round
    const { skillPower } = one.fighter
    if (skill === Skill.Heal) {
      for (const friend of friends) {
        friend.hp = Math.min(friend.maxHp, friend.hp + Math.floor(friend.maxHp * (skillPower ?? HEAL)))
        main.push(this.entry(one, friend, { skill, buff: BuffType.BT_SKILL_RECOVER, change: friend.hp }))
      }
    } else if (skill >= Skill.Bubble && skill <= Skill.RedBubble) {
      const friend = friends[0]!
      const kind = BuffType.BT_HUDUN_2 + skill - Skill.Bubble
      friend.shield = { left: Math.floor(friend.maxHp * (skillPower ?? SHIELD)), rounds: LONG, kind }
      main.push(this.entry(one, friend, { skill, buff: kind, value: LONG }))
    } else if (EFFECTS[skill])
      main.push(this.affect(one, EFFECTS[skill][1] > 0 ? friends[0]! : foes[0]!, skill, skillPower))
    else if (skill >= Skill.FireRain && skill <= Skill.Rockfall)
      for (const foe of foes) this.strike(one, foe, { skill, power: skillPower ?? STORM })
    else this.strike(one, this.pick(foes), { skill, power: skillPower ?? BOLT })
  }

  private strike(one: Combatant, target: Combatant, { count = 1, skill = 0, power = 1 }): void {
    const entry = this.entry(one, target, { count, skill, result: 0 })
    this.round.main.push(entry)
    if (this.rolls(target, one, AT.AT_SHUN, AT.AT_IGNORE_SHUN)) {
      entry.buff = BuffType.BT_MISS
      return
    }
    if (this.rolls(one, target, AT.AT_CRIT, AT.AT_IGNORE_CRIT)) entry.result = AttackResult.Crit
    const damage = this.damageOf(one, target, power, entry.result === AttackResult.Crit)
    const absorbed = Math.min(target.shield?.left ?? 0, Math.floor(damage * ABSORBED))
    entry.change = absorbed - damage
    target.hp = Math.max(0, target.hp + entry.change)
    if (!skill) this.steal(one, target, entry)
    if (target.shield) {
      target.shield.left -= absorbed
      if (target.shield.left <= 0) this.breakShield(one, target, count, skill)
    }
    if (target.hp > 0 && target.stun === 0 && this.rolls(one, target, AT.AT_XUANYUN, AT.AT_IGNORE_XUANYUN)) {
      // It counts down at the end of each round, and is to cost one turn.
      target.stun = target.hasActed || count === AttackCount.CounterAttack ? 2 : 1
      entry.buff = BuffType.BT_XUANYUN
      entry.value = target.stun
    }
  }

  private steal(one: Combatant, target: Combatant, entry: Entry): void {
    const points = this.valueOf(one, AT.AT_VAMPIRE) - this.valueOf(target, AT.AT_IGNORE_VAMPIRE)
    const share = Math.min(Math.max(Math.floor(points), 0), MAX_CHANCE * 10000)
    const gain = Math.floor(-entry.change * (share / 10000))
    if (gain < 1) return
    entry.steal = share
    one.hp = Math.min(one.maxHp, one.hp + gain)
  }

  /** The shield of who was struck back is taken by its owner: an entry of the other would open a turn. */
  private breakShield(one: Combatant, target: Combatant, count: number, skill: Skill): void {
    const actor = count === AttackCount.CounterAttack ? target : one
    const buff = target.shield!.kind
    this.round.main.push(this.entry(actor, target, { count: AttackCount.Attached, skill, buff, value: -1 }))
    target.shield = null
  }

  private affect(one: Combatant, target: Combatant, skill: number, skillPower?: number): Entry {
    const [attribute, usual] = EFFECTS[skill]!
    const gain = skillPower ? Math.sign(usual) * skillPower : usual
    target.effects.push({ attribute, gain, rounds: LONG })
    const buff = gain > 0 ? BuffType.BT_ATTR_BUFF : BuffType.BT_ATTR_BUFF_NEGATIVE
    return this.entry(one, target, { skill, buff, value: LONG })
  }

  private endRound(one: Combatant): void {
    const healing = this.valueOf(one, AT.AT_RECOVER) / 10000
    if (one.hp > 0 && one.hp < one.maxHp && healing > 0) {
      one.hp = Math.min(one.maxHp, one.hp + Math.ceil(one.maxHp * Math.min(healing, MAX_CHANCE)))
      this.round.end.push(this.entry(one, one, { buff: BuffType.BT_RECOVER, change: one.hp }))
    }
    one.stun = Math.max(one.stun - 1, 0)
    if (one.shield && --one.shield.rounds === 0) one.shield = null
    one.effects = one.effects.filter(effect => --effect.rounds > 0)
  }

  private blowOf(one: Combatant, target: Combatant): number {
    const attack = this.valueOf(one, AT.AT_ATTACK)
    return Math.max(1, (BLOW * attack * attack) / Math.max(attack + 2 * this.valueOf(target, AT.AT_DEFENSE), 1))
  }

  private damageOf(one: Combatant, target: Combatant, power: number, isCrit: boolean): number {
    const base = this.haste * this.blowOf(one, target)
    const special = target.fighter.type === ObjectType.Monster ? AT.AT_BULLY : AT.AT_GLADIATOR
    const points = (own: AT, against: AT) => (this.valueOf(one, own) - this.valueOf(target, against)) / 10000
    const bonus = 1 + points(AT.AT_DAMAGE_ADD, AT.AT_DAMAGE_SUB) + this.valueOf(one, special) / 10000
    const crit = isCrit ? 1.5 + Math.max(points(AT.AT_TYRANNY, AT.AT_CHARITY), -0.3) : 1
    const rage = RAGE ** Math.max(this.turns - CALM_TURNS, 0)
    const luck = 0.9 + this.random() * 0.2
    return Math.min(Math.max(1, Math.round(base * power * Math.max(bonus, 0.2) * crit * rage * luck)), MOST)
  }

  private valueOf({ fighter, effects }: Combatant, type: AT): number {
    const value = fighter.attributes[type] ?? 0
    const gain = effects.reduce((sum, effect) => sum + (effect.attribute === type ? effect.gain : 0), 0)
    return type < BASE_ATTRIBUTES ? value * (1 + gain) : value + gain
  }

  private speedOf(one: Combatant): number {
    return this.valueOf(one, AT.AT_ATTACK_SPEED) * (1 + this.valueOf(one, AT.AT_SPEEDUP) / 10000)
  }

  private rolls(one: Combatant, other: Combatant, own: AT, against: AT): boolean {
    const chance = (this.valueOf(one, own) - this.valueOf(other, against)) / 10000
    return this.random() < Math.min(chance, MAX_CHANCE)
  }

  private standing(isMine: boolean): Combatant[] {
    return this.combatants.filter(({ slot, hp }) => IsMySide(slot) === isMine && hp > 0)
  }

  private pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)]!
  }

  private entry(one: Combatant, target: Combatant, more: Partial<Entry>): Entry {
    const plain = { skill: 0, count: 1, beast: -1, buff: BuffType.BT_INVALID, value: 0, steal: 0, change: 0 }
    return { ...plain, result: AttackResult.None, actor: one.slot, target: target.slot, ...more }
  }
}
