import { beasts } from './beasts'
import { codex } from './codex'
import { tasks } from './tasks'
import { tools } from './tools'
import { trade } from './trade'

/** The tables of the long goals around the hunt. */
export const lodge = { ...tools, ...codex, ...tasks, ...beasts, ...trade }
