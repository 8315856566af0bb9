/*
 * Fills the gem bag to its limit, then times the opening of three screens and the scrolling of the
 * last. Each opening starts with all screens closed, and its figure is the median of its rounds.
 * The scrolling needs the bag view that the last round leaves open.
 */
import { GemstoneBagViewType, ObjectType } from '../../src/declarations/features/gemstones'
import { PublicClass } from '../../src/declarations/PublicClass'
import { closeScreens, until } from '../../src/dev/openings'
import type { GemstoneBagView } from '../../src/features/gemstone/GemstoneBagView'
import { GemstoneItemInfo } from '../../src/features/gemstone/records'
import { StructSize } from '../../src/net/StructSize'
import { UICreater } from '../../src/ui/base/UICreater'
import { settle, timeFrame, within } from './frames'

const OPENINGS = 9
const SCROLL = { frames: 120, step: 40 }

/** The opening of the three screens that go through the whole bag, and a frame of scrolling in the picker. */
export async function measureGemBag(): Promise<Record<string, number>> {
  await closeScreens()
  const ctrl = PublicClass.GemstoneCtrl.GetInstance()
  // All for one hole, so that the picker lists them all.
  const gems = ctrl
    .GetData()
    .GetGemstoneBagList()
    .filter(gem => gem.GetGemstoneConfig()?.pos_type === 0)
  // Repeats the found gems under new ids until the bag is full: with three gems, the fourth entry
  // has id 4 and the first gem's info. At least one gem must pass the filter, or the index is NaN
  // and the read throws.
  const length = StructSize.MAX_GEMSTONE_BAG_ITEM_NUM
  ctrl.SetGemstoneItemList(
    Array.from({ length }, (_, i) => new GemstoneItemInfo(i + 1, gems[i % gems.length]!.item_info)),
  )
  // The keys are also the names by which the views are looked up, and GemstoneBagView must stay
  // last for the scrolling below.
  const screens = {
    GemstoneBaseView: () => ctrl.OpenGemstoneView(0),
    GemStoneDecomposeView: () => ctrl.OpenGemstoneView(1),
    GemstoneBagView: () => ctrl.OpenBagView(GemstoneBagViewType.BY_POS_TYPE, ObjectType.OBJ_ROLE, 0),
  }
  const figures: Record<string, number> = {}
  for (const [view_key, open] of Object.entries(screens)) {
    const times: number[] = []
    for (let round = 0; round < OPENINGS; round++) {
      await closeScreens()
      // Counts the call and the one frame after it. The wait for the view that follows isn't
      // timed.
      times.push(timeFrame(open))
      await until(
        () => UICreater.IsViewOpen(view_key),
        () => `${view_key} didn't open`,
      )
    }
    figures[`opening ${view_key}`] = within(times, 0.5)
  }
  await settle()
  const { scroller } = UICreater.GetOpenedView<GemstoneBagView>('GemstoneBagView')!.list_gems
  const scroll = () => {
    scroller.value += SCROLL.step
  }
  const frames = Array.from({ length: SCROLL.frames }, () => timeFrame(scroll))
  return { ...figures, 'a frame of scrolling': within(frames, 0.5) }
}
