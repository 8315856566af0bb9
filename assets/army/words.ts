/*
 * Holds the texts of the tribe screens in three editions: the general lines, the questions and
 * results about membership, and the names of the posts. Small helpers above the tables fix ink and
 * size for one kind of text, so entries that belong together differ just in wording or ink. A line
 * with several looks is styled piece by piece and then put together, edition by edition. Nothing
 * here fills placeholders such as {p0}; they stay in the text.
 */
import { ArmyPost, ArmyBaseWord as Base, ArmyWord as Word } from '../../src/declarations/features/army'
import { say, type Words } from '../kit/recipe'
import { styled } from '../kit/rich'

/**
 * Shared by the search prompt, the name prompt and the message for a missing name, so an edit
 * changes all three.
 */
const enterName = say('请输入部落名称', '請輸入部落名稱', 'Enter the tribe name')

/** Numbers of "config_color". */
enum Ink {
  /**
   * Main text, such as tribe names, notices and the welcome.
   */
  Plain = 108,
  /**
   * Side remarks, such as the last login or a purchase limit that still has room.
   */
  Second = 109,
  /**
   * For what is open to the player: room in a tribe, a requirement met, no approval needed.
   */
  Good = 110,
  /**
   * The counterpart of Good: a full tribe, a requirement unmet, a limit used up.
   */
  Bad = 111,
  Blue = 112,
  /**
   * Reached through fact alone, for the ID, the leader and the member count.
   */
  OnWood = 116,
}

/** Several looks one after the other. */
const joined = (...parts: Words[]): Words =>
  say(
    ...((['zh', 'tw', 'en'] as const).map(edition => parts.map(part => part[edition]).join('')) as [
      string,
      string,
      string,
    ]),
  )

/**
 * For pieces without words of their own, such as a placeholder in brackets, which read alike in
 * each edition.
 */
const same = (text: string) => say(text, text, text)
const fact = (zh: string, tw: string, en: string) => styled(Ink.OnWood, 20, say(zh, tw, en))
/**
 * The name in plain ink, then a smaller count whose ink tells whether there is room. With "Oak",
 * 12 and 30 it reads "Oak (12/30)". The space after the name belongs to the first piece, because
 * joined puts nothing between its parts.
 */
const army = (count: Ink) => joined(styled(Ink.Plain, 24, same('{p0} ')), styled(count, 20, same('({p1}/{p2})')))
/**
 * Requirement and RequirementUnmet share this text and differ in ink alone, so whoever picks
 * between the two words also picks the colour.
 */
const requirement = (ink: Ink) =>
  styled(ink, 20, say('加入条件：{p0}级', '加入條件：{p0}級', 'Join Requirement: lvl {p0}'))
/** {p2} is the period. */
const limit = (ink: Ink) => styled(ink, 18, say('{p2}限购：{p0}/{p1}', '{p2}限購：{p0}/{p1}', '{p2} Limit: {p0}/{p1}'))
/**
 * The first half of a line on the last login: SeenNow adds "Online" to it, LastLogin a
 * placeholder. The closing space of the English text parts the two halves.
 */
const seen = (zh: string, tw: string) => styled(Ink.Second, 18, say(zh, tw, 'Last Login: '))
/**
 * One option of the join and search settings. The ink tells an open choice from a closed one
 * before the text is read.
 */
const choice = (ink: Ink, zh: string, tw: string, en: string) => styled(ink, 24, say(zh, tw, en))

/**
 * The Record type makes the compiler ask for an entry for each Word, so a new one can't be left
 * without a text. Plain strings are allowed for the sake of Percent, which needs no editions; code
 * that reads this table has to handle both forms. The text of Full also serves as a refusal in the
 * error codes of the tribes.
 */
