import type { MainNavigateScene } from '../../generated/scenes'
import { clock } from '../engine'
import { DeviceLevel, GameUtil } from '../platform/GameUtil'
import type { H5BaseView } from '../ui/base/H5BaseView'

/** The main screen as its parts see it. */
export type Hub = MainNavigateScene & H5BaseView

/** A part of the main screen: it draws into the scene's widgets while the screen is open. */
export abstract class HubPart {
  constructor(protected readonly view: Hub) {}

  /** A widget by its name, for those that are counted. */
  protected Comp<Name extends keyof MainNavigateScene>(name: Name): MainNavigateScene[Name] {
    return this.view[name]
  }

  /** The screen closes: ends what still waits. Nodes inside the scene end by themselves. */
  Clear(): void {
    clock.clearAll(this)
  }
}

/** Weak devices do without decorations. */
export const IsLowLevelDevice = (): boolean => GameUtil.GetDeviceLevel() < DeviceLevel.Mid
