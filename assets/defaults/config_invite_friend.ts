/*
 * Supplies one text under -9001; a negative key has to stand in brackets.
 */
import { say } from '../kit/recipe'

export default {
  words: {
    [-9001]: say('请在手机应用中邀请好友', '請在手機應用程式中邀請好友', 'Invitations are sent from the app'),
  },
}
