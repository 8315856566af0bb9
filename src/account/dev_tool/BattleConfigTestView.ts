/*
 * Turns a form of inputs into a trial fight on the server. GetFields pairs each input with a
 * number of the setup, and that one table serves both directions: InitUI writes the stored numbers
 * into the inputs, OnAttack writes the inputs back and then sends the setup. The setup is the
 * shared BattleTestAttribute, so numbers outlive the view once the attack button was tapped; what
 * was typed without an attack isn't stored.
 */
import type { BattleConfigTestScene } from '../../../generated/scenes'
import { ProtocalBattle } from '../../battle/ProtocalBattle'
import { ConfigUIDepth } from '../../declarations/depths'
import type { InputField } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { BattleTestAttribute } from './BattleTestAttribute'
import { NumberIn } from './numbers'

/**
 * These are keys of the attributes and, but for one, also the first part of the inputs' names.
 */
const ATTRIBUTES = [
  'hp',
  'attack_speed',
  'attack',
  'defense',
  'vampire',
  'anti_attack',
  'double_attack',
  'shun',
  'crit',
  'xuanyun',
  'recover',
] as const

type InputName = Exclude<keyof BattleConfigTestScene, 'btn_attack'>

/** An input and the value that it edits. */
interface Field {
  input: InputField
  value: number
  set(value: number): void
}

export interface BattleConfigTestView extends BattleConfigTestScene {}
/** Sets up a fight between made-up fighters and has the server play it. */
export class BattleConfigTestView extends H5BaseView {
  private readonly setup = BattleTestAttribute.GetInstance()

  constructor() {
    super('BattleConfigTest')
    this.depth = ConfigUIDepth.UI_UP
  }

  override InitUI(): void {
    for (const { input, value } of this.GetFields()) input.text = String(value)
  }

  override InitEvent(): void {
    this.Tap(this.btn_attack, this.OnAttack)
  }

  private OnAttack(): void {
    // The skill numbers are copied out of the setup on the next line, so the inputs have to be
    // stored first. Text that doesn't begin with a number stores 0.
    for (const { input, set } of this.GetFields()) set(NumberIn(input) ?? 0)
    const { my_attr, enemy_attr, my_skill_id, my_skill_level, enemy_skill_id, enemy_skill_level, obj_list } = this.setup
    const skills = [my_skill_id, my_skill_level, enemy_skill_id, enemy_skill_level] as const
    ProtocalBattle.GetInstance().CSRoleAttack(my_attr, enemy_attr, ...skills, obj_list)
    this.CloseView()
  }

  private GetFields(): Field[] {
    const { setup } = this
    // The value is read now, while set writes to the same owner later. NoInfer lets the key alone
    // decide the type, so an owner without a number under that key doesn't compile.
    const field = <Key extends PropertyKey>(name: InputName, owner: Record<NoInfer<Key>, number>, key: Key): Field => ({
      input: this.Comp(name),
      value: owner[key],
      set: value => (owner[key] = value),
    })
    return [
      ...ATTRIBUTES.flatMap(key => {
        // The scene calls this input by a shorter name: attack_speed belongs to speed1 and speed2,
        // while hp belongs to hp1 and hp2.
        const name = key === 'attack_speed' ? 'speed' : key
        return [field(`${name}1`, setup.my_attr, key), field(`${name}2`, setup.enemy_attr, key)]
      }),
      field('skill_id1', setup, 'my_skill_id'),
      field('skill_level1', setup, 'my_skill_level'),
      field('skill_id2', setup, 'enemy_skill_id'),
      field('skill_level2', setup, 'enemy_skill_level'),
      ...setup.obj_list.map((_, slot) => field(`obj_id${slot}`, setup.obj_list, slot)),
    ]
  }
}
