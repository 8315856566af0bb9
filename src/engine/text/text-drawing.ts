import { call } from '../base'
import { clock } from '../clock'
import { refreshTexts } from '../pixi/text-cache'
import { setDefaultFont as setFont } from './text-measure'

interface Drawn {
  destroyed: boolean
  drawText(): void
}

/** Logic tests run where there is nothing to draw on. */
export const canDraw = typeof document !== 'undefined'

const waiting = new Set<Drawn>()

/** Draws a text once at the end of the frame, however often it changed until then. */
export function drawLater(node: Drawn): void {
  if (!waiting.size) clock.later(waiting, drawWaiting)
  waiting.add(node)
}

function drawWaiting(): void {
  const nodes = [...waiting]
  waiting.clear()
  for (const node of nodes) if (!node.destroyed) call(node, node.drawText, [])
}

/** For texts that name no font or size of their own. Call it when the font is loaded. */
export function setDefaultFont(name: string, size: number): void {
  setFont(name, size)
  refreshTexts()
}
