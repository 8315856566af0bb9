/*
 * Opens the screen of rewards, lets it settle, then moves its list on by one flick at a time and
 * sums up how long the frames took.
 */
import type { WarOrderRewardView } from '../../src/activities/war_order/WarOrderRewardView'
import { openScreen } from '../../src/dev/openings'
import { UICreater } from '../../src/ui/base/UICreater'
import { FLICK, settle, timeFrame, within } from './frames'

const SCREEN = 'WarOrderRewardView'

/** The longest list of rewards, scrolled from its first level to its last. */
export async function measureLevels(): Promise<Record<'median' | '99 of 100', number>> {
  await openScreen(SCREEN)
  await settle()
  const { scroller } = UICreater.GetOpenedView<WarOrderRewardView>(SCREEN)!.list_levels
  const times: number[] = []
  // Stops short of max itself; a list that can't scroll, with max 0, gives no times.
  for (let value = 0; value < scroller.max; value += FLICK) times.push(timeFrame(() => (scroller.value = value)))
  return { median: within(times, 0.5), '99 of 100': within(times, 0.99) }
}
