import { expect, test } from 'vitest'
import { hourglasses } from '../../../assets/offers/goods'
import { guideAt, guides } from '../../../assets/tasks/guides'
import { mainLine } from '../../../assets/tasks/main-line'
import type { Role } from '../../../server/role'
import { give } from '../../../server/rules/economy/goods'
import { rollPiece, worn } from '../../../server/rules/hero/equipment'
import { setLevel } from '../../../server/rules/hero/level'
import { Deed } from '../../../server/rules/progress/deeds'
import { finishTask, handIn } from '../../../server/rules/progress/tasks'
import { PetReqType } from '../../declarations/features/pets'
import { closeScreens } from '../../dev/openings'
import { AT_REST, game, live, logIn, reconnect, useGame } from '../../dev/test-game'
import { input, stage, type UiNode } from '../../engine'
import { registry } from '../../registry'
import { open_views } from '../../ui/base/LiveViews'
import { UICreater } from '../../ui/base/UICreater'

useGame()

/** Milliseconds in which a screen opens and takes taps. */
const MOMENT = 600
const MOST_POPUPS = 8

/** What a player has done between the guides, without a hand. */
const meanwhile: Partial<Record<Deed, (role: Role) => unknown>> = {
  [Deed.WinPass]: () => registry.Box.GetInstance().HandleSaleEquipment(0),
  [Deed.ReachBoxLevel]: role => give(role, [hourglasses(1)]),
  [Deed.InjectSoul]: role =>
    reconnect(() => {
      worn(role).pieces = worn(role).pieces.map((_, position) => rollPiece(position, role.level, 0))
    }),
  [Deed.ReachPetLevel]: () => registry.FightPetCtrl.GetInstance().CSPetReq(PetReqType.PRT_PET_FIGHT, 0),
}

const partOf = (view_key: string, comp_name: string) => UICreater.GetOpenedView(view_key)?.GetComp(comp_name)
const findHand = () =>
  [...open_views].flatMap(view => view.children).find(node => node.name.startsWith('ui_zhiyin') && node.shown)
const isGuided = () => registry.TaskCtrl.GetInstance().IsInTaskGuide()

async function tapAt({ x, y }: { x: number; y: number }): Promise<void> {
  input.press(0, x, y)
  input.release(0, x, y)
  await live(MOMENT)
}

/** Taps popups away until the hand shows. */
async function awaitHand(): Promise<UiNode | undefined> {
  for (let popup = 0; popup < MOST_POPUPS && isGuided() && !findHand(); popup++) {
    if ([...open_views].some(view => view.is_undisturbed)) await tapAt({ x: 1, y: 1 })
    else await live(MOMENT)
  }
  return findHand()
}

/** Asks the task bar for the way, taps wherever the hand is, and tells the steps that no tap has hit. */
async function follow(guide: number): Promise<string[]> {
  const missed = new Set(guides[guide]!.map(String))
  await tapAt(partOf('main_navigate', 'task_bg')!.toStage(300, 30))
  for (let taps = 0; taps < guides[guide]!.length; taps++) {
    const tip = (await awaitHand())?.toStage(0, 0)
    const touched = tip && stage.hit(tip.x, tip.y)
    if (!touched) break
    for (const step of guides[guide]!) if (partOf(...step)?.contains(touched)) missed.delete(String(step))
    await tapAt(tip)
  }
  return [...missed]
}

test('each guide of the main line leads through all its steps, with the rewards of the tasks before it', async () => {
  await logIn('ann')
  const role = game.role('ann')!
  const left = new Set(Object.keys(guides).map(Number))
  const astray: string[] = []
  for (const [place, { id, goal }] of mainLine.entries()) {
    const guide = guideAt(place)
    if (left.delete(guide)) {
      await meanwhile[goal.deed]?.(role)
      await live(AT_REST)
      await closeScreens()
      await live(AT_REST)
      astray.push(...(await follow(guide)).map(step => `${goal.name.en}: ${step}`))
    }
    if (goal.deed === Deed.ReachLevel) setLevel(role, goal.b)
    finishTask(role)
    handIn(role, id)
  }
  expect([astray, [...left]]).toEqual([[], []])
})
