import { Global } from '../../../declarations/Global'
import { byTap, type Openings, stranger, until } from '../../../dev/openings'
import { assign } from '../../../engine'
import { registry } from '../../../registry'
import { CrossRaceActivityRankItem } from './records'

const WINNER = 2

const ctrl = () => registry.RaceActvityCtrl.GetInstance()
const data = () => ctrl().GetData()

async function join(): Promise<void> {
  if (data().CheckIsJoin() || !data().GetJoinsLeft()) return
  ctrl().OnEnterActivityReq()
  await until(data().CheckIsJoin, () => "The race doesn't let the player in")
}

/** A race takes a minute, so the screens of its end get a made-up one. */
async function openRanking(): Promise<void> {
  await join()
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
  RaceActivityMainView: () => join().then(() => ctrl().OpenRaceMainView()),
  RaceActivityRankView: openRanking,
  RaceActivityEndDialog: () => {
    const racer_id = data().GetCrossRacer(WINNER)?.racer_id ?? 0
    ctrl().SCRoleRaceActivityClearInfo(data().GetNowActivityId() || 1, WINNER, racer_id, 30)
    ctrl().IsNeedEndDialog()
  },
} satisfies Openings
