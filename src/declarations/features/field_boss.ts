export enum FieldBossReqType {
  Challenge = 0,
  MopUp = 1,
}

/** Keys of the bosses' own texts. A boss's name stands under its id. */
export enum BossWord {
  Rewards = -5,
  ResetNote = -6,
  MopUpsLeft = -7,
  MopUpTitle = -8,
  NoGold = -9,
  NoMopUps = -10,
  NeedLevel = -11,
  Beaten = -13,
}
