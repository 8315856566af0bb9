/*
 * Makes the buttons, captions, marks and shadows of the hunting screens. Those with words are
 * built from text in three languages by three small helpers, so buttons, captions and marks each
 * keep one style.
 */
import {
  box,
  captionStyle,
  carved,
  centred,
  chevron,
  drawing,
  fluent,
  glow,
  gradient,
  line,
  medalIcon,
  oval,
  place,
  plaque,
  round,
  soft,
  textPicture,
  worded,
} from '../../kit/draw'
import { type Pictures, say, type Words } from '../../kit/recipe'

const medal = (name: string, words: Words) => medalIcon(fluent(name, { size: 96 }), words)
const caption = (words: Words) => worded(words, text => textPicture(text, captionStyle(30)))
/**
 * The plaque is 40 high in a picture of 44, and the text is centred on 20, the middle of the
 * plaque and not of the picture.
 */
const mark = (words: Words, colors: [string, string]) =>
  worded(words, text =>
    drawing(170, 44, place(plaque(170, 40, colors)), centred(text, 85, 20, { size: 22, fill: '#fffbea' })),
  )

/**
 * Fades from the middle to nothing, so the shadows have no hard edge. The last colour has to stay
 * fully transparent for that.
 */
const SHADE = glow(['#20140a66', [0.6, '#20140a44'], '#20140a00'], [0.5, 0.5, 0.5])
/** By the animal's type. */
const SHADOWS = [96, 130, 170, 90, 76, 170]

/**
 * The place of a width in SHADOWS is the animal type in the file name: type 0 gets a shadow 96
 * wide, type 4 one of 76. Adding a type means adding a width at the end, since inserting one would
 * shift the others. `satisfies` checks the record but keeps its exact keys in the exported type.
 */
export default {
  'pet/btn_place.png': medal('compass', say('猎场', '獵場', 'Grounds')),
  'pet/btn_book.png': medal('open-book', say('图鉴', '圖鑑', 'Codex')),
  'pet/btn_shop.png': medal('shopping-bags', say('商店', '商店', 'Shop')),
  'pet/btn_gift.png': medal('wrapped-gift', say('礼包', '禮包', 'Packs')),
  'pet/btn_party.png': medal('stopwatch', say('限时', '限時', 'Timed')),
  'pet/no_beasts.png': fluent('dragon-face'),
  'pet/btn_rare_beast.png': medal('dragon-face', say('珍兽', '珍獸', 'Beasts')),
  'pet/btn_detail.png': medal('paw-prints', say('猎物', '獵物', 'Animals')),
  'pet/btn_upgrade.png': medal('hammer', say('升级', '升級', 'Upgrade')),
  'pet/orders.png': drawing(
    208,
    176,
    box(0, 0, 208, 176, 18, '#4e2a12'),
    box(2, 2, 204, 171, 16, gradient(['#c27c42', '#8f5228']), soft(2.4, { light: 0.4 })),
    box(6, 37, 196, 132, 12, gradient(['#fffaec', '#f6e6c4']), carved(3, { dark: 0.3 })),
    line('M14,81 H194 M14,123 H194', '#e2c592', 1.2),
  ),
  'pet/fold.png': round('wood', 42, chevron('right', '#fffbea'), 24),
  'pet/divider.png': drawing(4, 20, box(0, 0, 4, 20, 1, '#a8693a')),
  'pet/room.png': fluent('hut'),
  'pet/new_species.png': mark(say('新物种', '新物種', 'New species'), ['#6cc83a', '#3c8f24']),
  'pet/new_record.png': mark(say('体型新纪录', '體型新紀錄', 'Size record'), ['#f7a23a', '#cc5f08']),
  'pet/hunt_unlock.png': caption(say('解锁', '解鎖', 'Unlock')),
  'pet/hunt_lock.png': caption(say('未解锁', '未解鎖', 'Locked')),
  'pet/cur_hunt.png': caption(say('当前猎场', '目前獵場', 'You are here')),
  'pet/goto_hunt.png': caption(say('前往', '前往', 'Go')),
  ...Object.fromEntries(
    SHADOWS.map((w, type) => [`pet/shadow_${type}.png`, drawing(w, 34, oval(w / 2, 17, w / 2, 17, SHADE))]),
  ),
} satisfies Pictures
