/*
 * Sets up what the result screens have in common: the effect and sound that fit the outcome, and a
 * countdown taken from the battle data. Subclasses then choose between ShowRewards and
 * ShowWaysToStrength for the body. Both centre their cells with PlaceOf, and six is the most that
 * either puts in one row.
 */
import type { ArenaResultViewScene, BattleResultViewScene } from '../../generated/scenes'
import { SoundManager, UISoundType } from '../core/SoundManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { PublicClass } from '../declarations/PublicClass'
import { inks, outlines } from '../declarations/presentation'
import { addPress, assign, type Label, Picture, tweenFrom, type UiNode } from '../engine'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { SetIcon } from '../ui/resources/Icon'
import type { ItemPair } from '../ui/widgets/items/GetNewItemView'
import { RewardPopup } from '../ui/widgets/items/RewardPopup'
import type { BattleCtrl } from './BattleCtrl'
import type { BattleData } from './BattleData'

/** More items than this make a list, more ways to strength aren't shown. */
const MAX_IN_BOX = 6
const CELL_DISTANCE = 120
/** Of a single cell; more stand round it. */
const MIDDLE_X = 300
const CELL_WIDTH = 98

/**
 * Left edge of a cell in a centred row. Three cells stand at 180, 300 and 420, a single one at
 * 300, and six run from 0 to 600.
 */
const PlaceOf = (index: number, count: number): number =>
  MIDDLE_X - (CELL_DISTANCE / 2) * (count - 1) + CELL_DISTANCE * index

type Scenes = ArenaResultViewScene | BattleResultViewScene
/**
 * keyof of a union gives only the keys that both scenes have, so code here can't touch a node that
 * just one of them owns.
 */
export interface FightResultPopup extends Pick<Scenes, keyof Scenes> {}

/** What the screens at the end of a fight share: the ribbon with its sound, rewards, and ways to more strength. */
export abstract class FightResultPopup extends RewardPopup {
  constructor(
    scene_name: string,
    protected readonly ctrl: BattleCtrl,
    protected readonly data: BattleData,
  ) {
    super(scene_name)
  }

  override InitUI(): void {
    super.InitUI()
    const is_victory = this.ctrl.IsMyVictory()
    // The effect is set in its box and placed before Play is called.
    this.efffect_box.add(this.effect)
    this.effect.moveTo(367, -114)
    this.effect.Play(is_victory ? 'ui_zhandoushengli' : 'ui_zhandoushibai', effect => {
      // The listener is in place before 'born' starts, so its end leads into 'stat'. With once,
      // the end of 'stat' doesn't start it again.
      effect.once('stopped', effect, effect.play, 'stat', true)
      effect.play('born')
    })
    SoundManager.GetInstance().PlayUISound(is_victory ? UISoundType.UI_VICTORY : UISoundType.UI_FAIL)
    this.CountdownCloseView(this.data.GetAutoCloseResultCDSec())
  }

  protected override ShowSeconds(seconds: number): void {
    SetLabelString(this.lab_countdown, Lan(40008, seconds), UIFontStyleTemp.SetColorSize('#AFBBC9', 20))
  }

  protected ShowRewards(rewards: readonly ItemPair[]): void {
    // Six rewards still stand in the box, and a seventh moves all of them into the list.
    const is_list = rewards.length > MAX_IN_BOX
    this.item_list_panel.visible = is_list
    const items = rewards.map(reward => ItemCommonInfo.CreateItemInfo(...reward))
    const grids = this.ShowItems(is_list ? this.item_list_hbox : this.item_list_box, items)
    // Only the grids in the box are placed by hand; those in the list are left to its container.
    if (!is_list) for (const [index, grid] of grids.entries()) grid.SetPosition(PlaceOf(index, grids.length), 0)
    tweenFrom(this.item_list_box, { scaleX: 0.7, scaleY: 0.7 }, 150, { ease: 'backOut' })
  }

  protected ShowWaysToStrength(title: Label, box: UiNode): void {
    SetLabelString(title, Lan(40014), UIFontStyleTemp.SetColorSize(inks.onDark, 22).SetStroke(outlines.dark))
    const links = PublicClass.BeStrongerLink
    // Without a list the title is still set, but no icon follows. The same holds for more than six
    // types.
    const types = links.GetBeStrongerIconList() ?? []
    if (types.length > MAX_IN_BOX) return
    for (const [index, type] of types.entries()) {
      const icon = assign(new Picture(), { anchorX: 0.5, centerY: 0 })
      SetIcon(icon, links.GetBeStrongerIconPath(type))
      // The picture is anchored at its middle, so half a cell is added to the left edge: a single
      // icon has its centre at 300 + 49 = 349.
      icon.x = PlaceOf(index, types.length) + CELL_WIDTH / 2
      addPress(icon)
      icon.on('tap', this, () => {
        links.OnClickBeStrongerIcon(type)
        // Following a link also closes the screen through the End of the subclass, so the battle
        // is left too.
        this.End()
      })
      box.add(icon)
    }
  }
}
