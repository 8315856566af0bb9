/*
 * Runs one named job for each message from the pool and answers with its value or, when it fails,
 * with the text of its error.
 */
import { parentPort } from 'node:worker_threads'
import { composeSheet, drawToFile, drawToWebp } from './draw'
import { evaluate } from './evaluate'
import { cutFont } from './fonts'
import { makeSound } from './synth'

/** The work that runs in threads. */
const jobs = { composeSheet, cutFont, drawToFile, drawToWebp, evaluate, makeSound }
export type Jobs = typeof jobs

process.setSourceMapsEnabled(true)
parentPort?.on('message', async ({ job, args }: { job: keyof Jobs; args: never[] }) => {
  try {
    // The sending is inside the `try` too, so a value that can't be cloned is answered as an
    // error.
    parentPort!.postMessage({ value: await (jobs[job] as (...args: never[]) => unknown)(...args) })
  } catch (error) {
    parentPort!.postMessage({ error: (error as Error).message })
  }
})
