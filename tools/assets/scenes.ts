import { join } from 'node:path'
import { checkScene } from '../../src/engine/scenes/scene-check'
import type { SceneNode } from '../../src/engine/scenes/scene-format'
import { inLanguage } from './evaluate'
import { writeIfChanged } from './store'
import type { Loaded, Workshop } from './workshop'

const classes: Record<SceneNode['type'], string> = {
  node: 'UiNode',
  box: 'Box',
  hbox: 'HBox',
  vbox: 'VBox',
  picture: 'Picture',
  progress: 'Progress',
  label: 'Label',
  richText: 'RichText',
  input: 'InputField',
  button: 'Button',
  panel: 'Panel',
  list: 'List',
}

/** Writes the scenes and the types of their members, and returns the files that each scene needs. */
export async function makeScenes(
  shop: Workshop,
  all: Loaded<'scenes'>,
  pictures: Set<string>,
): Promise<Record<string, string[]>> {
  const scenes = new Map<string, SceneNode>()
  const needs: Record<string, string[]> = {}
  for (const { source, data } of all) {
    const name = source.name.split('/').pop()!
    if (scenes.has(name)) {
      shop.faults.push(`${source.file}: there is another scene "${name}"`)
      continue
    }
    const scene: SceneNode = JSON.parse(inLanguage(data, 'zh'))
    const skins = skinsOf(scene)
    for (const fault of checkScene(scene)) shop.faults.push(`${source.file}: ${fault}`)
    for (const skin of skins) if (!pictures.has(skin)) shop.faults.push(`${source.file}: no picture "${skin}"`)
    scenes.set(name, scene)
    needs[name] = neededFiles(skins)
    await shop.placeText(`UI/${name}.json`, data)
  }
  await writeIfChanged(join(shop.root, 'generated/scenes.ts'), sceneTypes(scenes))
  return needs
}

/** The nodes that become members. */
function* nodesOf(node: SceneNode): Generator<SceneNode> {
  yield node
  for (const child of node.children ?? []) yield* nodesOf(child)
}

/** All nodes of a scene, those of list cells included. */
function* everyNode(scene: SceneNode): Generator<SceneNode> {
  for (const node of nodesOf(scene)) {
    yield node
    if (node.type === 'list' && node.cell) yield* everyNode(node.cell)
  }
}

function skinsOf(scene: SceneNode): Set<string> {
  const skins = new Set<string>()
  for (const node of everyNode(scene)) {
    if ('skin' in node && node.skin) skins.add(node.skin)
    if ('barSkin' in node && node.barSkin) skins.add(node.barSkin)
  }
  return skins
}

/** What a screen needs before it opens: atlases by name, and icon files by path. */
function neededFiles(skins: Iterable<string>): string[] {
  const needed = new Set<string>()
  for (const skin of skins) {
    const folders = skin.split('/')
    if (folders.length === 2) needed.add(folders[0]!)
    else if (skin.includes('res/icon')) needed.add(skin)
  }
  return [...needed].sort()
}

/** The members that views and the cells of their lists get from the scenes, so that a wrong name doesn't compile. */
function sceneTypes(scenes: Map<string, SceneNode>): string {
  const used = new Set<string>()
  const types: string[] = []
  const use = (name: string) => {
    used.add(name)
    return name
  }

  /** A node's type with that of its named parts, or of its children where it holds several alike. */
  function withParts(node: SceneNode, type: string): string {
    const children = node.children ?? []
    const kinds = children.map(child => withParts(child, use(classes[child.type])))
    const parts = children.flatMap(({ name }, i) => (name ? [`${keyOf(name)}: ${kinds[i]}`] : []))
    if (parts.length) return `${use('With')}<{ ${parts.join('; ')} }, ${type}>`
    const [kind, ...others] = kinds
    const isHolder = /node|box/.test(node.type) && !children.some(child => child.var)
    const areAlike = kind !== 'UiNode' && others.length > 0 && others.every(other => other === kind)
    return isHolder && areAlike ? `${use('Rows')}<${kind}, ${type}>` : type
  }

  function membersOf(root: SceneNode, owner: string): string {
    const named = [...nodesOf(root)].filter(node => node !== root && node.var && classes[node.type])
    const members = named.map(node => [node.var!, typeOf(node, owner)] as const)
    const lines = members.map(([name, type]) => `${keyOf(name)}: ${type}`)
    return [...lines, ...patternsOf(members)].map(line => `  ${line}\n`).join('')
  }

  /** A list whose cells have members gets a type for them: that of `list_items` in BagView is BagViewListItemsCell. */
  function typeOf(node: SceneNode, owner: string): string {
    const type = use(classes[node.type])
    const part = owner + pascalCase(node.var!)
    if (node.type !== 'list' || !node.cell) return withParts(node, type)
    const members = membersOf(node.cell, part)
    const cell = withParts(node.cell, `${use('Cell')}<Item>`)
    if (!members && !cell.startsWith('With')) return type
    types.push(`export interface ${part}Cell<Item = unknown> extends ${cell} {\n${members}}\n`)
    return `${type}<${part}Cell>`
  }

  for (const [name, scene] of scenes) types.push(`export interface ${name}Scene {\n${membersOf(scene, name)}}\n`)
  const imports = used.size ? `import type { ${[...used].sort().join(', ')} } from '../src/engine'\n\n` : ''
  return `// Written by the asset builder.\n${imports}${types.join('\n')}`
}

/** Members that differ by their numbers alone may be named with any number. */
function patternsOf(members: (readonly [name: string, type: string])[]): string[] {
  const types = new Map<string, string[]>()
  for (const [name, type] of members) {
    const pattern = name.replace(/\d+/g, `\${number}`)
    types.set(pattern, [...(types.get(pattern) ?? []), type])
  }
  const counted = [...types].filter(([, alike]) => alike.length > 1)
  return counted.map(([pattern, alike]) => `[name: \`${pattern}\`]: ${[...new Set(alike)].join(' | ')}`)
}

const keyOf = (name: string) => (/^[\w$]+$/.test(name) ? name : JSON.stringify(name))
const pascalCase = (name: string) => name.replace(/(?:^|\W|_)+(\w?)/g, (_, letter) => letter.toUpperCase())
