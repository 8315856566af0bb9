import { JsonConfigManager } from '../core/JsonConfigManager'
import type { AttributeType } from '../declarations/attributes'
import { clock, type Label, tween } from '../engine'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import { MainRoleInfo } from '../role/MainRoleInfo'
import { FitText, WriteFitted } from '../ui/layout/FitText'
import { HubPart } from './Hub'

const PAGES = 2
const LINES = 5
const WAITING_X = 190
const SIZE = 20
/** For a name and its value, which share a line. */
const ROOM = 170

/** Shows ten attributes on two pages that take turns. One group of labels shows a page, the other waits beside it. */
export class AttrCarousel extends HubPart {
  private page = 0
  private front = 0

  UpdateRoleAttr(): void {
    if (!this.view.is_open) return
    this.Fill(this.front, this.page)
    this.Fill(1 - this.front, this.next_page)
    this.Wait()
  }

  UpdateRoleAttrByIndex(index: number): void {
    if (!this.view.is_open) return
    const page = Math.floor(index / LINES)
    if (page === this.page) this.Fill(this.front, page)
    else if (page === this.next_page) this.Fill(1 - this.front, page)
  }

  private get next_page(): number {
    return (this.page + 1) % PAGES
  }

  private Fill(group: number, page: number): void {
    const util = CommonAttrUtil.GetInstance()
    const attributes = MainRoleInfo.GetInstance().GetMainRoleAttrSecBase()
    for (let line = 0; line < LINES; line++) {
      const type: AttributeType = page * LINES + line
      const name = this.Comp(`attr_title_${group}_${line}`)
      const value = this.Comp(`attr_value_${group}_${line}`)
      WriteFitted(name, `${util.GetAttrName(type)}:`, SIZE)
      WriteFitted(value, util.GetAttrValueShowStr(type, attributes.GetBaseAttrById(type)), SIZE)
      FitText(value, ROOM - name.textWidth, 0)
    }
  }

  private Wait(): void {
    const { attr_box_tween_loop_time: seconds = 5 } = GetTimes()
    clock.once(seconds * 1000, this, this.Slide)
  }

  private Slide(): void {
    const ms = (GetTimes().attr_box_tween_time ?? 0.3) * 1000
    const [front, back] = [this.front, 1 - this.front].map(group => this.Comp(`attr_title_${group}_0`)) as [
      Label,
      Label,
    ]
    tween(front, { x: -WAITING_X }, ms)
    tween(back, { x: 0 }, ms, { done: () => this.Swap(front) })
  }

  private Swap(gone: Label): void {
    if (!this.view.is_open) return
    gone.x = WAITING_X
    this.front = 1 - this.front
    this.page = this.next_page
    this.Fill(1 - this.front, this.next_page)
    this.Wait()
  }
}

const GetTimes = () => JsonConfigManager.GetInstance().GetJson('minigame/config_attr_common') ?? ({} as never)
