import { byTap, type Openings } from '../../../dev/openings'

export default {
  KaiFuRankDrawRecordView: byTap('KaiFuRankDrawView', 'btn_record'),
  KaifuRankTaskView: byTap('KaiFuRankDrawView', 'btn_check_task'),
} satisfies Openings
