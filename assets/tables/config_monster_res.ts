import { looks as adventure } from '../adventure/monsters'
import { armyBossLooks } from '../army/bosses'
import { bossLooks } from '../tower/bosses'

/** What a monster wears, by its appearance: the ids of the pictures that dress the role's skeleton. */
interface Looks {
  armor: number
  weapon: number
  helmet: number
  shield: number
  mount: number
  mount_res: number
  wing: number
}

/** Monsters have one number for all their parts. */
const looks = (part: number, others: Partial<Looks> = {}): Looks => ({
  armor: part,
  weapon: part,
  helmet: part,
  shield: part,
  mount: 0,
  mount_res: 1,
  wing: 0,
  ...others,
})

/** The first is a goblin, then a mushroom and a stone; from 11 on they ride. */
export default {
  1: looks(101),
  2: looks(102),
  3: looks(103),
  11: looks(101, { mount: 1, mount_res: 2 }),
  12: looks(102, { mount: 3, mount_res: 1 }),
  13: looks(103, { mount: 2, mount_res: 3, wing: 4 }),
  ...adventure,
  ...bossLooks,
  ...armyBossLooks,
} as Record<string, Looks>
