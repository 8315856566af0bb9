import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { Global } from '../../../declarations/Global'
import { FlyWordObjType } from '../../../declarations/presentation'
import { Handler, type UiNode } from '../../../engine'
import { FlyWordManager } from '../../../ui/widgets/words/FlyWordManager'

const START = { x: 358, y: 514 }
const DEPTH = 6
/** The table's names of the flights, one for each icon. */
const FLIGHT = /^hunting_drop_label_list[0-8]$/
/** So many last steps of each flight are aimed at the counter. */
const AIMED_STEPS = 2

/** The coins or pearls of a sale fly to their counter. `landed` runs once, when the first is there. */
export function ShowDropEffect(layer: UiNode, counter: UiNode, item_id: number, landed: () => void): void {
  const end = counter.toNode(0, 0, layer)
  const aim = { x: end.x - START.x + 1, y: end.y - START.y + 1.5 }
  const words = FlyWordManager.GetInstance()
  let is_first = true
  const done = new Handler(layer, () => {
    if (is_first && !layer.destroyed) landed()
    is_first = false
  })
  const table = JsonConfigManager.GetInstance().GetJson('minigame/drop/config_hunting_drop')!
  for (const [name, flight] of Object.entries(table)) {
    if (!FLIGHT.test(name)) continue
    const steps = flight.map((step, i) =>
      i < flight.length - AIMED_STEPS ? step : { ...step, props: { ...step.props, ...aim } },
    )
    const word = words.GetWordObj(FlyWordObjType.HuntingDropWord)
    word.SetSprite(`${Global.UIIconDirPath}item_36/${item_id}.png`)
    words.StartToFly(word, steps, 0, START, false, layer, DEPTH, done)
  }
}
