/*
 * Shows what is given back, with one button to confirm.
 */
import { refund } from '../../kit/pets'
import { mainButton, node } from '../../kit/scene'

export default node({ width: 516, height: 341 }, ...refund(516), mainButton({ var: 'btn_ok', centerX: 0, y: 252 }))
