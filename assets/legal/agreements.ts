import { say } from '../kit/recipe'

const head = (zh: string, tw: string, en: string) =>
  say(
    ...([zh, tw, en].map(text => `<span style='c108#26;font-weight:bold'>${text}</span>`) as [string, string, string]),
  )
const body = (zh: string, tw: string, en: string) =>
  say(...([zh, tw, en].map(text => `<span style='c108#22'>${text}</span>`) as [string, string, string]))

export const userAgreement = [
  head('一、协议范围', '一、條款範圍', '1. What this covers'),
  body(
    '本协议说明您在使用本游戏时享有的权利和应当遵守的规则。进入游戏即表示您已阅读并同意本协议。',
    '本條款說明您在使用本遊戲時享有的權利和應當遵守的規則。進入遊戲即表示您已閱讀並同意本條款。',
    'These are your rights and duties when you play this game. By entering the game you accept them.',
  ),
  head('二、账号', '二、帳號', '2. Your account'),
  body(
    '账号仅供您本人使用。请妥善保管登录信息，不要出借、转让或出售账号。因保管不当造成的损失由您自行承担。',
    '帳號僅供您本人使用。請妥善保管登入資訊，不要出借、轉讓或出售帳號。因保管不當造成的損失由您自行承擔。',
    'The account is yours alone. Keep your login to yourself, and do not lend, give away or sell the account. You bear the loss when others get hold of it.',
  ),
  head('三、行为规范', '三、行為規範', '3. Fair play'),
  body(
    '请尊重其他玩家。禁止使用外挂或利用漏洞，禁止发布辱骂、欺诈、广告及违法内容。违反者可能被禁言、暂停或终止服务。',
    '請尊重其他玩家。禁止使用外掛或利用漏洞，禁止發布辱罵、詐騙、廣告及違法內容。違反者可能被禁言、暫停或終止服務。',
    'Respect other players. Cheating, exploiting bugs, insults, fraud, advertising and unlawful messages are forbidden. Anyone who breaks these rules may be muted, suspended or banned.',
  ),
  head('四、虚拟物品', '四、虛擬物品', '4. Goods in the game'),
  body(
    '游戏中的贝壳、金币、装备等仅可在游戏内使用，不能兑换为现金。购买成功后，除法律另有规定外不予退款。',
    '遊戲中的貝殼、金幣、裝備等僅可在遊戲內使用，不能兌換為現金。購買成功後，除法律另有規定外不予退款。',
    'Shells, coins, equipment and other goods can only be used in the game and never be exchanged for money. Purchases are final unless the law says otherwise.',
  ),
  head('五、未成年人', '五、未成年人', '5. Minors'),
  body(
    '未成年人应在监护人同意后使用本游戏，并遵守游戏时间和消费限制。',
    '未成年人應在監護人同意後使用本遊戲，並遵守遊戲時間和消費限制。',
    'Minors need the consent of their parents and have to keep to the limits on playing time and spending.',
  ),
  head('六、服务变更', '六、服務變更', '6. Changes'),
  body(
    '我们会不断更新游戏，必要时会停机维护。协议如有重要变更，将在登录公告中提前通知。',
    '我們會不斷更新遊戲，必要時會停機維護。條款如有重要變更，將在登入公告中提前通知。',
    'The game keeps changing and rests for maintenance at times. Important changes to this agreement are announced at the login beforehand.',
  ),
]

export const privacyPolicy = [
  head('一、我们收集的信息', '一、我們蒐集的資訊', '1. What we collect'),
  body(
    '为了让您登录并保存进度，我们会处理您的账号名称、角色数据、设备型号和系统版本。使用语言、音量等设置只保存在您的设备上。',
    '為了讓您登入並保存進度，我們會處理您的帳號名稱、角色資料、裝置型號和系統版本。使用語言、音量等設定只保存在您的裝置上。',
    'To log you in and to keep your progress we process the name of your account, the data of your hero, and the model and system of your device. Settings such as language and volume stay on your device.',
  ),
  head('二、信息的用途', '二、資訊的用途', '2. What it is for'),
  body(
    '这些信息用于提供游戏服务、处理订单、排查故障和防止作弊。我们不会将其出售给任何人。',
    '這些資訊用於提供遊戲服務、處理訂單、排除故障和防止作弊。我們不會將其出售給任何人。',
    'It serves to run the game, to handle orders, to fix problems and to prevent cheating. We sell it to nobody.',
  ),
  head('三、信息的共享', '三、資訊的共享', '3. Who else gets it'),
  body(
    '仅在完成支付、登录等必要环节时，我们会与相应的平台共享所需的最少信息。其他玩家可以看到您的角色名称、等级和形象。',
    '僅在完成付款、登入等必要環節時，我們會與相應的平台共享所需的最少資訊。其他玩家可以看到您的角色名稱、等級和形象。',
    'Platforms that handle logins and payments get what they need and no more. Other players see the name, level and looks of your hero.',
  ),
  head('四、保存期限', '四、保存期限', '4. How long we keep it'),
  body(
    '您使用游戏期间，我们会保存上述信息。注销账号后，除法律要求保留的内容外，我们会将其删除。',
    '您使用遊戲期間，我們會保存上述資訊。刪除帳號後，除法律要求保留的內容外，我們會將其刪除。',
    'As long as you play. When you close your account we delete it, except for what the law makes us keep.',
  ),
  head('五、您的权利', '五、您的權利', '5. Your rights'),
  body(
    '您可以随时通过客服查询、更正或删除您的信息，也可以撤回同意。',
    '您可以隨時透過客服查詢、更正或刪除您的資訊，也可以撤回同意。',
    'Customer service shows, corrects or deletes your data whenever you ask. You may take back your consent at any time.',
  ),
]