export const words: Record<Word, Words | string> = {
  [Word.ListTitle]: say('加入部落', '加入部落', 'Join tribe'),
  [Word.SearchPrompt]: enterName,
  [Word.OnlyWithRoom]: say('只看有空位的部落', '只看有空位的部落', 'Available tribes only'),
  [Word.NoApproval]: styled(Ink.Good, 18, say('无需审核', '無需審核', 'No approval required.')),
  [Word.NeedsApproval]: styled(Ink.Blue, 18, say('需要审核', '需要審核', 'Requires Approval')),
  [Word.Search]: say('搜索', '搜尋', 'Search'),
  [Word.NameWithRoom]: army(Ink.Good),
  [Word.NameFull]: army(Ink.Bad),
  [Word.LedBy]: styled(Ink.Second, 20, say('族长：{p0}', '族長：{p0}', 'Leader: {p0}')),
  [Word.Requirement]: requirement(Ink.Good),
  [Word.RequirementUnmet]: requirement(Ink.Bad),
  [Word.Id]: fact('部落编号：{p0}', '部落編號：{p0}', 'Tribe ID: {p0}'),
  [Word.Leader]: fact('族长：{p0}', '族長：{p0}', 'Leader: {p0}'),
  [Word.Members]: fact('成员人数：{p0}/{p1}', '成員人數：{p0}/{p1}', 'Member Count: {p0}/{p1}'),
  [Word.Notice]: styled(Ink.Plain, 22, same('{p0}')),
  [Word.NamePrompt]: enterName,
  [Word.NameHint]: say('最多6个汉字或12个字母', '最多6個中文字或12個英文字母', 'Max 12 characters'),
  [Word.NameMissing]: enterName,
  [Word.NameTooLong]: say('部落名称太长了', '部落名稱太長了', 'Tribe name has exceeded the max length'),
  [Word.NoShells]: say(
    '贝壳不足，无法创建部落',
    '貝殼不足，無法建立部落',
    'Insufficient shells, unable to create a tribe',
  ),
  [Word.CreateTitle]: say('创建部落', '建立部落', 'Create Tribe'),
  [Word.Limit]: limit(Ink.Second),
  [Word.LimitReached]: limit(Ink.Bad),
  [Word.NoContribution]: say('部落贡献不足', '部落貢獻不足', 'Insufficient tribe contribution.'),
  [Word.GoodsLevel]: say('需要{p0}级', '需要{p0}級', 'Requires lvl {p0}'),
  [Word.SoldOut]: say('已售罄', '已售完', 'Sold Out.'),
  [Word.MemberCount]: styled(
    Ink.Plain,
    24,
    say('成员人数：{p0}/{p1}', '成員人數：{p0}/{p1}', 'Member Count: {p0}/{p1}'),
  ),
  [Word.Percent]: '{p0}%',
  [Word.ChatPrompt]: say('点击输入聊天内容', '點擊輸入聊天內容', 'Enter chat message here'),
  [Word.Done]: say('已完成', '已完成', 'Done'),
  [Word.CreateLevel]: say('创建部落需要{p0}级', '建立部落需要{p0}級', 'Creating a tribe requires {p0} lvl'),
  [Word.LowLevel]: say('等级不足', '等級不足', 'Insufficient lvl'),
  [Word.Joined]: say('已经加入部落了', '已經加入部落了', 'Joined the tribe'),
  [Word.Full]: say('部落人数已满', '部落人數已滿', 'Tribe members are already full.'),
  [Word.NotYourself]: say('不能帮助自己！', '不能幫助自己！', 'Cannot assist yourself!'),
  [Word.NoMessage]: say('暂无部落消息', '暫無部落訊息', 'No tribe chat message'),
  [Word.Welcome]: styled(
    Ink.Plain,
    22,
    say('欢迎加入我们，一起玩吧！', '歡迎加入我們，一起玩吧！', 'Welcome join us and play together!'),
  ),
  [Word.NoticeTooLong]: say('最多{p0}个字', '最多{p0}個字', 'Up to {p0} characters.'),
  [Word.NoticeTitle]: say('修改公告', '修改公告', 'Modify announcement'),
  [Word.NoticeChanged]: say('修改成功', '修改成功', 'Modification successful'),
  [Word.TimeSaved]: styled(Ink.Plain, 22, say('已加速：{p0}', '已加速：{p0}', 'Accelerated: {p0}')),
  [Word.NoHelpers]: styled(Ink.Plain, 22, say('还没有人帮忙加速', '還沒有人幫忙加速', 'No one has accelerated')),
  [Word.NoRequests]: say('暂无部落求助', '暫無部落求助', 'No tribe help information'),
  [Word.NoRenameItem]: say('需要1面部落改名旗', '需要1面部落改名旗', 'Insufficient items.'),
  [Word.RenameTitle]: say('部落改名', '部落改名', 'Rename tribe.'),
  [Word.Level]: say('{p0}级', '{p0}級', 'Lv.{p0}'),
  [Word.Helped]: say('已帮助', '已幫助', 'Helped'),
  [Word.LevelSetting]: say('等级要求', '等級要求', 'lvl require'),
  [Word.ApprovalSetting]: say('审核设置', '審核設定', 'Approval settings.'),
  [Word.SearchSetting]: say('搜索设置', '搜尋設定', 'Search settings'),
  [Word.Searchable]: choice(Ink.Good, '允许搜索', '允許搜尋', 'Allow search'),
  [Word.Hidden]: choice(Ink.Bad, '不允许搜索', '不允許搜尋', 'Search is not allowed.'),
  [Word.RequiresCheck]: choice(Ink.Plain, '需要审核', '需要審核', 'Requires Check'),
  [Word.AutoReject]: choice(Ink.Bad, '自动拒绝', '自動拒絕', 'Auto Reject'),
  [Word.AutoAccept]: choice(Ink.Good, '自动同意', '自動同意', 'Auto Accept'),
  [Word.HelpMe]: say(
    '快来帮我加速宝箱升级吧！',
    '快來幫我加速寶箱升級吧！',
    'Come help me speed up the upgrade of the chest!',
  ),
  [Word.ApplicationsTitle]: say('申请列表', '申請列表', 'Applied'),
  [Word.SeenNow]: joined(seen('最近在线：', '最近上線：'), styled(Ink.Good, 18, say('现在', '現在', 'Online'))),
  [Word.LastLogin]: joined(seen('最近在线：', '最近上線：'), styled(Ink.Second, 18, same('{p0}'))),
  [Word.YearsAgo]: say('{p0}年前', '{p0}年前', '{p0} year ago'),
  [Word.MonthsAgo]: say('{p0}个月前', '{p0}個月前', '{p0} month ago'),
  [Word.DaysAgo]: say('{p0}天前', '{p0}天前', '{p0} day ago'),
  [Word.Today]: say('今天', '今天', 'the day'),
}

