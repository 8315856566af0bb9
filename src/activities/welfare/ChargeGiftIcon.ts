import { TimeStrType, TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { SetLabelStringEx } from '../../core/text/TextMarkup'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, clock, Label } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'

/** It stands where other icons have their names. */
const LABEL = {
  name: 'time_lab',
  x: -8,
  y: 47,
  width: 100,
  height: 50,
  align: 'center',
  valign: 'middle',
} satisfies Partial<Label>
const WORD_TIME = 200

const hub = () => PublicClass.MainNavigate.GetInstance()

/** The icon of the charge gifts on the main screen. It counts down to the first that ends, and goes with the last. */
export class ChargeGiftIcon {
  constructor(
    private readonly get_end_time: () => number,
    private readonly open: () => void,
  ) {}

  Update(): void {
    if (!GameUtil.IsWXSDKShowPay() || this.GetLeftTime() <= 0) {
      this.Remove()
      return
    }
    hub().AddIcon(IconType.ChareGift, this, this.open, this.ShowTime)
    clock.loop(1000, this, this.Tick)
  }

  Remove(): void {
    clock.clearAll(this)
    hub().RemoveIcon(IconType.ChareGift)
  }

  private GetLeftTime(): number {
    return this.get_end_time() - TimeUtil.ServerTime()
  }

  /** The icon stays through a gift's last second: only after that does a gift show that ends later. */
  private Tick(): void {
    if (this.GetLeftTime() < 0) this.Remove()
    else this.ShowTime()
  }

  private ShowTime(): void {
    const icon = hub().GetActivityIcon(IconType.ChareGift)
    if (!icon) return
    if (!icon.find(LABEL.name)) icon.add(assign(new Label(), LABEL))
    const time = TimeUtil.GetTimeStr(this.GetLeftTime(), TimeStrType.TOTAL)
    SetLabelStringEx(icon.find(LABEL.name) as Label, Lan(WORD_TIME, time?.time_str))
  }
}
