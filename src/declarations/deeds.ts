/** What tasks and activities count: things done or reached. Up to 99 the numbers are those of `OperateType`. */
export enum Deed {
  OpenBox = 0,
  BuyBoxStage = 1,
  ReachBoxLevel = 2,
  FightInArena = 3,
  ReachLevel = 4,
  WearPiece = 5,
  ReachPower = 6,
  SellPiece = 7,
  EarnBySale = 8,
  WinPass = 9,
  CollectOwnCart = 11,
  SearchNear = 12,
  ReachWorkers = 13,
  BuyStone = 14,
  SetStone = 15,
  CombineStones = 16,
  /** The furthest pass won in the adventure: chapter * 1000 + pass, both from 1. */
  ReachPass = 100,
  /** A package was paid for: the gems that it credits. */
  TopUp = 101,
  /** Shells, coins or goods that were paid or used up; `what` is their id. */
  Spend = 102,
  /** Once a day. */
  LogIn = 103,
  GainBox = 104,
  /** Out of a box; `what` is its quality. */
  FindPiece = 105,
  InjectSoul = 106,
  ReachSoulLevel = 108,
  /** A pass of the adventure, won or lost. */
  FightPass = 107,
  /** In the army: its boss fought, help given with a box. */
  FightArmyBoss = 110,
  HelpWithBox = 111,
  DrawInRankRace = 113,
  /** Purchases in any shop for the game's own money. */
  BuyInShop = 120,
  /** Those of the mall's that were paid with shells. */
  BuyForShells = 2551,
  /** A fight against the manor's boss, won or lost. */
  DefendManor = 2552,
  /** An army joined or founded. */
  JoinArmy = 2501,
  /** Of the arenas: wins on this server, fights and wins across servers. */
  WinInArena = 2601,
  FightInHonorArena = 2602,
  WinInHonorArena = 2603,
  /** On this server again: revenges, new opponents asked for, the score after a fight and the points that it won. */
  AvengeInArena = 2604,
  RefreshArena = 2605,
  ReachArenaScore = 2606,
  GainArenaScore = 2607,
  /** Of the gems: one put on or rerolled, a section of the mine won, gems drawn. */
  WearGem = 2001,
  WashGem = 2002,
  WinGemSection = 2003,
  DrawGems = 2004,
  /** Field bosses beaten and swept; floors of the tower cleared, jumped ones too, and the floor reached. */
  BeatBoss = 2631,
  SweepBoss = 2632,
  ClearTowerFloor = 2633,
  ReachTowerFloor = 2634,
  /** Won or lost. */
  ChallengeBoss = 2635,
  /** Of the wings: upgrades, the step reached, charges tried. Then the handbook's tiers claimed so far. */
  UpgradeWings = 1301,
  ReachWingStep = 1302,
  ChargeWings = 1303,
  ReachHandbookTier = 1304,
  /** Of the mounts: levels bought and the level reached, food gained, the store emptied, cards drawn and bought. */
  UpgradeMount = 1401,
  ReachMountLevel = 1402,
  GainMountFood = 1403,
  CollectMountFood = 1404,
  DrawMounts = 1405,
  BuyMount = 1406,
  /** Of the manor: carts brought home from anywhere, those of them that were raided, and the level as shown. */
  CollectCart = 2201,
  RaidCart = 2202,
  ReachManorLevel = 2203,
  RefreshCarts = 2204,
  UpgradeBuilding = 2205,
  /** Of hunting: tries, catches, sales and their coins; the grounds owned and the room's level, both from 1. */
  Hunt = 1501,
  CatchAnimal = 1502,
  SellAnimal = 1503,
  EarnHuntingCoins = 1504,
  ReachHuntingGround = 1505,
  ReachRoomLevel = 1506,
  /** Around the hunt: shells spent on bait, tool levels, orders claimed, rare beasts tamed and their levels. */
  SpendOnBait = 1601,
  UpgradeHuntingTool = 1602,
  FinishHuntingOrder = 1603,
  TameBeast = 1604,
  UpgradeBeast = 1605,
  RefreshHuntingOrder = 1606,
  UseBait = 1607,
  /** Of the pets: eggs hatched, merges tried, levels bought and the shown level reached, rerolls. */
  HatchPet = 1701,
  MergePets = 1702,
  UpgradePet = 1703,
  ReachPetLevel = 1704,
  RerollPet = 1705,
  /** Of their exploration: the floors cleared so far, the chest emptied, quick hauls. Then what is done with runes. */
  ReachExploreFloor = 1801,
  CollectExploreIncome = 1802,
  HaulFast = 1803,
  WearRune = 1804,
  ComposeRune = 1805,
  RecastRune = 1806,
  GainRune = 1807,
  /** A floor of the exploration, won or lost. */
  FightOnTrail = 1808,
  /** Draws at the totem ring, levels gained, the levels of all totems together, and rolls on the treasure island. */
  DrawTotems = 2101,
  UpgradeTotem = 2102,
  ReachTotemLevels = 2103,
  RollForTreasure = 2104,
  /** The games between servers, as a player enters one. */
  JoinTrade = 3101,
  JoinRace = 3121,
  JoinQuiz = 3141,
}
