/*
 * Lays out a bait shop with a poster, a tip written over it and the goods list below.
 */
import { say } from '../../kit/recipe'
import { node, picture, text } from '../../kit/scene'
import { goodsList } from '../../kit/scene/lodge'

/**
 * The line breaks are set by hand to fit the 260 wide text on the poster; a new wording needs its
 * own break.
 */
const tip = say(
  '每种诱饵各有妙用，\n点一下就知道！',
  '每種誘餌各有妙用，\n點一下就知道！',
  'Tap a bait to see\nwhat it does!',
)

/** A poster and two lines of bait. */
export default node(
  { width: 640, height: 861 },
  picture('res/icon/shop/bait.png', { x: 19, y: 2 }),
  text.onWood(tip, { x: 326, y: 144, width: 260, height: 90, wrap: true, strokeColor: '#17491f' }),
  goodsList(279),
)
