import { EventSystem } from '../core/EventSystem'
import { BaseEventType } from '../declarations/events'
import { Handler, loader, stage, type UiNode } from '../engine'
import { registry } from '../registry'
import { UICreater } from './UICreater'

const TIMEOUT = 15_000

const nextFrame = () => new Promise(done => requestAnimationFrame(done))

function* picturesBelow(node: UiNode): Generator<string> {
  if (!node.visible) return
  const { skin } = node as { skin?: string }
  if (skin) yield skin
  for (const child of node.children) yield* picturesBelow(child)
}

async function until(holds: () => boolean, what: () => string): Promise<void> {
  const end = performance.now() + TIMEOUT
  while (!holds()) {
    if (performance.now() > end) throw new Error(what())
    await nextFrame()
  }
}

/** Controllers register their screens when they are made. */
function makeControllers(): void {
  for (const entry of Object.values(registry)) (entry as { GetInstance?(): unknown }).GetInstance?.()
}

const screens = {
  keys(): string[] {
    makeControllers()
    return UICreater.GetRegisteredKeys()
  },

  async open(key: string): Promise<void> {
    makeControllers()
    UICreater.CreateView(key)?.OpenView()
    await until(
      () => UICreater.IsViewOpen(key),
      () => `${key} didn't open`,
    )
    const missing = () => [...picturesBelow(stage)].filter(path => !loader.has(path))
    await until(
      () => missing().length === 0,
      () => `${key} lacks ${missing().join(', ')}`,
    )
  },

  close(key: string): void {
    UICreater.DestroyView(key)
  },
}

/** Lets tools open any screen by its key, once the player is in the game. */
export function OfferScreens(): void {
  const offer = (_event_id: string, [view_key]: unknown[]) => {
    if (view_key === 'main_navigate') window.screens = screens
  }
  EventSystem.GetInstance().Bind(BaseEventType.VIEW_OPENED, new Handler(screens, offer), screens)
}
