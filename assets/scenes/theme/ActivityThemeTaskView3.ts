import { taskPage } from '../../theme/scenes'

export default taskPage(3)
