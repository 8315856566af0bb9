/** What an ad is watched for. */
export enum ADFromType {
  ADFT_Invalid = -1,
  ADFT_BoxADSpeedUp = 0,
  ADFT_ManorRefreshResource = 1,
  ADFT_DailyWelfare = 2,
  ADFT_TreasureFree = 3,
  ADFT_PetHomeUpgrade = 4,
  ADFT_GoldShopFree = 5,
  ADFT_CoinShopFree = 6,
  ADFT_FightPetFree = 7,
  ADFT_StarStoneFree = 8,
  ADFT_Count = 9,
  /** The rewards of the welfare centre. */
  ADFT_GetFreeRewardBegin = 5,
  ADFT_GetFreeRewardCount = 4,
}
