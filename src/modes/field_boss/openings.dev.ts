import { type Openings, openScreen } from '../../dev/openings'
import { registry } from '../../registry'

export default {
  FieldBossMopUpView: async () => {
    await openScreen('FieldBossListDialog')
    registry.FieldBoss.GetInstance().OpenFieldBossMopUpDialog()
  },
} satisfies Openings
