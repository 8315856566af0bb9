/*
 * Shows the unlock notice for development by putting Adventure's icon entry in the gate's queue
 * and asking for the push.
 */
import { IconType } from '../declarations/IconType'
import type { Openings } from '../dev/openings'
import { registry } from '../registry'

export default {
  NewFunctionUnlockView: () => {
    const gate = registry.NewFunctionNoticeCtrl.GetInstance()
    // Replaces the whole queue, so this entry is the only one waiting.
    Object.assign(gate, { push_queue: [registry.IconManagerData.GetInstance().GetIconConfig(IconType.Adventure)] })
    gate.PushNewFunctionUnlickNotice()
  },
} satisfies Openings
