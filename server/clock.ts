/** In seconds, as the messages carry it. */
export const now = (): number => Math.floor(Date.now() / 1000)
