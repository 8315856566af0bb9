import { say } from '../kit/recipe'

export default {
  0: say('金币不足', '金幣不足', 'Not enough coins'),
}
