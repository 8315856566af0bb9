import { GemstoneBagViewType, ObjectType } from '../../declarations/gemstones'
import { byTap, type Openings, openScreen } from '../../dev/openings'
import { registry } from '../../registry'

const { OBJ_ROLE } = ObjectType
const ctrl = () => registry.GemstoneCtrl.GetInstance()

const overBoard = (open: () => void) => async () => {
  await openScreen('GemstoneBaseView')
  open()
}

export default {
  GemstoneInfoView: byTap('GemstoneBaseView', 'board1'),
  GemstoneResetView: byTap('GemstoneInfoView', 'btn_wash'),
  GemstoneBagView: overBoard(() => ctrl().OpenBagView(GemstoneBagViewType.BY_POS_TYPE, OBJ_ROLE, 0)),
  GemstoneFBRewardView: byTap('GemstoneFbView', 'chapter_reward_btn'),
} satisfies Openings
