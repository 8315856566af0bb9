import { loginPage } from '../../theme/scenes'

export default loginPage(2)
