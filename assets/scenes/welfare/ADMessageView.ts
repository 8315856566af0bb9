/*
 * Joins a centred message, one button, a note and a card link. The button holds two faces in the
 * same place, and the direct one starts hidden; showing it means hiding the other, or their
 * captions overlap. The captions are pictures whose file names come from Caption values.
 */
import { Caption } from '../../../src/declarations/captions'
import { cardLink } from '../../kit/offers'
import { button, node, picture, text, well } from '../../kit/scene'

const width = 502
/**
 * Both faces have this size, and a button this wide at x 137 stands in the middle: 137 + 228 / 2 =
 * 251, half of 502.
 */
const face = { width: 228, height: 72 }

/** The reward, and the button that plays the video or, with the month card, just claims. */
export default node(
  { width, height: 330 },
  well(
    { y: 4, width, height: 140 },
    { type: 'richText', var: 'html_msg', width, height: 140, align: 'center', valign: 'middle', leading: 10 },
  ),
  {
    ...button({ var: 'btn', x: 137, y: 162 }, { color: 'green' }),
    children: [
      node(
        { var: 'free', ...face },
        picture('rsl_img/video.png', { var: 'img_icon', x: 40, y: 15 }),
        picture(`res/icon/title_btn/${Caption.FreeForVideo}.png`, { var: 'img_free', centerX: 22, centerY: 0 }),
      ),
      node(
        { var: 'direct_get', ...face, visible: false },
        picture(`res/icon/title_btn/${Caption.Free}.png`, { var: 'img_get', centerX: 0, centerY: 0 }),
      ),
    ],
  },
  text.note('', { var: 'lab_free_tips', y: 250, width, height: 30 }),
  cardLink({ x: 121, y: 280 }),
)
