import { byTap, type Openings } from '../../dev/openings'

export default { WingStageView: byTap('WingUpgradeView', 'btn_stage_add') } satisfies Openings
