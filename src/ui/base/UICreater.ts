import { LogUtil } from '../../core/logs/LogUtil'
import { HandleLabelAdapterBYComp } from '../layout/LayoutFixes'
import { H5BaseDialog } from './H5BaseDialog'
import { H5BaseView } from './H5BaseView'
import { live_views } from './LiveViews'
import { OpenLoading } from './OpenLoading'

export type View = H5BaseView | H5BaseDialog
type ViewClass<T extends View = View, Args extends unknown[] = never> = new (...args: Args) => T

interface Registration {
  obj_class: ViewClass
  new_args: unknown[]
}

const MAIN_VIEW = 'main_navigate'
/** Seconds between two sweeps. */
const SWEEP_PERIOD = 10

const registrations = new Map<string, Registration>()
/** Objects ever made for a scene, so that automatic keys stay unique. */
const create_counts = new Map<string, number>()

const IsViewClass = (obj_class: ViewClass): boolean =>
  [H5BaseView, H5BaseDialog].some(base => obj_class === base || obj_class?.prototype instanceof base)

function Keep<T extends View>(view: T, view_key?: string): T {
  const count = create_counts.get(view.scene_name) ?? 0
  create_counts.set(view.scene_name, count + 1)
  view.view_key = view_key ?? `${view.scene_name}__AutoGen__${count}`
  live_views.set(view.view_key, view)
  return view
}

const Find = (view_key: string | null) => live_views.get(view_key ?? '') as View | undefined

/** The one place through which screens are declared, made, found and closed. */
export class UICreater {
  private static _Instance: UICreater | null = null
  private next_sweep = 0
  readonly HandleLabelAdapterBYComp = HandleLabelAdapterBYComp

  static GetInstance(): UICreater {
    UICreater._Instance ??= new UICreater()
    return UICreater._Instance
  }

  /** Declares a screen. Each time it is needed anew, the class is made with these arguments. */
  static RegisterView<Args extends unknown[]>(
    view_key: string,
    obj_class: ViewClass<View, Args>,
    ...new_args: NoInfer<Args>
  ): void {
    const tag = 'UICreater.DoRegisterView'
    if (registrations.has(view_key)) LogUtil.Warn(tag, `view_key ${view_key} existed!`)
    else if (!IsViewClass(obj_class)) LogUtil.Error(tag, `${obj_class?.name} is not View or Dialog!`)
    else registrations.set(view_key, { obj_class, new_args })
  }

  /** The object of a key, made if need be. */
  static CreateView<T extends View = View>(view_key: string | null): T | null {
    const view = Find(view_key)
    if (view) return view as T
    const registration = registrations.get(view_key ?? '')
    if (view_key && registration) {
      return Keep(new registration.obj_class(...(registration.new_args as never)) as T, view_key)
    }
    LogUtil.Error('UICreater.DoCreateView', `view_key ${view_key} is ${view_key ? 'not Registered' : 'null'}!`)
    return null
  }

  /** Opens a registered screen with what its own `OpenView` takes. */
  static OpenView(view_key: string | null, ...args: unknown[]): void {
    UICreater.CreateView(view_key)?.OpenView(...args)
  }

  /** A screen for one use, without registration. */
  static CreateLocalView<T extends View, Args extends unknown[]>(
    obj_class: ViewClass<T, Args>,
    ...new_args: NoInfer<Args>
  ): T {
    return Keep(new obj_class(...new_args))
  }

  /** Nothing while the screen loads. */
  static GetOpenedView<T extends View = View>(view_key: string | null): T | null {
    const view = Find(view_key)
    return view?.is_open ? (view as T) : null
  }

  static IsViewOpen(view_key: string | null): boolean {
    return UICreater.GetOpenedView(view_key) !== null
  }

  /** Closes an open screen; one that isn't open yet just goes. */
  static DestroyView(view_key: string | null): void {
    const view = Find(view_key)
    if (!view || view.is_closed) return
    if (view.is_open) view.CloseView()
    else view.destroy()
  }

  /** Closes everything but the given keys; the main screen stays unless told otherwise. */
  static CloseOtherView(save_view_list: readonly string[] = [], is_close_mainui = false): void {
    for (const view_key of [...live_views.keys()]) {
      const is_saved = save_view_list.includes(view_key) || (view_key === MAIN_VIEW && is_close_mainui !== true)
      if (!is_saved) UICreater.DestroyView(view_key)
    }
  }

  static GetRegisteredKeys(): string[] {
    return [...registrations.keys()]
  }

  static GetRegistration(view_key: string): Readonly<Registration> | undefined {
    return registrations.get(view_key)
  }

  /** Objects that nobody opened go with the next sweep. */
  Update(elapse_time: number): void {
    this.next_sweep -= elapse_time
    if (this.next_sweep > 0) return
    this.next_sweep = SWEEP_PERIOD
    for (const view of [...live_views.values()]) {
      if (!view.is_open && !view.is_loading && !view.is_closed) view.destroy()
    }
  }

  /** Each request must be taken back; the spinner shows while any is left. */
  ShowOpenLoading(_reason?: string): void {
    OpenLoading.Show()
  }

  RemoveOpenLoading(_reason?: string): void {
    OpenLoading.Remove()
  }
}
