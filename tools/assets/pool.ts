/*
 * Spreads jobs over worker threads and hands each caller a promise for its result. A job waits in
 * the queue until an idle thread takes it or a new one may start; the thread's answer settles the
 * promise, frees the thread and pulls the next job.
 */
import { availableParallelism } from 'node:os'
import { Worker } from 'node:worker_threads'
import type { Jobs } from './worker'

interface Task {
  job: string
  args: unknown[]
  resolve(value: unknown): void
  reject: (error: Error) => void
}

/** Threads that share one queue of jobs. Threads start when there is work for them. */
export class Pool {
  private readonly queue: Task[] = []
  private readonly idle: Worker[] = []
  private readonly running = new Map<Worker, Task>()

  constructor(
    private readonly file: string,
    private readonly size = availableParallelism(),
  ) {}

  run<K extends keyof Jobs>(job: K, ...args: Parameters<Jobs[K]>): Promise<Awaited<ReturnType<Jobs[K]>>> {
    return new Promise((resolve, reject) => {
      this.queue.push({ job, args, resolve, reject })
      this.next()
    })
  }

  async close(): Promise<void> {
    await Promise.all([...this.idle, ...this.running.keys()].map(worker => worker.terminate()))
  }

  private next(): void {
    if (!this.queue.length) return
    // An idle thread goes first, so a new one starts only when every live thread is in `running`,
    // whose size is then the number of threads.
    const worker = this.idle.pop() ?? (this.running.size < this.size ? this.start() : undefined)
    if (!worker) return
    const task = this.queue.shift()!
    this.running.set(worker, task)
    worker.postMessage({ job: task.job, args: task.args })
  }

  private start(): Worker {
    // The threads run compiled modules and need none of the loaders that this process was started with.
    const worker = new Worker(this.file, { execArgv: [] })
    worker.on('message', ({ error, value }) => {
      const task = this.running.get(worker)!
      this.running.delete(worker)
      this.idle.push(worker)
      if (error === undefined) task.resolve(value)
      else task.reject(new Error(error))
      this.next()
    })
    // A thread that fails this way has ended, so it doesn't go back to `idle`; dropping it from
    // `running` makes room for a new one.
    worker.on('error', error => {
      this.running.get(worker)?.reject(error as Error)
      this.running.delete(worker)
      this.next()
    })
    return worker
  }
}
