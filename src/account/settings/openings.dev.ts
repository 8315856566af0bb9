/*
 * Reaches the level dialog as a player would, by opening the notice view and tapping the level
 * button of its first row; without a view or row nothing happens.
 */
import { type Openings, openScreen } from '../../dev/openings'
import { UICreater } from '../../ui/base/UICreater'
import type { ResourcesNoticeView } from './ResourcesNoticeView'

export default {
  ResourceLevelSelectDialog: async () => {
    await openScreen('ResourcesNoticeView')
    const view = UICreater.GetOpenedView<ResourcesNoticeView>('ResourcesNoticeView')
    view?.list_notice.cellAt(0)?.btn_level.emit('tap')
  },
} satisfies Openings
