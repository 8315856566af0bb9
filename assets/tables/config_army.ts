import { activities, activityWords } from '../army/activities'
import { baseWords, postNames, words } from '../army/words'
import type { Words } from '../kit/recipe'

export default {
  words: { ...activityWords, ...words } as Record<number, Words | string>,
  army_base_words: baseWords,
  post_name: postNames,
  army_base_info: { army_create_gold: 100 },
  create_army_level: 1,
  /** From so many members on, the leader is shown how to appoint a vice leader. */
  vice_leader_zhiyin_need_member_num: 5,
  army_remane_item_id: 2118,
  /** Requests for help in a day, and the seconds that each helper saves. */
  send_box_assist_count: 1,
  box_assist_time: 600,
  ...activities,
}
