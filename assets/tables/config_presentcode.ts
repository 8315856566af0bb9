import { say, type Words } from '../kit/recipe'

export const WELCOME_MAIL = 1

/** The titles of mails that the backend names by a number. */
export default {
  [WELCOME_MAIL]: say('欢迎踏上旅途', '歡迎踏上旅途', 'Welcome, traveler!'),
} as Record<number, Words>
