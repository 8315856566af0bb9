import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'

type SceneNeeds = Record<string, string[]> | undefined

const PubFontsRes = ['ResourceHanRoundedCN']
const PubFontsRes_EN = ['ResourceHanRoundedEN']
/** The letters that no screen before the login has. */
const GameFontsRes = ['game/ResourceHanRoundedCN']
const GameFontsRes_EN = ['game/ResourceHanRoundedEN']
/** Loaded before the login. Atlases for all screens of the game go under MainNavigate in the table ui_setting. */
const PubAtlasRes = ['rsl_img', 'rsl_frame']
const PubIconRes = ['res/icon/item_36/2003.png', 'res/icon/item_36/2012.png']

/** Seconds that a scene's resources outlive their last user; -1: for ever. */
const SpecialCacheTime: Record<string, number> = {
  CommonBGView: -1,
  CommonBGDialog: -1,
  BoxEquipView: 600,
  GetNewItemView: 600,
  BattleView: 600,
  BattleResultView: 600,
  ArenaResultView: 600,
  FightPetExploreFBResultView: 600,
}

/** Keys of the windows that hide the main screen. */
const FullSceneUI = new Set([
  'IconTestView',
  'PetMainView',
  'ManorMainView',
  'ArmyBaseView',
  'TrialTowerMainView',
  'BattleView',
  'KaifuActivityBGView',
  'FightPetExploreBaseView',
  'TotemsMainView',
  'GiftPackageBGView',
  'WeeklyLivenessTabView',
  'WarOrderBGView',
  'ShopBaseView',
  'TreasureView',
  'RaceActivityMainView',
  'TradeMainView',
  'star_stone_tab_view',
  'SelectServerView',
  'ActivityThemeBGView3',
  'WeekendActivityView',
  'ManorFarmView',
  'QuestionActivityPlayView',
])

const IsEnglish = () => PublicClass.PlatformAdapter.getGameLanguage() === 'config/en'

/** What is loaded once at the start and stays, and what each scene needs beyond it. */
export const ConfigPreLoad = {
  GetPubFontsRes(): string[] {
    return IsEnglish() ? PubFontsRes_EN : PubFontsRes
  },

  GetGameFontsRes(): string[] {
    return IsEnglish() ? GameFontsRes_EN : GameFontsRes
  },

  GetPubAtlasRes(): string[] {
    return PubAtlasRes
  },

  GetPubIconRes(): string[] {
    return PubIconRes
  },

  /** Paths of the atlases and icons that a scene needs. */
  GetAtlasArray(view_name: string): string[] {
    const needed = new Set<string>()
    for (const table of ['ui_setting', 'ui_setting_custom']) {
      const scenes = JsonConfigManager.GetInstance().GetPreLoadConfigJson(table) as SceneNeeds
      for (const name of scenes?.[view_name] ?? []) needed.add(name)
    }
    const paths: string[] = []
    for (const name of needed) {
      if (PubAtlasRes.includes(name) || PubIconRes.includes(name)) continue
      paths.push(name.includes('res/icon') ? name : `${Global.UIAtlasDirPath}${name}.atlas`)
    }
    return paths
  },

  GetSpecialCacheTime(scene_name: string): number | undefined {
    return SpecialCacheTime[scene_name]
  },

  IsFullSceneUI(view_key: string): boolean {
    return FullSceneUI.has(view_key)
  },
}
