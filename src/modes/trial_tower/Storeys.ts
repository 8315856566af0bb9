import type { TrialTowerMainViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { TowerWord } from '../../declarations/features/tower'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, brighten, Holder, type Skeleton, tween } from '../../engine'
import type { H5BaseView } from '../../ui/base/H5BaseView'
import { SetIcon } from '../../ui/resources/Icon'
import type { Model } from '../../ui/widgets/models/Model'
import { ModelInfo } from '../../ui/widgets/models/ModelInfo'
import { MonsterHelper } from '../../ui/widgets/models/MonsterHelper'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { GetLayerCount, GetMonsterPortrait, GetShownLayers, GetTowerWord, MAX_SHOW_LAYER, TowerTable } from './tables'

type Storey = TrialTowerMainViewScene['tower_box0']

/** The numbers of the storeys' pictures. */
enum Look {
  Next = 1,
  Cleared = 2,
  Locked = 3,
}

const DARKENED = brighten(-40)
const [NAME_NEXT, NAME_OTHER] = ['#F3DDB6', '#A89D90']
const REWARD_LOOK = { scale: 0.8, space: 6, is_centered: true }
const SCALE = { on_foot: 0.52, riding: 0.38 }
export const CLIMB_TIME = 700

/** The stretch of the tower on screen, with the role and the next monster face to face. */
export class Storeys {
  /** The role has risen, and the player hasn't seen it yet. */
  is_climb_due = false
  private readonly hero = new Holder()
  private readonly monster = new Holder()
  private shown?: { cur_layer: number; lowest: number }

  constructor(private readonly view: H5BaseView & TrialTowerMainViewScene) {
    view.box_hero.add(this.hero)
    view.box_monster.add(this.monster)
    this.ShowHero()
  }

  /** After a rise all stands one storey back, until `Climb`. */
  Show(cur_layer: number): void {
    const { view, shown } = this
    const layers = GetShownLayers(cur_layer, GetLayerCount())
    const lowest = layers[0]!
    for (let slot = 0; slot < MAX_SHOW_LAYER; slot++) {
      const layer = layers[slot]
      this.GetBox(slot).visible = layer !== undefined
      if (layer !== undefined) this.ShowStorey(this.GetBox(slot), layer, cur_layer)
    }
    view.img_ground.visible = lowest === 1
    view.img_under_floor.visible = lowest > 1
    SetLabelString(view.lbl_under_floor, GetTowerWord(TowerWord.Layer, lowest - 1))
    ShowRewards(view, view.box_under_rewards, TowerTable().layer_info[lowest - 1]?.reward ?? [], REWARD_LOOK)
    view.img_roof.visible = layers.at(-1) === GetLayerCount()
    view.img_roof.y = this.GetBox(layers.length - 1).y - view.img_roof.height

    const next_slot = layers.indexOf(cur_layer + 1)
    const box = this.GetBox(next_slot < 0 ? layers.length - 1 : next_slot)
    view.img_cur_frame.y = box.y
    this.ShowMonster(TowerTable().layer_info[cur_layer + 1]?.monster_id)
    if (shown && cur_layer > shown.cur_layer) {
      this.is_climb_due = true
      if (next_slot >= 0) this.hero.y = box.height
      if (lowest > shown.lowest) view.box_tower.y = -box.height
    }
    this.shown = { cur_layer, lowest }
  }

  /** The tower sinks, and the role leaps up to its next door. */
  Climb(): void {
    if (!this.is_climb_due) return
    this.is_climb_due = false
    tween(this.view.box_tower, { y: 0 }, CLIMB_TIME, { ease: 'sineInOut' })
    tween(this.hero, { y: 0 }, CLIMB_TIME, { ease: 'backOut' })
  }

  private GetBox(slot: number): Storey {
    return this.view[`tower_box${slot}`]!
  }

  private ShowStorey(box: Storey, layer: number, cur_layer: number): void {
    const { reward, monster_id } = TowerTable().layer_info[layer]!
    const is_next = layer === cur_layer + 1
    const look = is_next ? Look.Next : layer <= cur_layer ? Look.Cleared : Look.Locked
    const [portrait, name] = [box.child('img_boss'), box.child('lbl_layer')]
    SetIcon(box.child('img_bg'), `res/icon/trialtower/tower${look}.png`)
    SetIcon(portrait, GetMonsterPortrait(monster_id))
    // The next one stands at its door in person.
    assign(portrait, { visible: !is_next, colors: DARKENED })
    SetLabelString(name, GetTowerWord(TowerWord.Layer, layer))
    name.color = is_next ? NAME_NEXT : NAME_OTHER
    SetLabelString(box.child('lbl_finish'), look === Look.Cleared ? GetTowerWord(TowerWord.Cleared) : '')
    box.child('img_lock').visible = look === Look.Locked
    ShowRewards(this.view, box.child('reward_list'), reward, REWARD_LOOK)
  }

  private ShowHero(): void {
    const look = PublicClass.MainRoleInfo.GetInstance().GetMainRoleObjInfo()
    const make = (done: (model: Model) => void) =>
      PublicClass.ModelResMgr.GetInstance().CreateModel(new ModelInfo(look), this.hero, done)
    this.hero.skewY = 180
    this.hero.show<Model>('role', make, model => Stand(model, look.mount_avatar_id > 0))
  }

  private ShowMonster(monster_id: number | undefined): void {
    this.view.btn_detail.visible = monster_id !== undefined
    if (monster_id === undefined) {
      this.monster.clear()
      return
    }
    const make = (done: (model: Skeleton) => void) =>
      PublicClass.ModelResMgr.GetInstance().CreateMonster(monster_id, this.monster, done)
    this.monster.show<Skeleton>(String(monster_id), make, model => Stand(model, MonsterHelper.IsRide(monster_id)))
  }
}

function Stand(model: Model | Skeleton, is_riding: boolean): void {
  model.scaleTo(is_riding ? SCALE.riding : SCALE.on_foot)
  model.play(is_riding ? 'zq_stat' : 'stat', true)
}
