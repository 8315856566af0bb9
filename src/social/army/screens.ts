import { UICreater, type View } from '../../ui/base/UICreater'
import { CommonBGDialog } from '../../ui/windows/CommonBGDialog'
import { Word } from './screen_parts'

/** The keys of all screens that must not outlive the role's army. */
const registered: string[] = []
const local = new Set<View>()
/** By the frame's key. Frames are registered before the words are there. */
const titles = new Map<string, number>()

/** Registers a screen that closes when the role leaves its army. */
export const RegisterArmyView: typeof UICreater.RegisterView = (view_key, obj_class, ...new_args) => {
  registered.push(view_key)
  UICreater.RegisterView(view_key, obj_class, ...new_args)
}

/** The same for the frame round a view. Its title is one of the army's words. */
export function RegisterArmyFrame(key: string, view_key: string, title: number, width: number, height: number): void {
  titles.set(key, title)
  RegisterArmyView(key, CommonBGDialog, [view_key, '', width, height])
}

export function OpenArmyScreen(view_key: string): void {
  const view = UICreater.CreateView(view_key)
  if (view instanceof CommonBGDialog) view.SetTitleInfo(Word(titles.get(view_key) ?? 0))
  view?.OpenView()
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
  for (const view_key of registered.toReversed()) UICreater.DestroyView(view_key)
}
