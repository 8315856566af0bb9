import type { Openings } from '../dev/openings'
import { registry } from '../registry'
import { AgreementDialogType } from './notices/AgreementDialog'

export default {
  AgreementDialog: () => registry.AgreementCtrl.GetInstance().OpenView(AgreementDialogType.Agreement),
  LoginView: () => registry.LoginHelper.GetInstance().OpenLoginPickView(),
  OfflineView: () => registry.OfflineCtrl.GetInstance().OpenView(),
} satisfies Openings
