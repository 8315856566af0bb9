import type { SubView } from '../../ui/CommonBGDialog'
import { UICreater } from '../../ui/UICreater'
import { FightPetReminds } from './FightPetReminds'

/** The part of the pets' controller that opens and redraws their screens. */
export abstract class FightPetScreens extends FightPetReminds {
  /** Those of them that are open. */
  protected Redraw(...view_keys: string[]): void {
    for (const view_key of view_keys) UICreater.GetOpenedView<SubView>(view_key)?.UpdateView?.()
  }
}
