import type { Container } from 'pixi.js'
import { CrossRacersItem } from '../../src/activities/cross_server/race/records'
import { TimeUtil } from '../../src/core/TimeUtil'
import { CrossRaceStatus } from '../../src/declarations/features/race'
import { PublicClass } from '../../src/declarations/PublicClass'
import { stage } from '../../src/engine'
import { UICreater } from '../../src/ui/base/UICreater'
import { measureFrames } from './frames'

/** Rocket, rain and roll: those that throw most sprites. */
const EVENTS = [1, 7, 2, 0, 0]
/** So slow that the land passes all the time that the measure takes. */
const SPEED = 20

/** The tiles of the land are told by their width, and the plain ones pass as ours do. */
const TILE_WIDTH = 751
const STEP = 0.1

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))

/** The track in mid-race, with the land passing and three snails in an event. */
export async function measureRace(): Promise<Record<'ours' | 'direct', number>> {
  await wait(2000)
  UICreater.CloseOtherView()
  const race = PublicClass.RaceActvityCtrl.GetInstance()
  const now = TimeUtil.ServerTime()
  const racers = EVENTS.map((event_id, slot) => {
    const run = { cur_dis: 1400 - 120 * slot, cur_speed: SPEED, start_time: now }
    return Object.assign(new CrossRacersItem(), run, { racer_index: slot, racer_id: slot, event_id })
  })
  race.SCCrossRaceActivityStatus([CrossRaceStatus.AS_OPEN, 0, 0, 0, 0])
  race.SCCrossRaceActivityRacersInfo(1, -1, racers)
  race.OpenRaceMainView()
  await wait(4000)
  const track = UICreater.GetOpenedView('RaceActivityMainView')!
  for (const other of stage.children) other.visible = other.contains(track)
  let land: Container[] | undefined
  return measureFrames(track, copy => {
    land ??= copy.children.filter(({ width }) => Math.round(width) === TILE_WIDTH)
    for (const tile of land) tile.x -= STEP
  })
}
