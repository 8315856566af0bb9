import { say } from '../kit/recipe'

/** Item popups. */
export default {
  40008: say('{p0}秒后自动关闭', '{p0}秒後自動關閉', 'Closes in {p0} s'),
}
