import { say, type Words } from '../../../assets/kit/recipe'
import type { Role } from '../../role'
import { type Good, sumsOf } from '../economy/goods'
import { sendMail } from './mail'

const TEXT = say(
  '时间已到，这些是你还没有领取的奖励。',
  '時間已到，這些是你還沒有領取的獎勵。',
  'Time is up. Here is what you had earned and not yet claimed.',
)

/** What was earned isn't lost when its day or its activity ends. */
export function sendLeftOver(role: Role, { zh, tw, en }: Words, goods: readonly Good[]): void {
  const title = say(`${zh}未领取的奖励`, `${tw}未領取的獎勵`, `Left over from ${en}`)
  if (goods.length) sendMail(role, { title, text: TEXT, goods: [...sumsOf(goods)] })
}
