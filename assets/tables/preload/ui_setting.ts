/** Atlases and icons that only code shows, by scene. What a scene names itself is added by the builder. */
export default {
  MessageBox: ['res/icon/title_btn/lbl_59.png', 'res/icon/title_btn/lbl_98.png'],
  ShopBGView: ['shop'],
} as Record<string, string[]>
