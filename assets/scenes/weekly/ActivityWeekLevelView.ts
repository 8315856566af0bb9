/*
 * Takes the whole layout from the shared track page, with no settings of its own.
 */
import { trackPage } from '../../weekly/scenes'

export default trackPage()
