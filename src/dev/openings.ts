import { IconType } from '../declarations/IconType'
import { AgreementDialogType } from '../login/AgreementDialog'
import { registry } from '../registry'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { CommonBGDialog } from '../ui/CommonBGDialog'
import { CommonBGView } from '../ui/CommonBGView'
import { CommonInfoDialog2 } from '../ui/CommonInfoDialog2'
import { HasAnyViewOpened, open_views } from '../ui/LiveViews'
import { MessageBox } from '../ui/MessageBox'
import { OpenLoading } from '../ui/OpenLoading'
import { QuestionDialog } from '../ui/QuestionDialog'
import { UICreater } from '../ui/UICreater'
import { CommonInfoDialog3 } from '../ui/widgets/items/CommonInfoDialog3'

const TIMEOUT = 30_000
const DIAMOND = 2003
const DRAGON_SWORD = 4280

/** Asks once a frame. */
export async function until(holds: () => unknown, complaint: () => string): Promise<void> {
  const end = performance.now() + TIMEOUT
  while (!holds()) {
    if (performance.now() > end) throw new Error(complaint())
    await new Promise(done => requestAnimationFrame(done))
  }
}

/** For a screen that opens with a tap in another. */
const byTap = (view_key: string, part: string) => async () => {
  await openScreen(view_key)
  UICreater.GetOpenedView<any>(view_key)[part].emit('tap', { stop: () => {} })
}

async function startFight(): Promise<void> {
  const battle = registry.BattleCtrl.GetInstance()
  await openScreen('ChanceView')
  registry.ChanceCtrl.GetInstance().OnContinueChallenge()
  const fighters = () => battle.battle_manager.GetObjectList()
  await until(
    () => fighters().length && fighters().every(fighter => fighter.CheckModelInit()),
    () => 'The fight has no fighters',
  )
}

/** How the game opens each screen that needs more than its key, on the rich role. */
const openings: Record<string, () => unknown> = {
  AgreementDialog: () => registry.AgreementCtrl.GetInstance().OpenView(AgreementDialogType.Agreement),
  BasicCommonAdSpeedUpView: () => registry.Box.GetInstance().OpenBoxAdSpeedUpView(),
  BasicCommonSpeedUpView: byTap('BoxRewardView', 'speed_up_btn'),
  BattleResultView: async () => {
    await startFight()
    registry.BattleCtrl.GetInstance().SkipBattle()
  },
  BattleView: startFight,
  BoxEquipView: () => registry.Box.GetInstance().ClickBox(false),
  BoxRewardView: async () => {
    const box = registry.Box.GetInstance()
    // Each request buys one stage, the last one starts the wait.
    await until(
      () => box.IsBoxUpgrading() || box.ClickUpgrade(),
      () => 'The box finds no next level',
    )
    box.OpenBoxRewardInfoView()
  },
  EquipAppearanceAttrView: byTap('EquipChangeView', 'btn_all_attr'),
  EquipPopupDialog: byTap('main_navigate', 'img_equip_1'),
  GetNewItemView: () => registry.GetNewItemCtrl.GetInstance().OpenView([[DIAMOND, 1]]),
  GetTaskItemView: () => {
    registry.GetNewItemCtrl.GetInstance().OpenGetTaskItemView(ItemCommonInfo.CreateItemInfo(DIAMOND, 1))
  },
  InjectSoulBaseDialog: byTap('EquipPopupDialog', 'inject_soul_box'),
  InjectSoulTransDialog: byTap('InjectSoulBaseDialog', 'btn_trans'),
  LoginView: () => registry.LoginHelper.GetInstance().OpenLoginPickView(),
  NewFunctionUnlockView: () => {
    const gate = registry.NewFunctionNoticeCtrl.GetInstance()
    Object.assign(gate, { push_queue: [registry.IconManagerData.GetInstance().GetIconConfig(IconType.Adventure)] })
    gate.PushNewFunctionUnlickNotice()
  },
  OfflineView: () => registry.OfflineCtrl.GetInstance().OpenView(),

  // Made anew for each use, without a key: here they go by the names of their scenes.
  CommonInfoDialog2: () => UICreater.CreateLocalView(CommonInfoDialog2, DIAMOND).OpenView(),
  CommonInfoDialog3: () => UICreater.CreateLocalView(CommonInfoDialog3, DRAGON_SWORD).OpenView(),
  MessageBox: () =>
    UICreater.CreateLocalView(MessageBox, registry.Box.GetInstance().GetWorld('-109'), 'center').OpenView(),
  QuestionDialog: () => UICreater.CreateLocalView(QuestionDialog, 'QT_INJECT_SOUL').OpenView(),
}

/** The screens in a window, by its registration. */
function contentsOf(window_key: string): (string | undefined)[] {
  const { obj_class, new_args = [] } = UICreater.GetRegistration(window_key) ?? {}
  const [contents] = new_args as [any]
  if (obj_class === CommonBGView) return contents.map(([tab_view_key]: [string?]) => tab_view_key)
  return obj_class === CommonBGDialog ? [contents[0]] : []
}

/** All screens, a window by what it holds. */
export function listScreens(): string[] {
  const keys = UICreater.GetRegisteredKeys().filter(key => contentsOf(key).length === 0)
  return [...new Set([...keys, ...Object.keys(openings)])]
}

/** Opens a screen by its key as the game does: with its data, and in its window where it has one. */
export async function openScreen(key: string): Promise<void> {
  const isOpen = () => UICreater.IsViewOpen(key) || HasAnyViewOpened(key)
  if (isOpen()) return
  if (!openings[key] && !UICreater.GetRegistration(key)) {
    throw new Error(`No screen has this key. There are ${listScreens().join(', ')}`)
  }
  const [content] = contentsOf(key)
  if (content) return openScreen(content)
  const openAlone = () => {
    const window = UICreater.GetRegisteredKeys().find(window_key => contentsOf(window_key).includes(key))
    UICreater.CreateView(window ?? key)?.OpenView(window && contentsOf(window).indexOf(key))
  }
  await (openings[key] ?? openAlone)()
  await until(isOpen, () => `${key} didn't open`)
}

/** Leaves the main screen alone. Dialogs take a moment to go, and some screens open others when they close. */
export async function closeScreens(): Promise<void> {
  registry.BattleCtrl.GetInstance().ExitBattle()
  const isDone = () => {
    UICreater.CloseOtherView()
    return open_views.size === 1
  }
  await until(isDone, () => 'The screens on show stay open')
  // The creation of a role leaves its player waiting for the game.
  OpenLoading.Clear()
}
