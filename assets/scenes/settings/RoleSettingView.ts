/*
 * Lays out the player's own page as two cards: portrait, name, title and ID in the upper one, the
 * current server in the lower one.
 */
import { say } from '../../kit/recipe'
import { button, card, ground, node, picture, text, well } from '../../kit/scene'

const [width, margin] = [674, 10]
const inner = width - 2 * margin
const wordsX = 236

/**
 * The portrait lies between its ground and its frame, 12 in from both, so the frame covers its
 * edges; keep that order. The level badge takes no touches, and its words are tied to both sides
 * of `level_bg`, so they follow if it is widened. `role_bg` and `lab_no_title` share one place, so
 * one of them has to give way. `img_bi` has no `x` and stands at 0 until it is placed.
 */
export default node(
  { width, height: 404 },
  card(
    { x: margin, y: 12, width: inner, height: 244 },
    picture('setting/head_ground.png', { x: 20, y: 22, width: 196, height: 196 }),
    picture('', { var: 'head_root', x: 32, y: 34, width: 172, height: 172 }),
    picture('setting/head_frame.png', { x: 20, y: 22, width: 196, height: 196 }),
    picture('setting/camera.png', { var: 'head_sprite', x: 172, y: 8 }),
    node(
      { x: 20, y: 200, width: 196, height: 32, touch: 'none' },
      node(
        { var: 'level_bg', centerX: 0, width: 60, height: 25, scaleX: 1.3, scaleY: 1.3 },
        ground('setting/level.png', '0,12,0,12'),
        text.onDark('', { var: 'lab_level', left: 0, right: 0, height: 24, size: 16 }),
      ),
    ),
    text.large('', { var: 'lab_name', x: wordsX, y: 24, width: 330, height: 56, align: 'left' }),
    { type: 'button', var: 'img_bi', skin: 'setting/pencil.png', y: 26, hitRect: [-4, -4, 60, 60] },
    node({ var: 'role_bg', x: wordsX, y: 88, width: 400, height: 52 }),
    text.note(say('未佩戴称号', '未佩戴稱號', 'No title worn'), { var: 'lab_no_title', x: wordsX, y: 88, height: 52 }),
    well({ x: wordsX, y: 156, width: 264, height: 56 }, text.body('', { var: 'lab_id', width: 264, height: 56 })),
    button({ var: 'btn_copy', x: 514, y: 160 }, { color: 'blue', size: 'small' }),
  ),
  card(
    { x: margin, y: 274, width: inner, height: 112 },
    picture('setting/server.png', { x: 20, y: 16 }),
    text.name('', { var: 'lab_now_server', x: 112, width: 330, height: 110, align: 'left' }),
    button({ var: 'btn_select_server', x: 454, y: 25, width: 180 }, { color: 'blue', size: 'medium' }),
  ),
)
