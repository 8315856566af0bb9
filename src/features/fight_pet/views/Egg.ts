/*
 * Shows the stock and price of the eggs and sends the request to hatch one once its shell has
 * wobbled. UpdateView and OnTap both decide by the egg's row in draw_consume: an item, how many of
 * it a draw takes, and a price in gold. Hatching from stock and buying with gold both end in
 * Wobble, which adds a request to the module's list. Both eggs share that list: IsHatching looks
 * for a waiting entry, and EndHatching frees the first one.
 */
import type { FightPetBaseViewScene } from '../../../../generated/scenes'
import { CookieKey } from '../../../core/CookieKey'
import { CookieWrapper } from '../../../core/CookieWrapper'
import { PetReqType, PetWord } from '../../../declarations/features/pets'
import { MoneyID } from '../../../declarations/money'
import { inks } from '../../../declarations/presentation'
import { assign, clock, Timeline, type UiNode } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { UICreater } from '../../../ui/base/UICreater'
import { GridTipObject } from '../../../ui/GridTipObject'
import { WriteWithin } from '../../../ui/layout/FitText'
import { IN_RHYTHM, OneRequest } from '../../../ui/OneRequest'
import { ShowDot } from '../../../ui/ShowDot'
import { CheckCost, GetOwnedNum } from '../../../ui/widgets/CostLine'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { AskToSpend } from '../../../ui/windows/Ask'
import { CommonInfoDialog2 } from '../../../ui/windows/CommonInfoDialog2'
import { ctrl, data, NeverAgain, Say, Word } from './screen_parts'

/**
 * The last step turns the shell back to 0, so it ends upright.
 */
const WOBBLE = [15, -15, 30, 0].map(rotation => ({ props: { rotation }, duration: 80 }))
/**
 * Four steps of 80 ms make 320 ms, the time that Wobble waits before it sends.
 */
const WOBBLE_MS = WOBBLE.reduce((sum, { duration }) => sum + duration, 0)
/** By the egg. */
const CRACKS = ['yaodan2', 'yaodan']
const NEVER_ASK = 1
/** The plate of the count. */
const ALONE = { x: 0, width: 128 }
const BESIDE_PRICE = { x: -28, width: 66 }
const PRICE_WIDTH = 114

const ShowSources = (item_id: number) => UICreater.CreateLocalView(CommonInfoDialog2, item_id).OpenView()

/** Eggs on their way to the server, which puts each pet into the first free nest. They may outlast the view. */
let hatches: OneRequest[] = []

export const IsHatching = (): boolean => hatches.some(({ is_waiting }) => is_waiting)
/** A pet has come: that of the first egg. */
export const EndHatching = (): void => hatches.find(({ is_waiting }) => is_waiting)?.Free()

/** One of the two eggs with its count, and with its price where shells can stand in. */
export class Egg {
  private readonly effect = new EffectHolder()
  private price: GridTipObject | null = null

  constructor(
    private readonly stand: FightPetBaseViewScene['img_egg0'],
    private readonly draw_type: number,
  ) {
    const { x, y, height } = this.shell
    stand.add(this.effect.moveTo(x, y - height / 2))
    this.effect.Play('ui_chongwudan', () => {})
  }

  UpdateView(): void {
    const [item_id, num, gold] = this.cost
    const [owned, stock, holder] = [GetOwnedNum(item_id), this.stand.child('stock'), this.stand.child('price')]
    const count = stock.child('count')
    // A price shows only when the stock is short and gold is accepted. With a gold price of 0 the
    // holder stays hidden however few eggs there are, and the count keeps its wide plate.
    holder.visible = owned < num && gold > 0
    assign(stock, holder.visible ? BESIDE_PRICE : ALONE)
    count.color = owned < num ? inks.shortOnDark : inks.onDark
    WriteWithin(count, `×${owned}`)
    ShowDot(this.stand, owned >= num)
    if (!holder.visible) return
    // Built at the first shortage and kept from then on; later updates change only its numbers.
    this.price ??= assign(new GridTipObject(holder, MoneyID.Gold, 0, gold), {
      width: PRICE_WIDTH,
      touch: 'none' as const,
    })
    this.price.ChangeGridTipInfo(MoneyID.Gold, GetOwnedNum(MoneyID.Gold), gold)
  }

  OnTap(): void {
    const [item_id, num, gold] = this.cost
    // The order matters: a full bag stops the tap before anything is spent, stock is used before
    // gold, and an egg without a gold price leads to its sources.
    if (data().IsPetBagFull()) Say(PetWord.BagFull)
    else if (GetOwnedNum(item_id) >= num) this.Wobble()
    else if (gold > 0) this.OfferForGold(item_id, gold)
    else ShowSources(item_id)
  }

  private get cost() {
    return data().GetFightPetConfig().draw_consume[this.draw_type]!
  }

  private get shell(): UiNode {
    return this.stand.child('egg')
  }

  private OfferForGold(item_id: number, gold: number): void {
    const cookies = CookieWrapper.GetInstance()
    // Once the player has chosen not to be asked, enough gold hatches at once, and too little
    // opens the sources of the egg's item.
    if (cookies.GetLoginCookie(CookieKey.FIGHT_PET_BUY_EGG) === NEVER_ASK) {
      if (GetOwnedNum(MoneyID.Gold) >= gold) this.Wobble()
      else ShowSources(item_id)
    } else {
      // Runs when the question is answered. By then the stand may be gone or the gold spent, so
      // both are looked at here and not when the question opens.
      const Buy = () => this.stand.destroyed || (CheckCost(MoneyID.Gold, gold) && this.Wobble())
      const question = Word(PetWord.BuyEgg, ItemCommonInfo.GetItemNameById(item_id), gold)
      const never_again = NeverAgain(() => cookies.SaveLoginCookie(CookieKey.FIGHT_PET_BUY_EGG, NEVER_ASK))
      AskToSpend(question, gold, Buy, never_again)
    }
  }

  /** Each tap hatches one, unless the window closes first. */
  private Wobble(): void {
    this.effect.Play('ui_chongwudan', effect => effect.play(CRACKS[this.draw_type]!))
    new Timeline(this.shell, WOBBLE).play()
    clock.once(WOBBLE_MS, this.stand, () => {
      const hatch = new OneRequest(IN_RHYTHM)
      hatch.Send(() => ctrl().CSPetReq(PetReqType.PRT_PET_DRAW, this.draw_type))
      // Finished requests are dropped here and the new one goes last. The list thus stays in
      // sending order, on which EndHatching relies when it takes the first waiting entry for the
      // egg whose pet came.
      hatches = [...hatches.filter(({ is_waiting }) => is_waiting), hatch]
    })
  }
}
