/*
 * Keeps the chat of all servers alive with scripted lines from bots. A timer on the agenda says
 * one line and sets the next timer, until it finds nobody online. The counter of lines said picks
 * the line and seeds the draws for speaker and pause, so the script goes on where it stopped.
 */
import { say } from '../../../assets/kit/recipe'
import { ChatChannelID, ChatMsgType } from '../../../src/declarations/chat'
import { MINUTE } from '../../calendar'
import { now } from '../../clock'
import { type Game, perWorld } from '../../game'
import { kept } from '../../kept'
import { luck, pick } from '../../random'
import { historyOf, speak } from './chat'

/**
 * Each language gets the kind of message and a bar in front. The cast is needed because map
 * forgets that there are exactly three texts.
 */
const line = (...texts: [zh: string, tw: string, en: string]) =>
  say(...(texts.map(text => `${ChatMsgType.Normal}|${text}`) as typeof texts))

/** Said in this order, so that some answer the one before. */
const LINES = [
  line('大家好呀 👋', '大家好呀 👋', 'Hello everyone 👋'),
  line(
    '这一关打了五次都没过，有什么诀窍吗？',
    '這一關打了五次都沒過，有什麼訣竅嗎？',
    "Five tries and I still can't win this stage. Any tips?",
  ),
  line(
    '多打几次，怪物会被你打怕的',
    '多打幾次，怪物會被你打怕的',
    'Keep at it, the monster gets weaker when it grows afraid of you',
  ),
  line('真的过了！谢谢 🎉', '真的過了！謝謝 🎉', 'It worked! Thanks 🎉'),
  line('睡前记得给宝箱升级', '睡前記得給寶箱升級', 'Start your chest upgrade before you go to bed'),
  line('吸血和连击哪个好？', '吸血和連擊哪個好？', 'What do you go for, life steal or combo?'),
  line('我全堆暴击，数字大就是开心', '我全堆暴擊，數字大就是開心', 'All crit here. Big numbers make me happy'),
  line('连开两百箱，全卖了……', '連開兩百箱，全賣了……', 'Opened two hundred chests and sold the lot...'),
  line('哈哈，下一箱就出了', '哈哈，下一箱就出了', "Ha, it's always the next one"),
  line('有没有活跃的部落收留我？', '有沒有活躍的部落收留我？', 'Any active tribe with room for one more?'),
  line('来我们这儿，天天互相帮忙', '來我們這裡，天天互相幫忙', 'Come to us, we help each other every day'),
  line(
    '战力高不一定能赢，属性要搭配',
    '戰力高不一定能贏，屬性要搭配',
    "Power isn't everything. Pick attributes that work together",
  ),
  line(
    '邮件只留三十天，别忘了领',
    '郵件只留三十天，別忘了領',
    "Mail only stays for thirty days, don't forget to claim it",
  ),
  line('我的新头盔太好看了 😎', '我的新頭盔太好看了 😎', 'My new helmet looks so good 😎'),
  line(
    '速度高的先出手，别小看它',
    '速度高的先出手，別小看它',
    "The faster one strikes first. Don't sell your speed short",
  ),
  line('金币永远不够用', '金幣永遠不夠用', 'There are never enough coins'),
  line('同感 😭', '同感 😭', 'Same here 😭'),
  line('竞技场的各位手下留情', '競技場的各位手下留情', 'Go easy on me in the arena, please'),
  line('开着自动去吃饭了', '開著自動去吃飯了', 'Auto is on, off to dinner'),
  line('祝大家今天都出传说！', '祝大家今天都出傳說！', 'May you all find a legendary today!'),
]

/** Seconds between two lines, at least and at most. */
const PAUSE = [25, 70] as const
/** Who comes into a room that was silent for longer finds a few lines, as if the talk had gone on. */
const SILENCE = 10 * MINUTE
/**
 * One line a minute, so these reach back six minutes. That has to stay below SILENCE, or they
 * could be dated before the last line in the history.
 */
const CATCH_UP = 6

const talk = perWorld('chat.talk', () => ({ said: 0 }))
const running = kept((_: Game) => ({ is: false }))

/** The other players who may speak say a line now and then, as long as anybody listens. */
export function startSmallTalk(game: Game, leastLevel: number): void {
  const sayNext = (time: number) => {
    // The turn counts even if no bot has the level to speak, and that line is then skipped. After
    // the 20 lines the script starts over: turn 43 says the one at index 3.
    const turn = talk(game).said++
    const talkers = [...game.everyRole()].filter(role => role.isBot && role.level >= leastLevel)
    const speaker = pick(talkers, luck('talk', turn))
    if (speaker) speak(speaker, ChatChannelID.CrossArea, LINES[turn % LINES.length]!, time)
  }
  const goOn = () => {
    const [least, most] = PAUSE
    running(game).is = true
    // A draw of 0.5 gives 25 + round(22.5) = 48 seconds.
    game.agenda.after(least + Math.round(luck('pause', talk(game).said)() * (most - least)), () => {
      // Cleared before the check for listeners, so that after a stop the next call of
      // `startSmallTalk` can begin again.
      running(game).is = false
      if (game.online().length === 0) return
      sayNext(now())
      goOn()
    })
  }
  // A second timer would double the pace of the talk. While one is pending, a call changes
  // nothing, not even the least level.
  if (running(game).is) return
  const last = historyOf(game, ChatChannelID.CrossArea).at(-1)?.time ?? 0
  // Counts down so that the oldest line comes first: six minutes ago, then five, up to one. An
  // empty history has 0 as its last time and so counts as silent.
  if (now() - last > SILENCE) for (let left = CATCH_UP; left > 0; left--) sayNext(now() - left * MINUTE)
  goOn()
}
