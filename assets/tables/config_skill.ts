import { Skill } from '../skills'

/** How a skill is shown. What a kind of skill doesn't need is absent. */
interface Look {
  /** The caster walks up to its target and strikes. */
  need_move: boolean
  is_ballistic_skill: boolean
  is_scene_skill: boolean
  behit_res?: string
  behit_anim?: string
  behit_height?: number
  ballistic_res?: string
  ballistic_anim?: string
  is_rotation?: number
  scale?: number
  offset_y?: number
  offset_x_in?: number
  scene_skill_res?: string
  scene_skill_anim?: string
  /** Where the effect stands when the player's or the enemy's side casts. */
  my_pos?: { x: number; y: number }
  enemy_pos?: { x: number; y: number }
  /** Thirtieths of a second. */
  hit_point_frame?: number
  scene_skill_frame?: number
  /** The signs that it puts over a fighter's head. */
  buff_type?: number[]
  /** Place in `shield_res`. */
  shiel?: number
}

/** What a thrown weapon looks like, and how it is thrown. */
interface Throw {
  res: string
  is_rotation: 0 | 1
  scale: number
  offset_y: number
  offset_x_in: number
  attack_animation: 'attack_3' | 'attack_4'
}

const ELEMENTS = ['huo', 'bing', 'lei', 'ye', 'shi'] as const
type Element = (typeof ELEMENTS)[number]

const still = { need_move: false, is_ballistic_skill: false, is_scene_skill: false }
const hit = (behit_anim: string) => ({ behit_res: 'cw_shouji', behit_anim, behit_height: 80 })

/** A ball that flies to one target. */
const bolt = (element: Element): Look => ({
  ...still,
  ...hit(element),
  is_ballistic_skill: true,
  ballistic_res: 'cw_zidan',
  ballistic_anim: element,
})

/** Falls on a whole side. */
const storm = (element: Element): Look => ({
  ...still,
  ...hit(element),
  is_scene_skill: true,
  scene_skill_res: 'cw_changjing',
  scene_skill_anim: element,
  my_pos: { x: 590, y: 930 },
  enemy_pos: { x: 160, y: 930 },
  hit_point_frame: 15,
  scene_skill_frame: 37,
})

const blow = (animation: string): Look => ({ ...still, ...hit(animation), need_move: true })
const gift = (...buff_type: number[]): Look => ({ ...still, buff_type })
const shield = (shiel: number): Look => ({ ...still, shiel })

const bolts = Object.fromEntries(ELEMENTS.map((element, i) => [Skill.Fire + i, bolt(element)]))
const storms = Object.fromEntries(ELEMENTS.map((element, i) => [Skill.FireRain + i, storm(element)]))

const status = (id: number) => [id, `buff${id}`]
const statuses = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 51, 52, 53, 54, 55, 56, 57, 58, 59, 60]

const thrown = (res: string): Throw => ({
  res,
  is_rotation: 1,
  scale: 0.85,
  offset_y: 0,
  offset_x_in: 30,
  attack_animation: 'attack_4',
})

export default {
  skill_list: {
    ...bolts,
    ...storms,
    [Skill.Claw]: blow('zhua'),
    [Skill.Charge]: blow('guang'),
    [Skill.Heal]: gift(),
    [Skill.Bubble]: shield(0),
    [Skill.GoldenBubble]: shield(1),
    [Skill.GreenBubble]: shield(2),
    [Skill.RedBubble]: shield(3),
    36: gift(),
    37: gift(),
    38: gift(),
    [Skill.Strength]: gift(1),
    [Skill.Armor]: gift(2),
    [Skill.Haste]: gift(6),
    [Skill.Aim]: gift(10),
    [Skill.Nimbleness]: gift(8),
    [Skill.Thirst]: gift(9),
    [Skill.Fear]: gift(52),
    [Skill.Mud]: gift(54),
    [Skill.Glare]: gift(60),
  } as Partial<Record<string, Look>>,
  buff_res: Object.fromEntries(statuses.map(status)) as Partial<Record<string, string>>,
  shield_res: ['hudun2', 'hudun3', 'hudun4', 'hudun5'],
  /** By the pet's quality. */
  pet_ballistic_res: Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map(color => [color, { res: 'cw_zidan', anim: `zidan${color + 1}` }]),
  ) as Partial<Record<string, { res: string; anim: string }>>,
  /** By the weapon's look; all others strike. */
  weapon_ballistic_res: { 102: thrown('bubble'), 103: thrown('rock') } as Partial<Record<string, Throw>>,
}
