/** Which buttons a message box shows. */
export enum MessageBoxType {
  NO_BTN = 0,
  OK_ONLY = 1,
  OK_CANCEL = 2,
}

/** How a message box was closed. The close button counts as the left one. */
export enum MessageBoxCloseType {
  CLICK_RIGHT = 1,
  CLICK_LEFT = 2,
  CLICK_CLOSE = 2,
}

/** What an item-count tip writes beside its icon. */
export enum TipNumShowType {
  TNST_CUR = 0,
  TNST_NEED = 1,
  NEED_CUR = 2,
  CUR_NEED = 3,
}
/** The cost shown beside a message-box button. */
export interface MessageBoxItemStyle {
  item_id: number
  cur_num: number
  need_num: number
  /** Carried along, not shown. */
  max_num: number
}
