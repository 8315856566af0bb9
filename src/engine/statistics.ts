import type { WebGLRenderer } from 'pixi.js'
import { clock } from './clock'

/** A small panel of figures for developers, renewed each second. */
export class Statistics {
  private readonly panel = document.createElement('pre')
  private drawCalls = 0
  private frames = 0
  private since = performance.now()

  constructor(private readonly counts: Record<string, number>) {
    this.panel.style.cssText =
      'position:fixed;margin:0;padding:4px 6px;background:#000a;color:#7f7;font:11px monospace;pointer-events:none'
    document.body.append(this.panel)
    clock.everyFrames(1, this, this.count)
  }

  moveTo(x: number, y: number): void {
    this.panel.style.left = `${x}px`
    this.panel.style.top = `${y}px`
  }

  watch(renderer: WebGLRenderer): void {
    const { geometry } = renderer
    const draw = geometry.draw
    geometry.draw = (...args) => {
      this.drawCalls++
      return draw.apply(geometry, args)
    }
  }

  private count(): void {
    this.frames++
    const now = performance.now()
    const spent = now - this.since
    if (spent < 1000) return
    const lines = {
      FPS: Math.round((this.frames * 1000) / spent),
      'draw calls': Math.round(this.drawCalls / this.frames),
      ...this.counts,
    }
    this.panel.textContent = Object.entries(lines)
      .map(([name, value]) => `${name}: ${value}`)
      .join('\n')
    this.since = now
    this.frames = this.drawCalls = 0
  }
}
