import type { EventId, GameEvents } from '../declarations/events'
import type { Handler } from '../engine'
import { LogUtil } from './logs/LogUtil'

/** It gets its own fixed arguments, then the event id, then the list of arguments. */
type EventHandler<E extends EventId> = Handler<(event_id: E, arg_table: GameEvents[E]) => void>

/** What a binder keeps in order to unbind. */
export interface EventObject {
  readonly event_id: EventId
  readonly bind_id: number
  readonly obj_key: object
}

interface FireInfo {
  event_id: EventId
  arg_table: readonly unknown[]
}

class Event {
  private bind_id_count = 0
  private readonly event_func_list = new Map<number, Handler>()

  constructor(readonly event_id: EventId) {}

  Bind(event_func: Handler, obj_key: object): EventObject {
    const bind_id = ++this.bind_id_count
    this.event_func_list.set(bind_id, event_func)
    return { event_id: this.event_id, bind_id, obj_key }
  }

  UnBind(handle: EventObject): void {
    this.event_func_list.delete(handle.bind_id)
  }

  /** Handlers bound meanwhile wait for the next dispatch; those unbound meanwhile are skipped. */
  Fire(arg_table: readonly unknown[]): void {
    const last = this.bind_id_count
    for (const [bind_id, handler] of this.event_func_list) {
      if (bind_id > last) break
      handler.run(this.event_id, arg_table)
    }
  }
}

/** The process-wide bus between controllers and views. Bindings survive a return to login. */
export class EventSystem {
  private static _Instance: EventSystem | null = null
  private readonly _tag = 'EventSystem'
  private readonly event_list = new Map<string, Event>()
  private readonly need_fire_events: FireInfo[] = []
  /** Binder's class name to event id to binders, to notice double bindings. */
  private readonly obj_bind = new Map<string, Map<string, object[]>>()

  static GetInstance(): EventSystem {
    EventSystem._Instance ??= new EventSystem()
    return EventSystem._Instance
  }

  Bind<E extends EventId>(event_id: E, event_func: EventHandler<E>, obj_key: object): EventObject | null {
    if (!event_id) return this.Refuse('Bind', 'Try to bind to a null event_id')
    if (!event_func) return this.Refuse('Bind', 'Try to bind to a null event_func')
    if (!obj_key) {
      const hint = "obj_key cannot be null. May use 'this' as third argument when calling EventSystem : Bind"
      return this.Refuse('Bind', hint)
    }
    this.NoteBinder(event_id, obj_key)
    return this.GetEvent(event_id).Bind(event_func, obj_key)
  }

  UnBind(handle: EventObject | null | undefined): void {
    if (!handle) return
    if (!handle.event_id) {
      this.Refuse('UnBind', 'Try to unbind a null event_id')
      return
    }
    this.ForgetBinder(handle)
    this.event_list.get(handle.event_id)?.UnBind(handle)
  }

  Fire<E extends EventId>(event_id: E, ...args: GameEvents[E]): void {
    if (!event_id) this.Refuse('Fire', 'Try to call EventSystem.Fire with a null event_id')
    else this.event_list.get(event_id)?.Fire(args)
  }

  /** Queues the event for the next frame; an id that nobody ever bound is dropped at once. */
  FireNextFrame<E extends EventId>(event_id: E, ...args: GameEvents[E]): void {
    if (!event_id) this.Refuse('Fire', 'Try to call EventSystem.FireNextFrame with a null event_id')
    else if (this.event_list.has(event_id)) this.need_fire_events.push({ event_id, arg_table: args })
  }

  /** Drains the queue; events queued by handlers meanwhile fire in the same drain. */
  Update(): void {
    for (let next = this.need_fire_events.shift(); next; next = this.need_fire_events.shift()) {
      this.event_list.get(next.event_id)?.Fire(next.arg_table)
    }
  }

  /** Drops the queued events: they tell of data that the reset empties. */
  ResetData(): void {
    this.need_fire_events.length = 0
  }

  GetEvent(event_id: EventId): Event {
    let event = this.event_list.get(event_id)
    if (!event) this.event_list.set(event_id, (event = new Event(event_id)))
    return event
  }

  private NoteBinder(event_id: string, obj_key: object): void {
    const class_name = obj_key.constructor.name
    let by_event = this.obj_bind.get(class_name)
    if (!by_event) this.obj_bind.set(class_name, (by_event = new Map()))
    const binders = by_event.get(event_id)
    if (!binders) by_event.set(event_id, [obj_key])
    else if (!binders.includes(obj_key)) binders.push(obj_key)
    else LogUtil.Error(`${this._tag}.Bind`, `object ${class_name} has already registered to the event:${event_id}`)
  }

  private ForgetBinder({ event_id, obj_key }: EventObject): void {
    const class_name = obj_key.constructor.name
    const by_event = this.obj_bind.get(class_name)
    const binders = by_event?.get(event_id)
    if (!by_event || !binders) return
    const place = binders.indexOf(obj_key)
    if (place >= 0) binders.splice(place, 1)
    if (binders.length === 0) by_event.delete(event_id)
    if (by_event.size === 0) this.obj_bind.delete(class_name)
  }

  private Refuse(operation: string, message: string): null {
    LogUtil.Error(`${this._tag}.${operation}`, message)
    return null
  }
}
