import { say } from '../kit/recipe'

export default {
  0: say('还差{p1}{p0}', '還差{p1}{p0}', 'You need {p1} more {p0}'),
}
