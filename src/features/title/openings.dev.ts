/*
 * Offers a development opening for RoleTitleActiveView, always with the same fixed kind of title.
 */
import { MultTitleType } from '../../declarations/features/titles'
import type { Openings } from '../../dev/openings'
import { registry } from '../../registry'

export default {
  RoleTitleActiveView: () => registry.RoleTitleCtrl.GetInstance().OpenMultTitleActiveView(MultTitleType.MTT_CHALLENGE),
} satisfies Openings
