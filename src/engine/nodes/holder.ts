import { UiNode } from './node'

type Made = (node: UiNode | null) => void

/** Keeps one node that is made in its own time, such as a model: late arrivals for an older key never show. */
export class Holder extends UiNode {
  node: UiNode | null = null
  private key: string | null = null
  /** Stands for the latest making; whatever comes from an older one is unwanted. */
  private wanted: object | null = null
  private ready: ((node: UiNode) => void) | undefined

  /** The same key keeps its node; `ready` runs with it each time. */
  show<T extends UiNode>(key: string, make: (done: Made) => void, ready?: (node: T) => void): void {
    if (this.destroyed) return
    this.ready = ready && (node => ready(node as T))
    if (key === this.key) {
      if (this.node) ready?.(this.node as T)
      return
    }
    this.clear()
    this.key = key
    const wanted = {}
    this.wanted = wanted
    make(node => {
      if (this.wanted === wanted) this.take(node)
      else node?.destroy()
    })
  }

  clear(): void {
    this.wanted = null
    this.key = null
    this.node?.destroy()
    this.node = null
  }

  private take(node: UiNode | null): void {
    if (node && node === this.node) return
    this.node?.destroy()
    this.node = node
    if (node) {
      this.add(node)
      this.ready?.(node)
    } else {
      // What couldn't be made may be asked for again.
      this.key = null
    }
  }

  protected override onDestroy(): void {
    this.wanted = null
    this.node = null
  }
}
