/*
 * Shows a pet's sheet alone, under the heading for its present attributes.
 */
import { petSheet } from '../../kit/pets'
import { say } from '../../kit/recipe'
import { node } from '../../kit/scene'

export default node({ width: 550, height: 750 }, ...petSheet(550, say('属性', '屬性', 'Attributes')))
