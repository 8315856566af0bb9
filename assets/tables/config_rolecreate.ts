import { say } from '../kit/recipe'

export default {
  /** What players are called who never chose a name. */
  default_name: say('小冒险者', '小冒險者', 'Newcomer'),
  /** Pays for each name after the first. */
  rename_item_id: 3007,
  tip: say('点击选择你的冒险者', '點擊選擇你的冒險者', 'Tap the hero you want to be'),
  /** What the two figures wear at the creation. */
  nan: { armor: 1, helmet: 0, shield: 1, weapon: 1 },
  nv: { armor: 2, helmet: 0, shield: 2, weapon: 2 },
}
