/** Currency kinds; 5 to 9 are free. */
export enum MoneyType {
  Gold = 0,
  BindGold = 1,
  Coin = 2,
  BindCoin = 3,
  Vouocher = 4,
  ArmyContribute = 10,
  ArmyLilian = 11,
  HuntingCoin = 12,
  TradeMedal = 13,
  FightPetFood = 14,
  FightPetCoid = 15,
  RaceMedal = 16,
  RaceTicket = 17,
  QuestionCoin = 18,
  TypeCount = 19,
}

/** Item ids that stand for currencies in rewards, prices and icons. */
export enum MoneyID {
  Gold = 2003,
  Coin = 2012,
  Voucher = 2537,
  ArmyContribute = 2008,
  ArmyLilian = 2009,
  HuntingCoin = 2045,
  TradeMedal = 2155,
  FightPetFood = 2132,
  FightPetCoid = 2131,
  RaceMedal = 2540,
  RaceTicket = 2539,
  QuestionCoin = 2320,
}
