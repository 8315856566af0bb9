import { type EventObject, EventSystem } from '../../core/EventSystem'
import { LogUtil } from '../../core/logs/LogUtil'
import type { UISoundType } from '../../core/SoundManager'
import { Lan } from '../../core/text/Language'
import { BaseEventType, type EventId, type GameEvents } from '../../declarations/events'
import { Global } from '../../declarations/Global'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, Handler, ignoreTaps, loader, type NodeEvent, type SceneView, type UiNode } from '../../engine'
import { DOUBLE_TAP, FIRST_GLANCE, FIRST_LOOK, IgnoreSecondTap, RestPrices } from '../DoubleTap'
import { AdjustNodes, HandleLabelAdapter } from '../layout/LayoutFixes'
import { type OneRequest, RequestOf } from '../OneRequest'
import { OnTap } from '../OnTap'
import { ConfigPreLoad } from '../resources/ConfigPreLoad'
import { UIResourceManager } from '../resources/UIResourceManager'
import { Toast } from '../Toast'
import { ExitsOf, HasAnyViewOpened, live_views, open_views, UpdateLayers } from './LiveViews'
import { OpenProfile, type OpenStep } from './OpenProfile'
import { Popups } from './Popups'

type Hook = 'AfterLoad' | 'InitUI' | 'InitEvent' | 'OnDisplay' | 'OnNextFrame'

/** What a framed dialog offers the view in it. */
interface Frame {
  UpdateSize?(width?: number | null, height?: number | null): void
}

/** What `SendOnce` has sent, by the scene, so that a screen which is left and opened again still waits. */
const requests = new Map<string, OneRequest>()
const RELOAD_PAUSE = 2000
/** Once its scene is there, an essential screen asks so often for missing pictures, and then opens without them. */
const PICTURE_ATTEMPTS = 5

const STEP_OF: Partial<Record<Hook, OpenStep>> = {
  InitUI: 'InitUI___',
  InitEvent: 'InitEvent',
  OnDisplay: 'OnDisplay',
  OnNextFrame: 'OnNextFrame',
}

/**
 * The life that views and dialogs share. An opening loads the files, builds the scene, places it and runs the hooks; a
 * screen may close itself in any of them, and the rest is then left out. Each object opens once.
 */
