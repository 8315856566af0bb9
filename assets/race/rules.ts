/** What the server does, which the texts tell. */
export const DAILY_TICKETS = 25
/** For each ticket placed, on a winner or not. */
export const MEDALS_PER_TICKET = 10
/** Minutes: so often the track opens, and for so long. */
export const TRACK_HOURS = { every: 5, open: 3 }
