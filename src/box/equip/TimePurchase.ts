/*
 * Sells one soul more time through a message box whose text keeps itself current. The constructor
 * opens the box and, while the soul has time left, starts a loop that rewrites the text each
 * second. Removing the box stops that loop and turns `is_open` off.
 */
import { MessageBoxType } from '../../declarations/dialogs'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, Handler } from '../../engine'
import { UICreater } from '../../ui/base/UICreater'
import { MessageBoxHtml } from '../../ui/windows/MessageBox'
import type { InjectSoulData } from '../InjectSoulData'
import { GetTimeOffer, GetTimePrice } from './soul_rules'

const SECOND = 1000

/** Offers a soul more time for gems. The offer counts down by itself and outlives the screen that made it. */
export class TimePurchase {
  private readonly box: MessageBoxHtml
  is_open = true

  constructor(
    private readonly data: InjectSoulData,
    private readonly pos_type: number,
    private readonly buy: () => void,
  ) {
    const { text, remaining } = GetTimeOffer(data, pos_type, 1)
    const gold = PublicClass.MoneyCtrl.GetInstance().GetGold()
    const title = data.GetInjectSoulConfirmWord(10)
    this.box = UICreater.CreateLocalView(MessageBoxHtml, text, 'center', MessageBoxType.OK_ONLY, title)
    this.box
      .SetRightMoneyInfo(MoneyID.Gold, gold, GetTimePrice(data, pos_type))
      .BindRightEvent(new Handler(this, this.Buy))
      .BindRemoveEvent(new Handler(this, this.OnRemove))
      .OpenView()
    // A soul that isn't running has nothing to count down, so its text stays as the constructor
    // wrote it.
    if (remaining > 0) clock.loop(SECOND, this, this.Refresh)
  }

  Refresh(): void {
    this.box.SetText(GetTimeOffer(this.data, this.pos_type).text)
  }

  private Buy(): void {
    // The price is worked out again at the click, and `buy` runs only if CheckGold agrees to it.
    if (PublicClass.MoneyCtrl.GetInstance().CheckGold(GetTimePrice(this.data, this.pos_type))) this.buy()
  }

  private OnRemove(): void {
    this.is_open = false
    // Takes the same object and method as `loop` did, which is how the clock finds the entry.
    clock.clear(this, this.Refresh)
  }
}
