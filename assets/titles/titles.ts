import { AttributeType as Attr } from '../../src/declarations/attributes'
import { say, type Words } from '../kit/recipe'
import { tiers } from './handbook'

export interface Title {
  id: number
  name: Words
  quality: number
  attr: [type: number, value: number][]
  obtain: Words
  /** Moves the badge's plate to the left and up. */
  pos_fix?: [dx: number, dy: number]
}

/** By their id. Those of the handbook come first, so a tier's number is its title's id. */
export const titles: Title[] = tiers.map(({ name }, id) => ({
  id,
  name,
  quality: Math.min(8, 1 + Math.floor(id * 0.65)),
  attr: [
    [Attr.AT_HP, 200 * (id + 1)],
    [Attr.AT_ATTACK, 20 * (id + 1)],
  ],
  obtain: say(`完成手册第${id + 1}阶后获得`, `完成手冊第${id + 1}階後獲得`, `Finish tier ${id + 1} of the handbook.`),
}))

const FIRST_ITEM = 3161
/** How often a mode's title must be won for each further one. */
const COUNTS = [3, 10, 30]

/** A title that a mode's ranking gives again and again, and the three that collecting it earns. */
function honor(mode: Words, attr_type: Attr, [name, ...higher]: [Words, Words, Words, Words]) {
  const add = (name: Words, rank: number, obtain: Words): Title => {
    const attr: Title['attr'] = [
      [Attr.AT_DEFENSE, 30 * (rank + 1)],
      [attr_type, 50 * (rank + 1)],
    ]
    titles.push({ id: titles.length, name, quality: 4 + rank, attr, obtain })
    return titles.at(-1)!
  }
  const { zh, tw, en } = mode
  const won = add(name, 0, say(`${zh}排名奖励`, `${tw}排名獎勵`, `A ranking reward of the ${en}.`))
  const collected = higher.map((further, i) => {
    const count = COUNTS[i]!
    const obtain = say(
      `获得“${name.zh}”${count}次`,
      `獲得「${name.tw}」${count}次`,
      `Win the title ${name.en} ${count} times.`,
    )
    return { count, title: add(further, i + 1, obtain) }
  })
  return { won, collected }
}

/** By `MultTitleType`. A ranking hands out the title as the item. */
export const honors = [
  honor(say('竞技场', '競技場', 'Arena'), Attr.AT_CRIT, [
    say('竞技之星', '競技之星', 'Victor'),
    say('角斗勇者', '角鬥勇者', 'Gladiator'),
    say('竞技冠军', '競技冠軍', 'Champion'),
    say('不败战神', '不敗戰神', 'Unbeaten'),
  ]),
  honor(say('荣耀竞技场', '榮耀競技場', 'Honor Arena'), Attr.AT_DOUBLE_ATTACK, [
    say('荣耀之星', '榮耀之星', 'Honored'),
    say('远征名将', '遠征名將', 'Warlord'),
    say('荣耀霸主', '榮耀霸主', 'Conqueror'),
    say('天下无双', '天下無雙', 'Peerless'),
  ]),
  honor(say('试炼塔', '試煉塔', 'Tower'), Attr.AT_SHUN, [
    say('登塔先锋', '登塔先鋒', 'Climber'),
    say('云端行者', '雲端行者', 'Highflier'),
    say('摘星之人', '摘星之人', 'Stargazer'),
    say('通天之主', '通天之主', 'Sky Lord'),
  ]),
].map((honor, mode) => ({ ...honor, item_id: FIRST_ITEM + mode }))

/** By the tier of the Battle Pass that brings them. */
export const passTitles = [
  { name: say('战令先锋', '戰令先鋒', 'Trailblazer'), pass: say('进阶战令', '進階戰令', 'Premium Pass') },
  { name: say('战令统帅', '戰令統帥', 'Marshal'), pass: say('豪华战令', '豪華戰令', 'Deluxe Pass') },
].map(
  ({ name, pass: { zh, tw, en } }, tier): Title => ({
    id: titles.length + tier,
    name,
    quality: 5 + 2 * tier,
    attr: [
      [Attr.AT_HP, 300 * (tier + 1)],
      [Attr.AT_ATTACK, 30 * (tier + 1)],
    ],
    obtain: say(`解锁${zh}后获得`, `解鎖${tw}後獲得`, `Unlock the ${en}.`),
  }),
)
titles.push(...passTitles)
