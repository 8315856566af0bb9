import { DROP_BOX_LEVELS } from '../../../declarations/features/pet_exploration'
import { PublicClass } from '../../../declarations/PublicClass'
import { ModelType } from '../../../declarations/presentation'
import { Holder, type Skeleton } from '../../../engine'

const MODEL = 'tsbx'

/** The chest that idle income fills, one level with each period. */
export class DropBox extends Holder {
  private level: number | null = null

  Fill(periods: number): void {
    const level = Math.min(periods, DROP_BOX_LEVELS)
    if (level === this.level) return
    const has_grown = this.level !== null && level > this.level
    this.level = level
    const models = PublicClass.ModelResMgr.GetInstance()
    this.show<Skeleton>(
      MODEL,
      done => models.CreateSpineModel(MODEL, ModelType.Item, this, done),
      chest => {
        const Rest = () => chest.play(`stat${level || ''}`, true)
        chest.off('stopped', this)
        if (!has_grown) return Rest()
        chest.once('stopped', this, Rest)
        chest.play(`open${level}`)
      },
    )
  }
}
