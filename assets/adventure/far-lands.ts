import { Skill } from '../skills'
import { BISON, DINOSAUR, EMBER_REX, type Foe, foe, GALE_MACAW, MOSSBACK, OWL, REDMOON_BAT, SNAKE, TIGER } from './foes'

/** The chapters for a hero with pets, beasts and all the rest. */
export const farLands: Foe[][] = [
  // The coral coast
  [
    foe('sandling', 101, '沙堡工匠', '沙堡工匠', 'Sandcastle Builder', { gifts: ['counter'] }),
    foe('cactus', 102, '海胆小子', '海膽小子', 'Urchin Kid', { gifts: ['counter', 'stun'] }),
    foe('cloud', 6, '浪花精灵', '浪花精靈', 'Sea Spray', { skill: Skill.Bubble, gifts: ['dodge'] }),
    foe('goblin', 1, '独眼水手', '獨眼水手', 'One-Eyed Sailor', { gifts: ['crit', 'combo'] }),
    foe('stone', 103, '藤壶礁石', '藤壺礁石', 'Barnacle Rock', { skill: Skill.GreenBubble, gifts: ['stun'] }),
    foe('sandling', 7, '采珠人', '採珠人', 'Pearl Diver', { pets: [[SNAKE, Skill.Ice]], gifts: ['dodge'] }),
    foe('toadstool', 6, '遮阳伞菇', '遮陽傘菇', 'Parasol Shroom', { skill: Skill.Heal, gifts: ['leech'] }),
    foe('star', 4, '搁浅海星', '擱淺海星', 'Stranded Starfish', { skill: Skill.Mud, gifts: ['counter'] }),
    foe('goblin', 3, '鹦鹉大副', '鸚鵡大副', 'First Mate Polly', { beasts: [GALE_MACAW], gifts: ['combo'] }),
    foe('goblin', 8, '咸胡子船长', '鹹鬍子船長', 'Captain Saltbeard', {
      skill: Skill.Hail,
      gifts: ['crit', 'leech'],
      mount: [2, 1],
      pets: [[OWL, Skill.Ice]],
      beasts: [GALE_MACAW],
    }),
  ],
  // The maple hills
  [
    foe('mushroom', 102, '扫落叶的菇', '掃落葉的菇', 'Leaf Raker', { skill: Skill.Leaves }),
    foe('goblin', 2, '偷苹果小贼', '偷蘋果小賊', 'Apple Thief', { gifts: ['dodge', 'combo'] }),
    foe('cactus', 4, '毛栗子', '毛栗子', 'Prickly Chestnut', { gifts: ['counter', 'crit'] }),
    foe('yeti', 101, '贪睡的雪怪', '貪睡的雪怪', 'Drowsy Yeti', { skill: Skill.Heal, gifts: ['stun'] }),
    foe('stone', 103, '老磨盘', '老磨盤', 'Old Millstone', { skill: Skill.Rockfall, gifts: ['stun'] }),
    foe('imp', 5, '篝火小鬼', '篝火小鬼', 'Bonfire Imp', { skill: Skill.Fire, gifts: ['crit'] }),
    foe('sandling', 3, '稻草人', '稻草人', 'Scarecrow', { skill: Skill.Fear, gifts: ['dodge'] }),
    foe('toadstool', 7, '采蜜菇', '採蜜菇', 'Honey Gatherer', { pets: [[BISON, 22]], gifts: ['leech'] }),
    foe('cloud', 6, '秋风', '秋風', 'Autumn Gale', { skill: Skill.Leaves, gifts: ['combo', 'dodge'] }),
    foe('mushroom', 8, '丰收大王', '豐收大王', 'Harvest King', {
      skill: Skill.GoldenBubble,
      gifts: ['counter', 'leech'],
      mount: [1, 2],
      wing: 2,
      pets: [[BISON, 22]],
      beasts: [MOSSBACK],
    }),
  ],
  // The firefly marsh
  [
    foe('toadstool', 102, '泥巴菇', '泥巴菇', 'Muddy Shroom', { skill: Skill.Mud }),
    foe('goblin', 101, '钓蛙老手', '釣蛙老手', 'Frog Fisher', { gifts: ['combo', 'stun'] }),
    foe('imp', 6, '鬼火', '鬼火', 'Wisp', { skill: Skill.Fire, gifts: ['dodge'] }),
    foe('stone', 4, '沉底石头', '沉底石頭', 'Sunken Stone', { skill: Skill.GreenBubble, gifts: ['counter'] }),
    foe('cloud', 7, '沼泽迷雾', '沼澤迷霧', 'Marsh Mist', { skill: Skill.Fear, gifts: ['dodge', 'crit'] }),
    foe('cactus', 3, '捕蝇草', '捕蠅草', 'Flytrap', { gifts: ['leech', 'crit'] }),
    foe('goblin', 7, '撑船哥布林', '撐船哥布林', 'Ferry Goblin', { pets: [[SNAKE, Skill.Leaves]], gifts: ['counter'] }),
    foe('star', 1, '萤火队长', '螢火隊長', 'Firefly Captain', { skill: Skill.Lightning, gifts: ['combo'] }),
    foe('mushroom', 6, '熬汤的菇', '熬湯的菇', 'Cauldron Shroom', {
      skill: Skill.Heal,
      beasts: [MOSSBACK],
      gifts: ['stun'],
    }),
    foe('toadstool', 8, '沼泽婆婆', '沼澤婆婆', 'Granny Bog', {
      skill: Skill.Mud,
      gifts: ['leech', 'stun'],
      mount: [2, 2],
      wing: 4,
      pets: [[SNAKE, Skill.Leaves]],
      beasts: [REDMOON_BAT],
    }),
  ],
  // The crystal caves
  [
    foe('goblin', 4, '矿工哥布林', '礦工哥布林', 'Miner Goblin', { gifts: ['crit', 'stun'] }),
    foe('ice', 103, '钟乳石', '鐘乳石', 'Stalactite', { skill: Skill.Rockfall }),
    foe('mushroom', 102, '夜光菇', '夜光菇', 'Glowcap', { skill: Skill.Heal, gifts: ['dodge'] }),
    foe('lava', 2, '熔炉看守', '熔爐看守', 'Furnace Keeper', { skill: Skill.Fire, gifts: ['counter'] }),
    foe('ice', 1, '镜子骑士', '鏡子騎士', 'Mirror Knight', { skill: Skill.Bubble, gifts: ['counter', 'dodge'] }),
    foe('imp', 7, '蝙蝠饲养员', '蝙蝠飼養員', 'Bat Keeper', { beasts: [REDMOON_BAT], gifts: ['leech'] }),
    foe('yeti', 4, '回声巨人', '回聲巨人', 'Echo Giant', { gifts: ['combo', 'stun'] }),
    foe('sandling', 5, '宝石大盗', '寶石大盜', 'Gem Robber', { pets: [[TIGER, 21]], gifts: ['dodge', 'crit'] }),
    foe('stone', 103, '千年晶洞', '千年晶洞', 'Ancient Geode', {
      skill: Skill.GoldenBubble,
      gifts: ['stun', 'counter'],
    }),
    foe('ice', 8, '水晶女王', '水晶女王', 'Crystal Queen', {
      skill: Skill.Hail,
      gifts: ['counter', 'crit'],
      mount: [3, 1],
      wing: 6,
      pets: [[OWL, Skill.Ice]],
      beasts: [MOSSBACK, GALE_MACAW],
    }),
  ],
  // The pumpkin fields
  [
    foe('imp', 101, '讨糖小鬼', '討糖小鬼', 'Candy Beggar', { gifts: ['leech', 'combo'] }),
    foe('cloud', 102, '床单幽灵', '床單幽靈', 'Bedsheet Ghost', { skill: Skill.Fear, gifts: ['dodge'] }),
    foe('lava', 103, '南瓜灯', '南瓜燈', 'Pumpkin Lantern', { skill: Skill.FireRain, gifts: ['counter'] }),
    foe('sandling', 1, '绷带先生', '繃帶先生', 'Mister Bandages', { skill: Skill.Heal, gifts: ['stun'] }),
    foe('toadstool', 6, '扫帚学徒', '掃帚學徒', 'Broom Apprentice', {
      pets: [[OWL, Skill.Lightning]],
      gifts: ['dodge'],
    }),
    foe('yeti', 2, '满月雪怪', '滿月雪怪', 'Full Moon Yeti', { gifts: ['crit', 'combo', 'leech'] }),
    foe('stone', 4, '屋檐石像', '屋簷石像', 'Gargoyle', { skill: Skill.Rockfall, gifts: ['counter'], wing: 5 }),
    foe('goblin', 5, '午夜车夫', '午夜車夫', 'Midnight Coachman', { gifts: ['combo', 'stun'], mount: [1, 1] }),
    foe('star', 7, '敲钟人', '敲鐘人', 'Bell Ringer', { skill: Skill.Thunder, gifts: ['stun', 'crit'] }),
    foe('imp', 8, '南瓜伯爵', '南瓜伯爵', 'Count Pumpkin', {
      skill: Skill.RedBubble,
      gifts: ['dodge', 'crit'],
      mount: [3, 2],
      wing: 5,
      pets: [[DINOSAUR, Skill.Fire]],
      beasts: [REDMOON_BAT, EMBER_REX],
    }),
  ],
  // The edge of the world
  [
    foe('yeti', 6, '极光画师', '極光畫師', 'Aurora Painter', { skill: Skill.Ice, gifts: ['dodge'] }),
    foe('star', 103, '北极星', '北極星', 'Pole Star', { skill: Skill.GoldenBubble, gifts: ['counter'] }),
    foe('ice', 2, '冰川巨人', '冰川巨人', 'Glacier Giant', { skill: Skill.Hail, gifts: ['stun'] }),
    foe('cloud', 3, '北风', '北風', 'North Wind', { skill: Skill.Lightning, gifts: ['combo', 'dodge'] }),
    foe('goblin', 7, '最后的向导', '最後的嚮導', 'The Last Guide', { pets: [[TIGER, 21]], gifts: ['crit'] }),
    foe('lava', 4, '坠落的陨石', '墜落的隕石', 'Fallen Meteor', { skill: Skill.FireRain, gifts: ['stun', 'counter'] }),
    foe('imp', 5, '日食舞者', '日食舞者', 'Eclipse Dancer', { skill: Skill.Fear, gifts: ['dodge', 'crit', 'combo'] }),
    foe('cactus', 6, '世界树的芽', '世界樹的芽', 'World Tree Sprout', {
      skill: Skill.Heal,
      beasts: [MOSSBACK],
      gifts: ['leech'],
    }),
    foe('star', 1, '黎明骑士', '黎明騎士', 'Knight of Dawn', {
      skill: Skill.Thunder,
      gifts: ['crit', 'counter'],
      mount: [4, 2],
      wing: 7,
    }),
    foe('star', 8, '宝箱的主人', '寶箱的主人', 'Keeper of Chests', {
      skill: Skill.Thunder,
      gifts: ['crit', 'combo', 'leech'],
      mount: [4, 1],
      wing: 8,
      pets: [
        [TIGER, 21],
        [DINOSAUR, Skill.Fire],
      ],
      beasts: [EMBER_REX, GALE_MACAW, REDMOON_BAT],
    }),
  ],
]
