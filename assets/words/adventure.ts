/*
 * Texts of the adventure by number, in simplified Chinese, traditional Chinese and English. 40001
 * to 40003 are pieces to be joined with something else, so the spaces at their ends must stay.
 */
import { say } from '../kit/recipe'

export default {
  39100: say(
    '你已经打赢了所有关卡，新的冒险敬请期待！',
    '你已經打贏了所有關卡，新的冒險敬請期待！',
    'You have cleared every stage. More are on their way!',
  ),
  40000: say('怪物被你打怕了：属性-{p0}%', '怪物被你打怕了：屬性-{p0}%', 'It grows afraid of you: {p0}% weaker'),
  40001: say('冒险 ', '冒險 ', 'Adventure '),
  /** Around the pass that ends the chapter. */
  40002: say('通关', '通關', 'Stage '),
  40003: say('即可领取', '即可領取', ' prize'),
  40007: say('胜利奖励', '勝利獎勵', 'Rewards'),
  40009: say('请先处理宝箱里的装备', '請先處理寶箱裡的裝備', 'First wear or sell the item in your chest'),
  40046: say('冒险', '冒險', 'Adventure'),
  40047: say('宝石矿洞', '寶石礦洞', 'Gem mine'),
}
