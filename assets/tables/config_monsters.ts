import { type Authored, say } from '../kit/recipe'

interface Monster {
  name: string
  /** Its looks, an entry of config_monster_res. */
  avatar: number
}

/** Monsters by their number. */
export default {
  1: { name: say('哥布林', '哥布林', 'Goblin'), avatar: 1 },
  2: { name: say('蘑菇怪', '蘑菇怪', 'Mushroom'), avatar: 2 },
  3: { name: say('岩石怪', '岩石怪', 'Stone Brute'), avatar: 3 },
  11: { name: say('哥布林骑手', '哥布林騎手', 'Goblin Rider'), avatar: 11 },
  12: { name: say('蘑菇领主', '蘑菇領主', 'Mushroom Lord'), avatar: 12 },
  13: { name: say('岩石暴君', '岩石暴君', 'Stone Tyrant'), avatar: 13 },
} as Record<string, Authored<Monster>>
