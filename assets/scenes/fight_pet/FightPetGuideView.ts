import { GUIDE } from '../../kit/pets'
import { type Scene, say, type Words } from '../../kit/recipe'
import { closeButton, node, picture, tapArea, text, well, windowFrame } from '../../kit/scene'

const page = (number: number, title: Words, lines: Words, ...children: Scene[]): Scene =>
  node(
    { var: `page_${number}`, x: 65, y: 284 },
    picture(`res/icon/fight_pet/guide_bg_${number}.png`),
    ...children,
    text.large(title, { y: 410, width: GUIDE.width, height: 52 }),
    well(
      { y: 468, width: GUIDE.width, height: 252 },
      text.body(lines, { x: 22, y: 12, width: GUIDE.width - 44, height: 228, align: 'left', wrap: true, leading: 8 }),
    ),
  )

const turn = (number: number, x: number): Scene => ({
  type: 'button',
  var: `btn_page_${number}`,
  skin: 'fight_pet/page_2.png',
  x,
  y: 1022,
  ...tapArea(44, 44),
  children: [text.onWood(String(number), { width: 44, height: 42, size: 22 })],
})

const arrow = (number: number, x: number, scaleX: number) =>
  picture('rsl_img/arrow3.png', { var: `page_arrow_${number}`, x, y: 1020, anchorX: 0.5, scaleX, ...tapArea(48, 48) })

export default node(
  { width: 750, height: 1334, touch: 'through' },
  node({ x: 12, y: 220, width: 726, height: 900, touch: 'solid' }, windowFrame({ height: 900 })),
  picture('res/icon/title_font/pet_guide.png', { x: 245, y: 174 }),
  closeButton({ var: 'btn_close', x: 670, y: 182 }),
  page(
    1,
    say('孵化与合成', '孵化與合成', 'Hatch and merge'),
    say(
      '点击战宠蛋孵出战宠。把它拖到同品质的战宠上，就有机会合成更高品质的战宠，并保留较高的等级。\n合成失败时会留下一只战宠和爪印徽章，徽章可以兑换指定的战宠。',
      '點擊戰寵蛋孵出戰寵。把牠拖到同品質的戰寵上，就有機會合成更高品質的戰寵，並保留較高的等級。\n合成失敗時會留下一隻戰寵和爪印徽章，徽章可以兌換指定的戰寵。',
      'Tap an egg to hatch a pet. Drag it onto one of the same quality for a chance at a better pet, which keeps the higher level.\nIf the merge fails, one pet stays and you get paw charms to exchange for a pet of your choice.',
    ),
    node({ var: 'effect_wid', x: GUIDE.width / 2, y: 280 }),
  ),
  page(
    2,
    say('出战与培养', '出戰與培養', 'Fight and grow'),
    say(
      '把战宠拖到石台上，它就会在每场战斗中与你并肩作战。\n升级、突破、洗练和铭文都能让它更强。想换一只培养？重置等级会返还全部材料。',
      '把戰寵拖到石台上，牠就會在每場戰鬥中與你並肩作戰。\n升級、突破、洗練和銘文都能讓牠更強。想換一隻培養？重置等級會返還全部材料。',
      'Drag a pet onto the stone dais, and it joins you in every fight.\nUpgrades, rerolls and runes make it stronger. Want to raise another? A reset gives back all that its levels have cost.',
    ),
  ),
  arrow(1, 260, -1),
  turn(1, 318),
  turn(2, 388),
  arrow(2, 490, 1),
)
