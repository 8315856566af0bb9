import type { StarMapConfig } from '../../../declarations/features/star_maps'
import { assign, Picture } from '../../../engine'
import { SetIcon } from '../../../ui/resources/Icon'
import { QualityFrame } from './screen_parts'

/** A star map's icon in the frame of its quality. */
export class MapBadge extends Picture {
  private readonly mark = new Picture().moveTo(-6, -6)

  constructor({ quality, icon_path }: StarMapConfig) {
    super()
    const icon = assign(new Picture(), { x: 6, y: 5, width: 86, height: 86 })
    SetIcon(icon, icon_path)
    this.skin = QualityFrame(quality)
    this.add(icon).add(this.mark)
  }

  /** A picture on its corner; an empty path takes it away. */
  Mark(skin: string): void {
    this.mark.skin = skin
  }
}
