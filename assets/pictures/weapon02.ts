/*
 * Centres a fluent icon fitted to 90 on a 96 by 96 picture for each thrown thing.
 */
import { drawing, fitted, fluent } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

const flying = (name: string) => drawing(96, 96, fitted(fluent(name, { size: 90 }), 90, 48, 48))

/** What fighters throw. */
export default {
  'weapon02/rock.png': flying('rock'),
  'weapon02/bubble.png': flying('bubbles'),
} satisfies Pictures
