import { Caption } from '../../../src/declarations/captions'

/** Atlases and icons that only code shows, by scene. What a scene names itself is added by the builder. */
export default {
  // Open as long as the game is, it holds what any screen and the battle may show.
  MainNavigate: ['rsl_num', 'mini_main_ui', 'weapon02', 'fight_word', 'buff', 'role_title_res'],
  MessageBox: [`res/icon/title_btn/${Caption.Ok}.png`, `res/icon/title_btn/${Caption.Cancel}.png`],
  ShopBGView: ['shop'],
  RoleHandbookView: ['role_title'],
} as Record<string, string[]>
