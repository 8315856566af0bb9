import { UICreater } from '../../ui/base/UICreater'
import type { SubView } from '../../ui/windows/CommonBGDialog'

/** One that is open already is drawn anew. */
export function OpenWindow(key: string, sub_data?: unknown): void {
  const view = UICreater.CreateView<SubView>(key)
  if (sub_data !== undefined) view?.SetSubData?.(sub_data)
  if (view?.is_open) view.UpdateView?.()
  else view?.OpenView()
}

/** What the controllers tell the hunting scene. */
export interface HuntingScene extends SubView {
  UpdateView(force?: unknown): void
  UpdateTaskArea(): void
  UpdateDownArea(): void
  UpdateToolsInfo(): void
  UpdateHuntScene(): void
  UpdateAutoHuntingStatus(): void
  /** An animal is being caught there, or waits already. */
  HasCatch(): boolean
  NotifyGetNewPet(pet_id: number): void
  NotifyNewPetBreak(pet_id: number): void
  NotifyNewPetEscape(pet_id: number): void
  ShowCatch(is_shown: boolean): void
  NotifyHandlePetEnd(last_pet_id: number, is_sold: boolean): void
}

/** Nothing while it is closed. */
export const GetScene = () => UICreater.GetOpenedView<HuntingScene>('PetMainView')
