import { BattleObjInfo } from '../../../battle/battle_contents'
import { BattleEntity } from '../../../battle/stage/BattleEntity'
import { ObjectType } from '../../../declarations/battle'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign, clock, type UiNode } from '../../../engine'
import { ModelInfo } from '../../../ui/widgets/models/ModelInfo'
import { data } from '../views/screen_parts'

const [ROLE, PET, FIRST_MONSTER] = [0, 1, 2]
/** The table's time points are counted by the clock, so that every display shows the same fight. */
const TICKS_A_SECOND = 60
const ATTACK_EVERY = 1000
const HIT_DELAY = 450
const HEALTH = 100
const BLOW = 30

enum Phase {
  Travel,
  Meet,
  Fight,
  Return,
}

const table = () => data().GetFightPetConfig()

/** The fight that role and pet act out again and again. It is a show: the server knows nothing of it. */
export class IdleFight {
  private readonly heroes: BattleEntity[]
  /** Each has a figure of its own, also two of a kind; the skeletons come from the models' pool. */
  private monsters: BattleEntity[] = []
  private phase = Phase.Travel
  private update_count = 0
  private have_set_off = false

  constructor(private readonly root: UiNode) {
    const pet_id = data().GetBattlePetID()
    this.heroes = [this.Enter(ROLE), ...(pet_id > 0 ? [this.Enter(PET, pet_id)] : [])]
  }

  /** The land stands still while they fight. */
  IsStopRoll(): boolean {
    return this.phase === Phase.Fight
  }

  /** Time stands still while a figure is on its way. */
  Update(seconds: number): void {
    if (![...this.heroes, ...this.monsters].every(entity => entity.CheckModelInit())) return
    this.update_count += seconds * TICKS_A_SECOND
    const is_due = this.update_count >= (table().pet_explore_fight_time_point[this.phase] ?? Number.POSITIVE_INFINITY)
    if (this.phase === Phase.Travel) this.Travel(is_due)
    else if (this.phase === Phase.Meet) this.Meet(is_due)
    else if (is_due) this.Return()
    for (const entity of [...this.monsters, ...this.heroes]) entity.Update(seconds)
  }

  Destroy(): void {
    clock.clearAll(this)
    for (const entity of [...this.heroes, ...this.monsters]) entity.Destory()
  }

  private Enter(obj_id: number, monster_pet_id = -1): BattleEntity {
    const { x: pos_x, y: pos_y, skew, obj_tpye } = table().pet_explore_station[obj_id]!
    const { model_scale, pet_scale } = PublicClass.BattleCtrl.GetInstance().GetBattleData().GetConfigBattleInfo()
    const scale = (obj_tpye === ObjectType.Pet ? pet_scale : model_scale) * table().pet_explore_scale_again
    const info = assign(new BattleObjInfo(), { obj_id, pos_x, pos_y, skew, obj_tpye, monster_pet_id, scale })
    info.cur_hp = info.max_hp = HEALTH
    if (obj_id === ROLE) info.model_info = new ModelInfo(PublicClass.MainRoleInfo.GetInstance().GetMainRoleObjInfo())
    return new BattleEntity(info, this.root)
  }

  private Travel(is_over: boolean): void {
    for (const hero of this.heroes) hero.DoStayRun()
    if (!is_over) return
    this.phase = Phase.Meet
    const ids = table().pet_explore_monster_id_list
    this.monsters = this.heroes.map((_, i) =>
      this.Enter(FIRST_MONSTER + i, ids[Math.floor(Math.random() * ids.length)]),
    )
    this.have_set_off = false
  }

  private Meet(is_over: boolean): void {
    if (!this.have_set_off) {
      for (const monster of this.monsters) {
        monster.DoAppear()
        this.Walk(monster, 'pet_explore_station_fight')
      }
    }
    this.have_set_off = true
    if (!is_over) return
    this.phase = Phase.Fight
    for (const hero of this.heroes) this.Walk(hero, 'pet_explore_station_fight', () => this.Attack(hero))
  }

  private Attack(hero: BattleEntity): void {
    if (this.phase !== Phase.Fight) return
    hero.DoStayAttack()
    hero.UpdateZOrder(true)
    clock.once(HIT_DELAY, this, this.MonsterBeAttacked)
    clock.once(ATTACK_EVERY, hero, () => this.Attack(hero))
  }

  private MonsterBeAttacked(): void {
    if (this.phase !== Phase.Fight) return
    for (const monster of this.monsters) {
      monster.DoStayBeBehit()
      monster.AddHP(-Math.min(BLOW, monster.GetCurHP() - 1), 0)
    }
  }

  private Return(): void {
    this.phase = Phase.Return
    for (const monster of this.monsters) {
      monster.ClearHP()
      monster.DoDead()
    }
    const [role, pet] = this.heroes
    if (pet) this.Walk(pet, 'pet_explore_station')
    this.Walk(role!, 'pet_explore_station', this.Restart)
  }

  private Restart(): void {
    for (const monster of this.monsters.splice(0)) monster.Destory()
    this.phase = Phase.Travel
    this.update_count = 0
  }

  private Walk(entity: BattleEntity, to: 'pet_explore_station' | 'pet_explore_station_fight', arrived?: () => void) {
    const obj_id = entity.GetObjID()
    const { x, y } = table()[to][obj_id]!
    entity.DoStayRun()
    entity.DoMove({ x, y }, table().pet_explore_station_fight[obj_id]!.speed, this, arrived)
  }
}
