import { mix, qualities } from '../../kit/draw/palette'
import type { Scene } from '../../kit/recipe'
import { addButton, button, card, node, picture, text, well } from '../../kit/scene'
import colors from '../../tables/preload/config_color'

const width = 529
const rowHeight = 46

const rate = (name: string, x: number) => text.count('', { var: name, x, width: 130, height: rowHeight - 4, size: 20 })

const row = (quality: number): Scene =>
  node(
    { x: 10, y: 44 + rowHeight * quality, width: width - 20, height: rowHeight - 4 },
    picture(`rsl_frame/quality_bg${quality}.png`, { width: width - 20, height: rowHeight - 4 }, '0,16,0,16'),
    text.count(colors.ItemQualityName[quality]!, {
      x: 16,
      width: 160,
      height: rowHeight - 4,
      align: 'left',
      size: 22,
      strokeColor: mix(qualities[quality]!.frame, '#200800', 0.7),
    }),
    rate(`rate_label_${quality}`, 190),
    picture('rsl_img/arrow2.png', { x: 330, y: 8, width: 22, height: 22 }),
    rate(`rate_next_label_${quality}`, 366),
  )

const separators = [0, 1, 2, 3, 4].map(place =>
  picture('rsl_img/fenge3.png', { var: `img_pro_${place}`, width: 3, height: 24, anchorX: 0.5 }, '0,1,0,1'),
)

const small = (name: string, x: number, color: 'green' | 'blue' | 'gold') =>
  button({ var: name, x, y: 204, width: 150, height: 56 }, { color, size: 'small' })

/** Chances of the qualities now and after the upgrade; below, what leads to the next level. */
export default node(
  { width, height: 808 },
  well(
    { width, height: 466 },
    node(
      { x: 200, width: 130, height: 44 },
      text.note('', { var: 'lbl_level_desc', x: -14, width: 94, height: 44, align: 'right' }),
      text.note('', { var: 'lbl_level', x: 87, width: 50, height: 44, align: 'left' }),
    ),
    text.note('', { var: 'lbl_next_level_desc', x: 366, width: 150, height: 44 }),
    ...Array.from({ length: 9 }, (_, quality) => row(quality)),
  ),
  card(
    { var: 'upgrade_img', y: 478, width, height: 318 },
    text.large('', { var: 'lbl_now_level_desc', x: 24, y: 18, width: 300, height: 40, align: 'left' }),
    text.note('', { var: 'lbl_upgrade_status_desc', x: 24, y: 80, width: 200, height: 30, align: 'left' }),
    picture(
      'rsl_img/track.png',
      {
        var: 'img_upgrade_progress',
        x: 24,
        y: 116,
        width: 481,
        height: 24,
      },
      '0,12,0,12',
    ),
    node(
      { x: 24, y: 116, width: 481, height: 24 },
      picture('rsl_img/bar-gold.png', { var: 'img_prg_value', x: 3, y: 3, height: 18 }, '0,10,0,10'),
      ...separators,
    ),
    text.note('', { var: 'lbl_upgrade_time_desc', x: 264, y: 172, width: 240, height: 36 }),
    node({ var: 'box_upgrade_item', x: 76, y: 172, width: 128, height: 36 }),
    button({ var: 'buy_btn', x: 40, y: 222, width: 200, height: 70 }, { color: 'green', size: 'large' }),
    button({ var: 'upgrade_btn', x: 288, y: 222, width: 200, height: 70 }, { color: 'gold', size: 'large' }),
  ),
  card(
    { var: 'waiting_img', y: 478, width, height: 318 },
    text.large('', { var: 'lbl_waiting_status_desc', x: 24, y: 18, width: 330, height: 40, align: 'left' }),
    text.note('', { var: 'lbl_static_time_desc', y: 90, width, height: 30 }),
    text.large('', { var: 'upgrade_time_count_label', y: 120, width, height: 50, size: 38 }),
    small('help_btn', 22, 'blue'),
    small('speed_up_btn', 190, 'gold'),
    small('ad_speed_up_btn', 358, 'green'),
    text.note('', { var: 'ad_time_count_label', x: 358, y: 264, width: 150, height: 30 }),
  ),
  node(
    { x: 360, y: 496, width: 160, height: 36 },
    node({ var: 'box_item', x: -20, width: 128, height: 36 }),
    addButton({ var: 'btn_add_box_item', x: 112, y: -1 }),
  ),
)
