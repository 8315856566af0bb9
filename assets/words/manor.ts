import { say } from '../kit/recipe'

export default {
  40044: say('点击空白处继续', '點擊空白處繼續', 'Tap outside to go on'),
}
