import { node, picture, well } from '../../kit/scene'

const cell = well(
  { width: 112, height: 112 },
  picture('', { name: 'icon', x: 2, y: 2, width: 108, height: 108 }),
  picture('manor/pull_up.png', { name: 'arrow', x: 80, y: 4 }),
)

/** Three whole pictures below the button that its tail points to. */
export default node({ width: 384, height: 156 }, picture('manor_farm/preview.png', { y: 156, scaleY: -1 }), {
  type: 'list',
  var: 'content_list',
  x: 16,
  y: 30,
  width: 352,
  height: 112,
  rows: 1,
  direction: 'x',
  spaceX: 8,
  sliced: true,
  cell,
})
