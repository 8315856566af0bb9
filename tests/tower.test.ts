import { expect, test } from 'vitest'
import { conquests } from '../server/features/modes/field-bosses'
import { climber } from '../server/rules/tower/climber'
import { ChallengeStatus } from '../src/declarations/features/tower'
import { open, server } from './fixture'
import { playerOn } from './player'

test('a player wins a floor of the tower, climbs and takes a relic, then beats a boss and sweeps it', async () => {
  const role = server.game.role('rich') ?? server.game.createRole('rich', 'Rich')
  climber(role).run.status = ChallengeStatus.CHALLENGE
  const player = playerOn(await open('/?account=rich&app_id=en'))
  const watchFight = async () => {
    const isOver = () =>
      player.look(({ UICreater, registry }) => {
        registry.BattleCtrl.GetInstance().SkipBattle()
        return UICreater.IsViewOpen('BattleResultView')
      })
    await expect.poll(isOver).toBe(true)
    await player.tap('BattleResultView', 'lab_close')
  }
  await player.untilPlaying()
  await player.tap('LoginPublicNoticeDialog', 'btn_close')
  await player.tap('main_navigate', 'icon_other')
  await player.tap('main_navigate', 'icon_trial_tower')
  await player.tap('TrialTowerMainView', 'btn_challenge')
  await watchFight()
  await player.tap('TrialTowerEquipView', 'layer_spoils_list.cellAt(2)?.btn_rect')
  await player.tap('TrialTowerEquipView', 'btn_correct')
  await player.reach('TrialTowerEquipView', 'btn_continue')
  expect(climber(role).run).toMatchObject({ cleared: 1, pieces: [[expect.any(Number), 1]] })
  await player.tap('TrialTowerEquipViewPopup', 'btn_close')
  await expect.poll(() => player.read('TrialTowerMainView', 'box_hero.children[0].y')).toBe(0)
  await player.tap('TrialTowerMainView', 'btn_close')

  const { beaten } = conquests(role)
  await player.tap('main_navigate', 'icon_other')
  await player.tap('main_navigate', 'icon_elite_boss')
  await player.tap('FieldBossListDialog', `list_items.cellAt(${beaten})?.btn_challenge`)
  await watchFight()
  await player.tap('FieldBossListDialog', `list_items.cellAt(${beaten})?.btn_mop_up`)
  await player.tap('FieldBossMopUpView', 'btn_mop_up')
  const sweeps = () => player.look(({ registry }) => registry.FieldBoss.GetInstance().GetFieldBossMopUpCount())
  await expect.poll(sweeps).toBe(1)
})
