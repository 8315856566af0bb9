/** Atlases and icons that only code shows, by scene. What a scene names itself is added by the builder. */
export default {
  // Open as long as the game is, it holds what any screen and the battle may show.
  MainNavigate: ['rsl_num', 'mini_main_ui', 'weapon02', 'fight_word', 'buff', 'role_title_res'],
  MessageBox: ['res/icon/title_btn/lbl_59.png', 'res/icon/title_btn/lbl_98.png'],
  ShopBGView: ['shop'],
  RoleHandbookView: ['role_title'],
} as Record<string, string[]>
