/*
 * Lays out the login screen: the account field, the enter button, side icons, the agreement line
 * and the health notice. The account box, the enter box and the agreement box start hidden, and
 * code shows them as the login proceeds. At a height of 1334 both main buttons land at x 215, y
 * 1103: 1008 + 95 for the first, 1334 - 133 - 115 + 17 for the second. The first is placed from
 * the top and the second from the bottom, so a change of the root's height would part them.
 */
import type { Scene } from '../../kit/recipe'
import { button, label, node, type Place, picture, tapArea } from '../../kit/scene'

/**
 * Both fields share these defaults; place and then more are spread last, so they can override any
 * of them, as the password field does to add masking. The hit area reaches 21 left of the text and
 * 19 past its right end, since 324 - 21 - 284 = 19.
 */
const input = (name: string, place: Place, more: object = {}): Scene => ({
  type: 'input',
  var: name,
  x: 162,
  width: 284,
  height: 52,
  hitRect: [-21, 0, 324, 56],
  valign: 'middle',
  size: 28,
  color: '#745246',
  maxChars: 20,
  ...place,
  ...more,
})
const icon = (name: string, skin: string, x: number, y: number): Scene => ({
  type: 'button',
  var: name,
  skin,
  x,
  y,
  ...tapArea(72, 90),
})

/** Stands over the login's picture. The account and then the way in have the same place. */
export default node(
  { width: 750, height: 1334 },
  picture('', { var: 'tt_logo', top: 0, width: 750, height: 330 }),
  node(
    { var: 'wid_login_pick', x: 127, y: 1008, width: 496, height: 193, visible: false },
    picture('login/field.png', { var: 'bg_user', x: 18, y: 2 }),
    label('onWood', '', { var: 'lab_user', x: 36, y: 22, width: 84, height: 32, size: 30 }),
    label('onWood', '', { var: 'lab_pass', x: 36, y: -62, width: 84, height: 32, size: 30, visible: false }),
    input('text_username', { y: 12 }),
    input('text_password', { y: -74, visible: false }, { masked: true }),
    button({ var: 'btn_login_pick', x: 88, y: 95, width: 320, height: 98 }),
  ),
  node(
    { var: 'wid_login', width: 750, height: 115, bottom: 133, visible: false },
    button({ var: 'btn_enter', x: 215, y: 17, width: 320, height: 98 }),
  ),
  node(
    { var: 'btn_wid', width: 750, height: 193, bottom: 84 },
    icon('btn_back_login', 'login/zhuxiao.png', 24, 3),
    icon('btn_gonggao', 'login/gonggao.png', 654, 3),
    icon('btn_open_chat_page', 'login/kefu.png', 654, 103),
    icon('btn_age_tips', 'res/icon/login/12+.png', 26, 109),
  ),
  node(
    { var: 'agreement_box', x: 103, width: 544, height: 34, bottom: 269, visible: false },
    {
      type: 'button',
      var: 'agreement_btn',
      skin: 'rsl_img/gou_bg.png',
      width: 34,
      height: 37,
      ...tapArea(34, 37),
      children: [picture('rsl_img/gou1.png', { var: 'sp_check_agreement', width: 38, height: 35 })],
    },
    { type: 'richText', var: 'rlb_agreement', x: 44, y: 4, width: 500, height: 26 },
  ),
  node(
    { var: 'lab_health', width: 750, height: 38, bottom: 11 },
    {
      type: 'richText',
      var: 'rl_health',
      x: 40,
      width: 670,
      height: 38,
      leading: 7,
      align: 'center',
      valign: 'middle',
    },
  ),
)
