import type { Protocal } from '../../net/Protocal'

export enum ChapterRewardStatus {
  CanReceive = 1,
  Received = 2,
}

/** How far a player has come in the adventure. Chapters and passes count from 0. */
export class SCChanceInfo {
  /** Of the pass to fight next; beyond the last chapter all are won. */
  chapter_index = 0
  pass_index = 0
  /** The monster's loss of strength, in percent. */
  attr_sub_percent = 0
  /** By chapter; a chapter without one isn't done. */
  chapter_reward_status: ChapterRewardStatus[] = []

  ReadFromProtocal(protocal: Protocal): this {
    let count: number
    ;[this.chapter_index, this.pass_index, this.attr_sub_percent, count] = protocal.ReadFMT('hhii')
    // The count is one more than the states that follow.
    const states = Math.min(Math.max(count - 1, 0), protocal.BytesLeft())
    this.chapter_reward_status = protocal.ReadFMT('c'.repeat(states))
    return this
  }
}
