import { JsonConfigManager } from '../../core/JsonConfigManager'
import { assign, Button, InputField, Label, type SceneView, type UiNode } from '../../engine'

/** Place, size and font size of a component in one language. */
interface LabelFix {
  x: number
  y: number
  w: number
  h: number
  s: number
}

interface PlacementTable {
  scene_list: {
    scene_name: string
    node_list: { node_name: string; position?: [number, number]; size?: [number, number] }[]
  }[]
}

/** Carries the name by which the fixes know it, for texts that are set later. */
type Fixed = UiNode & { label_adapter_name?: string }
type NamedView = SceneView & { scene_name?: string }

function GetMember(view: SceneView, name: string): UiNode | null {
  const member = (view as unknown as Record<string, unknown>)[name]
  return member && typeof member === 'object' ? (member as UiNode) : view.find(name)
}

function GetFixes(view: NamedView | null): Record<string, LabelFix> | undefined {
  if (!view?.scene_name) return undefined
  const table = JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_label_adapter')
  return (table as Record<string, Record<string, LabelFix>> | undefined)?.[view.scene_name]
}

function Apply(comp: UiNode, { x, y, w, h, s }: LabelFix): void {
  assign(comp, { x, y, width: w, height: h })
  if (comp instanceof Button) comp.labelSize = s
  else if (comp instanceof Label || comp instanceof InputField) comp.size = s
}

/** Fixes the labels of a view whose texts are longer in the player's language. */
export function HandleLabelAdapter(view: SceneView): void {
  for (const [name, fix] of Object.entries(GetFixes(view) ?? {})) {
    const comp: Fixed | null = GetMember(view, name)
    if (!comp) continue
    comp.label_adapter_name = name
    Apply(comp, fix)
  }
}

export function HandleLabelAdapterBYComp(comp: Fixed | null): void {
  const fix = comp && GetFixes(comp.view)?.[comp.label_adapter_name ?? '']
  if (fix) Apply(comp, fix)
}

/** Moves and sizes members as a table says, without a change of the scene. */
export function AdjustNodes(view: SceneView, scene_name: string, json_name: string): void {
  const table = JsonConfigManager.GetInstance().GetJson(json_name) as PlacementTable | undefined
  for (const scene of table?.scene_list ?? []) {
    if (scene.scene_name !== scene_name) continue
    for (const { node_name, position, size } of scene.node_list) {
      const node = GetMember(view, node_name)
      if (!node) continue
      // First: a node that is held by its edges moves with its size.
      if (size) [node.width, node.height] = size
      if (position) node.moveTo(...position)
    }
  }
}
