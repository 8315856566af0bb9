/*
 * {p0} names what is short, {p1} says by how much.
 */
import { say } from '../kit/recipe'

export default {
  91201: say('{p0}不足，还差{p1}', '{p0}不足，還差{p1}', 'Not enough {p0}: you need {p1} more'),
}
