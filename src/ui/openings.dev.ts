import { BoxWord } from '../declarations/box'
import type { Openings } from '../dev/openings'
import { registry } from '../registry'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { UICreater } from './base/UICreater'
import { CommonInfoDialog3 } from './widgets/items/CommonInfoDialog3'
import { CommonInfoDialog2 } from './windows/CommonInfoDialog2'
import { MessageBox } from './windows/MessageBox'
import { QuestionDialog } from './windows/QuestionDialog'

const SHELLS = 2003
const DRAGON_SWORD = 4280

export default {
  GetNewItemView: () => registry.GetNewItemCtrl.GetInstance().OpenView([[SHELLS, 1]]),
  GetTaskItemView: () => {
    registry.GetNewItemCtrl.GetInstance().OpenGetTaskItemView(ItemCommonInfo.CreateItemInfo(SHELLS, 1))
  },

  // Made anew for each use, without a key: here they go by the names of their scenes.
  CommonInfoDialog2: () => UICreater.CreateLocalView(CommonInfoDialog2, SHELLS).OpenView(),
  CommonInfoDialog3: () => UICreater.CreateLocalView(CommonInfoDialog3, DRAGON_SWORD).OpenView(),
  MessageBox: () =>
    UICreater.CreateLocalView(
      MessageBox,
      registry.Box.GetInstance().GetWorld(BoxWord.AskSellBetter),
      'center',
    ).OpenView(),
  QuestionDialog: () => UICreater.CreateLocalView(QuestionDialog, 'QT_INJECT_SOUL').OpenView(),
} satisfies Openings
