import { ExploreWord } from '../../../src/declarations/features/pet_exploration'
import { CAMP, incomeCard } from '../../kit/exploration'
import { plate, richLine } from '../../kit/pets'
import { button, mainButton, node, picture, text } from '../../kit/scene'
import words from '../../pets/exploration-words'

const { width } = CAMP

export default node(
  { width, height: 700 },
  picture('res/icon/fight_pet/camp.png', { y: 4 }),
  node({ var: 'box_chest', x: width / 2, y: 176, scaleX: 0.6, scaleY: 0.6 }),
  incomeCard({ y: 204, width }),
  { type: 'richText', var: 'rlb_tips', x: 8, y: 442, width: width - 16, align: 'center', leading: 4 },
  button(
    { var: 'lb_active', centerX: 0, y: 508, width: 290 },
    { color: 'blue', size: 'small', label: words[ExploreWord.GetCard] },
  ),
  richLine({ var: 'rlb_times', x: 60, y: 570, width: 230 }),
  plate(
    { var: 'free_bg', x: 320, y: 564, width: 176, height: 40 },
    text.gain(words[ExploreWord.Free], { width: 176, height: 38, size: 22 }),
  ),
  node({ var: 'box_cost', x: 320, y: 562, width: 176, height: 44 }),
  mainButton({ var: 'btn_get', centerX: 0, y: 616 }),
)
