/*
 * Opens the mail screens for development. The detail view needs a mail at index 0, so its opening
 * first shows the mailbox and waits until the list has something in it.
 */
import { type Openings, openScreen, until } from '../../dev/openings'
import { registry } from '../../registry'

export default {
  MailDetailView: async () => {
    const ctrl = registry.MailCtrl.GetInstance()
    await openScreen('MailView')
    await until(
      () => ctrl.GetData().GetMail().length,
      () => 'The mailbox stays empty',
    )
    ctrl.OpenMailDetailView(0)
  },
  MailView: () => registry.MailCtrl.GetInstance().OpenMailMainView(),
} satisfies Openings
