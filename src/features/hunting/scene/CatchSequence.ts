/*
 * Stages the outcome of a hunt as a timeline of delayed steps on a HuntingGround. Play clears the
 * previous run, lays out animals and books the steps; after the bait, Scatter sends the chosen
 * animal into the trap or lets them all flee. A catch runs through Fight and GiveUp to EndCatch,
 * the other outcomes end in Miss, and both endings lower is_playing. The steps are booked on the
 * clock under this object, so that Stop can drop them together.
 */
import { SoundManager } from '../../../core/SoundManager'
import { HuntWord } from '../../../declarations/features/hunting'
import { clock, Skeleton, tween } from '../../../engine'
import { Toast } from '../../../ui/Toast'
import type { AnimalActor } from '../Actor'
import { ctrl } from '../screen_parts'
import { GetBasicConfig, GetPetConfig, GetPetSubType, GetWords } from '../tables'
import type { HuntingGround } from './HuntingGround'
import { GetEatingPlace, GetRandomDuration, Param, SLOTS } from './layout'

export type Outcome = 'catch' | 'break' | 'escape'

/** In ms: a catch without a trap to show, and the trap's answer to an animal that gives up. */
const WITHOUT_TOOL = 200
const TOOL_FOLLOWS = 50
/** The part of its flight after which an animal stirs the grass. */
const REACHES_GRASS = 0.3
const FIGHT_SOUND = 'hunting_it'

const sounds = () => SoundManager.GetInstance()
/** On the other side, and as far from the front as it was from the back. */
const Opposite = (slot: number) => SLOTS - 1 - slot

/** Plays what the server has decided: the bait, the animals that come to it, the trap, and who is in it. */
export class CatchSequence {
  is_playing = false
  private outcome: Outcome = 'escape'
  private pet_id = 0

  constructor(private readonly ground: HuntingGround) {}

  /** Whatever is left of the one before is dropped. */
  Play(outcome: Outcome, pet_id: number): void {
    this.Stop()
    Object.assign(this, { outcome, pet_id, is_playing: true })
    const { ground } = this
    // The slot where the decided animal hides; the others are bystanders.
    const real_slot = ground.LayOut(pet_id)
    // Without a trap to show only the ending is played, and a break ends like an escape.
    if (!ground.tool.node) {
      this.After(WITHOUT_TOOL, () => (outcome === 'catch' ? this.EndCatch() : this.Miss('miss')))
      return
    }
    this.PlayTool('down', () => ground.tool.Play('stat2'))
    ground.tool_effect.Show('down', false)
    sounds().PlayEffectSound('hunting_down')
    // These delays all count from this moment, not from each other, so the Param values set the
    // order on screen rather than the lines.
    this.After(Param('TOOL_EFFECT_IT_TIME'), () => ground.tool_effect.Show('it', false))
    this.After(Param('PET_FOOD_APPEAR_WAIT_TIME'), () => ground.ShowFoods(true))
    this.After(Param('PET_APPEAR_WAIT_TIME'), () => this.WalkToBait())
    this.After(Param('PET_EAT_WAIT_MUSIC_TIME'), () => sounds().PlayEffectSound('hunting_eat'))
    this.After(Param('PET_EAT_WAIT_TIME'), () => this.Scatter(real_slot))
  }

  Stop(): void {
    // Drops the booked steps; animals already moving are stopped by the ground's Clear when it is
    // next laid out.
    clock.clearAll(this)
    if (this.is_playing) sounds().StopEffectSound(FIGHT_SOUND)
    this.is_playing = false
  }

  private After(delay: number, step: () => void): void {
    clock.once(delay, this, step)
  }

  private PlayTool(animation: string, done: () => void): void {
    const { tool } = this.ground
    tool.Play(animation, false)
    // Anything but a Skeleton has no length to ask for, so `done` follows with a delay of 0.
    this.After(tool.node instanceof Skeleton ? tool.node.lengthOf(animation) : 0, done)
  }

  private WalkToBait(): void {
    for (const [slot, animal] of this.ground.animals) {
      const { x, y } = GetEatingPlace(animal)
      const duration = GetRandomDuration('PET_WALK_TO_FOOD_TIME')
      animal.body.Play('walk')
      this.After(GetRandomDuration('PET_DELAY_APPEAR_WAIT_TIME'), () =>
        animal.GoTo(x, y, duration, () => animal.body.Play('eat')),
      )
      // A walk of 1000 ms and a rate of 0.3 stir the grass after 300 ms.
      this.After(duration * Param('GRASS_EFF_AFTER_TOOL_TIME_RATE'), () => this.ground.PlayGrassEff(slot, false))
    }
  }

