import { openScreen } from '../../src/dev/openings'
import { stage } from '../../src/engine'
import { UICreater } from '../../src/ui/UICreater'
import { measureFrames } from './hub'

/** The trading floor with open doors, news and goods in the warehouse. */
export async function measureTradingFloor(): Promise<Record<'ours' | 'direct', number>> {
  while (!UICreater.IsViewOpen('main_navigate')) await new Promise(done => setTimeout(done, 100))
  await openScreen('TradeMainView')
  const floor = UICreater.GetOpenedView('TradeMainView')!
  for (const other of stage.children) other.visible = other.contains(floor)
  return measureFrames(floor)
}
