/*
 * Compares a parsed scene file with tables of the property names that each node type may carry,
 * and returns the faults as lines of text. One recursive walk goes from the root down through
 * children and list cells, and adds to a single list of faults, so the faults stand in the order
 * of the file. Besides names it checks types, the shape of `children` and the uniqueness of each
 * `var`; whether a width is a number, for instance, goes unchecked.
 */
import type { SceneNode } from './scene-format'

const common =
  'type var name x y width height scaleX scaleY rotation skewX skewY pivotX pivotY anchorX anchorY alpha visible ' +
  'depth left right top bottom centerX centerY touch hitRect gray clip cached children'
const text = 'text font size color bold italic stroke strokeColor shadow align valign wrap leading overflow'
const picture = 'skin slice'

/**
 * The record type demands an entry for each node type of the format, but the names inside are
 * plain strings: a property added to the format must be added here by hand, or files that use it
 * are reported.
 */
const own: Record<SceneNode['type'], string> = {
  node: '',
  box: '',
  hbox: 'space align',
  vbox: 'space align',
  picture,
  progress: `${picture} barSkin barSlice inset value`,
  label: text,
  richText: 'markup leading lineHeight align valign wrap bold',
  input: `${text} prompt promptColor maxChars allow multiline masked`,
  button: `${picture} label labelSize labelColor labelStroke labelStrokeColor labelBold disabled`,
  panel: 'direction elastic',
  list: 'direction elastic columns rows spaceX spaceY cell selectable sliced',
}
/**
 * A map finds nothing for a type such as "constructor", where a plain object would find an
 * inherited member.
 */
const properties = new Map(Object.entries(own).map(([type, names]) => [type, new Set(`${common} ${names}`.split(' '))]))

/** Members that every view or cell has already: a `var` of the same name would overwrite them. */
const taken = new Set(
  (
    'constructor name parent children view x y width height scaleX scaleY rotation skewX skewY pivotX pivotY anchorX ' +
    'anchorY alpha visible depth left right top bottom centerX centerY displayWidth displayHeight touch hitRect gray ' +
    'colors clip cached culled onStage shown destroyed moveTo scaleTo naturalSize add child find contains removeSelf destroy ' +
    'toStage toLocal toNode stageScale hit startDrag stopDrag fadeEdges drawRect drawScaled on once off offOwner ' +
    'hears emit build openEffect closeEffect dragArea onClosed ' +
    'listeners heard view2d pressed matrix stale fixedWidth fixedHeight edges look lookMatrix rects pointerTypes ' +
    'takesHits takers building fill onDestroy onLook listen onHears reshaped ownRect clipRect insertChild drawChild ' +
    'refreshTaking countTakers refreshLook naturalWidth naturalHeight onSize onChildren onChildMoved measure moved ' +
    'holdEdges endLayout setEdge placeDrawing endListeners remove isHeardBy ' +
    'item index picked'
  ).split(' '),
)
/**
 * Names with a leading underscore are all refused, so the list above needn't hold them.
 */
const isTaken = (name: string) => name.startsWith('_') || taken.has(name)

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Names what is wrong with a scene file, one line each. */
export function checkScene(data: unknown): string[] {
  const faults: string[] = []

  /** The `vars` are those met so far in the view or in the list's cell that the node is a part of, null at its root. */
  function check(node: unknown, place: string, vars: Set<string> | null): void {
    if (!isRecord(node)) {
      faults.push(`${place}: is no node`)
      return
    }
    // An unknown type skips only the check of names; its `var` and children are still looked at.
    const known = properties.get(String(node.type))
    if (known) {
      for (const name of Object.keys(node)) if (!known.has(name)) faults.push(`${place}: ${node.type} has no "${name}"`)
    } else faults.push(`${place}: unknown type "${node.type}"`)

    // The root's own `var` is let through, as the builder makes no member of it.
    if (vars && typeof node.var === 'string') {
      if (vars.has(node.var)) faults.push(`${place}: second var "${node.var}"`)
      if (isTaken(node.var)) faults.push(`${place}: var "${node.var}" is a member of every view`)
      vars.add(node.var)
    }
    if (Array.isArray(node.children)) {
      // Siblings and deeper nodes share one set, so a repeated `var` is found across branches too.
      const below = vars ?? new Set()
      for (const [index, child] of node.children.entries()) check(child, `${place}.${nameOf(child, index)}`, below)
    } else if (node.children !== undefined) faults.push(`${place}: children are no list`)
    // The null starts a new scope: a cell may repeat a `var` of its view, because its members
    // belong to the cell.
    if (node.cell !== undefined) check(node.cell, `${place}.cell`, null)
  }

  check(data, 'scene', null)
  return faults
}

/** The name that its author knows a node by, or its place among its siblings. */
const nameOf = (node: unknown, index: number) => String((isRecord(node) && (node.var ?? node.name)) || index)
