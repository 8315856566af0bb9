import { farLands } from './far-lands'
import { homeland } from './homeland'

/** Whom the passes of each chapter are about. */
export const chapters = [...homeland, ...farLands]
