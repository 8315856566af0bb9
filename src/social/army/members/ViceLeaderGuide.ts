import { CookieKey } from '../../../core/CookieKey'
import { CookieWrapper } from '../../../core/CookieWrapper'
import { assign, type UiNode } from '../../../engine'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { data } from '../screen_parts'
import { GetAPViceLeaderNeedMemberNum } from '../tables'

/** Only the last one ends the guide. */
export enum GuideStep {
  Home = 1,
  MemberList = 2,
  Actions = 3,
}

const SCALE = 0.8
const DEPTH = 1000

const cookies = () => CookieWrapper.GetInstance()

const IsNeeded = () =>
  data().IsArmyLeader() &&
  !data().HaveViceLeader() &&
  data().GetMemberNum() >= GetAPViceLeaderNeedMemberNum() &&
  Number(cookies().GetRoleCookie(CookieKey.ARMY_AP_VICE_LEADER) ?? 0) < GuideStep.Actions

/** A hand that shows the leader of a grown army one step of the way to appoint a vice leader. */
export class ViceLeaderGuide {
  private hand: EffectHolder | undefined

  constructor(private readonly step: GuideStep) {}

  /** A row that is used again for another member is meant no more. */
  PointAt(button: UiNode, is_meant = true): void {
    if ((this.hand?.parent === button) === is_meant) return
    this.hand?.destroy()
    this.hand = undefined
    if (!is_meant || !IsNeeded()) return
    this.hand = assign(new EffectHolder(), { depth: DEPTH })
    button.add(this.hand.moveTo(button.width / 2, button.height / 2).scaleTo(-SCALE, SCALE))
    this.hand.Play('ui_zhiyin', effect => effect.play('zhiyin1', true))
  }

  /** The step counts as seen, if it was shown. */
  Clear(): void {
    if (!this.hand) return
    this.hand.destroy()
    this.hand = undefined
    cookies().SaveRoleAlwaysCookie(CookieKey.ARMY_AP_VICE_LEADER, this.step)
  }
}
