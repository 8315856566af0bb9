import { TimeUtil } from '../../../core/TimeUtil'
import { CrossRaceStatus } from '../../../declarations/features/race'
import { Global } from '../../../declarations/Global'
import { byTap, type Openings, stranger } from '../../../dev/openings'
import { assign } from '../../../engine'
import { registry } from '../../../registry'
import { CrossRaceActivityRankItem, CrossRacersItem } from './records'

const WINNER = 2

const ctrl = () => registry.RaceActvityCtrl.GetInstance()
const data = () => ctrl().GetData()

/** The track isn't open all the time, so a made-up race is about to start. */
function join(): void {
  const now = TimeUtil.ServerTime()
  const racers = [86, 34, 61, 95, 48].map((proficiency, racer_index) =>
    assign(new CrossRacersItem(), {
      racer_index,
      racer_id: racer_index,
      proficiency,
      luck: 100 - proficiency,
      price: 2 + racer_index,
      support_num: 3 * racer_index,
      cur_speed: 150 + racer_index,
    }),
  )
  ctrl().SCCrossRaceActivityStatus([CrossRaceStatus.AS_READY, now, now + 60, now, now + 18])
  ctrl().SCCrossRaceActivityRacersInfo(1, -1, racers)
  ctrl().SCCrossRaceActivityUserInfo(0, false, [])
}

function openTrack(): void {
  join()
  ctrl().OpenRaceMainView()
}

function openRanking(): void {
  join()
  const [id, winner, racers] = [data().GetNowActivityId(), data().GetWinnerIndex(), data().GetCrossRacerList()]
  const players = Array.from({ length: 7 }, (_, place) =>
    assign(new CrossRaceActivityRankItem(), {
      ...stranger(place),
      avatar: Global.CustomAvaterMin,
      level: 60 - place,
      reward_ticket: 40 - 6 * place,
    }),
  )
  data().SetCrossRaceActivityRacersInfo(id, WINNER, racers)
  ctrl().SCCrossRaceActivityUserRank(players)
  data().SetCrossRaceActivityRacersInfo(id, winner, racers)
}

export default {
  race_shop_view: byTap('RaceActivityEnterView', 'btn_shop'),
  RaceActivityShopView: byTap('RaceActivityEnterView', 'btn_shop'),
  RaceActivityMainView: openTrack,
  RaceActivityRankView: openRanking,
  RaceActivityEndDialog: () => {
    const racer_id = data().GetCrossRacer(WINNER)?.racer_id ?? 0
    ctrl().SCRoleRaceActivityClearInfo(data().GetNowActivityId() || 1, WINNER, racer_id, 30)
    ctrl().IsNeedEndDialog()
  },
} satisfies Openings
