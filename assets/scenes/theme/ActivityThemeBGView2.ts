import { themeWindow } from '../../theme/scenes'

export default themeWindow(2)
