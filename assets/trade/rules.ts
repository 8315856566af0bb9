/** The numbers of a game, which its table and its texts share. */
export const ROUNDS = 8
export const ROUND_SECONDS = 30
export const TRADERS = 10
export const FIRST_COINS = 1000
export const FIRST_SPACE = 20
export const CRATE_SPACE = 10
export const UNDERSELL_PERCENT = 80
export const DAILY_GAMES = 5
/** After so many days of the server everybody may trade. */
export const GATED_DAYS = 7
