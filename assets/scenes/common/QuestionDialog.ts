import { dialog, text, well } from '../../kit/scene'

/** A help text that the player drags when it is long. */
export default dialog(
  { width: 620, height: 760 },
  { names: ['lbl_title', 'close_btn'] },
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
)
