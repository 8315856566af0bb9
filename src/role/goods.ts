import { PublicClass } from '../declarations/PublicClass'

/** Goods that a feature counts by itself, beside the bag and the wallet. */
export const goods = {
  ArmyContribute: (): number => PublicClass.ArmyCtrl.GetInstance().GetContribute(),
  ArmyLilian: (): number => PublicClass.ArmyCtrl.GetInstance().GetArmyLilian(),
  HuntingCoin: (): number => PublicClass.PetCtrl.GetInstance().GetData().GetHuntingCoin(),
  HuntingPearl: (): number => PublicClass.PetCtrl.GetInstance().GetHuntingPearlCount(),
  MountFood: (): number => PublicClass.MountCtrl.GetInstance().GetData().GetFood(),
  TradeMedal: (): number => PublicClass.TradeCtrl.GetInstance().GetTradeMedal(),
  FightPetFood: (): number => PublicClass.FightPetCtrl.GetInstance().GetData().GetPetFood(),
  FightPetCoid: (): number => PublicClass.FightPetCtrl.GetInstance().GetData().GetPetCoin(),
  PetRuneEssence: (): number => PublicClass.FightPetCtrl.GetInstance().GetData().GetPetRuneEssence(),
  TrialCoin: (): number => PublicClass.TrialTowerCtrl.GetInstance().GetData().trial_coin,
  ChallengeCoin: (): number => PublicClass.TrialTowerCtrl.GetInstance().GetData().challenge_coin,
  RaceMedal: (): number => PublicClass.RaceActvityCtrl.GetInstance().GetRaceMedal(),
  RaceTicket: (): number => PublicClass.RaceActvityCtrl.GetInstance().GetRaceTicket(),
  QuestionCoin: (): number => PublicClass.QuestionActivityCtrl.GetInstance().GetData().GetQuestionCoin(),
}
