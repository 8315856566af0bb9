/** Kind of fight: chooses the backdrop, the result screen and the rewards. */
export enum FBType {
  None = -1,
  FT_ADVENTURE = 0,
  FT_FIELD_BOSS = 1,
  FT_TRAIN_TOWER = 2,
  FT_ARENA = 3,
  FT_ARMY_BOSS = 4,
  FT_MANOR_BOSS = 5,
  FT_PET_EXPLORE_FB = 6,
  FT_GEMSTONE_FB = 7,
  FT_COUNT = 8,
}

/** What a fighter is. */
export enum ObjectType {
  Invalid = 0,
  Player = 1,
  Monster = 2,
  Pet = 3,
  MainRole = 4,
}

/** Slots of a fight: the player's side comes first. */
export const BATTLE_OBJ_COUNT = 12
export const BATTLE_SIDE_COUNT = 6
export const IsMySide = (obj_id: number): boolean => obj_id < BATTLE_SIDE_COUNT

/** What an entry of a report does to its target besides a blow. */
export enum BuffType {
  BT_INVALID = 0,
  /** Stunned. */
  BT_XUANYUN = 1,
  BT_MISS = 2,
  BT_DEAD = 3,
  BT_REALIVE = 4,
  BT_ATTR_BUFF = 5,
  BT_ATTR_BUFF_NEGATIVE = 6,
  BT_REMOVE_POSITIVE = 7,
  BT_CONNECT = 8,
  BT_BLEED = 9,
  BT_IGNORE_DIE = 10,
  BT_IGNORE_DIE_HP = 11,
  BT_HP_CHANGE = 12,
  BT_HP_CHANGE_DAMAGE = 13,
  BT_HP_UPDATE = 14,
  BT_REMOVE_NEGATIVE = 15,
  BT_FORBID_REALIVE = 16,

  BT_RECOVER_BEGIN = 32,
  BT_RECOVER = 32,
  BT_SKILL_RECOVER = 33,
  BT_MISS_RECOVER = 34,
  BT_CRIT_RECOVER = 35,
  BT_HUDUN_RECOVER = 36,
  BT_CONNECT_RECOVER = 37,
  BT_RUNE_RECOVER = 38,
  BT_XUANYUN_RECOVER = 39,
  BT_RECOVER_END = 48,

  /** Shields. */
  BT_HUDUN_BEGIN = 49,
  BT_HUDUN_2 = 49,
  BT_HUDUN_8 = 50,
  BT_HUDUN_15 = 51,
  BT_HUDUN_21 = 52,
  BT_HUDUN_26 = 53,
  BT_HUDUN_PROTECT = 54,
  BT_HUDUN_END = 65,

  BT_ATTR_BEGIN = 66,
  BT_SPEED_DOWN = 66,
  BT_ATTACK_UP = 67,
  BT_ATTR_END = 82,
  BT_COUNT = 83,
}

/** How a strike went, in a fight's report. */
export enum AttackResult {
  /** No strike at all: the entry is a buff. */
  None = -1,
  Plain = 0,
  Crit = 1,
}

/** Which strike of its turn an entry of a report is, from 1, or one of these. */
export enum AttackCount {
  Pursuit = -2,
  /** It belongs to the strike before it. */
  Attached = -1,
  CounterAttack = 0,
}

/** Order of the parts on the battle root. */
export enum BattleZOrder {
  Shadow = 50,
  Model = 100,
  Blood = 150,
  Skill = 200,
  FlyWord = 300,
}

export enum ObjectState {
  Stand = 0,
  Move = 1,
  Attack = 2,
  BeHit = 3,
  Dead = 4,
  /** Stunned. */
  SWIM = 5,
  StayRun = 6,
  StayAttack = 7,
  Skill = 8,
}

export enum BattleFlyWordType {
  Behit = 0,
  Recover = 1,
  Miss = 2,
  Crit = 3,
  DoubleHit = 4,
  AntiAttack = 5,
  Pursuit = 6,
}

/** Phase of a show. */
export enum BattleType {
  None = 0,
  OpenBattleView = 1,
  ModelCreate = 2,
  InGame = 3,
}

/** Animations of a fighter's model; mounted ones have "zq_" before the name. */
export const ModelAnimation = {
  Stat: 'stat',
  Attack: 'attack',
  Shoot: 'attack_3',
  Throw: 'attack_4',
  Crit: 'attack_2',
  Dodge: 'dodge',
  Miss: 'miss',
  Behit: 'behit',
  Dead: 'dead',
  Swim: 'swim',
  Run: 'run',
  Walk: 'walk',
  ZQRun: 'zq_run',
  Skill: 'skill',
} as const

/** Animations of the effects that lie over a fighter. */
export const BuffAnimation = {
  Stat: 'stat',
  SuckBlood: 'xixue',
  Recover: 'huixue',
  Dead: 'dead',
  Swim: 'swim',
  Relive: 'fuhuo',
  Buff01: 'buff01',
  Buff02: 'buff02',
} as const
