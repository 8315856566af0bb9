import { expect, test, vi } from 'vitest'
import { stage, UiNode } from '../engine'
import { GameNet } from '../net/GameNet'
import { open_views } from '../ui/base/LiveViews'
import { UICreater } from '../ui/base/UICreater'
import { dayOfScreen, listPlayScreens } from './openings'
import { tap, targetsBelow } from './tapping'
import { logIn, show, useGame } from './test-game'

useGame()

const PATIENCE = 600_000
/** Time checks, which go on by themselves. */
const PING = 1053
/** The answer may change what there is to choose from. */
const CHANGED_BY_ANSWER = /^(FightPetRuneCompose|MountExplore|MountSwallow|StarStone\w+)View|_spoils_list/

/** Only screens that ask by `SendOnce` ignore taps until the answer. */
function asksOnce(key: string): boolean {
  let screen: object | null | undefined = UICreater.GetRegistration(key)?.obj_class
  while (screen && !`${screen}`.includes('this.SendOnce(')) screen = Object.getPrototypeOf(screen)
  return !!screen
}

test(
  'what only chooses works while an answer is out, too',
  async () => {
    await logIn('rich')
    const net = GameNet.GetInstance()
    const Send = net.Send.bind(net)
    let is_asking = false
    vi.spyOn(net, 'Send').mockImplementation((message, net_id) => {
      is_asking ||= message.GetMsgType() !== PING
      Send(message, net_id)
    })
    /** Whether a tap changes a field of the screen or a mark on it, and nothing else. */
    const chooses = async (key: string, name: string, is_waiting: boolean) => {
      const view = UICreater.GetOpenedView(key)
      const target = [...targetsBelow(stage, key)].find(one => one.name === name)
      if (!view || !target) return false
      Object.defineProperty(view, 'is_waiting', { value: is_waiting, configurable: true })
      const look = () => Object.values(view).map(part => (part instanceof UiNode ? part.visible : `${part}`))
      const [before, views] = [look(), open_views.size]
      is_asking = false
      await tap(target)
      return !is_asking && view.is_open && open_views.size === views && `${look()}` !== `${before}`
    }
    const lost: string[] = []
    for (const key of listPlayScreens().filter(screen => dayOfScreen(screen) === 1 && asksOnce(screen))) {
      await show(key)
      const views = open_views.size
      for (const name of new Set([...targetsBelow(stage, key)].map(target => target.name))) {
        if (!UICreater.IsViewOpen(key) || open_views.size !== views) await show(key)
        if (!(await chooses(key, name, true)) && (await chooses(key, name, false))) lost.push(name)
      }
    }
    expect(lost.filter(name => !CHANGED_BY_ANSWER.test(name))).toEqual([])
  },
  PATIENCE,
)
