/*
 * Shows the shared name form with its default settings.
 */
import { nameForm } from '../../army/scenes'

export default nameForm()
