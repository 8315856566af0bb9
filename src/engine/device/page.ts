import { call } from '../base'

export { logStore } from './log-store'
export { storage } from './storage'

type ErrorFn = (message: string, url: string, line: number, column: number, error: unknown) => void

/** The browser page around the game. */
export const page = {
  get url(): string {
    return location.href
  },
  /** What stands after the "?". */
  get query(): string {
    return location.search.slice(1)
  },
  get protocol(): string {
    return location.protocol
  },
  get host(): string {
    return location.host
  },
  get userAgent(): string {
    return navigator.userAgent
  },
  get language(): string {
    return navigator.language
  },

  /** What the page itself says before the first picture. */
  notice: {
    giveWay(canvas: HTMLCanvasElement): void {
      document.querySelector('main')?.remove()
      document.body.append(canvas)
    },
    /** There will be no picture. */
    fail(): void {
      for (const text of document.querySelectorAll<HTMLElement>('main p')) text.hidden = !text.hidden
    },
  },

  /** The page started anew, by itself or because the player asked for it. */
  get isReloaded(): boolean {
    const [start] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    return start?.type === 'reload'
  },
  reload(): void {
    location.reload()
  },

  alert(text: string): void {
    window.alert(text)
  },

  /** One reporter at a time hears every error that nobody caught. */
  onError(fn: ErrorFn): void {
    window.onerror = (message, url = '', line = 0, column = 0, error) => fn(String(message), url, line, column, error)
    window.onunhandledrejection = ({ reason }) => fn(String(reason?.message ?? reason), location.href, 0, 0, reason)
  },

  /** `integrity` is the digest that the script must have; with it, a changed script doesn't run. */
  loadScript(url: string, integrity: string | null, done: (ok: boolean) => void): void {
    const script = document.createElement('script')
    if (integrity) {
      script.integrity = integrity
      script.crossOrigin = 'anonymous'
    }
    script.onload = () => call(page, done, [true])
    script.onerror = () => {
      script.remove()
      call(page, done, [false])
    }
    script.src = url
    document.head.append(script)
  },

  /** True only when the text really is on the clipboard. */
  copy(text: string, done: (ok: boolean) => void): void {
    const clipboard: Clipboard | undefined = navigator.clipboard
    const copied = clipboard
      ? clipboard.writeText(text).then(
          () => true,
          () => copyBySelection(text),
        )
      : copyBySelection(text)
    void Promise.resolve(copied).then(ok => call(page, done, [ok]))
  },
}

/** Pages without TLS and older web views have no clipboard of their own. */
function copyBySelection(text: string): boolean {
  const area = document.createElement('textarea')
  area.value = text
  area.style.cssText = 'position:fixed;opacity:0'
  document.body.append(area)
  area.select()
  const copied = document.execCommand('copy')
  area.remove()
  return copied
}
