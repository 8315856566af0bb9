/*
 * Draws the closed and opened letters, a title strip, the stamp for claimed mail and the picture
 * for an empty mailbox. Both letters share one edge and one paper, so they look like the same
 * envelope.
 */
import { box, centred, dot, drawing, fluent, gradient, group, line, path, soft, worded } from '../kit/draw'
import { type Pictures, say } from '../kit/recipe'

const edge = 'stroke="#9a6a38" stroke-width="2" stroke-linejoin="round"'
const paper = gradient(['#fffdf5', '#f6e2b9'])

const closed = drawing(
  86,
  86,
  box(7, 19, 72, 52, 6, paper, edge),
  line('M9,69 L34,45 M77,69 L52,45', '#cfa768', 2),
  path('M9,20 H77 L47,49 Q43,52 39,49Z', '#fff8e4', edge),
  dot(43, 48, 9, gradient(['#f77a5c', '#c0281c']), soft(1.2)),
  dot(43, 48, 4.5, 'none', 'stroke="#ffd0bd" stroke-width="1.4"'),
)

/**
 * The order makes the letter sit inside: back, then sheet, then the front with its V-shaped
 * opening, which hides the sheet's lower part.
 */
const opened = drawing(
  86,
  86,
  path('M7,36 L43,8 L79,36 V70 H7Z', '#e2c592', edge),
  box(17, 19, 52, 44, 3, '#fffdf5', edge),
  line('M25,29 H61 M25,37 H61 M25,45 H50', '#cfa768', 2.4),
  path('M7,36 L43,59 L79,36 V72 Q79,78 73,78 H13 Q7,78 7,72Z', paper, edge),
)

/**
 * Colours both the stamp's rim and its words.
 */
const stampInk = '#2f7a1c'
const stamp = (words: string) =>
  drawing(
    120,
    76,
    group(
      'transform="rotate(-14 60 38)"',
      box(6, 18, 108, 40, 10, '#f3ffe4', `stroke="${stampInk}" stroke-width="3"`),
      centred(words, 60, 38, { size: 23, fill: stampInk }),
    ),
  )

/**
 * The title strip fades from left to right, its last colour ending in the alpha `30`, about 19
 * percent.
 */
const pictures: Pictures = {
  'mail/mail.png': closed,
  'mail/mail_open.png': opened,
  'mail/title_bg.png': drawing(450, 52, box(0, 0, 450, 52, 14, gradient(['#f3dcae', '#f3dcae30'], [0, 0, 1, 0]))),
  'res/icon/mail/img_get.png': worded(say('已领取', '已領取', 'Claimed'), stamp),
  'res/icon/mail/NullMail.png': fluent('open-mailbox-with-lowered-flag', { size: 200 }),
}
export default pictures
