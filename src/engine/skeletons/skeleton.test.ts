import { assign } from '../base'
import '../test-setup'
import { expect, test, vi } from 'vitest'
import { clock } from '../clock'
import { Holder } from '../nodes/holder'
import { UiNode } from '../nodes/node'
import { Figure } from './figure'
import { Pose, Rig } from './pose'
import { Skeleton } from './skeleton'
import { checkSkeleton } from './skeleton-check'
import type { SkeletonFile } from './skeleton-format'

const file: SkeletonFile = {
  sheet: [64, 64],
  bones: [{ name: 'root' }, { name: 'arm', parent: 'root', x: 10 }, { name: 'hand', parent: 'arm', x: 20 }],
  slots: [
    { name: 'palm', bone: 'hand', piece: 'open' },
    { name: 'ring', bone: 'hand' },
  ],
  pieces: { open: { cut: [0, 0, 8, 8] }, fist: { cut: [8, 0, 8, 8] } },
  animations: {
    wave: {
      bones: {
        arm: {
          turn: [
            [0, 0],
            [100, 90],
            [200, 90, 'hold'],
            [300, 0],
          ],
        },
      },
      slots: {
        palm: {
          piece: [
            [150, 'fist'],
            [250, null],
            [290, ''],
          ],
        },
      },
      order: [[200, ['ring', 'palm']]],
      events: [
        [0, 'start'],
        [150, 'grip'],
        [300, 'end'],
      ],
    },
  },
}

function playing(from: SkeletonFile | null) {
  const skeleton = new Skeleton(from)
  const heard: string[] = []
  skeleton.on('event', heard, (name: string) => heard.push(name))
  skeleton.on('stopped', heard, () => heard.push('stopped'))
  return { skeleton, heard }
}

test('an animation played once ends once, after all its events; a loop goes on', () => {
  const { skeleton, heard } = playing(file)
  skeleton.play('wave')
  clock.step(100)
  clock.pause()
  clock.step(1000)
  clock.resume()
  expect(heard).toEqual(['start'])
  for (const ms of [100, 100, 100]) clock.step(ms)
  expect(heard).toEqual(['start', 'grip', 'end', 'stopped'])

  heard.length = 0
  skeleton.play('wave', true, 100, 200)
  for (const ms of [90, 20, 90]) clock.step(ms)
  expect(heard).toEqual(['grip', 'grip'])
  expect(skeleton.playing).toBe(true)
})

test('a missing file or name ends in the next frame; stop, another play and destroy end silently', () => {
  const { skeleton, heard } = playing(null)
  skeleton.play('any')
  expect(heard).toEqual([])
  clock.step(16)
  clock.step(16)
  expect(heard).toEqual(['stopped'])

  const other = playing(file)
  other.skeleton.play('wave')
  clock.step(290)
  other.skeleton.play('nothing', true)
  clock.step(500)
  other.skeleton.play('wave')
  other.skeleton.stop()
  clock.step(500)
  other.skeleton.play('wave')
  other.skeleton.destroy()
  clock.step(500)
  expect(other.heard).toEqual(['start', 'grip'])
})

test('a skeleton whose file comes late goes on with what it was told to play', () => {
  const { skeleton, heard } = playing(null)
  skeleton.play('wave', true)
  clock.step(16)
  skeleton.take(file)
  clock.step(160)
  expect([skeleton.animations, heard]).toEqual([['wave'], ['start', 'grip']])

  const ended = playing(null)
  ended.skeleton.play('wave')
  clock.step(16)
  const show = vi.spyOn(Figure.prototype, 'showAt')
  ended.skeleton.take(file)
  expect(show.mock.lastCall?.[1]).toBe(300)
})

test('a reset skeleton is as good as new for its next user', () => {
  const { skeleton, heard } = playing(file)
  const parent = new UiNode()
  const rider = new UiNode()
  parent.add(skeleton.moveTo(5, 6).scaleTo(2))
  skeleton.add(rider)
  assign(skeleton, { depth: 3, alpha: 0.5, rotation: 90, anchorX: 1 })
  skeleton.play('wave')
  skeleton.reset()
  clock.step(1000)
  const { x, y, scaleX, depth, alpha, rotation, pivotX, visible, playing: plays } = skeleton
  expect([x, y, scaleX, depth, alpha, rotation, pivotX, visible, plays]).toEqual([0, 0, 1, 0, 1, 0, 0, false, false])
  expect([skeleton.parent, skeleton.children.length, rider.destroyed, heard]).toEqual([null, 0, true, []])
})

test('a pose follows its keys, and each bone the one before it', () => {
  const rig = Rig.of(file)
  const pose = new Pose(rig)
  const at = (ms: number) => {
    pose.take(rig.clips.get('wave')!, ms)
    const [x, y] = [...pose.matrices.slice(16, 18)].map(Math.round)
    return [x, y, pose.pieces[0], pose.order[0]]
  }
  expect(at(0)).toEqual([30, 0, '', 0])
  expect(at(100)).toEqual([10, 20, '', 0])
  expect(at(299)).toEqual([10, 20, '', 1])
  expect(at(260)).toEqual([10, 20, null, 1])
  expect(at(300)).toEqual([30, 0, '', 1])
})

test('the check names every fault and accepts a sound file', () => {
  expect(checkSkeleton(file)).toEqual([])
  const { wave } = file.animations
  const broken = {
    ...file,
    bones: [{ name: 'root', parent: 'hips' }, ...file.bones.slice(1), { name: 'arm', size: 3 }],
    slots: [{ name: 'palm', bone: 'foot', piece: 'claw' }],
    skins: { girl: { hat: 'open' } },
    animations: {
      wave: { ...wave, bones: { leg: { turn: [[0, 0, 'quick'], [50]], jump: [] } }, order: [], slots: {} },
    },
  }
  expect(checkSkeleton(broken)).toEqual([
    'bone "root": no bone before it "hips"',
    'bone "arm": unknown "size"',
    'bone "arm": needs a name of its own',
    'slot "palm": no bone "foot"',
    'slot "palm": no piece "claw"',
    'skin "girl": no slot "hat"',
    'animation "wave": no bone "leg"',
    'animation "wave", leg.turn at 0: unknown ease "quick"',
    'animation "wave", leg.turn at 50: has wrong values',
    'animation "wave", leg.jump: is no track',
  ])
  for (const damage of [null, [], 'text', { bones: 1, slots: [2], animations: { a: null } }]) {
    expect(checkSkeleton(damage).length).toBeGreaterThan(0)
  }
})

test('a holder keeps only the node of its latest key', () => {
  const holder = new Holder()
  const late: ((node: UiNode | null) => void)[] = []
  const make = (done: (node: UiNode | null) => void) => void late.push(done)
  const ready = vi.fn()
  const [old, fresh, orphan] = [new UiNode(), new UiNode(), new UiNode()]

  holder.show('old', make, ready)
  holder.show('new', make, ready)
  late[1]!(fresh)
  late[0]!(old)
  holder.show('new', make, ready)
  expect([holder.node, old.destroyed, late.length, ready.mock.calls.length]).toEqual([fresh, true, 2, 2])

  holder.show('next', make, ready)
  late[2]!(null)
  holder.show('next', make, ready)
  holder.destroy()
  late[3]!(orphan)
  expect([fresh.destroyed, orphan.destroyed, ready.mock.calls.length]).toEqual([true, true, 2])
})
