import { Global } from '../../declarations/Global'

const STEPS = ['LoadAtlas', 'LoadScene', 'InitUI___', 'InitEvent', 'OnDisplay'] as const
export type OpenStep = (typeof STEPS)[number] | 'Open' | 'OnNextFrame'

const SLOW = 400
const LINE = '='.repeat(21)

/** How long each step of an opening took. */
export class OpenProfile {
  private readonly spans = new Map<OpenStep, { start: number; end: number }>()

  Start(step: OpenStep): void {
    const now = performance.now()
    this.spans.set(step, { start: now, end: now })
  }

  End(step: OpenStep): void {
    const span = this.spans.get(step)
    if (span) span.end = performance.now()
  }

  /** Nothing for a screen that opens fast and has its pictures in one atlas. */
  GetReport(scene_name: string, atlas_count: number): string {
    const complaints: string[] = []
    if (atlas_count >= 2) complaints.push(`图集过多, 共使用了${atlas_count}个非公共图集，请优化！`)
    if (this.GetTime('Open') > SLOW) {
      complaints.push(`面板开启超时，总耗时: ${this.GetTime('Open')}毫秒`)
      for (const step of STEPS) complaints.push(`${step} 耗时: ${this.GetTime(step)}毫秒`)
    }
    if (complaints.length === 0) return ''
    const head = `\n${LINE} ${scene_name}(PanelID:${Global.UIPanelID}) ${LINE}`
    return [head, ...complaints, LINE + LINE].join('\n')
  }

  private GetTime(step: OpenStep): number {
    const span = this.spans.get(step)
    return span ? Math.round(span.end - span.start) : 0
  }
}
