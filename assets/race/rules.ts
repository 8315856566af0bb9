/** What the server gives, which the texts tell. */
export const DAILY_TICKETS = 25
/** For each ticket placed, on a winner or not. */
export const MEDALS_PER_TICKET = 10
