import { SoundManager } from '../../../core/SoundManager'
import { PublicClass } from '../../../declarations/PublicClass'
import { EffectType, ModelType } from '../../../declarations/presentation'
import { assign, clock, type Point, stopTweens, tween, tweenFrom, UiNode } from '../../../engine'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { Actor, AnimalActor } from '../Actor'
import { data } from '../screen_parts'
import { GetBasicConfig, GetPetConfig, NeedShowHighQualityInNewView } from '../tables'
import { DrawSlots, GetHidingPlaces, GetRandomPetList, Param } from './layout'

/** The origin of the trap's model and effects. */
const TOOL = [380, 1500] as const
const BAIT_RISE = 30
const MIDDLE_X = 375
const FADE = 200
/** Above all that stands. */
const EFFECT_DEPTH = 5000
const GLORY = 'ui_shouliepingzhi'
const GLORY_RISE = 70

/** One of the trap's effects. */
class ToolEffect extends EffectHolder {
  constructor(private readonly effect_name: string) {
    super()
    this.moveTo(...TOOL).depth = EFFECT_DEPTH
  }

  Show(animation: string, is_loop = true): void {
    this.visible = true
    this.Play(this.effect_name, effect => effect.play(animation, is_loop), EffectType.Scene)
  }
}

/** All that stands on the ground: the trap with its bait, the tall grass and the animals in it. */
export class HuntingGround extends UiNode {
  /** Things stand in the order of their y, and the trap at that of its bait. */
  readonly trap_depth = Param('FOOD_POS_Y') - BAIT_RISE
  readonly tool = new Actor('slzz', ModelType.Item).moveTo(...TOOL)
  readonly tool_effect = new ToolEffect('eff_shoulie')
  readonly precious_effect = new ToolEffect('eff_shoulie1')
  readonly fight_effect = new ToolEffect('eff_shoulie2')
  private readonly bait = new Actor('youer', ModelType.Item)
  private readonly glory = new EffectHolder()
  /** By the slot. */
  readonly animals = new Map<number, AnimalActor>()
  places: Point[] = []
  private grass: { tuft: Actor; idle: string; shaking: string; slots: number[] }[] = []
  private caught: AnimalActor | undefined
  private ground = -1
  private bystanders: number[] = []

  constructor() {
    super()
    this.tool.depth = this.trap_depth
    this.bait.moveTo(Param('FOOD_POS_X'), this.trap_depth).depth = this.trap_depth + 1
    this.glory.moveTo(Param('GET_PET_POS_X_R'), Param('GET_PET_POS_Y') - GLORY_RISE)
    for (const part of [this.tool, this.tool_effect, this.precious_effect, this.fight_effect, this.bait, this.glory]) {
      this.add(part)
    }
    // Asked for now, they are there when the first catch needs them.
    this.precious_effect.Show('get')
    this.fight_effect.Show('stat')
    this.bait.Play('stat')
    this.Clear()
  }

  get has_catch(): boolean {
    return !!this.caught
  }

  /** On another ground: its grass, and its animals unless they are needed. */
  UpdateGround(keep_animals: boolean): void {
    const ground = Math.max(0, data().grounds.cur_hunt_index)
    if (ground === this.ground) return
    this.ground = ground
    this.bystanders = []
    for (const { tuft } of this.grass) tuft.destroy()
    const configs = GetBasicConfig('GrassEffConfig')
    const tufts = (configs[ground] ?? configs[0] ?? []).filter(Boolean)
    this.grass = tufts.map(({ x, y, stat_eff, stat_eff_2, hold_arr }) => {
      const tuft = new Actor('sl_cao', ModelType.Item).Play(stat_eff).moveTo(x, y)
      this.add(assign(tuft, { depth: y, skewY: x < MIDDLE_X ? 0 : 180 }))
      return { tuft, idle: stat_eff, shaking: stat_eff_2, slots: hold_arr }
    })
    if (!keep_animals) this.LayOut()
  }

  /** The trap stands ready, and the animals go. */
  Clear(): void {
    for (const animal of this.animals.values()) {
      stopTweens(animal)
      tween(animal, { alpha: 0 }, FADE, { done: () => animal.destroy() })
    }
    this.animals.clear()
    this.caught = undefined
    this.tool.Play('stat')
    this.tool_effect.Show('stat')
    for (const part of [this.precious_effect, this.fight_effect, this.bait, this.glory]) part.visible = false
  }

  /** Four new animals hide in the grass. Gives the slot of the one that is named. */
  LayOut(pet_id?: number): number {
    this.Clear()
    this.places = GetHidingPlaces()
    const slots = DrawSlots()
    for (const [i, slot] of slots.entries()) {
      const { x, y } = this.places[slot]!
      const animal = this.AddAnimal(slot, (i === 0 && pet_id) || this.GetRandomId()).StandAt(x, y)
      animal.FaceTo(MIDDLE_X)
      tweenFrom(animal, { alpha: 0 }, FADE)
    }
    return slots[0]!
  }

  ShowFoods(is_shown: boolean): void {
    this.bait.visible = is_shown
    if (!is_shown) return
    this.bait.With(model => {
      PublicClass.ModelResMgr.GetInstance().ChangeBaitSlot(model, data().GetCurFoodID())
      model.play('born')
    })
  }

  /** The grass of a slot parts for an animal that walks out or runs in. */
  PlayGrassEff(slot: number, is_escape: boolean): void {
    const duration = GetBasicConfig(is_escape ? 'PetEscapeAffectGrassDuration' : 'PetAppearAffectGrassDuration')
    for (const { tuft, idle, shaking } of this.grass.filter(({ slots }) => slots.includes(slot))) {
      clock.once(duration, tuft.Play(shaking), tuft.Play, idle)
    }
    SoundManager.GetInstance().PlayEffectSound('hunting_grass')
  }

  /** The catch stands on the trap, before everything. */
  Present(animal: AnimalActor): void {
    animal.shadow.visible = false
    animal.depth = EFFECT_DEPTH - 1
    animal.body.Play('get')
    this.caught = animal
  }

  /** Hidden while its card is open, which shows it large. */
  ShowCatch(is_shown: boolean): void {
    if (this.caught) this.caught.visible = is_shown
  }

  PlayCatchHighEff(pet_id: number): void {
    this.glory.visible = NeedShowHighQualityInNewView(GetPetConfig(pet_id)?.quality)
    if (this.glory.visible) this.glory.Play(GLORY, effect => effect.play(GLORY, true))
  }

  /** A catch that still waits when the scene opens. */
  ShowWaiting(pet_id: number): void {
    this.Present(this.AddAnimal(0, pet_id).moveTo(Param('GET_PET_POS_X_R'), Param('GET_PET_POS_Y')))
    this.tool.Play('stat3', false)
    this.PlayCatchHighEff(pet_id)
  }

  private AddAnimal(slot: number, pet_id: number): AnimalActor {
    const animal = new AnimalActor(pet_id).scaleTo(GetBasicConfig('PetDOFConfig')[slot] ?? 1)
    animal.body.Play('stat')
    this.animals.get(slot)?.destroy()
    this.animals.set(slot, animal)
    this.add(animal)
    return animal
  }

  private GetRandomId(): number {
    for (const ground of [this.ground, 0]) if (!this.bystanders.length) this.bystanders = GetRandomPetList(ground)
    return this.bystanders.shift() ?? 0
  }
}
