/*
 * Maps picture paths to the icons of the spirits and the spirit candle; the paths follow the
 * spirits list, so an entry added there gets its picture too.
 */
import { drawing, fitted, fluent, glowing, itemIcons } from '../../kit/draw'
import type { Pictures } from '../../kit/recipe'
import { totemIcon } from '../../totems/art'
import { spirits } from '../../totems/spirits'

const candle = drawing(86, 86, glowing(43, 24, 24, '#ffc93e'), fitted(fluent('candle'), 86, 43, 43))

export default {
  ...Object.fromEntries(spirits.map(({ icon, face, suit }) => [`res/icon/item/${icon}.png`, totemIcon(face, suit)])),
  ...itemIcons('spirit_candle', candle),
} as Pictures
