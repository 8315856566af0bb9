import { FBType } from '../../declarations/battle'
import { Global } from '../../declarations/Global'

/** The scenery of a kind of fight. */
export const GetBackdrop = (fb_type: FBType): string =>
  `${Global.UIIconDirPath}battle/${fb_type === FBType.FT_ARENA ? 'bg_2' : 'bg_1'}.png`

/** What a wide window shows beside it. */
export const GetSide = (backdrop: string): string => backdrop.replace('.png', '_side.png')

/** Stands in for the scenery until it has come. */
export const DARK = '#2a1a10'
