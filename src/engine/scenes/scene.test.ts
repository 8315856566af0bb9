/*
 * Builds views from scene files that a stubbed `fetch` serves, and checks the resulting members,
 * the failures and the ways to stop a build; the last two tests cover the checker alone. The
 * loader is shared by the tests, and the third expects the file that the first one loaded, so
 * their order matters.
 */
import '../test-setup'
import { expect, test, vi } from 'vitest'
import { DialogView } from '../nodes/dialog-layer'
import '../lists/list'
import type { Cell, List } from '../lists/list'
import { loader } from '../loader'
import type { UiNode } from '../nodes/node'
import { SceneView } from './scene'
import { checkScene } from './scene-check'
import type { SceneNode } from './scene-format'

/**
 * The broken file is valid JSON; it fails only when a node of its unknown type is to be made.
 */
const files: Record<string, unknown> = {
  'UI/Bag.json': {
    type: 'node',
    width: 400,
    height: 300,
    children: [
      {
        type: 'node',
        var: 'box_all',
        left: 10,
        right: 10,
        height: 100,
        children: [{ type: 'node', name: 'inner', var: 'wid', width: 20, right: 0, hitRect: [1, 2, 3, 4] }],
      },
      {
        type: 'list',
        var: 'list_items',
        columns: 1,
        rows: 2,
        elastic: true,
        cell: { type: 'node', var: 'x', height: 9, children: [{ type: 'node', var: 'mark' }] },
      },
    ],
  } satisfies SceneNode,
  'UI/Broken.json': { type: 'node', children: [{ type: 'nonsense' }] },
}
vi.stubGlobal('fetch', async (url: string) =>
  url in files ? Response.json(files[url]) : new Response('', { status: 404 }),
)

/**
 * `declare` gives types only; the members themselves are set while the scene is built.
 */
class BagView extends SceneView {
  declare box_all: UiNode
  declare wid: UiNode
  declare list_items: List<Cell & { mark: UiNode }>
}

/**
 * Listens before it builds, since a file already held sends its event during `build`.
 */
function build(view: SceneView, scene: string): Promise<string> {
  return new Promise(done => {
    for (const type of ['built', 'failed'] as const) view.once(type, view, () => done(type))
    view.build(scene)
  })
}

test('a scene file becomes nodes and members; its root is the solid view', async () => {
  const view = new BagView()
  expect(await build(view, 'UI/Bag')).toBe('built')
  // 400 less 10 on either side gives 380; the inner node, 20 wide at the right edge, starts at
  // 360. Its `name` wins over its `var`, which is set first.
  expect([view.width, view.touch, view.box_all.width, view.wid.x, view.wid.name]).toEqual([
    400,
    'solid',
    380,
    360,
    'inner',
  ])
  expect(view.wid.hitRect).toEqual({ x: 1, y: 2, width: 3, height: 4 })
  view.list_items.items = [1]
  // Two rows of 9 make 18, though there is one item. The view's x stays 0 although the cell's root
  // has the `var` "x".
  expect([view.list_items.height, view.list_items.scroller.elastic, view.x]).toEqual([18, true, 0])
  const cell = view.list_items.cellAt(0)!
  expect([cell.view, cell.mark, 'mark' in view]).toEqual([view, cell.children[0], false])
})

test('a missing or broken file fails; the error of a broken one reaches the page', async () => {
  const errors: unknown[] = []
  // Runs microtasks at once and collects what they throw, so that the error can be compared here
  // instead of ending the test run.
  const report = vi.spyOn(globalThis, 'queueMicrotask').mockImplementation(fn => {
    try {
      fn()
    } catch (error) {
      errors.push(error)
    }
  })
  expect(await build(new SceneView(), 'UI/Missing')).toBe('failed')
  expect(errors).toEqual([])
  expect(await build(new SceneView(), 'UI/Broken')).toBe('failed')
  expect(String(errors[0])).toContain('nonsense')
  report.mockRestore()
})

test('a view may end in its own built, and whoever stops listening stops the building', async () => {
  expect(loader.has('UI/Bag.scene')).toBe(true)
  const view = new BagView()
  view.on('built', view, () => view.destroy())
  view.build('UI/Bag')
  expect([view.destroyed, view.children]).toEqual([true, []])

  // With the file dropped, `build` has to wait for it, which leaves time to stop listening.
  loader.drop('UI/Bag.scene')
  const left = new BagView()
  left.on('built', left, () => {})
  left.build('UI/Bag')
  left.off('built')
  // A second view waits for the same file, so the check comes after a load has finished.
  await build(new SceneView(), 'UI/Bag')
  expect(left.children).toEqual([])
})

test('the check of scene files names what the builder can’t use', () => {
  expect(checkScene(files['UI/Bag.json'])).toEqual([])
  const scene = {
    type: 'node',
    children: [
      { type: 'picture', var: 'img_bg', skn: 'a.png' },
      { type: 'label', var: 'img_bg', text: 'a' },
      { type: 'imge', var: 'alpha' },
      { type: 'list', cell: { type: 'node', var: 'img_bg', children: [{ type: 'node', text: '' }] } },
      null,
    ],
  }
  // The list has neither `var` nor name, so its index 3 stands in the path. The "img_bg" in its
  // cell is no duplicate.
  expect(checkScene(scene)).toEqual([
    'scene.img_bg: picture has no "skn"',
    'scene.img_bg: second var "img_bg"',
    'scene.alpha: unknown type "imge"',
    'scene.alpha: var "alpha" is a member of every view',
    'scene.3.cell.0: node has no "text"',
    'scene.4: is no node',
  ])
})

test('no var can overwrite a member of a view', () => {
  const names = new Set<string>()
  // Climbs from the instance through its prototypes, to gather fields as well as methods and
  // accessors.
  for (let owner: object = new DialogView(); owner !== Object.prototype; owner = Object.getPrototypeOf(owner)) {
    for (const name of Object.getOwnPropertyNames(owner)) names.add(name)
  }
  // Each name is tried on a child, because a root's `var` isn't checked. Names left over belong in
  // the checker's list of taken ones.
  const free = [...names].filter(name => !checkScene({ type: 'node', children: [{ type: 'node', var: name }] }).length)
  expect(free).toEqual([])
})
