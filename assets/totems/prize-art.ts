/*
 * Finds a prize's drawing in two steps: the item id gives the name of its icon, and that name
 * completes the path under which the picture is filed.
 */
import goods from '../items/goods'
import money from '../items/money'
import totems from '../items/totems'
import type { Drawing } from '../kit/recipe'
import common from '../pictures/icons/items'
import more from '../pictures/icons/more-items'
import tack from '../pictures/icons/tack'
import own from '../pictures/totems/icons'

const items = { ...money, ...goods, ...totems }
/**
 * Where two sets share a path, the later one wins.
 */
const pictures = { ...common, ...more, ...tack, ...own }

/** A prize looks as it does in the bag. */
export const prizeArt = (item_id: number): Drawing => pictures[`res/icon/item/${items[item_id]!.icon}.png`] as Drawing
