import { call, Emitter, type EventType } from '../base'

export type RequestResult = 'ok' | 'error' | 'timeout'
export interface RequestOptions {
  method?: 'GET' | 'POST'
  body?: string | FormData
  headers?: [name: string, value: string][]
  /** Real milliseconds until the attempt is given up; a paused clock doesn't stop them. */
  timeout: number
  done: (result: RequestResult, text: string, status: number) => void
}

/** One request, one attempt, one call of `done`. Only a status of 200 to 299 is 'ok'. */
export function request(url: string, options: RequestOptions): void {
  void send(url, options).then(answer => call(options, options.done, answer))
}

async function send(url: string, options: RequestOptions): Promise<[RequestResult, string, number]> {
  const { method = 'GET', body, headers, timeout } = options
  const control = new AbortController()
  const timer = setTimeout(() => control.abort(), timeout)
  try {
    const response = await fetch(url, { method, body, headers, cache: 'no-store', signal: control.signal })
    return [response.ok ? 'ok' : 'error', await response.text(), response.status]
  } catch (error) {
    return control.signal.aborted ? ['timeout', '', 0] : ['error', String(error), 0]
  } finally {
    clearTimeout(timer)
  }
}

/** Events: open, data (Uint8Array), text (string), error, close. None comes inside `connect` or after `close()`. */
export class Socket extends Emitter {
  private line: WebSocket | null = null
  /** Counts up with every connect and close, so that whatever an older line still sends reaches nobody. */
  private attempt = 0

  get connected(): boolean {
    // `WebSocket.OPEN`, which an extension's stand-in may lack.
    return this.line?.readyState === 1
  }

  connect(url: string): void {
    this.close()
    const { attempt } = this
    const tell = (type: EventType, ...values: unknown[]): void => {
      if (attempt === this.attempt) this.emit(type, ...values)
    }
    let line: WebSocket
    try {
      line = new WebSocket(url)
    } catch {
      // The browser won't even try some addresses; that is told like any other failure, a moment later.
      setTimeout(tell, 0, 'error')
      return
    }
    this.line = line
    line.binaryType = 'arraybuffer'
    let opened = false
    line.onopen = () => {
      opened = true
      tell('open')
    }
    line.onmessage = ({ data }) => (typeof data === 'string' ? tell('text', data) : tell('data', new Uint8Array(data)))
    line.onerror = () => {
      if (!opened) tell('error')
    }
    line.onclose = () => tell('close')
  }

  /** One binary frame; dropped while not connected. */
  send(bytes: Uint8Array): void {
    if (this.connected) this.line!.send(bytes as Uint8Array<ArrayBuffer>)
  }

  close(): void {
    this.attempt++
    this.line?.close()
    this.line = null
  }
}
