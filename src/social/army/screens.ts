import { UICreater, type View } from '../../ui/base/UICreater'

/** The keys of all screens that must not outlive the role's army. */
const registered: string[] = []
const local = new Set<View>()

/** Registers a screen that closes when the role leaves its army. */
export const RegisterArmyView: typeof UICreater.RegisterView = (view_key, obj_class, ...new_args) => {
  registered.push(view_key)
  UICreater.RegisterView(view_key, obj_class, ...new_args)
}

/** The popup or question will close with the army's other screens. */
export function TieToArmy(popup: View): void {
  for (const old of local) if (old.is_closed) local.delete(old)
  local.add(popup)
}

export function OpenArmyPopup(popup: View): void {
  TieToArmy(popup)
  popup.OpenView()
}

export function CloseArmyPopups(): void {
  for (const { view_key } of local) UICreater.DestroyView(view_key)
  local.clear()
}

export function CloseArmyScreens(): void {
  CloseArmyPopups()
  for (const view_key of [...registered].reverse()) UICreater.DestroyView(view_key)
}
