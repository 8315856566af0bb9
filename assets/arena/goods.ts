/**
 * Numbers of two tickets, exported for use by other code.
 */
export const ARENA_TICKET = 3004
export const HONOR_TICKET = 3005
