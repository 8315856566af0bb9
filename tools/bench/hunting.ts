/*
 * Puts 16 animals into the paddock, opens its view over an otherwise cleared screen and measures
 * its frames. The list is set before the view opens, and the fixed waits leave time for loading.
 */
import { PublicClass } from '../../src/declarations/PublicClass'
import { MiniPetInfo } from '../../src/features/hunting/records'
import { UICreater } from '../../src/ui/base/UICreater'
import { measureFrames } from './frames'

const [TYPES, SLOTS] = [4, 4]

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))

/** The paddock with an animal of another kind in every slot. */
export async function measurePaddock(): Promise<Record<'ours' | 'direct', number>> {
  await wait(2000)
  const { room } = PublicClass.PetCtrl.GetInstance()
  room.SetPetListData(
    Array.from({ length: TYPES * SLOTS }, (_, i) => {
      // Counts through the types first, then the holes: entry 6 has type 2, hole 1 and item 7007,
      // so no pair of type and hole comes twice.
      const slot = Object.assign(new MiniPetInfo(), { animal_type: i % TYPES, hole_index: Math.floor(i / TYPES) })
      slot.item_info.item_id = 7001 + i
      return slot
    }),
  )
  UICreater.CloseOtherView()
  room.OpenPetHomeView()
  while (!UICreater.IsViewOpen('PetHomeView')) await wait(100)
  await wait(4000)
  UICreater.GetOpenedView('main_navigate')!.visible = false
  return measureFrames(UICreater.GetOpenedView('PetHomeView')!)
}
