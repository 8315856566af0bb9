/*
 * Covers the node tree: mapping of points, order of children, destruction, and what reaches the
 * PixiJS containers. The first tests ask only the nodes, while the last three look at the
 * containers behind them, since culling and caching change the drawing and not the tree. No test
 * needs a stage; the clock is stepped only to show that a destroyed node's timers and tweens are
 * over.
 */
import { assign } from '../base'
import '../test-setup'
import { type Container, updateRenderGroupTransforms } from 'pixi.js'
import { expect, test, vi } from 'vitest'
import { clock } from '../clock'
import { tween } from '../tween'
import { UiNode } from './node'

const viewOf = (node: UiNode) => (node as unknown as { view2d: Container }).view2d

test('points pass through turned, skewed and hidden parents', () => {
  const parent = new UiNode()
  const board = new UiNode()
  const other = new UiNode().moveTo(7, 7)
  parent.add(board).add(other)
  parent.visible = false
  // A square turned and skewed into a diamond that is twice as wide as high.
  board.rotation = 26.5
  board.skewX = -37
  const right = board.toNode(100, 0, parent)
  const down = board.toNode(0, 100, parent)
  // One side runs along the rotation, and the tangent of 26.5° is about 0.499, within the
  // tolerance of two digits.
  expect(right.y / right.x).toBeCloseTo(0.5, 2)
  expect(down.y / down.x).toBeCloseTo(-0.5, 2)

  const there = board.toNode(30, 40, other)
  // The way goes up from one node and down into the other by their matrices alone, so the hidden
  // parent between them doesn't matter.
  const back = other.toNode(there.x, there.y, board)
  expect(back.x).toBeCloseTo(30)
  expect(back.y).toBeCloseTo(40)
})

test('children stand by depth, then by when they were added or by their index among equals', () => {
  const parent = new UiNode()
  // Without an index the node goes behind its equals in depth; an index counts from the first of
  // these equals, not from the first child.
  const make = (name: string, depth = 0, index?: number) => {
    const node = assign(new UiNode(), { name, depth })
    parent.add(node, index)
    return node
  }
  const order = () => parent.children.map(child => child.name).join('')
  const a = make('a')
  make('b')
  make('T', 5)
  make('U', 5, 0)
  make('c', 0, 1)
  make('-', -1)
  expect(order()).toBe('-acbUT')
  // Already a child, it only moves: to the end of depth 0, still below U and T at 5.
  parent.add(a)
  expect(order()).toBe('-cbaUT')
  a.depth = 9
  expect(order()).toBe('-cbUTa')
})

test('destroy calls the destroy of each child, and one that was replaced leaves its node alive and detached', () => {
  const parent = new UiNode()
  const pooled = new UiNode()
  const plain = new UiNode()
  const bus = new UiNode()
  const heard = vi.fn()
  // Stands for a pool's own `destroy`, which keeps the node alive; the parent must then detach it
  // itself.
  pooled.destroy = vi.fn()
  parent.add(pooled).add(plain.drawRect(0, 0, 1, 1, '#ffffff'))
  bus.on('done', plain, heard).on('done', pooled, heard)
  clock.loop(1, plain, heard)
  tween(plain, { x: 10 }, 10, { done: heard })
  parent.destroy()
  expect(pooled.destroy).toHaveBeenCalledOnce()
  expect([pooled.destroyed, pooled.parent, plain.destroyed]).toEqual([false, null, true])

  clock.step(20)
  expect(heard).not.toHaveBeenCalled()
  bus.emit('done')
  // Both nodes listened, but the listener of `plain` ended with it, so the one call comes from
  // `pooled`.
  expect(heard).toHaveBeenCalledOnce()
  // Setters and methods of a destroyed node must do nothing rather than throw, and `add` must not
  // take in a living child.
  assign(plain, { width: 5, gray: true })
  plain.add(pooled).moveTo(1, 1).drawRect(0, 0, 1, 1, '#ffffff').visible = false
  expect([plain.width, pooled.parent]).toEqual([0, null])
})

test('a culled node leaves the drawing, and comes back to its place in the order', () => {
  const parent = new UiNode()
  const nodes = [new UiNode(), new UiNode(), new UiNode()]
  const drawn = () => viewOf(parent).children.map(view => nodes.findIndex(node => viewOf(node) === view))
  nodes[0]!.culled = nodes[1]!.culled = true
  for (const node of nodes) parent.add(node)
  expect(drawn()).toEqual([2])
  // The place counts only drawn siblings: node 0 is still culled, so node 1 goes to 0, before node
  // 2.
  nodes[1]!.culled = false
  expect(drawn()).toEqual([1, 2])
  // The right side is assigned first: the node is drawn for a moment, then hidden, and must be
  // gone again.
  nodes[0]!.visible = nodes[0]!.culled = false
  expect(drawn()).toEqual([1, 2])
})

test('a hidden branch that stops being cached keeps no tie to its group, which serves others next', () => {
  const [node, child] = [new UiNode(), new UiNode()]
  node.add(child).cached = true
  node.cached = false
  // Nothing is rendered here, so the setter itself has to clear the link of the child.
  expect(viewOf(child).parentRenderGroup).toBe(null)
})

test('the alpha from above counts once, whether a branch is cached or not', () => {
  const [root, faded, node, child] = [new UiNode(), new UiNode(), new UiNode(), new UiNode()]
  // `add` returns the parent, so the innermost call builds the lowest pair and root ends up on
  // top.
  root.add(faded.add(node.add(child))).cached = true
  faded.alpha = 0.5
  for (const cached of [false, true, false]) {
    node.cached = cached
    updateRenderGroupTransforms(viewOf(root).renderGroup, true)
    // Uncached, the 0.5 is in the child's `groupAlpha`; cached, it is in the group's `worldAlpha`.
    // Counted in both, the product would be 0.25.
    expect(viewOf(child).groupAlpha * viewOf(child).parentRenderGroup.worldAlpha).toBe(0.5)
  }
})
