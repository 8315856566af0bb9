import { RuneWord } from '../../../src/declarations/features/pet_exploration'
import { runeHead, runeSheet } from '../../kit/exploration'
import { mainButton, node, smallButton, type Text } from '../../kit/scene'
import words from '../../pets/exploration-words'

const WIDTH = 470
const action = (name: string, label: Text, place: number) =>
  smallButton({ var: name, x: 5 + 158 * place, y: 92, width: 144 }, label, 'wood')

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
    mainButton({ var: 'btn_recast', x: 95, width: 280 }, words[RuneWord.Recast]),
    action('btn_replace', words[RuneWord.Replace], 0),
    action('btn_compose', words[RuneWord.Compose], 1),
    action('btn_take_off', words[RuneWord.TakeOff], 2),
  ),
)
