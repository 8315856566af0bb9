import { label, node, picture } from '../../kit/scene'

/** Stands over the login's picture. The hero runs on the bar. */
export default node(
  { width: 750, height: 1334 },
  picture('', { var: 'logo', width: 750, height: 330 }),
  node(
    { var: 'wid_pg', x: 55, y: 846, width: 640, height: 290 },
    picture('res/icon/login/progressbg.png', { var: 'desc_bg', x: -2, y: 250, width: 643, height: 30 }, '0,15,0,15'),
    node(
      { var: 'pg_panel', x: 2, y: 254, width: 635, height: 22, clip: true },
      picture('res/icon/login/progress.png', { width: 635, height: 22 }, '0,11,0,11'),
    ),
    label('free', '0%', { var: 'lab_desc', y: 246, width: 640, height: 36 }),
  ),
  label('free', '', { var: 'lab_tip', x: 40, y: 1148, width: 670, height: 64, wrap: true }),
  label('free', '', { var: 'lab_tip2', x: 40, y: 1278, width: 670, height: 36 }),
)
