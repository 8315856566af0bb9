/*
 * Explains the farm in one help page, from moving the view to building and charm. The lines name
 * things seen on screen, such as green cells, the check mark and price bubbles, so they must
 * change along with those.
 */
import { say } from '../kit/recipe'

/**
 * The last English line stands in double quotes because its apostrophe would end a string in
 * single quotes.
 */
export default {
  QT_QUESTION_MANOR_FARM: {
    title: say('农场说明', '農場說明', 'About the Farm'),
    content: [
      say(
        '1. 拖动可以四处看看，双指或滚轮可以缩放。',
        '1. 拖曳可以四處看看，雙指或滾輪可以縮放。',
        '1. Drag to look around. Pinch or turn the wheel to zoom.',
      ),
      say(
        '2. 长按建筑可以把它抬起来：拖到绿色的空地上，选好外观，再点对勾。',
        '2. 長按建築可以把它抬起來：拖到綠色的空地上，選好外觀，再點勾勾。',
        '2. Hold a building to lift it. Drag it to where its cells are green, pick a look and tap the check mark.',
      ),
      say(
        '3. 点击价格气泡可以建造或开垦土地。一块地全部建好还有额外奖励。',
        '3. 點擊價格氣泡可以建造或開墾土地。一塊地全部建好還有額外獎勵。',
        '3. Tap a price bubble to build or to clear new land. A fully built land brings an extra reward.',
      ),
      say(
        '4. 每个建筑和外观都会增加农场的美观度。有些外观随建筑升级解锁。',
        '4. 每個建築和外觀都會增加農場的美觀度。有些外觀隨建築升級解鎖。',
        "4. Every building and look adds to the farm's charm. Some looks come as you upgrade your buildings.",
      ),
    ],
  },
}
