import { say } from '../kit/recipe'

/** The end of a fight. */
export default {
  40014: say('这样可以变得更强', '這樣可以變得更強', 'Ways to grow stronger'),
}
