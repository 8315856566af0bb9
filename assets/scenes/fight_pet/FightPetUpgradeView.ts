/*
 * Lays out a pet's sheet at the width of its glade picture, centred, with upgrade and detail
 * buttons below it.
 */
import { GLADE, petSheet } from '../../kit/pets'
import { say } from '../../kit/recipe'
import { button, mainButton, node } from '../../kit/scene'

export default node(
  { width: 674, height: 870 },
  node({ centerX: 0, width: GLADE.width }, ...petSheet(GLADE.width, say('属性', '屬性', 'Attributes'))),
  mainButton({ var: 'btn_upgrade', centerX: 0, y: 768 }),
  button({ var: 'btn_detail', x: 502, y: 776 }, { color: 'blue', size: 'medium', label: '' }),
)
