/*
 * Supplies the messages of the mount screens, such as a locked place or a mount that is ridden
 * already, and empty tables for the mounts themselves.
 */
import { MountWord } from '../../src/declarations/features/mounts'
import { say } from '../kit/recipe'

/**
 * The two casts give empty lists an element type, which an empty literal alone doesn't have.
 */
export default {
  words: {
    [MountWord.TopLevel]: say('坐骑已经满级', '坐騎已經滿級', 'Your mounts are at the top level'),
    [MountWord.TooYoung]: say(
      '它还太小，先让它进阶吧',
      '牠還太小，先讓牠進階吧',
      'It is too young for that. Advance it first.',
    ),
    [MountWord.PlaceLocked]: say('坐骑{p0}级开启', '坐騎{p0}級開啟', 'At mount level {p0}'),
    [MountWord.NothingFound]: say('粮仓还是空的', '糧倉還是空的', 'No feed to claim yet'),
    [MountWord.Raises]: say('可以提升：\n{p0}', '可以提升：\n{p0}', 'This raises\n{p0}'),
    [MountWord.Ridden]: say('正骑着它呢', '正騎著牠呢', 'You are riding it already'),
    [MountWord.SkinWorn]: say('已经是这个外观了', '已經是這個外觀了', 'Your mount looks like this already'),
  },
  explore_levels: [] as number[],
  drawn_mounts: [] as number[][],
  tab_btn_words: [],
  warehouse_buy_info: [],
  explore_speed: [],
  mount_price: [],
}
