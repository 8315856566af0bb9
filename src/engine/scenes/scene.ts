import { call } from '../base'
import { Panel, type Scroller } from '../lists/scroll'
import { loader } from '../loader'
import { Box, HBox, VBox } from '../nodes/box'
import { Button } from '../nodes/button'
import { type Rect, UiNode } from '../nodes/node'
import { Picture } from '../nodes/picture'
import { Progress } from '../nodes/progress'
import { InputField } from '../text/input-field'
import { Label } from '../text/label'
import { RichText } from '../text/rich-text'
import type { Numbers4, SceneNode } from './scene-format'

type Make = new () => UiNode

const makers = new Map<string, Make>(
  Object.entries({
    node: UiNode,
    box: Box,
    hbox: HBox,
    vbox: VBox,
    picture: Picture,
    progress: Progress,
    label: Label,
    richText: RichText,
    input: InputField,
    button: Button,
    panel: Panel,
  }),
)

/** Lets scene files use one more type of node. */
export function register(type: string, make: Make): void {
  makers.set(type, make)
}

/** Properties that a file writes in another form than the nodes. */
const setters: Record<string, (node: any, value: any) => void> = {
  type: () => {},
  var: () => {},
  children: () => {},
  hitRect: (node, value) => {
    node.hitRect = rectOf(value)
  },
  clip: (node, value) => {
    node.clip = Array.isArray(value) ? rectOf(value as Numbers4) : value
  },
  elastic: (node, value) => {
    const scrollers: (Scroller | undefined)[] = [node.scroller, node.scrollX, node.scrollY]
    for (const scroller of scrollers) if (scroller) scroller.elastic = value
  },
}

const rectOf = ([x, y, width, height]: Numbers4): Rect => ({ x, y, width, height })

function setProperties(node: any, data: SceneNode): void {
  if (data.var) node.name = data.var
  for (const [name, value] of Object.entries(data)) {
    const set = setters[name]
    if (set) set(node, value)
    else node[name] = value
  }
}

/**
 * Each `var` becomes a member of the owner. Parents are in place before their children, so that edges are reckoned
 * once, from final sizes.
 */
function addChildren(parent: UiNode, data: SceneNode, view: SceneView | null, owner: any): void {
  for (const child of data.children ?? []) {
    const node = makeNode(child, view)
    if (child.var) owner[child.var] = node
    parent.add(node)
    addChildren(node, child, view, owner)
  }
}

function makeNode(data: SceneNode, view: SceneView | null): UiNode {
  const Type = makers.get(data.type)
  if (!Type) throw new Error(`A scene file asks for the unknown type "${data.type}"`)
  const node = new Type()
  node.view = view
  setProperties(node, data)
  return node
}

/** Builds a list's cell. It knows its view, but each `var` below it becomes a member of the cell. */
export function buildCell(data: SceneNode, view: SceneView | null): UiNode {
  const node = makeNode(data, view)
  addChildren(node, data, view, node)
  return node
}

/** A screen or a part of one, built from a scene file. Each `var` of the file becomes a member. */
export class SceneView extends UiNode {
  private building: string | null = null

  constructor() {
    super()
    this.touch = 'solid'
  }

  /** Sends `built`, or `failed` when the file is missing or broken; at once when the file is held. */
  build(scene: string): void {
    const path = `${scene}.scene`
    this.building = path
    loader.load(path, {
      done: ok => {
        if (this.destroyed || this.building !== path) return
        this.building = null
        this.emit(ok && call(this, this.fill, [loader.get(path)]) ? 'built' : 'failed')
      },
    })
  }

  /** Whoever no longer waits for `built` ends the building. */
  override off(...args: Parameters<UiNode['off']>): this {
    super.off(...args)
    if (args[0] === 'built' && !this.hears('built')) this.building = null
    return this
  }

  private fill(data: SceneNode): boolean {
    setProperties(this, data)
    addChildren(this, data, this, this)
    return true
  }
}
