import { JsonConfigManager } from '../JsonConfigManager'

/** Turns a word number, or a template, and its arguments into the text that a label shows. */
export class Language {
  static Lan(key: number | string | null | undefined, ...args: unknown[]): string {
    if (key === null || key === undefined) return 'null'
    const template = typeof key === 'number' ? Language.Word(key) : key
    if (template === null) return String(key)
    if (args.length === 0) return template
    return template.replace(/\{p(\d+)\}/g, (_, place) => String(args[Number(place)] ?? ''))
  }

  private static Word(id: number): string | null {
    return JsonConfigManager.GetInstance().GetJson('config_words')?.[id] || null
  }
}

export const Lan = Language.Lan
