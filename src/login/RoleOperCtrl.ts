import { PublicClass } from '../declarations/PublicClass'
import { UICreater } from '../ui/base/UICreater'
import { RoleCreateView } from './RoleCreateView'

const VIEW = 'RoleCreateView'

/** The creation of a role, from the choice to the server's word. */
export class RoleOperCtrl {
  private static _Instance: RoleOperCtrl | null = null
  private is_role_created_sus_back = false

  static GetInstance(): RoleOperCtrl {
    RoleOperCtrl._Instance ??= new RoleOperCtrl()
    return RoleOperCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(VIEW, RoleCreateView)
  }

  OpenRoleCreateView(): void {
    // One that has stayed open through a reconnect goes on.
    if (this.IsRoleCreateViewOpen()) PublicClass.OfflineCtrl.GetInstance().CloseLoadView()
    else UICreater.OpenView(VIEW)
  }

  CloseRoleCreateView(): void {
    UICreater.DestroyView(VIEW)
  }

  IsRoleCreateViewOpen(): boolean {
    return UICreater.IsViewOpen(VIEW)
  }

  ResetRoleCreateFlag(): void {
    this.is_role_created_sus_back = false
  }

  RoleCreateSusBack(): void {
    this.is_role_created_sus_back = true
  }

  IsRoleCreteaSusBack(): boolean {
    return this.is_role_created_sus_back
  }

  FinishRoleCreate(): void {
    this.CloseRoleCreateView()
    const sound = PublicClass.SoundManager.GetInstance()
    sound.PlayGameBgm()
    sound.PlayOtherGuideSound('role_create_finish')
  }
}
