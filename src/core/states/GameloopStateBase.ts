import { LogUtil } from '../logs/LogUtil'

/** Carries the callbacks of one state of the session and logs its comings and goings. */
export class GameloopStateBase {
  protected name = 's_unknow'
  private readonly _tag = '[Key GameLoop]'

  GetName(): string {
    return this.name
  }

  StateEnter(_state_name: string): void {
    LogUtil.Info(this._tag, 'StateEnter', this.name)
  }

  StateUpdate(_state_name: string, _elapse_time: number): void {}

  StateQuit(_state_name: string): void {
    LogUtil.Info(this._tag, 'StateQuit', this.name)
  }
}
