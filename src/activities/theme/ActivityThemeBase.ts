import type { DailyActivityType } from '../../declarations/features/scheduled'
import type { ThemeVariant } from '../../declarations/features/theme'
import { PublicClass } from '../../declarations/PublicClass'
import type { ActivityThemeData } from './ActivityThemeData'
import { KeyOf, LookOf } from './looks'

const schedule = () => PublicClass.DailyActivityCtrl.GetInstance()

/** One tab of the theme: a scheduled kind of its own, which joins its definition with the player's state. */
export abstract class ActivityThemeBase<Variant extends ThemeVariant = ThemeVariant> {
  abstract readonly activity_type: DailyActivityType
  /** Of its view in the first look. */
  abstract readonly view_name: string
  readonly question_key?: string

  abstract GetRemind(): boolean

  get view_key(): string {
    return KeyOf(this.view_name, LookOf(this.GetActivityTheme()))
  }

  IsActivityOpen(): boolean {
    return schedule().IsActivityOpen(this.activity_type)
  }

  GetActivityIndexData(): Partial<Variant> | undefined {
    return schedule().GetConfigIndexData<Variant>(this.activity_type)
  }

  GetActivityTheme(): number | undefined {
    return this.GetActivityIndexData()?.theme_type
  }

  GetRemainTimeNum(): number {
    return schedule().GetActivityRemainTime(this.activity_type)
  }

  /** The item that the window counts while this tab is chosen. */
  GetLeftTopBoxItem(): number | undefined {
    return undefined
  }

  protected get main_data(): ActivityThemeData {
    return PublicClass.ActivityThemeCtrl.GetInstance().GetData()
  }
}
