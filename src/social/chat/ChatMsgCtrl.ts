import type { ChatMsg } from './ChatMsg'

const FRAMES_A_MESSAGE = 6

/** Lets waiting messages through one by one, so that a flood of them doesn't hold the open window up. */
export class ChatMsgCtrl {
  private readonly delay_exec_list: ChatMsg[] = []
  private delay_frame_count = 0

  constructor(private readonly take: (msg: ChatMsg) => void) {}

  Add(msg: ChatMsg): void {
    this.delay_exec_list.push(msg)
  }

  Clear(): void {
    this.delay_exec_list.length = 0
  }

  Update(): void {
    this.delay_frame_count = (this.delay_frame_count + 1) % FRAMES_A_MESSAGE
    const msg = this.delay_frame_count === 0 && this.delay_exec_list.shift()
    if (msg) this.take(msg)
  }
}
