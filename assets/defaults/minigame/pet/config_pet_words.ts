/*
 * Merges the hunting and lodge texts; for equal keys the lodge wins.
 */
import { ownLodgeWords } from '../../../hunting/lodge/words'
import { ownHuntWords } from '../../../hunting/words'

export default { words: { ...ownHuntWords, ...ownLodgeWords } }
