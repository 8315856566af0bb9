/*
 * Gives the shared poster window a title picture and adds nothing else.
 */
import { posterWindow } from '../../kit/scene'

export default posterWindow('res/icon/weekend/title.png')
