import { expect, test, vi } from 'vitest'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { type AttributeField, type Attributes, FightingCapacity } from '../declarations/attributes'
import { Protocal } from '../net/Protocal'
import { AttributePercent, AttributeSecond } from './AttributeSecond'
import { CommonAttrUtil } from './CommonAttrUtil'

const record = (values: Partial<Attributes>) => Object.assign(new AttributeSecond(), values)
const only = (values: Attributes) => Object.fromEntries(Object.entries(values).filter(([, value]) => value !== 0))

test.each<[string, Partial<Attributes>, (own: AttributeSecond) => unknown, Partial<Attributes>]>([
  ['halves round down', { hp: 7, rob: -3 }, own => own.Mult(0.5), { hp: 3, rob: -2 }],
  [
    'ratios keep the order of the product',
    { hp: 123, attack: -5, crit: 5154 },
    own => own.PermillageMult(record({ hp: 5000, attack: 1000, crit: 15_000 })),
    { hp: 61, attack: -1, crit: 7730 },
  ],
  [
    'bonuses reach the base attributes alone',
    { attack: 1000, crit: 1000 },
    own => own.ChangeAttrPercent(record({ attack: 2500, crit: 2500 })),
    { attack: 1250, crit: 1000 },
  ],
  [
    'what is taken away and put back leaves no trace',
    { hp: 1 },
    own => own.Sub(record({ hp: 9, speedup: 4 })).Add(record({ hp: 9, speedup: 4 })),
    { hp: 1 },
  ],
  [
    'an entry lands in one of the two records',
    {},
    own => [2, 1002, 27, -1].map(id => own.AddBaseAttrById(id, 50)),
    { attack: 50 },
  ],
])('%s', (_, values, change, result) => {
  const own = record(values)
  change(own)
  expect(only(own)).toEqual(result)
})

test('records survive the way through a message, and short ones end in zeros', () => {
  const sent = record({ attack_speed: -1, hp: 2 ** 32 + 5, speedup: 7 })
  const message = new Protocal()
  sent.WriteToProtocal(message)
  const back = new AttributeSecond()
  back.ReadFromProtocal(message)
  expect(back).toEqual(sent)
  const bonus = new AttributePercent()
  bonus.ReadFromProtocal(message)
  expect([back.Invalid(), record({ hp: -1 }).Invalid(), new AttributeSecond().Invalid()]).toEqual([false, false, true])
  expect(bonus.GetBaseAttrById(8)).toBe(0)
})

test.each<[Partial<Record<AttributeField, number[]>> | undefined, number]>([
  [{ attack: [2, 5], crit: [1, 0.0001] }, 735],
  [{ attack: [2, 0], crit: [1, 0.0001] }, 735],
  [undefined, 0],
])('capacity by the factors %o', (factors, capacity) => {
  expect(FightingCapacity(record({ attack: 100, crit: 500 }), factors)).toBeCloseTo(capacity)
})

test('values and templates as texts', () => {
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockReturnValue({ percent_attr_effect: { 8: 1 } })
  const util = CommonAttrUtil.GetInstance()
  expect([1234, 1200, 5, 0, -250].map(value => util.GetAttrValueShowStr(8, value))).toEqual([
    ...['12.34%', '12%', '0.05%', '0%', '-2.5%'],
  ])
  expect([util.GetAttrValueShowStr(1, 1500), util.GetAttrName(1)]).toEqual(['1500', ''])
  const fill = util.FormatStringDesc
  expect([fill('{0}/{1}', [3, 10]), fill('{01}{x}{}', ['a', 'b']), fill('{0}-{2}', ['{1}', 'b'])]).toEqual([
    ...['3/10', 'b{x}{}', '{1}-'],
  ])
})
