export default {
  /** So many digits make a phone or account number. */
  NumInNameTimes: 6,
  /** Nobody may pass for the game's staff. */
  NameMask: ['[Aa]dmin|ADMIN', '[Mm]oderator', '[Oo]fficial|OFFICIAL', '系統', '管理員', '[运運][营營]'],
}
