import { type PosterTab, PosterWindow } from '../../../ui/widgets/poster/PosterWindow'

/** The window of packs. Other features register it with tabs of their own. */
export class GiftPackageBGView extends PosterWindow {
  constructor(tabs: readonly PosterTab[]) {
    super('GiftPackageBGView', tabs)
  }
}
