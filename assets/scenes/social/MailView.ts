/*
 * Lays out the mailbox: a scrolling list of mails in a well, a picture for when there are none,
 * and two buttons below that act on all mails.
 */
import { say } from '../../kit/recipe'
import { button, card, dialog, emptiness, mainButton, node, picture, text, well } from '../../kit/scene'

const width = 680
const row = { width: 596, height: 124 }

/**
 * The cell is 4 taller than the card, so with `spaceY` 8 the cards stand 12 apart. `sp_read` and
 * `item_list` share the left end, the second drawn over the first. A title that outgrows its 424
 * by 52 is clipped and does not run into the dates.
 */
const mailCell = node(
  { width: row.width, height: row.height + 4 },
  card({ var: 'bg', ...row }, picture('rsl_frame/quality_bg.png', { x: 16, y: 12 })),
  picture('mail/mail.png', { var: 'sp_read', x: 22, y: 18 }),
  node({ var: 'item_list', x: 16, y: 12, width: 98, height: 100 }),
  node(
    { var: 'box_words', x: 130 },
    picture('mail/title_bg.png', { y: 14 }),
    text.body('', {
      var: 'lb_mail_title',
      x: 16,
      y: 14,
      width: 424,
      height: 52,
      align: 'left',
      color: '#563c2f',
      wrap: true,
      overflow: 'clip',
    }),
    text.note('', { var: 'lb_create_time', x: 16, y: 74, height: 36, size: 20 }),
    text.note('', {
      var: 'lb_timeout',
      x: 220,
      y: 74,
      width: 224,
      height: 36,
      size: 20,
      align: 'right',
      color: '#563c2f',
    }),
  ),
  picture('res/icon/mail/img_get.png', { var: 'sp_get', x: 6, y: 24 }),
)

/**
 * The list keeps 12 from all sides of the well. The well leaves 98 above and 136 below, so its
 * middle is (98 - 136) / 2 = -19 from that of the dialog, hence `centerY`.
 */
export default dialog(
  { width, height: 1010 },
  { title: say('邮件', '郵件', 'Mail') },
  well({ x: 30, top: 98, bottom: 136, width: 620 }),
  {
    type: 'list',
    var: 'mail_list',
    x: 42,
    top: 110,
    bottom: 148,
    width: row.width,
    direction: 'y',
    elastic: true,
    columns: 1,
    spaceY: 8,
    selectable: true,
    cell: mailCell,
  },
  emptiness({ var: 'image_null_mail', centerY: -19, width }, 'res/icon/mail/NullMail.png', '', 'lb_null_mail'),
  button({ var: 'delete_all_btn', x: 88, bottom: 40 }, { color: 'red' }),
  mainButton({ var: 'take_all_btn', x: 364, bottom: 40 }),
)
