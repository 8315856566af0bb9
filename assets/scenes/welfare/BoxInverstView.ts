/*
 * Gives the shared invest page its banner picture and nothing else.
 */
import { investPage } from '../../kit/offers'

export default investPage('res/icon/gift_package/box_invest_banner.png')
