import type { Language } from '../../../assets/kit/recipe'
import { type Game, perWorld } from '../../game'
import type { Role } from '../../role'

/** As it stands, or in the three languages: `say(zh, tw, en)`. */
export type Text = string | Readonly<Record<Language, string>>

const HOME: Language = 'zh'
const OVERSEAS = new Map<string | null, Language>([
  ['zadede', 'en'],
  ['daduzivor', 'en'],
  ['rozira', 'tw'],
])

/** By account. */
const languages = perWorld('languages', () => new Map<string, Language>())

/** Each edition speaks one language, and its web requests name the edition. */
export const languageOf = (query: URLSearchParams): Language => OVERSEAS.get(query.get('ditch_name')) ?? HOME

export function noteLanguage(game: Game, account: string, query: URLSearchParams): void {
  const language = languageOf(query)
  if (language === HOME) languages(game).delete(account)
  else languages(game).set(account, language)
}

/** A text as a role's player reads it. */
export const textFor = (role: Role, text: Text): string =>
  typeof text === 'string' ? text : text[languages(role.game).get(role.account) ?? HOME]
