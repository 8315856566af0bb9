import { loader, SceneView } from '../../src/engine'
import { clock } from '../../src/engine/clock'
import type { SceneNode } from '../../src/engine/scenes/scene-format'
import { stage } from '../../src/engine/stage'
import { FRAME_MS, within } from './frames'
import { heapInUse, watchTextures } from './memory'

const cards = 40
const openings = 15
const rounds = 100

/** Holds data as a file of the loader; the name behind "#" tells its kind. */
async function hold(data: Blob, name: string): Promise<string> {
  const path = `${URL.createObjectURL(data)}#${name}`
  const ok = await new Promise<boolean>(done => loader.load(path, { done }))
  if (!ok) throw new Error(`Could not hold ${name}`)
  return path
}

async function drawPicture(color: string): Promise<Blob> {
  const canvas = new OffscreenCanvas(96, 96)
  const context = canvas.getContext('2d')!
  context.fillStyle = color
  context.roundRect(0, 0, 96, 96, 20)
  context.fill()
  return canvas.convertToBlob()
}

/** A screen of 200 nodes: cards of a frame, an icon, two texts and a button. */
async function holdScene(): Promise<string> {
  const [card, icon, button] = await Promise.all(
    ['#fff3d9', '#2f93ee', '#ffc93e'].map(async color => hold(await drawPicture(color), 'picture.png')),
  )
  const slice = '20,20,20,20'
  const children = Array.from({ length: cards }, (_, index): SceneNode => {
    const text = { type: 'label', x: 8, color: '#745246' } as const
    return {
      type: 'picture',
      skin: card,
      slice,
      x: (index % 5) * 148,
      y: Math.floor(index / 5) * 160,
      width: 140,
      height: 152,
      children: [
        { type: 'picture', skin: icon, centerX: 0, y: 8, scaleX: 0.5, scaleY: 0.5 },
        { ...text, y: 60, size: 22, text: `第${index + 1}件` },
        { ...text, y: 86, size: 18, text: `攻击 +${index * 7}` },
        { type: 'button', skin: button, slice, left: 8, right: 8, bottom: 6, height: 36 },
      ],
    }
  })
  const scene: SceneNode = { type: 'node', width: 750, height: 1334, children }
  const path = await hold(new Blob([JSON.stringify(scene)]), 'screen.scene')
  return path.slice(0, -'.scene'.length)
}

function openScreen(scene: string): SceneView {
  const view = new SceneView()
  stage.add(view)
  view.build(scene)
  clock.step(FRAME_MS)
  return view
}

function closeScreen(view: SceneView): void {
  view.destroy()
  clock.step(FRAME_MS)
}

/**
 * For a screen of 200 nodes whose files are held: the milliseconds from opening to the end of its first frame, and what
 * a hundred rounds of opening and closing leave behind, in megabytes of heap and in textures.
 */
export async function measureScreens(): Promise<{ opening: number; heapGrowth: number; texturesGrowth: number }> {
  const scene = await holdScene()
  const times: number[] = []
  for (let round = 0; round < openings; round++) {
    const start = performance.now()
    const view = openScreen(scene)
    times.push(performance.now() - start)
    closeScreen(view)
  }
  const textures = watchTextures()
  const heap = await heapInUse()
  for (let round = 0; round < rounds; round++) closeScreen(openScreen(scene))
  return {
    opening: within(times, 0.5),
    heapGrowth: (await heapInUse()) - heap,
    texturesGrowth: textures(),
  }
}
