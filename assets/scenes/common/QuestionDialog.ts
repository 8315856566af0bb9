import { dialogCloseButton, dialogGround, dialogTitle, node, text, well } from '../../kit/scene'

/** A help text that the player drags when it is long. */
export default node(
  { width: 620, height: 760 },
  dialogGround(),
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
  ...dialogTitle('', { var: 'lbl_title' }, { var: 'title_bg' }),
  dialogCloseButton({ var: 'close_btn', right: -11, top: -9 }),
)
