import { CookieKey } from '../core/CookieKey'
import { CookieWrapper } from '../core/CookieWrapper'
import { SoundManager, UISoundType } from '../core/SoundManager'
import { PublicClass } from '../declarations/PublicClass'
import { ModelType } from '../declarations/presentation'
import { assign, clock, randomInt, type Skeleton, stopTweens, tween } from '../engine'
import { HubPart } from './Hub'

const REST_X = 600
const RIGHT_EXIT = 900
const LEFT_EXIT = -200
const MIDDLE = 350
const SCALE = 0.35
const DEPTH = 200
const JUMPS = 4
/** Within a jump: the crouch, then the flight. */
const CROUCH_MS = 333
const FLIGHT_MS = 667
const HIDE_MS = 1500

/** A little animal that waits on the screen while there is gold to be had, and jumps off when it is gone. */
export class WelfareSprite extends HubPart {
  private sprite: Skeleton | null = null
  private is_shown = false
  private next_jump = 1

  DoDailyWelfare(is_show: boolean): void {
    if (!this.view.is_open) return
    this.is_shown = is_show
    if (this.sprite) this.Move(this.sprite)
    else PublicClass.ModelResMgr.GetInstance().CreateSpineModel('monkey', ModelType.Item, this, this.OnSprite)
    const cookies = CookieWrapper.GetInstance()
    if (cookies.GetRoleCookie(CookieKey.FIRST_DAILY_WELFARE)) return
    cookies.SaveRoleAlwaysCookie(CookieKey.FIRST_DAILY_WELFARE, true)
    SoundManager.GetInstance().PlayOtherGuideSound(CookieKey.FIRST_DAILY_WELFARE)
  }

  /** It stands on the ground of the lower part, wherever that hangs. */
  private get ground(): number {
    return this.view.box_down.y - 499
  }

  private OnSprite(sprite: Skeleton): void {
    if (!this.view.is_open || this.sprite) {
      sprite.destroy()
      return
    }
    this.sprite = sprite
    this.next_jump = randomInt(1, JUMPS + 1)
    sprite.scaleTo(SCALE).hitRect = { x: -200, y: -200, width: 300, height: 300 }
    sprite.on('tap', this, this.ONDailyWelfare)
    sprite.on('stopped', this, () => sprite.play(`stat${this.next_jump}`, true))
    this.view.add(assign(sprite, { depth: DEPTH }))
    sprite.visible = this.is_shown
    if (this.is_shown) this.Move(sprite)
  }

  private Move(sprite: Skeleton): void {
    stopTweens(sprite)
    if (this.is_shown) {
      sprite.visible = true
      sprite.moveTo(RIGHT_EXIT, this.ground)
      this.Jump(sprite, REST_X)
      return
    }
    this.Jump(sprite, sprite.x > MIDDLE ? RIGHT_EXIT : LEFT_EXIT)
    clock.once(HIDE_MS, this, () => {
      sprite.visible = this.is_shown
    })
  }

  private Jump(sprite: Skeleton, x: number): void {
    sprite.play(`jump${this.next_jump}`)
    this.next_jump = (this.next_jump % JUMPS) + 1
    clock.once(CROUCH_MS, this, this.Fly, sprite, x)
  }

  private Fly(sprite: Skeleton, x: number): void {
    tween(sprite, { x }, FLIGHT_MS)
  }

  private ONDailyWelfare(): void {
    PublicClass.DailyWelfareCrtl.GetInstance().ONDailyWelfareTouch()
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_MIAN_ACTIVITY)
  }
}
