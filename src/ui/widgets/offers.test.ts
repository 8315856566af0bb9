import { expect, test, vi } from 'vitest'
import { TimeUtil } from '../../core/TimeUtil'
import { MoneyID } from '../../declarations/money'
import { assign, Button, clock, Label, type Picture, UiNode } from '../../engine'
import { PlatformConfig } from '../../platform/platform_config'
import { setWallet, useShop } from '../../shop/test-shop'
import { CheckSupply, ShowCost, ShowStock } from './CostLine'
import { ShowCountdown } from './Countdown'
import { ShowPriceDigits } from './PriceDigits'

const { said } = useShop({
  config_items: { [MoneyID.Gold]: { name: 'Shells' } },
  config_words: { 1: '{p0}: you need {p1} more', 12: '{p0}/{p1}', 150: 'd' },
})

test('a cost and the button that pays it follow the wallet, and a refusal says how much is lacking', () => {
  setWallet(5)
  const button = assign(new Button(), { skin: 'rsl_img/btn1-4_s.png' })
  const line = ShowCost(new UiNode(), MoneyID.Gold, 8, button)
  const label = line.children.find(child => child instanceof Label)!
  const seen = () => [label.text, label.color, button.skin]
  expect(seen()).toEqual(['8', '#fb5252', 'rsl_img/btn1-3_s.png'])
  expect([CheckSupply(MoneyID.Gold, 8), said()]).toEqual([false, ['Shells: you need 3 more']])
  setWallet(8)
  expect(seen()).toEqual(['8', '#ffffff', 'rsl_img/btn1-4_s.png'])
  expect([CheckSupply(MoneyID.Gold, 8), said()]).toEqual([true, []])
})

test('a stock follows the wallet until its screen has gone', () => {
  setWallet(5)
  const holder = new UiNode()
  ShowStock(holder, MoneyID.Gold)
  const strip = holder.children[0]!
  const label = strip.children.find(child => child instanceof Label)!
  setWallet(3)
  expect(label.text).toBe('3')
  strip.destroy()
  setWallet(1)
  expect(label.text).toBe('3')
})

test('a countdown follows the server, gives way to the next on its label, and ends once', () => {
  const time = vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(0)
  const [label, replaced, done] = [new Label(), vi.fn(), vi.fn()]
  ShowCountdown(label, 5, { done: replaced })
  ShowCountdown(label, 30 * 3600, { words: 'in {p0}', done })
  expect(label.text).toBe('in 1d 06:00:00')
  time.mockReturnValue(40 * 3600)
  for (let second = 0; second < 3; second++) clock.step(1000)
  expect([label.text, replaced.mock.calls.length, done.mock.calls.length]).toEqual(['in 00:00:00', 0, 1])
})

test.each([
  ['zh', 68, '6 8 money'],
  ['en', 0.99, 'money1 0 dot 9 9'],
  ['en', 0, ''],
])('in %s the price %d replaces the one before', (language_path, price, signs) => {
  assign(PlatformConfig.DefaultLanguageInfo, { language_path })
  const holder = new UiNode()
  ShowPriceDigits(holder, 128)
  ShowPriceDigits(holder, price)
  const pictures = holder.children.flatMap(digits => digits.children as Picture[])
  expect(pictures.map(({ skin }) => /\/(\w+)\.png/.exec(skin)?.[1]).join(' ')).toBe(signs)
})