  private Scatter(real_slot: number): void {
    const is_escape = this.outcome === 'escape'
    this.ground.ShowFoods(false)
    for (const [slot, animal] of this.ground.animals) {
      animal.body.Play('run')
      if (slot === real_slot && !is_escape) this.RunIntoTrap(slot, animal)
      else this.After(GetRandomDuration('PET_RUN_WAIT_TIME'), () => this.Flee(slot, animal, Param('PET_RUN_DURATION')))
    }
    // A break or a catch has its ending booked in Fight instead.
    if (!is_escape) return
    Toast(GetWords(HuntWord.Escaped))
    this.After(Param('PET_RUN_RESET_WAIT_TIME'), () => this.Miss('miss'))
  }

  private Flee(slot: number, animal: AnimalActor, duration: number): void {
    // If SLOTS is 8, an animal from slot 1 runs to slot 6.
    const { x, y } = this.ground.places[Opposite(slot)]!
    animal.GoTo(x, y, duration, () => animal.body.Play('stat'))
    this.After(duration * REACHES_GRASS, () => this.ground.PlayGrassEff(Opposite(slot), true))
  }

  private RunIntoTrap(slot: number, animal: AnimalActor): void {
    // An even opposite slot picks the left place and, below, the animation hit_R; an odd one picks
    // the right place and hit_L.
    const runs_left = Opposite(slot) % 2 === 0
    const place = { x: Param(runs_left ? 'FIGHT_PET_POS_X_L' : 'FIGHT_PET_POS_X_R'), y: Param('FIGHT_PET_POS_Y') }
    const duration = Param('PET_RUN_TO_GET_PET_POS_WAIT_TIME')
    this.ground.tool.Play('drop', false)
    // One below the trap's depth, so the animal is drawn behind it.
    tween(animal, { ...place, depth: this.ground.trap_depth - 1 }, duration)
    this.After(duration, () => this.Fight(slot, animal, runs_left ? 'hit_R' : 'hit_L'))
  }

  private Fight(slot: number, animal: AnimalActor, hit: 'hit_R' | 'hit_L'): void {
    const { ground, pet_id } = this
    const quality = GetPetConfig(pet_id)?.quality ?? 0
    // Stretches the fight by quality: a wait of 1200 ms with a stamina of 1.5 lasts 1800. Without
    // an entry the factor is 1.
    const stamina = GetBasicConfig('PetFightSeed')[quality] ?? 1
    animal.body.Play('run_get')
    // A kind of animal can have its own trap animation; the rest use the plain hit name.
    ground.tool.Play(GetBasicConfig('PetFightEffName')[GetPetSubType(pet_id)]?.[hit] ?? hit)
    ground.fight_effect.Show(hit)
    sounds().PlayEffectSound(FIGHT_SOUND)
    if (this.outcome === 'catch') {
      ground.precious_effect.visible = quality >= Param('PET_RATE_QUALITY_SHOW_GET_EFFECT')
      this.After(Param('GET_PET_POS_FIGHT_WAIT_TIME') * stamina, () => this.GiveUp(animal))
      return
    }
    this.After(Param('PET_ESCAPE_RESET_WAIT_TIME'), () => this.Miss('miss2'))
    this.After(Param('GET_PET_POS_FIGHT_RUN_WAIT_TIME') * stamina, () => {
      animal.body.Play('run')
      ground.fight_effect.visible = false
      this.Flee(slot, animal, Param('PET_ESCAPE_DURATION'))
      Toast(GetWords(HuntWord.BrokeFree))
    })
  }

  private GiveUp(animal: AnimalActor): void {
    const { ground } = this
    sounds().StopEffectSound(FIGHT_SOUND)
    // The animal is put at its starting height first, from which the tween below carries it to the
    // final one.
    ground.Present(animal.moveTo(Param('GET_PET_POS_X_R'), Param('GET_PET_POS_DOWN_Y')))
    tween(animal, { y: Param('GET_PET_POS_Y') }, Param('GET_PET_MOVE_DURATION'), { ease: 'backOut' })
    this.After(TOOL_FOLLOWS, () => {
      ground.tool.Play('get', false)
      ground.tool_effect.Show('stat')
      ground.precious_effect.visible = ground.fight_effect.visible = false
    })
    this.After(Param('GET_PET_OPEN_VIEW_WAIT_TIME'), () => this.EndCatch())
  }

  private EndCatch(): void {
    this.ground.PlayCatchHighEff(this.pet_id)
    // Lowered before the loop is told, so that anything it asks during the call finds the sequence
    // over.
    this.is_playing = false
    ctrl().loop.NotifyPlayEffEnd()
  }

  /** The next automatic catch is planned as soon as this begins. */
  private Miss(animation: string): void {
    this.ground.tool_effect.Show('stat')
    sounds().PlayEffectSound('hunting_miss')
    ctrl().loop.CheckAutoHunting()
    // The sequence counts as playing until the trap's animation is through; then the trap returns
    // to its ready pose.
    this.PlayTool(animation, () => {
      this.is_playing = false
      this.ground.tool.Play('stat')
    })
  }
}
