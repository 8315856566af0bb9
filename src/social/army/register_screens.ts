/*
 * Makes the army's screens known to UICreater under their keys. Plain views come from VIEWS, and
 * FRAMES wraps some of them in a CommonBGDialog with a title and a size. Registration goes through
 * RegisterArmyView, so these screens are also closed when the army's screens are.
 */
import { ArmyWord, OwnArmyWord } from '../../declarations/features/army'
import { ActivityWord } from '../../declarations/features/army_activities'
import { CommonBGDialog } from '../../ui/windows/CommonBGDialog'
import { ArmyBossView } from './activities/ArmyBossView'
import { ArmySkillDialog } from './activities/ArmySkillDialog'
import { ArmyTaskDialog } from './activities/ArmyTaskDialog'
import { ArmyBossInjureRankView, ArmyMemberTaskRankView, CrossArmyTaskRankView } from './activities/rankings'
import { ArmyAssistView } from './chat/ArmyAssistView'
import { ArmyBaseView } from './home/ArmyBaseView'
import { ArmyChangeNoticeView } from './home/ArmyChangeNoticeView'
import { ArmyRenameView } from './home/ArmyRenameView'
import { ArmyShopDialog } from './home/ArmyShopDialog'
import { ArmyApplySettingView } from './joining/ArmyApplySettingView'
import { ArmyApplyView } from './joining/ArmyApplyView'
import { ArmyCreateView } from './joining/ArmyCreateView'
import { ArmyListView } from './joining/ArmyListView'
import { ArmyMemberListView } from './members/ArmyMemberListView'
import { RegisterArmyView } from './screens'
import { GetWords } from './tables'

/**
 * The name of a class is its view key as well. Renaming one changes the key, and the texts in
 * FRAMES and in calls of OpenView have to follow.
 */
const VIEWS = {
  ArmyBaseView,
  ArmyListView,
  ArmyCreateView,
  ArmyMemberListView,
  ArmyApplyView,
  ArmyApplySettingView,
  ArmyShopDialog,
  ArmyAssistView,
  ArmyChangeNoticeView,
  ArmyRenameView,
  ArmyBossView,
  ArmySkillDialog,
  ArmyTaskDialog,
  ArmyBossInjureRankView,
  ArmyMemberTaskRankView,
  CrossArmyTaskRankView,
}

/**
 * The first key is the one to open for the framed window, the second names the view inside and has
 * to be a key of VIEWS. The title is the number of a word, not the text.
 */
const FRAMES: [view_key: string, content_key: string, title: number, width: number, height: number][] = [
  ['ArmyListBGView', 'ArmyListView', ArmyWord.ListTitle, 589, 934],
  ['ArmyCreateBGView', 'ArmyCreateView', ArmyWord.CreateTitle, 430, 292],
  ['ArmyMemberListBGView', 'ArmyMemberListView', OwnArmyWord.MembersTitle, 589, 918],
  ['ArmyApplyBGView', 'ArmyApplyView', ArmyWord.ApplicationsTitle, 589, 500],
  ['ArmyApplySettingBGView', 'ArmyApplySettingView', OwnArmyWord.SettingsTitle, 589, 290],
  ['ArmyChangeNoticeViewBGView', 'ArmyChangeNoticeView', ArmyWord.NoticeTitle, 464, 280],
  ['ArmyRenameViewBGView', 'ArmyRenameView', ArmyWord.RenameTitle, 430, 292],
  ['ArmyBossInjureRank', 'ArmyBossInjureRankView', ActivityWord.DamageTitle, 540, 460],
  ['ArmyMemberTaskRankBGView', 'ArmyMemberTaskRankView', ActivityWord.MemberRankTitle, 540, 460],
  ['CrossArmyTaskRankViewBGView', 'CrossArmyTaskRankView', ActivityWord.CrossRankTitle, 540, 460],
]

export function RegisterArmyScreens(): void {
  // The views come before their frames. CloseArmyScreens goes through the keys backwards, so a
  // frame is destroyed before the view it holds.
  for (const [view_key, View] of Object.entries(VIEWS)) RegisterArmyView(view_key, View)
  // What is left after the title goes into size, such as 589 and 934 for the army list.
  for (const [view_key, content_key, title, ...size] of FRAMES) {
    // The dialog's settings go over as one array. The title is looked up now and not when the
    // window opens, so the army's config has to be loaded before this runs.
    RegisterArmyView(view_key, CommonBGDialog, [content_key, GetWords(title), ...size])
  }
}
