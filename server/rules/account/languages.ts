import type { Language } from '../../../assets/kit/recipe'
import { ENGLISH_CHANNELS, TRADITIONAL_CHANNELS } from '../../../src/declarations/channels'
import { type Game, perWorld } from '../../game'
import type { Role } from '../../role'

/** As it stands, or in the three languages: `say(zh, tw, en)`. */
export type Text = string | Readonly<Record<Language, string>>

const HOME: Language = 'zh'

/** By account. */
const languages = perWorld('languages', () => new Map<string, Language>())

/** Each edition speaks one language, and its web requests name the channel of its accounts. */
export function languageOf(query: URLSearchParams): Language {
  const channel = query.get('login_ditch_name') ?? ''
  if (ENGLISH_CHANNELS.includes(channel)) return 'en'
  return TRADITIONAL_CHANNELS.includes(channel) ? 'tw' : HOME
}

export function noteLanguage(game: Game, account: string, query: URLSearchParams): void {
  const language = languageOf(query)
  if (language === HOME) languages(game).delete(account)
  else languages(game).set(account, language)
}

/** A text as a role's player reads it. */
export const textFor = (role: Role, text: Text): string =>
  typeof text === 'string' ? text : text[languages(role.game).get(role.account) ?? HOME]
