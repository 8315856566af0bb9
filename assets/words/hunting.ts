/*
 * The message about the paddock's new level, given as {p0}.
 */
import { say } from '../kit/recipe'

export default {
  2003: say('兽园已升到{p0}级', '獸園已升到{p0}級', 'Your paddock has reached level {p0}'),
}
