/*
 * Supplies the title of the gem details as its single text.
 */
import { GemWord as W } from '../../src/declarations/features/gemstones'
import { say } from '../kit/recipe'

export default { words: { [W.InfoTitle]: say('宝石详情', '寶石詳情', 'Gem Details') } }
