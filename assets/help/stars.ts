/*
 * Holds a general help page on runestones and one page for each of three map qualities. The
 * quality pages share their title and their opening rule, and differ in the stone level they ask
 * for and in how the bonus is earned.
 */
import { say } from '../kit/recipe'

/**
 * Shared by the three quality pages, so a new wording here changes them all.
 */
const maps = say('星图说明', '星圖說明', 'About This Map')
/**
 * A socket with a value of 20 that holds a level 3 stone gives 20 × 3 = 60. The line has no
 * number, as it opens pages whose lines aren't numbered.
 */
const sockets = say(
  '每个星位只能镶嵌同形状的星石，属性 = 星位数值 × 星石等级。',
  '每個星位只能鑲嵌同形狀的星石，屬性 = 星位數值 × 星石等級。',
  'A socket takes a runestone of its own shape, and gives its value once for every level of that stone.',
)

/**
 * Combining takes three for one at each step, so a level 4 stone costs 27 of level 1. For the Epic
 * bonus a single socket with a level 3 stone is enough to miss it, though the map accepts that
 * stone.
 */
export default {
  QT_STAR_STONE: {
    title: say('星石说明', '星石說明', 'About Runestones'),
    content: [
      say(
        '1. 把星石拖到星图上形状相同的星位，就能获得属性；拖回仓库即可卸下。',
        '1. 把星石拖到星圖上形狀相同的星位，就能獲得屬性；拖回倉庫即可卸下。',
        '1. Drag a runestone onto a socket of its shape to gain attributes. Drag it back down to take it off.',
      ),
      say(
        '2. 每套方案保存一张星图和上面的星石，只有当前方案生效。同一颗星石可以用在多套方案中。',
        '2. 每套方案儲存一張星圖和上面的星石，只有目前方案生效。同一顆星石可以用在多套方案中。',
        '2. A set is a star map with its runestones. Only the set in use counts, and a stone can be in several sets.',
      ),
      say(
        '3. 3颗同级星石合成1颗更高一级的星石，形状取自其中一颗。',
        '3. 3顆同級星石合成1顆更高一級的星石，形狀取自其中一顆。',
        '3. Three runestones of one level combine into one of the next level, in the shape of one of the three.',
      ),
      say(
        '4. 转换会把星石变成另一种形状，等级不变。',
        '4. 轉換會把星石變成另一種形狀，等級不變。',
        '4. Converting gives a runestone another shape. Its level stays.',
      ),
    ],
  },
  QT_STAR_STONE_QUALITY_1: {
    title: maps,
    content: [
      sockets,
      say(
        '这张星图没有额外属性，任何等级的星石都能镶嵌。',
        '這張星圖沒有額外屬性，任何等級的星石都能鑲嵌。',
        'This map takes runestones of any level and has no bonus of its own.',
      ),
    ],
  },
  QT_STAR_STONE_QUALITY_2: {
    title: maps,
    content: [
      sockets,
      say(
        '史诗星图需要2级以上的星石。全部镶满4级以上的星石后，激活额外属性。',
        '史詩星圖需要2級以上的星石。全部鑲滿4級以上的星石後，啟動額外屬性。',
        'Epic maps take runestones from level 2. Fill every socket with level 4 or higher to earn the bonus.',
      ),
    ],
  },
  QT_STAR_STONE_QUALITY_3: {
    title: maps,
    content: [
      sockets,
      say(
        '奇珍星图需要3级以上的星石。星石的等级总和越高，额外属性越强。',
        '奇珍星圖需要3級以上的星石。星石的等級總和越高，額外屬性越強。',
        'Exotic maps take runestones from level 3. Their bonus grows with the sum of all the levels on the map.',
      ),
    ],
  },
}
