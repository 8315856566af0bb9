/*
 * Gives the shared poster window a title picture and adds nothing else.
 */
import { posterWindow } from '../../kit/scene'

export default posterWindow('res/icon/gift_package/title_level_invest.png')
