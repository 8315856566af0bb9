import { giftPage } from '../../theme/scenes'

export default giftPage(2)
