import { afterEach, expect, vi } from 'vitest'
import battle_view from '../../assets/scenes/battle/BattleView'
import config_monster_res from '../../assets/tables/config_monster_res'
import config_monsters from '../../assets/tables/config_monsters'
import config_pets from '../../assets/tables/config_pets'
import config_skill from '../../assets/tables/config_skill'
import config_battle_info from '../../assets/tables/minigame/battle/config_battle_info'
import { seeded } from '../../server/random'
import type { Role } from '../../server/role'
import type { Fighter, Report, Side } from '../../server/rules/fights/combat'
import { fight } from '../../server/rules/fights/fight'
import { LogUtil } from '../core/logs/LogUtil'
import { SoundManager } from '../core/SoundManager'
import { AttributeType as AT, ATTRIBUTE_FIELDS } from '../declarations/attributes'
import { FBType, ObjectType } from '../declarations/battle'
import { clock, loader, type SkeletonFile, UiNode } from '../engine'
import { GameNet } from '../net/GameNet'
import { Protocal } from '../net/Protocal'
import { UICreater } from '../ui/base/UICreater'
import { useScreens } from '../ui/test-screens'
import { BattleCtrl } from './BattleCtrl'
import { BattleResultView } from './BattleResultView'
import { ProtocalBattle } from './ProtocalBattle'
import { ProtocalFb } from './ProtocalFb'

const tables: Record<string, object> = {
  config_skill,
  config_pets,
  'minigame/battle/config_battle_info': config_battle_info,
  config_monsters,
  config_monster_res,
}
const lengths = { attack: 700, attack_2: 1000, behit: 400, dodge: 400, skill: 600, dead: 800, stat: 1600, swim: 1000 }
const animations = Object.fromEntries(
  Object.entries(lengths).flatMap(([name, length]) => [
    [name, { length }],
    [`zq_${name}`, { length }],
  ]),
)
const skeleton: SkeletonFile = { sheet: [1, 1], bones: [{ name: 'root' }], slots: [], pieces: {}, animations }
const scenes: Record<string, unknown> = {
  'UI/BattleView.scene': battle_view,
  'UI/BattleResultView.scene': { type: 'node', width: 750, height: 1334 },
}

/** Parts of the paths that can't be had. */
export const missing: string[] = []
const is_missing = (path: string) => missing.some(part => path.includes(part))

useScreens({ tables })
vi.spyOn(loader, 'get').mockImplementation(path => {
  if (is_missing(path)) return null
  return path.endsWith('.sk') ? skeleton : (scenes[path] ?? null)
})
vi.spyOn(loader, 'load').mockImplementation((what, options) => {
  const paths = [what].flat().map(item => (typeof item === 'string' ? item : item.path))
  clock.later({}, () => options?.done?.(!paths.some(is_missing)))
})
vi.spyOn(SoundManager.prototype, 'PlayGameBgm').mockReturnValue()
vi.spyOn(BattleResultView.prototype, 'InitUI').mockReturnValue()
vi.spyOn(LogUtil, 'Info').mockReturnValue()

// Tinting needs a canvas.
vi.spyOn(UiNode.prototype, 'colors', 'set').mockReturnValue()
ProtocalBattle.GetInstance()
ProtocalFb.GetInstance()
export const ctrl = BattleCtrl.GetInstance()

/** What the server sends comes straight to the client. */
export const push = (id: number, fields: string | ((message: Protocal) => void), ...values: unknown[]) => {
  const message = new Protocal()
  message.WriteBegin(id)
  if (typeof fields === 'string') message.WriteFMT(fields, values)
  else fields(message)
  message.byte.pos = 4
  GameNet.GetInstance().OnRecvMsg(message)
}
export const role = { push, profession: 0 } as unknown as Role

export const frame = (ms: number) => {
  clock.step(ms)
  ctrl.Update(ms / 1000)
}
export const is_ended = () => UICreater.IsViewOpen(ctrl.battle_result_view_name)
/** Seconds until the result shows; a fight of more than five minutes is frozen. The page may be hidden for a while. */
export function playToEnd(ms = 16, hidden_from = Number.POSITIVE_INFINITY): number {
  let time = 0
  while (!is_ended() && ctrl.IsInBattle()) {
    if (time >= hidden_from) {
      hidden_from = Number.POSITIVE_INFINITY
      frame(90_000)
      expect(is_ended()).toBe(false)
    }
    frame(ms)
    time += ms / 1000
    if (time > 300) throw new Error('The fight never ends')
  }
  return time
}
export const hitPoints = () => ctrl.battle_manager.GetObjectList().map(obj => [obj.GetObjID(), obj.GetCurHP()])
export const hitPointsOf = (report: Report) => report.combatants.map(({ slot, hp }) => [slot, hp])

const fighter = (type: ObjectType, more: Partial<Record<AT, number>> = {}, rest: Partial<Fighter> = {}): Fighter => {
  const usual = { [AT.AT_ATTACK_SPEED]: 100, [AT.AT_HP]: 900, [AT.AT_ATTACK]: 120, [AT.AT_DEFENSE]: 20, ...more }
  return { type, attributes: ATTRIBUTE_FIELDS.map((_, attribute) => usual[attribute as AT] ?? 0), ...rest }
}
export const me = (more = {}, rest = {}) => fighter(ObjectType.Player, more, rest)
export const pet = (id: number, skill?: number) =>
  fighter(ObjectType.Pet, { [AT.AT_HP]: 300, [AT.AT_ATTACK]: 50 }, { id, skill })
export const side = (...fighters: Fighter[]): Side => ({ fighters })
export const start = (mine: Side, enemy: Side, seed = 1, type = FBType.FT_ADVENTURE) =>
  fight(role, enemy, { type, mine, random: seeded(seed), result: ({ won }) => ['hhi', 0, 0, Number(won)] })

afterEach(() => {
  missing.length = 0
  ctrl.ExitBattle()
  frame(16)
})
