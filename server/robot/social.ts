/*
 * Lists habits by which the robot greets others, looks at a rival and dresses up. Each waits for a
 * condition on the role, then sends its requests through `ask`, so a refused one costs no playing
 * time. The long pause they share also holds after a fruitless visit, as only habits with the
 * usual pause or less are tried again at once.
 */
import chatTable from '../../assets/tables/config_chat'
import looks from '../../assets/tables/minigame/item/config_mini_equipment'
import { CHAT_KEY_MODULUS } from '../../src/declarations/chat'
import { RoleInfoFunctionType as Detail } from '../../src/declarations/features/inspection'
import { IconType } from '../../src/declarations/IconType'
import { ChatChannelType } from '../../src/declarations/messages'
import { HOUR } from '../calendar'
import { local } from '../rules/arena/leagues'
import { wardrobe } from '../rules/hero/wardrobe'
import { armyChannelOf } from '../rules/social/chat'
import { PLATFORM } from '../world'
import type { Habit, Robot } from './robot'

const SELDOM = 6 * HOUR
/** Plain words, as the wire carries them. */
const GREETING = '1|Good evening, everybody'
const GATHERING = chatTable.ChatChannelInfo.find(({ type }) => type === ChatChannelType.CrossArea)!

/**
 * Asks for the key anew before each message. `look` takes no playing time and counts as no act.
 */
const chatKey = (robot: Robot): number => robot.look(8050).last(8006, 'I')![0] % CHAT_KEY_MODULUS

/** What a player does to see others and to be seen. */
export const social: Habit[] = [
  {
    name: 'tribe chat',
    icons: [IconType.Army],
    isOpen: role => armyChannelOf(role) !== undefined,
    pause: SELDOM,
    // The seven zeros fill the six `c` fields and the `H`, so the greeting lands in the text
    // field.
    play: (robot, role) =>
      robot.ask(8150, 'iIccccccHs1024', armyChannelOf(role), chatKey(robot), ...Array(7).fill(0), GREETING),
  },
  {
    name: 'gathering spot',
    icons: [IconType.Army],
    isOpen: role => role.level >= GATHERING.level_limit,
    pause: SELDOM,
    play: robot => robot.ask(9750, 'iccccIIs1024', 0, 0, 0, 0, 0, chatKey(robot), 0, GREETING),
  },
  {
    name: 'inspecting',
    icons: [IconType.Arena1],
    isOpen: role => local.entrant(role).opponents.length > 0,
    pause: SELDOM,
    // `isOpen` has made sure of a first opponent. Each granted detail costs a tap of its own.
    play(robot, role) {
      const rival = role.game.roleById(local.entrant(role).opponents[0]!)!
      for (let detail = Detail.RIFT_INVALID; detail < Detail.RIFT_COUNT; detail++)
        robot.ask(9350, 'hhih', PLATFORM, rival.server, rival.id, detail)
    },
  },
  {
    name: 'looks',
    icons: [IconType.Notice],
    isOpen: role => role.level >= looks.equip_change_open_level,
    pause: SELDOM,
    // The highest id counts as the finest. A position that already shows it sends nothing, so a
    // visit without new finds is no act.
    play(robot, role) {
      const { outfit, chosen, unlocked } = wardrobe(role)
      for (const position of looks.has_equip_appearance) {
        const finest = Math.max(...unlocked[position]!)
        if (finest !== chosen[outfit]![position]) robot.ask(1498, 'HHi', outfit, position, finest)
      }
    },
  },
]
