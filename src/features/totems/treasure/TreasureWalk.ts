import { TREASURE_TYPE } from '../../../declarations/features/treasure'
import { PublicClass } from '../../../declarations/PublicClass'
import { ModelType, SlotPosition } from '../../../declarations/presentation'
import { assign, clock, Holder, type Point, type Skeleton, tween, UiNode } from '../../../engine'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { ModelInfo } from '../../../ui/widgets/models/ModelInfo'
import { LuckyCall, MiddleOf } from '../screen_parts'
import { GetGridItemConfig, type Roll, WrapIndex } from './TreasureData'

const FIGURE_SCALE = 0.4
const HOP_TIME = 400
const HOP_HEIGHT = 26
const STEP_EFFECT = 'ui_duobao'
const CALLED_OUT = [2, 3]
/** Above the die. */
const CALL_HEIGHT = 226

const models = () => PublicClass.ModelResMgr.GetInstance()

/** The role on foot, with its hands free. */
function MakeFigure(caller: UiNode, done: (figure: Skeleton) => void): void {
  const look = PublicClass.MainRoleInfo.GetInstance().GetMainRoleObjInfo()
  assign(look, { mount_avatar_id: 0, wing_avatar_id: 0, mount_res_id: 1 })
  models().CreateRole(new ModelInfo(look), caller, figure => {
    const sparks = Array.from({ length: SlotPosition.WeaponEffectCount }, (_, i) => SlotPosition.WeaponEffect + (i + 1))
    for (const slot of [SlotPosition.Weapon, SlotPosition.Shield, ...sparks]) figure.setSlot(slot, null)
    done(figure)
  })
}

/** The show of a roll: the die, the hops, and what the landing cell does. Whatever hasn't loaded is left out. */
export class TreasureWalk extends UiNode {
  is_playing = false
  private readonly dice_model = new Holder()
  private readonly step_effect = new EffectHolder()
  private readonly call_effect = new EffectHolder()
  /** Moves from stone to stone; the figure jumps inside it. */
  private readonly walker = assign(new UiNode(), { name: 'walker' })
  private readonly figure = new Holder()

  constructor(
    parent: UiNode,
    private readonly cells: readonly UiNode[],
    private readonly img_dice: UiNode,
  ) {
    super()
    parent.add(this)
    const { x, y } = MiddleOf(img_dice, this)
    this.walker.add(this.figure.scaleTo(FIGURE_SCALE))
    for (const part of [this.dice_model, this.step_effect, this.walker, this.call_effect]) this.add(part.moveTo(x, y))
    this.call_effect.y -= CALL_HEIGHT
    this.dice_model.visible = false
    this.dice_model.show('dice', done => models().CreateSpineModel('dice', ModelType.Item, this, done))
    this.step_effect.Play(STEP_EFFECT, () => {})
    this.call_effect.Play('ui_tuteng', () => {})
    this.figure.show<Skeleton>(
      'role',
      done => MakeFigure(this, done),
      figure => figure.play('stat', true),
    )
  }

  StandOn(index: number): void {
    const { x, y } = this.GetPos(index)
    this.walker.moveTo(x, y)
    this.Face(index + 1)
  }

  Play(roll: Roll, done: () => void): void {
    const end = () => {
      this.is_playing = false
      done()
    }
    this.is_playing = true
    this.StandOn(roll.from)
    this.ThrowDie(roll.pips, () => this.Walk(roll, () => this.Land(roll, end)))
  }

  private ThrowDie(pips: number, then: () => void): void {
    this.dice_model.visible = !!this.dice_model.node
    this.img_dice.visible = !this.dice_model.visible
    this.PlayOnce(this.dice_model, String(pips), then)
  }

  private Walk({ from, pips }: Roll, then: () => void): void {
    const figure = this.figure.node as Skeleton | null
    const landing = WrapIndex(from + pips)
    const hop = (index: number) => {
      if (figure && index !== landing) {
        this.Hop(index + 1, () => hop(WrapIndex(index + 1)))
        return
      }
      this.StandOn(landing)
      figure?.play('stat', true)
      then()
    }
    figure?.play('run', true)
    hop(from)
  }

  private Hop(index: number, done: () => void): void {
    const { figure } = this
    this.Face(index)
    tween(this.walker, { ...this.GetPos(index) }, HOP_TIME, { done })
    tween(figure, { y: -HOP_HEIGHT }, HOP_TIME / 2, { ease: 'circOut' })
    clock.once(HOP_TIME / 2, this, () => {
      tween(figure, { y: 0 }, HOP_TIME / 2, { ease: 'circIn' })
      this.Flash(index)
    })
  }

  private Land({ from, pips, param }: Roll, then: () => void): void {
    const [kind, factor] = GetGridItemConfig(from + pips)
    if (kind === TREASURE_TYPE.RANDOM_NUM) {
      const point_out = () => {
        this.Flash(param)
        then()
      }
      if (CALLED_OUT.includes(factor)) this.PlayOnce(this.call_effect, LuckyCall(factor), point_out)
      else point_out()
    } else if (kind === TREASURE_TYPE.ADD_FREE_COUNT && param > 0) this.ThrowDie(param, then)
    else then()
  }

  private Flash(index: number): void {
    const { x, y } = this.GetPos(index)
    this.step_effect.moveTo(x, y).Play(STEP_EFFECT, effect => effect.play('duobao1'))
  }

  private PlayOnce(holder: Holder, animation: string, then: () => void): void {
    const model = holder.node as Skeleton | null
    model?.once('stopped', this, then).play(animation)
    if (!model) then()
  }

  /** Figures are drawn facing left. */
  private Face(index: number): void {
    this.figure.skewY = this.GetPos(index).x > this.walker.x ? 180 : 0
  }

  private GetPos(index: number): Point {
    return MiddleOf(this.cells[WrapIndex(index)]!, this)
  }
}
