import { dialogCloseButton, dialogGround, node, picture, text, well } from '../../kit/scene'

/** Code fits its height to the texts. */
export default node(
  { width: 560, height: 360 },
  dialogGround(),
  picture('', { var: 'skill_icon', x: 50, y: 56, width: 100, height: 100 }),
  text.large('', { var: 'lab_title', x: 170, y: 60, width: 340, height: 48, size: 32, align: 'left' }),
  text.note('', { var: 'lab_level', x: 170, y: 110, width: 340, height: 40, size: 24, align: 'left' }),
  well(
    { var: 'img_desc_bg', x: 36, y: 176, width: 488, height: 140 },
    text.body('', { var: 'lab_desc', x: 22, y: 20, width: 444, align: 'left', wrap: true, leading: 8 }),
    text.body('', { var: 'lab_condition', x: 22, width: 444, size: 22, color: '#a8480a', align: 'left' }),
  ),
  dialogCloseButton({ var: 'btn_close', right: -11, top: -9 }),
)
