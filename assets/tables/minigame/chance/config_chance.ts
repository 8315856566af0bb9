import { chapters } from '../../../adventure/chapters'
import { monsterOf } from '../../../adventure/monsters'
import { chapterRewards, passRewards, type Reward } from '../../../adventure/rewards'
import { firstWin } from '../../../tasks/goals'
import { mainLine } from '../../../tasks/main-line'

type Pass = [monster_id: number, rewards: Reward[]]

const first = mainLine.findIndex(({ goal }) => goal === firstWin)

export default {
  /** By chapter and pass. */
  adventure_info: {
    pass_info: chapters.map((foes, chapter) =>
      foes.map((_, pass): Pass => [monsterOf(chapter, pass), passRewards(chapter, pass)]),
    ),
    pass_reward_info: chapters.map((_, chapter) => chapterRewards(chapter)),
  },
  /** Beyond this pass, counted from 1, a won fight offers the next one. */
  chapter: 1,
  pass: 3,
  /** The task before the one that sends the player here. */
  open_prepose_task_id: mainLine[first - 1]!.id,
}
