import { posterWindow } from '../../kit/scene'

export default posterWindow('res/icon/kaifu_activity/title1.png')
