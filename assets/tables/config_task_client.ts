import { FIRST_PIECE, guideAt, guides } from '../tasks/guides'
import { FIRST_CART_TASK, FIRST_PET_TASK, mainLine } from '../tasks/main-line'

export default {
  first_trunk_task_id: mainLine[0]!.id,
  last_trunk_task_id: mainLine.at(-1)!.id,
  /** The task bar: a line, what parts lines, the progress, the width; from 11 on the same for the English edition. */
  words: {
    1: '{p0}',
    2: '<br/>',
    3: "<span style='c{p2}#21'>　{p0}/{p1}</span>",
    4: '470',
    11: '{p0}',
    13: "<span style='c{p2}#20'>  {p0}/{p1}</span>",
  },
  /** Which way each task is shown when the player asks for it. */
  new_player_guide: Object.fromEntries(mainLine.map(({ id }, place) => [id, guideAt(place)])),
  new_player_guide_perfab: guides,
  /** These don't wait until they are asked for. */
  force_new_player_guide_perfab: { [FIRST_PIECE]: true },
  /** Screens that open by themselves: with a task, and after another screen during a task. */
  new_player_guide_view: { [FIRST_PET_TASK]: 'FightPetGuideView' } as Record<number, string>,
  new_player_guide_view_after: { ManorMainView: { [FIRST_CART_TASK]: 'ManorGuideView' } } as Record<
    string,
    Record<number, string>
  >,
}
