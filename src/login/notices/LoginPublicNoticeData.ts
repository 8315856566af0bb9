export enum AwardState {
  FORBID = 0,
  ALLOW = 1,
  DID = 2,
  START_VERSION = 3,
  NEW_OPEN = 4,
}

export interface NoticeSection {
  title: string
  content: string[]
}

interface Reply {
  title?: string
  content?: Record<string, { subtitle?: string; subcontent?: Record<string, string> } | null>
}

/** The operator's notice from the web, and whether the game server lets it open by itself. */
export class LoginPublicNoticeData {
  private award_state = AwardState.FORBID
  private php_notice_title = ''
  private php_notice_data: NoticeSection[] = []

  /** The operator's notice is the same for every role. */
  ResetData(): void {
    this.award_state = AwardState.FORBID
  }

  SCUpdateNewsInfo(award_state: AwardState): void {
    this.award_state = award_state
  }

  GetAwardState(): AwardState {
    return this.award_state
  }

  /** Sections and their lines come by number. */
  SetPhpNoticeData({ title = '', content }: Reply): void {
    this.php_notice_title = title
    this.php_notice_data = Object.values(content ?? {}).map(section => ({
      title: section?.subtitle ?? '',
      content: Object.values(section?.subcontent ?? {}).map(line => String(line).replaceAll('&nbsp;', ' ')),
    }))
  }

  GetPhpNoticeData(): NoticeSection[] {
    return this.php_notice_data
  }

  GetPhpNoticeTitle(): string {
    return this.php_notice_title
  }

  HasPhpNotice(): boolean {
    return this.php_notice_data.length > 0
  }
}
