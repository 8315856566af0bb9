import { drawPage } from '../../theme/scenes'

export default drawPage(1)
