import { RuneWord } from '../../../src/declarations/features/pet_exploration'
import { runeHead, runeSheet } from '../../kit/exploration'
import { type ButtonLook, button, node, smallButton, type Text } from '../../kit/scene'
import words from '../../pets/exploration-words'

const WIDTH = 470
const action = (name: string, label: Text, color: ButtonLook['color'], place: number) =>
  button(
    { var: name, x: 20 + 226 * (place % 2), y: 8 + 74 * Math.floor(place / 2), width: 204 },
    { size: 'medium', color, label },
  )

export default node(
  { width: WIDTH, height: 731 },
  runeHead(
    WIDTH,
    46,
    smallButton({ var: 'btn_skill_info', x: 126, y: 60, width: 150 }, words[RuneWord.AllSkills], 'wood'),
  ),
  runeSheet({ var: 'box_sheet', y: 140, width: WIDTH }, 118),
  node(
    { var: 'box_btn', y: 580, width: WIDTH, height: 150 },
    action('btn_compose', words[RuneWord.Compose], 'blue', 0),
    action('btn_recast', words[RuneWord.Recast], 'gold', 1),
    action('btn_take_off', words[RuneWord.TakeOff], 'red', 2),
    action('btn_replace', words[RuneWord.Replace], 'green', 3),
  ),
)
