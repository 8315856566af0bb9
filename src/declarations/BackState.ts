/** What the web backend says to a gift code. */
export enum BackState {
  BS_SUCCESS = 0,
  BS_NOT_EXIST = 42,
  BS_ALREADY_GET = 44,
  BS_TYPE_TIME_FULL = 45,
  BS_TYPE_ROLE_ALREADY_GET = 46,
  BS_USE_FREQUENTLY = 48,
  BS_KAIFU_TIME_ERROR = 49,
}
