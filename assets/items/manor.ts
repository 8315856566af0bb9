/*
 * Describes grain and the extra worker of the manor feature, both without subtype or value. Each
 * one's id doubles as its icon, so the two change together.
 */
import { say } from '../kit/recipe'
import { GRAIN, WORKER } from '../manor/goods'
import { type Items, item } from './item'

export default {
  [GRAIN]: item(
    GRAIN,
    1,
    say('粮食', '糧食', 'Grain'),
    say(
      '家园里拉回来的粮食，用来雇佣工人和装点农场。',
      '家園裡拉回來的糧食，用來雇用工人和裝點農場。',
      'Gathered at your hut. It pays for workers and farm decor.',
    ),
  ),
  [WORKER]: item(
    WORKER,
    4,
    say('工人', '工人', 'Worker'),
    say(
      '为你的家园多添一名拉车的工人。',
      '為你的家園多添一名拉車的工人。',
      'One more worker to pull carts for your hut.',
    ),
  ),
} as Items
