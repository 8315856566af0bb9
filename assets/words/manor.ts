/*
 * The prompt to tap on, in the three languages.
 */
import { say } from '../kit/recipe'

export default {
  40044: say('点击继续', '點擊繼續', 'Tap to continue'),
}
