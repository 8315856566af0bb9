import { byTap, type Openings, until } from '../../../dev/openings'
import { registry } from '../../../registry'
import { UICreater } from '../../../ui/base/UICreater'

const army = () => registry.ArmyCtrl.GetInstance()

const asMember = (open: () => void) => async () => {
  await until(
    () => army().GetData().IsInArmy(),
    () => 'The role is in no army',
  )
  open()
}

export default {
  ArmySkillDialog: asMember(() => army().activities.OpenSkillView()),
  ArmyTaskDialog: asMember(() => army().activities.OpenArmyTaskView()),
  ArmyBossView: asMember(() => UICreater.OpenView('ArmyBossView')),
  ArmyBossInjureRankView: byTap('ArmyBossView', 'btn_injure_rank'),
  ArmyMemberTaskRankView: byTap('ArmyTaskDialog', 'btn_rank'),
  CrossArmyTaskRankView: byTap('ArmyTaskDialog', 'btn_combat'),
} satisfies Openings
