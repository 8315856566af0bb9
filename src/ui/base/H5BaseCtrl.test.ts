import { expect, test } from 'vitest'
import { EventSystem } from '../../core/EventSystem'
import { BagEventName, BaseEventType } from '../../declarations/events'
import { H5BaseCtrl } from './H5BaseCtrl'

test('a controller hears of what it has hooks for', () => {
  const log: unknown[][] = []
  class Ctrl extends H5BaseCtrl {
    override OnLevelChange(...args: unknown[]): void {
      log.push(['level', ...args])
    }
    override OnItemChange(...args: unknown[]): void {
      log.push(['item', ...args])
    }
    override OnCoinChange(...args: unknown[]): void {
      log.push(['coin', ...args])
    }
    ResetData(): void {}
  }
  new Ctrl()
  const events = EventSystem.GetInstance()
  events.Fire(BaseEventType.MAINROLE_LEVEL_UP, 5, 4)
  events.Fire(BaseEventType.ZERO_CLOCK_RECORD_REFRESH)
  events.Fire(BagEventName.CHANGE_WITH_PARAMS, 1, 2, undefined, 2003, 6, 0)
  events.Fire(BagEventName.MONEY_CHANGE, 10, 11, 12, 13)
  expect(log).toEqual([
    ['level', 5, 4],
    ['item', 2003, 6],
    ['coin', 12],
  ])
})
