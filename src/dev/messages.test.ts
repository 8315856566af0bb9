import { expect, test, vi } from 'vitest'
import { GameNet } from '../net/GameNet'
import { Protocal } from '../net/Protocal'
import { watchMessages } from './messages'

const READS_TWO = 1
const READS_NOTHING = 2
const UNKNOWN = 3
const LOGIN = 7000

test('a reader and a message that differ are told of, all else passes in silence', () => {
  const told: unknown[] = []
  vi.spyOn(console, 'error').mockImplementation(text => told.push(text))
  const net = GameNet.GetInstance()
  for (const id of [READS_TWO, LOGIN]) net.RegisterMsgOperate(id, message => message.ReadFMT('hh'), {})
  net.RegisterMsgOperate(READS_NOTHING, () => {}, {})
  watchMessages(id => told.push(id))

  const take = (...shorts: number[]) => {
    const message = Protocal.GetReader()
    message.SetMsgData(new Uint8Array(new Int16Array([shorts[0]!, 0, ...shorts.slice(1)]).buffer))
    net.OnRecvMsg(message)
    return told.splice(0)
  }
  expect(take(READS_TWO, 5, 5)).toEqual([])
  expect(take(READS_TWO, 5)).toEqual(['The reader of message 1 reads more than the message holds'])
  expect(take(READS_TWO, 5, 5, 5)).toEqual(['The reader of message 1 leaves 2 bytes'])
  expect([take(READS_NOTHING, 5), take(LOGIN, 5)]).toEqual([[], []])
  expect(take(UNKNOWN, 5)).toEqual([UNKNOWN])
})
