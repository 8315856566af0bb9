import type {
  ArmyBaseViewScene,
  FightPetExploreBaseViewScene,
  ManorMainViewScene,
  TotemsMainViewScene,
  TradeMainViewScene,
  TreasureViewScene,
  TrialTowerMainViewScene,
} from '../../../generated/scenes'
import { ConfigUIDepth } from '../../declarations/depths'
import { H5BaseView } from '../base/H5BaseView'
import { ScreenAdaptation } from '../layout/ScreenAdaptation'
import { AddEnds, AddSides } from '../layout/Sides'
import { EffectHolder } from './models/EffectHolder'

type Scenes =
  | ArmyBaseViewScene
  | FightPetExploreBaseViewScene
  | ManorMainViewScene
  | TotemsMainViewScene
  | TradeMainViewScene
  | TreasureViewScene
  | TrialTowerMainViewScene
export interface OutdoorView extends Pick<Scenes, keyof Scenes> {}

/** A full screen whose scene has `img_bg` and `box_life`: its land fills any window, and something in it always moves. */
export class OutdoorView extends H5BaseView {
  constructor(
    scene_name: string,
    private readonly life_effect: string,
    /** A picture that carries the land on in a wide window. */
    private readonly side_land: string,
  ) {
    super(scene_name)
    this.depth = ConfigUIDepth.UI_MID
    // Without `is_need_close_bg`: the land fills the window, and a tap on it must not close the screen.
    this.is_need_black_bg = true
  }

  override InitUI(): void {
    ScreenAdaptation.ToBeCenter(this)
    for (const land of [this.img_bg, ...AddEnds(this.img_bg)]) AddSides(land, this.side_land)
    const life = new EffectHolder()
    this.box_life.add(life)
    life.Play(this.life_effect, effect => effect.play(this.life_effect, true))
  }
}
