/*
 * Lays out a full page around the shared gift poster and adds help, two buttons and a text plate
 * to it.
 */
import { giftPoster } from '../../kit/invite'
import { button, helpButton, node, text, well } from '../../kit/scene'

/**
 * Shared by both buttons and img_tips: the plate covers their row, so it is a substitute for them.
 */
const y = 940

export default node(
  { width: 750, height: 1334, touch: 'through' },
  giftPoster(
    { y: 104 },
    106,
    helpButton({ var: 'btn_tips', x: 20, y: 186 }),
    button({ var: 'btn_my_invite', x: 89, y }, { color: 'blue' }),
    button({ var: 'btn_invite_code', x: 357, y }),
    well(
      { var: 'img_tips', x: 8, y, width: 658, height: 76 },
      text.body('', { var: 'lbl_tips', width: 658, height: 76 }),
    ),
  ),
)
