import type { Feature } from '../../game'
import { nextPayment, takePayments } from '../../rules/economy/charges'

/** No money moves: every order counts as paid after a moment. */
const payments: Feature = game => game.agenda.due(nextPayment, takePayments)
export default payments