/**
 * As in words, a missing entry is a compile error, but here plain strings are not allowed.
 * LeaderMustStay is used a second time, as the refusal of the same name in the error codes, so its
 * wording must suit both places.
 */
export const baseWords: Record<Base, Words> = {
  [Base.LeaderMustStay]: say(
    '族长不能直接退出部落，请先转让族长，或移出所有成员。',
    '族長不能直接退出部落，請先轉讓族長，或移出所有成員。',
    'The leader cannot directly quit the tribe. Please transfer the leader or clear the members first.',
  ),
  [Base.Dissolve]: say(
    '退出后部落将解散，确定退出吗？',
    '退出後部落將解散，確定退出嗎？',
    'The tribe will be dissolved after quitting . Are you sure to quit ?',
  ),
  [Base.Leave]: say('确定退出部落吗？', '確定退出部落嗎？', 'Leave the tribe?'),
  [Base.Transfer]: say(
    '把族长转让给这位玩家吗？',
    '把族長轉讓給這位玩家嗎？',
    'Transfer the tribe leader to this player?',
  ),
  [Base.Kick]: say('确定将其踢出部落吗？', '確定將其踢出部落嗎？', 'Kick out of Tribe?'),
  [Base.Kicked]: say('已踢出部落', '已踢出部落', 'Kick successfully'),
  [Base.LetIn]: say('已同意加入', '已同意加入', 'Accepted into the tribe'),
  [Base.Appointed]: say('任命成功', '任命成功', 'Successfully Appointed Position'),
  [Base.LeaderNoMore]: say(
    '你的族长职位已转让',
    '你的族長職位已轉讓',
    'Your tribe leader position has been transferred.',
  ),
  [Base.LeaderNow]: say(
    '恭喜你成为族长！',
    '恭喜你成為族長！',
    'Congrats! You have been appointed as the tribe leader.',
  ),
}

/**
 * Keyed by plain numbers, so the compiler does not notice a post without a name; a new post has to
 * be added here by hand. AP_INVALID has an entry too, so looking it up gives a text and not
 * undefined.
 */
export const postNames: Record<number, Words> = {
  [ArmyPost.AP_INVALID]: say('无', '無', 'Illegal'),
  [ArmyPost.AP_LEADER]: say('族长', '族長', 'Leader'),
  [ArmyPost.AP_VICE_LEADER]: say('副族长', '副族長', 'Vice Leader'),
  [ArmyPost.AP_ELITE]: say('精英', '精英', 'Elite '),
  [ArmyPost.AP_MEMBER]: say('成员', '成員', 'Common member'),
}
