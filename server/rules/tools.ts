import type { Role } from '../role'
import { setLevel } from './level'

/** What the developer tool can order by a kind and up to three numbers. A feature adds its own. */
export const tools = new Map<number, (role: Role, ...params: number[]) => void>([[7, setLevel]])
