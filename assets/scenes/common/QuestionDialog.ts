import { dialogCloseButton, ground, node, picture, text, well } from '../../kit/scene'

/** A help text that the player drags when it is long. */
export default node(
  { width: 620, height: 760 },
  { ...ground('common_bg2/bg.png', '178,128,193,127'), touch: 'solid' },
  well(
    { left: 30, right: 30, top: 98, bottom: 40 },
    text.body('', {
      var: 'lbl_desc',
      left: 22,
      right: 22,
      top: 20,
      bottom: 20,
      align: 'left',
      leading: 10,
      wrap: true,
      overflow: 'scroll',
    }),
  ),
  picture('common_bg2/title_bg.png', { var: 'title_bg', y: 26, centerX: 0 }),
  text.title('', { var: 'lbl_title', y: 26, width: 240, height: 58, centerX: 0 }),
  dialogCloseButton({ var: 'close_btn', right: -11, top: -9 }),
)
