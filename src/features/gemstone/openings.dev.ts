import { GemstoneBagViewType, ObjectType } from '../../declarations/features/gemstones'
import { byTap, type Openings, over } from '../../dev/openings'
import { registry } from '../../registry'

const { OBJ_ROLE } = ObjectType
const ctrl = () => registry.GemstoneCtrl.GetInstance()

export default {
  GemstoneInfoView: byTap('GemstoneBaseView', 'board1'),
  GemstoneResetView: byTap('GemstoneInfoView', 'btn_wash'),
  GemstoneBagView: over('GemstoneBaseView', () => ctrl().OpenBagView(GemstoneBagViewType.BY_POS_TYPE, OBJ_ROLE, 0)),
  GemstoneFBRewardView: byTap('GemstoneFbView', 'chapter_reward_btn'),
} satisfies Openings
