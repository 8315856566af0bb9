import { type Openings, over } from '../../dev/openings'
import { registry } from '../../registry'

const ctrl = () => registry.WarOrderCtrl.GetInstance()

export default {
  WarOrderRewardView: () => ctrl().OpenView(0),
  WarOrderWeekView: () => ctrl().OpenView(1),
  WarOrderMainTaskView: () => ctrl().OpenView(2),
  WarOrderMainTaskDetailView: over('WarOrderMainTaskView', () => ctrl().OpenMainTaskDetailView(0)),
  WarOrderBuyLevelView: over('WarOrderRewardView', () => ctrl().OpenBuyLevelDialog()),
  WarorderSuggessUnlockDialog: over('WarOrderRewardView', () => ctrl().OpenSuggessUnlockDialog(true)),
} satisfies Openings
