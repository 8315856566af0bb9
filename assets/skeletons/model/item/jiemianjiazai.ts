/*
 * The running hero is put together from the role's bones, slots and moves, but with fixed pictures
 * in place of the exchangeable ones. The bone `side` shrinks the figure to 0.42 and mirrors it.
 * Slots that get no picture in `worn` are filtered out at the end.
 */
import { cut, scaled } from '../../../kit/draw/drawing'
import { svgFile } from '../../../kit/draw/svg-file'
import { moves } from '../../../kit/figures/moves'
import { bones, pieces, slots } from '../../../kit/figures/role'
import type { Rig } from '../../../kit/recipe'

/** It shows before any dress is loaded and small, so it wears its clothes for good. */
const scale = 0.42
/**
 * Keyed by slot name; slots that start with `armor` share one file instead.
 */
const files: Record<string, string> = {
  hair: 'role-hair',
  helmet: 'role-hair-front',
  weapon: 'role-weapon',
  shield: 'role-shield',
}

const worn: Rig['pieces'] = {}
for (const { name, piece } of slots) {
  const shape = pieces[piece!]!
  const file = name.startsWith('armor') ? 'role-armor' : files[name]
  // Face and look keep their own drawing under the piece's name, while clothes are stored under
  // the slot's name. The slots below look up both.
  if (name === 'face' || name === 'look') worn[piece!] = shape
  else if (file) {
    const { swap, size, ...rest } = shape
    const [x, y, width, height] = swap!
    // Cuts the slot's area out of the sheet and shrinks it to the size at which it is shown.
    const drawing = scaled(cut(svgFile(file), [x, y, width, height]), scale)
    // Enlarges by 1 / 0.42, about 2.38, to cancel the shrinking of the bone `side`.
    worn[name] = { ...rest, drawing, scaleX: 1 / scale, scaleY: 1 / scale }
  }
}

/** The hero runs along the progress bar, to the right. */
export default {
  bones: [
    { name: 'root' },
    { name: 'side', parent: 'root', scaleX: -scale, scaleY: scale },
    { name: 'all', parent: 'side' },
    { name: 'seat', parent: 'all' },
    ...bones,
  ],
  slots: slots
    .map(slot => ({ ...slot, piece: worn[slot.name] ? slot.name : slot.piece! }))
    .filter(slot => worn[slot.piece]),
  pieces: worn,
  animations: { stat: moves.run! },
} satisfies Rig
