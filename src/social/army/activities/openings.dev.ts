import { byTap, type Openings, until } from '../../../dev/openings'
import { registry } from '../../../registry'

const army = () => registry.ArmyCtrl.GetInstance()

const asMember = (open: () => void) => async () => {
  await until(
    () => army().GetData().IsInArmy(),
    () => 'The role is in no army',
  )
  open()
}

export default {
  ArmySkillDialog: asMember(() => army().OpenSkillView()),
  ArmyTaskDialog: asMember(() => army().OpenArmyTaskView()),
  ArmyBossView: asMember(() => army().OpenArmyBossView()),
  ArmyBossInjureRankView: byTap('ArmyBossView', 'btn_injure_rank'),
  ArmyMemberTaskRankView: byTap('ArmyTaskDialog', 'btn_rank'),
  CrossArmyTaskRankView: byTap('ArmyTaskDialog', 'btn_combat'),
} satisfies Openings
