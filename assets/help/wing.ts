/*
 * Holds one help page about wings, as a title and five numbered paragraphs in simplified Chinese,
 * traditional Chinese and English. It names no amounts that are read from elsewhere; even the six
 * resistances are plain words, which have to be kept in step with the game by hand.
 */
import { say } from '../kit/recipe'

export default {
  QT_WING: {
    title: say('翅膀说明', '翅膀說明', 'About Wings'),
    content: [
      say(
        '1. 用白羽升级可获得经验，有时还会翻倍。等级提升生命、攻击和防御。',
        '1. 用白羽升級可獲得經驗，有時還會翻倍。等級提升生命、攻擊和防禦。',
        '1. White feathers bring experience, sometimes double. Levels raise health, attack and defense.',
      ),
      say(
        '2. 每阶满级后用金羽突破，六项抗性都会提升。',
        '2. 每階滿級後用金羽突破，六項抗性都會提升。',
        '2. At the last level of a rank, break through with golden feathers to raise all six resistances.',
      ),
      say(
        '3. 只有穿戴中的款式提供加成，加成随阶位成长。',
        '3. 只有穿戴中的款式提供加成，加成隨階位成長。',
        '3. Only the style you wear gives its bonus, which grows with each rank.',
      ),
      say(
        '4. 充能可能失败：材料会消耗，等级不会下降。',
        '4. 充能可能失敗：材料會消耗，等級不會下降。',
        '4. A charge can fail: its cost is spent, but the level never falls.',
      ),
      say(
        '5. 外观显示在款式之上，拥有就能获得属性。',
        '5. 外觀顯示在款式之上，擁有就能獲得屬性。',
        '5. A look is worn over your style. Every look you own gives its attributes.',
      ),
    ],
  },
}
