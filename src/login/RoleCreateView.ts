import type { RoleCreateViewScene } from '../../generated/scenes'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { SetLabelString } from '../core/text/LabelStyle'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { Caption } from '../declarations/captions'
import { ConfigUIDepth } from '../declarations/depths'
import { PublicClass } from '../declarations/PublicClass'
import { inks, outlines } from '../declarations/presentation'
import { assign, type Skeleton } from '../engine'
import { H5BaseView } from '../ui/base/H5BaseView'
import { UICreater } from '../ui/base/UICreater'
import { SetButtonTextIcon } from '../ui/resources/Icon'
import { ModelInfo } from '../ui/widgets/models/ModelInfo'
import { ObjInfo } from '../ui/widgets/models/ObjInfo'
import { GetBackdropPath, ShowBackdrop } from './login_backdrop'
import { ProtocalLogin } from './session/ProtocalLogin'

const AVATAR = 1
const MALE = 0
const FEMALE = 1
/** Each figure has its own side of the stage. */
const ANIMATIONS = ['born_L', 'born_R']

export interface RoleCreateView extends RoleCreateViewScene {}
/** The account has no role here yet: the player chooses a figure. */
export class RoleCreateView extends H5BaseView {
  private cur_sex = Math.random() > 0.5 ? FEMALE : MALE
  private readonly models: Skeleton[] = []

  constructor() {
    super('RoleCreateView')
    this.depth = ConfigUIDepth.UI_UP
    this.is_essential = true
  }

  override InitUI(): void {
    UICreater.GetInstance().RemoveOpenLoading('RoleCreateView Open')
    // After a reconnect the player waits for the game, but here it waits for the player.
    PublicClass.OfflineCtrl.GetInstance().CloseLoadView()
    PublicClass.SoundManager.GetInstance().PlayBackMusic('create_role_bgm', 0)
    ShowBackdrop(this.bg, GetBackdropPath('create_role/bg'))
    const tip = JsonConfigManager.GetInstance().GetJson('config_rolecreate')?.tip
    SetLabelString(this.lab_tup, tip, UIFontStyleTemp.SetColorSize(inks.onDark, 32).SetStroke(outlines.green))
    SetButtonTextIcon(this.btn_create, Caption.SetOut)
    this.btn_create.find('title_icon')?.scaleTo(1.25)
    this.CreateModels()
  }

  override InitEvent(): void {
    this.nan.on('tap', this, this.ChooseSex, MALE)
    this.nv.on('tap', this, this.ChooseSex, FEMALE)
    this.btn_create.on('tap', this, () => {
      PublicClass.GLSLoginMsgSender.GetInstance().AddLoginMsgSendOper(this, this.CreateRole)
    })
  }

  /** A main screen from before the reconnect takes no spinner away any more. */
  override RemoveFromStage(): void {
    if (UICreater.IsViewOpen('main_navigate')) PublicClass.OfflineCtrl.GetInstance().OpenLoadView()
    else UICreater.GetInstance().ShowOpenLoading('RoleCreateView Close')
    for (const model of this.models) model?.destroy()
  }

  private CreateModels(): void {
    const config = JsonConfigManager.GetInstance().GetJson('config_rolecreate')
    if (!config) return
    for (const [sex, { armor, helmet, shield, weapon }] of [config.nan, config.nv].entries()) {
      const look = assign(new ObjInfo(), {
        professional: sex,
        armor_avatar_id: armor,
        helmet_avatar_id: helmet,
        shield_avatar_id: shield,
        weapon_avatar_id: weapon,
      })
      const models = PublicClass.ModelResMgr.GetInstance()
      models.CreateNewRole(new ModelInfo(look), this, model => this.AddModel(sex, model))
    }
  }

  private AddModel(sex: number, model: Skeleton): void {
    if (!this.is_open) {
      model.destroy()
      return
    }
    this.models[sex] = model
    this.model_root.add(model)
    model.play(`${ANIMATIONS[sex]}_stat`, true)
    this.ShowSelection()
  }

  private ChooseSex(sex: number): void {
    this.cur_sex = sex
    this.ShowSelection()
  }

  /** The chosen figure jumps for joy once both are there. */
  private ShowSelection(): void {
    const { cur_sex, models } = this
    if (!models[MALE] || !models[FEMALE]) return
    this.nan_select.visible = cur_sex === MALE
    this.nv_select.visible = cur_sex === FEMALE
    for (const [sex, model] of models.entries()) {
      const born = ANIMATIONS[sex]!
      model.off('stopped')
      if (sex === cur_sex) model.once('stopped', this, () => model.play(`${born}_stat2`, true)).play(born)
      else model.play(`${born}_stat`, true)
    }
  }

  private CreateRole(): void {
    const account = PublicClass.LoginHelper.GetInstance().GetAccountName()
    ProtocalLogin.GetInstance().CreateRoleRequest(AVATAR, account, this.cur_sex)
  }
}
