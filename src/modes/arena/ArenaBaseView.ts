import type { ArenaBaseViewScene } from '../../../generated/scenes'
import { PlayerText } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { ArenaRewardViewType, ArenaViewType, ArenaWord } from '../../declarations/features/arena'
import { PublicClass } from '../../declarations/PublicClass'
import { CROSS_RANK_AREA_TYPE, PersonalRankType } from '../../declarations/ranks'
import { type Cell, clock, Handler } from '../../engine'
import type { RankRow } from '../../social/rank/records'
import { WriteWithin } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { type RankRowCell, ShowPortrait, ShowRankRow } from '../../ui/widgets/RankRow'
import type { ArenaCtrl } from './ArenaCtrl'
import type { ArenaData } from './ArenaData'
import { ArenaView } from './ArenaView'
import { ProtocalArena } from './ProtocalArena'
import { LONGEST_WAIT } from './screen_parts'

const { PERSONAL_CHALLENGE_RANK } = PersonalRankType
const { CRAT_CHALLENGE_RANK } = CROSS_RANK_AREA_TYPE
const PODIUM = [1, 2, 3]
/** The light behind the winner turns by so many degrees in so many milliseconds. */
const TURN = { degrees: 0.5, time: 33 }

const ranks = () => PublicClass.RankCtrl.GetInstance()

export interface ArenaBaseView extends ArenaBaseViewScene {}
/** The podium, the ranks and the player's own place. */
export class ArenaBaseView extends ArenaView {
  constructor(ctrl: ArenaCtrl, data: ArenaData, is_cross: boolean) {
    super('ArenaBaseView', ctrl, data, is_cross)
  }

  override InitUI(): void {
    this.img_podium.visible = !this.is_cross
    this.img_podium_cross.visible = this.is_cross
    this.Write(this.lab_title, ArenaWord.Title)
    this.Write(this.lab_rank_title, ArenaWord.MyRank)
    this.Write(this.lab_score_title, ArenaWord.Score)
    SetButtonTextIcon(this.btn_challenge, Caption.Fight)
    this.ShowTickets(this.box_item)
    this.box_list.render = new Handler(this, this.UpdateRankItem)
    clock.loop(TURN.time, this, () => {
      this.img_rays.rotation += TURN.degrees
    })
    this.AskServer()
  }

  protected override AskServer(): void {
    // This enters a newcomer, who is then in the list too.
    ProtocalArena.GetInstance().CSGetMyChallengeRankInfo(this.is_cross)
    if (this.is_cross) ranks().CSCrossAreaRankInfoReq(this.data.GetRankShowNum(), CRAT_CHALLENGE_RANK)
    else ranks().CSRankInfoReq(this.data.GetRankShowNum(), PERSONAL_CHALLENGE_RANK)
  }

  override InitEvent(): void {
    const { ctrl, is_cross } = this
    const { AVT_REWARD_VIEW, AVT_CHALLENGE_VIEW } = ArenaViewType
    this.Tap(this.btn_week_reward, () => ctrl.OpenView(is_cross, AVT_REWARD_VIEW, ArenaRewardViewType.ARVT_WEEK))
    this.Tap(this.btn_daily_reward, () => ctrl.OpenView(is_cross, AVT_REWARD_VIEW, ArenaRewardViewType.ARVT_DAILY))
    this.Tap(this.btn_challenge, () => ctrl.OpenView(is_cross, AVT_CHALLENGE_VIEW))
  }

  override OnDisplay(): void {
    this.UpdateRankSelf()
    this.UpdateScoreSelf()
    this.UpdateRankList()
    // Nobody is known to be missing before the answer.
    this.lab_empty.visible = false
    clock.once(LONGEST_WAIT, this, this.ShowEmptiness)
  }

  UpdateRankSelf(): void {
    this.WritePlace(this.lab_my_rank, this.data.GetMyRankInfo(this.is_cross))
  }

  UpdateScoreSelf(): void {
    WriteWithin(this.lab_score, this.data.GetArenaScore(this.is_cross))
  }

  UpdateRankList(): void {
    const rows: RankRow[] = this.is_cross
      ? ranks().GetCrossAreaRankInfo(CRAT_CHALLENGE_RANK)
      : ranks().GetPersonalRankInfo(PERSONAL_CHALLENGE_RANK)
    this.box_list.items = rows
    this.ShowEmptiness()
    for (const place of PODIUM) this.ShowWinner(place, rows[place - 1])
  }

  private ShowEmptiness(): void {
    this.lab_empty.visible = !this.box_list.items.length
  }

  private ShowWinner(place: number, row: RankRow | undefined): void {
    this.Comp(`box_winner${place}`).visible = !!row
    if (!row) return
    const portrait = {
      img_head: this.Comp(`img_head${place}`),
      lab_role_level: this.Comp(`lab_role_level${place}`),
    }
    ShowPortrait(portrait, row.role_id, row, this.data.GetArenaWords(ArenaWord.Level, row.level))
    WriteWithin(this.Comp(`lab_winner${place}`), PlayerText(this.GetName(row)))
  }

  private UpdateRankItem(cell: Cell & RankRowCell, index: number): void {
    const row = cell.item as RankRow
    const points = this.data.GetArenaWords(ArenaWord.Points, row.rank_value)
    const level = this.data.GetArenaWords(ArenaWord.Level, row.level)
    ShowRankRow(cell, index + 1, { ...row, rank_name: this.GetName(row) }, points, level)
  }

  private GetName({ extra_value2: robot, rank_name }: RankRow): string {
    return (robot > 0 && this.data.GetArenaRobotName(robot)) || rank_name
  }
}