// biome-ignore lint/suspicious/noExplicitAny: the compiler takes no other constructor for a mixin
export function Openable<T extends new (...args: any[]) => SceneView>(Base: T) {
  return class Openable extends Base {
    /** The key by which `UICreater` finds it. */
    view_key: string | null = null
    scene_name = ''
    is_loading = false
    /** From its placing to its end, while listeners of `VIEW_CLOSE` run included. */
    is_open = false
    /** Set when its end begins. */
    is_closed = false
    /** Several of this scene may be open at once. */
    is_multi_open = false
    is_need_black_bg = false
    black_bg: UiNode | null = null
    parent_view: (Openable & Frame) | null = null
    /**
     * A double tap on what opens the screen doesn't reach it, nor what lies behind when it closes. Off where players tap
     * in quick rhythm on purpose.
     */
    is_tap_guarded = true
    /** The game can't go on without this screen: its files are asked for until they come. */
    is_essential = false
    /** Nothing opens by itself while this screen is there: see `Popups`. */
    is_undisturbed = false
    private is_unasked = false
    private has_uncovered = false
    /** Milliseconds until its buttons work when it opens by itself. */
    protected first_look = FIRST_LOOK
    private resources: string[] = []
    private readonly bindings: (EventObject | null)[] = []
    /** All hooks of the opening have run. */
    protected is_displayed = false
    private readonly profile = new OpenProfile()

    /** The scene is built, nothing shows yet. */
    AfterLoad(): void {}
    /** Build the screen's own widgets. */
    InitUI(): void {}
    /** Bind taps and events. */
    InitEvent(): void {}
    /** Show the data. */
    OnDisplay(): void {}
    /** One frame later. */
    OnNextFrame(): void {}
    /** The screen has closed: give back what it took. */
    RemoveFromStage(_close_type?: unknown): void {}

    CloseView(): void {
      if (this.is_loading || this.is_open) this.Close()
    }

    /** A member of the scene by its name, while the screen is open. */
    GetComp(comp_name: string): UiNode | null {
      const member = (this as unknown as Record<string, unknown>)[comp_name]
      return this.is_open && comp_name && member ? (member as UiNode) : null
    }

    /** A member by its name, for names with a number in them. */
    protected Comp<Name extends keyof this & string>(name: Name): this[Name] {
      return this[name]
    }

    /** While the answer to `SendOnce` is out, what the screen shows may be past: of its buttons, only the ways out work. */
    protected Tap(part: UiNode, run: (event: NodeEvent) => void, sound?: UISoundType): void {
      const IsWayOut = () => run === this.CloseView || ExitsOf(this).some(exit => exit.contains(part))
      const Run = (event: NodeEvent) => {
        if (!this.is_waiting || IsWayOut()) run.call(this, event)
      }
      OnTap(part, Run, sound, this)
    }

    /** For what only chooses or stops: it works during `SendOnce`, too, or the next tap would pay for the old choice. */
    protected TapAnytime(part: UiNode, run: (event: NodeEvent) => void): void {
      OnTap(part, run, undefined, this)
    }

    /** For buttons that pay: however often one is tapped, it asks once until the answer. See `OneRequest`. */
    protected SendOnce(request: () => void, failed = () => {}): void {
      RequestOf(requests, this.scene_name).Send(request, () => this.is_open && failed())
    }

    /** The answer to what `SendOnce` has sent is still out. */
    protected get is_waiting(): boolean {
      return RequestOf(requests, this.scene_name).is_waiting
    }

    /** Runs with an event's arguments each time that it is fired, until the screen closes. */
    protected Listen<E extends EventId>(event_id: E, run: (...args: GameEvents[E]) => void): void {
      const handler = new Handler(this, (_event_id: E, args: GameEvents[E]) => Reflect.apply(run, this, args))
      this.bindings.push(EventSystem.GetInstance().Bind(event_id, handler, this))
    }

    /** Ends whatever an opening has begun. */
    DoClear(): void {
      this.black_bg?.destroy()
      this.black_bg = null
      for (const binding of this.bindings.splice(0)) EventSystem.GetInstance().UnBind(binding)
      this.is_open = false
      this.is_loading = false
    }

    /** An open screen closes first, so that its clean-up runs whatever destroyed it. */
    override destroy(children = true): void {
      if (this.destroyed) return
      if (this.is_open && !this.is_closed) {
        this.Close()
        return
      }
      this.is_closed = true
      this.DoClear()
      super.destroy(children)
      UIResourceManager.GetInstance().ClearAtlas(this.resources)
      open_views.delete(this)
      UpdateLayers()
      if (this.view_key) live_views.delete(this.view_key)
    }

    /** Loads and builds; `Place` goes on from there, perhaps before this returns. */
    protected Open(progress?: () => void): void {
      if (this.is_loading || this.is_open || this.is_closed) return
      if (!this.is_multi_open && HasAnyViewOpened(this.scene_name)) {
        LogUtil.Info(this.scene_name, `attemp to open ${this.scene_name} twice`)
        return
      }
      if (!this.is_waiting) requests.delete(this.scene_name)
      this.is_loading = true
      this.is_unasked = Popups.is_opening
      this.profile.Start('Open')
      this.profile.Start('LoadAtlas')
      this.resources = [...ConfigPreLoad.GetAtlasArray(this.scene_name), `UI/${this.scene_name}.scene`]
      const cache_time = ConfigPreLoad.GetSpecialCacheTime(this.scene_name)
      const next = this.is_essential ? this.LoadMissing : this.LoadScene
      UIResourceManager.GetInstance().LoadAtlas(this.resources, this, next, progress, cache_time)
    }

    /** Shows the built screen. */
    protected Place(): void {}

    /** Whether it ignores early taps. In a window only the window does, so that its tabs can be switched quickly. */
    private IsGuarded(): boolean {
      return this.is_tap_guarded && !this.parent_view?.contains(this)
    }

    /** Ignores taps that may be meant for what the screen covers. Where it opens by itself, its ways out work sooner. */
    private GuardTaps(): void {
      RestPrices(this.is_unasked ? FIRST_LOOK : 0, undefined, this.is_unasked)
      if (!this.IsGuarded()) return
      const exits = [...ExitsOf(this), ...(this.black_bg ? [this.black_bg] : [])]
      ignoreTaps(this, this.is_unasked ? this.first_look : DOUBLE_TAP, exits)
      for (const exit of exits) ignoreTaps(exit, this.is_unasked ? FIRST_GLANCE : DOUBLE_TAP)
    }

    /** Guards what the screen uncovers, as soon as it takes no more taps itself: a dialog shrinks before it closes. */
    protected GuardUncovered(): void {
      if (!this.is_open || this.has_uncovered || !this.IsGuarded()) return
      this.has_uncovered = true
      const is_tapped = IgnoreSecondTap()
      // Who closes an offer is done with it: for what it covered only this tap counts.
      if (is_tapped) RestPrices(FIRST_GLANCE, 0, this.is_unasked)
      else RestPrices()
      if (is_tapped || !(this.is_need_black_bg || this.is_undisturbed)) return
      // Closed by itself: the tap that was to close it may still come.
      for (const view of open_views) {
        const ms = view.is_tap_guarded ? FIRST_LOOK : DOUBLE_TAP
        for (const part of [view, view.black_bg]) if (part) ignoreTaps(part, ms)
      }
    }

    protected Close(close_type?: unknown): void {
      if (this.is_closed || this.destroyed) return
      this.is_closed = true
      this.GuardUncovered()
      const { view_key, scene_name, is_need_black_bg } = this
      EventSystem.GetInstance().Fire(BaseEventType.VIEW_CLOSE, view_key, scene_name, is_need_black_bg)
      this.removeSelf()
      this.DoClear()
      new Handler(this, this.RemoveFromStage).run(close_type)
      this.destroy()
    }

    private LoadMissing(attempts = PICTURE_ATTEMPTS): void {
      if (!this.is_loading) return
      const done = (ok: boolean) => {
        const left = loader.has(`UI/${this.scene_name}.scene`) ? attempts - 1 : attempts
        if (ok || left === 0) return this.LoadScene()
        PublicClass.OfflineCtrl.GetInstance().OnFileMissing()
        clock.once(RELOAD_PAUSE, this, this.LoadMissing, left)
      }
      loader.load(this.resources, { done })
    }

    private LoadScene(): void {
      if (!this.is_loading) return
      const missing = this.resources.filter(path => !loader.has(path))
      if (missing.length > 0) {
        LogUtil.LogUpLoadNew(false, 'Missing files', missing)
        PublicClass.OfflineCtrl.GetInstance().OnFileMissing(() => Toast(Lan(OwnWord.NotLoaded)))
      }
      this.profile.End('LoadAtlas')
      this.profile.Start('LoadScene')
      this.on('built', this, this.FinishLoadScene)
      this.on('failed', this, () => this.Close())
      this.build(`UI/${this.scene_name}`)
    }

    private FinishLoadScene(): void {
      if (!this.is_loading) return
      // A double tap may have asked for it twice while it was loading.
      if (!this.is_multi_open && HasAnyViewOpened(this.scene_name)) {
        this.destroy()
        return
      }
      this.profile.End('LoadScene')
      if (!this.Run('AfterLoad')) return
      this.is_loading = false
      this.is_open = true
      open_views.add(this)
      this.Place()
      const { view_key, scene_name, is_need_black_bg } = this
      EventSystem.GetInstance().Fire(BaseEventType.VIEW_OPEN, scene_name, is_need_black_bg, view_key)
      if (this.is_closed || !this.Run('InitUI') || !this.Run('InitEvent') || !this.Run('OnDisplay')) return
      this.is_displayed = true
      UpdateLayers()
      this.GuardTaps()
      AdjustNodes(this, scene_name, this.GetPlacementTable())
      HandleLabelAdapter(this)
      this.Report()
      clock.frames(1, this, this.NextFrame)
    }

    protected GetPlacementTable(): string {
      return 'config_node_view'
    }

    /** A screen that closes in the frame of its opening fires no `VIEW_OPENED`. */
    private NextFrame(): void {
      if (!this.is_open) return
      EventSystem.GetInstance().Fire(BaseEventType.VIEW_OPENED, this.view_key)
      if (this.is_closed) return
      this.Run('OnNextFrame')
      this.Report()
    }

    /** Tells whether the screen goes on. What a hook throws is reported and doesn't keep the next from running. */
    private Run(hook: Hook): boolean {
      const step = STEP_OF[hook]
      if (step) this.profile.Start(step)
      new Handler(this, this[hook]).run()
      if (step) this.profile.End(step)
      return !this.is_closed
    }

    private Report(): void {
      if (!Global.CanUploadLog) return
      this.profile.End('Open')
      const atlas_count = this.resources.filter(path => path.endsWith('.atlas')).length
      const report = this.profile.GetReport(this.scene_name, atlas_count)
      if (report) LogUtil.Info('UIProfile', report)
    }
  }
}

export type Openable = InstanceType<ReturnType<typeof Openable>>
