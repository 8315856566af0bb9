/*
 * Opens the theme's views by name for development, in whichever look is asked for. An opening
 * waits until a theme runs, switches the running activities to a definition of the wanted look if
 * needed, and then opens the tab.
 */
import { type Openings, openScreen, until } from '../../dev/openings'
import { registry } from '../../registry'
import { KeyOf, LOOKS, type Look } from './looks'

const ctrl = () => registry.ActivityThemeCtrl.GetInstance()
const TABS = ['tasks', 'gifts', 'logins', 'draw'] as const
/**
 * Matched with TABS by position.
 */
const NAMES = ['Task', 'ChargeGift', 'LoginReward', 'Draw']

/** Each definition holds all themes, so any look can be seen on any day. A theme of that look that runs is kept. */
const open = (look: Look, tab: (typeof TABS)[number]) => async () => {
  await until(
    () => ctrl().IsActivityOpen(),
    () => 'No theme runs',
  )
  const schedule = registry.DailyActivityCtrl.GetInstance()
  // Themes above 3 count as look 3, so a running theme 5 stays as it is when that look is wanted.
  if (Math.min(ctrl().GetActivityTheme(), LOOKS.length) !== look) {
    for (const { activity_type } of ctrl().GetOpenActivityList()) {
      // All open theme activities are switched together, so the tabs agree; look 2 takes
      // definition 1.
      schedule.GetActivityInfo(activity_type)!.config_index = look - 1
    }
  }
  ctrl().OpenActivityThemeView(ctrl()[tab].activity_type)
}

export default {
  ...Object.fromEntries(
    LOOKS.flatMap(look => [
      [KeyOf('ActivityThemeBGView', look), open(look, 'tasks')],
      ...TABS.map((tab, i) => [KeyOf(`ActivityTheme${NAMES[i]}View`, look), open(look, tab)]),
    ]),
  ),
  ActivityThemeDrawRecordView: async () => {
    // Showing the draw tab is also what asks the server for the records.
    await openScreen('ActivityThemeDrawView')
    ctrl().OpenActivityThemeDrawRecordView()
  },
} satisfies Openings
