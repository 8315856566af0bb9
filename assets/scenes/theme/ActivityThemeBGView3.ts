import { themeScreen } from '../../theme/scenes'

export default themeScreen()
