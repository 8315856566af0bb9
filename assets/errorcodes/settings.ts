/*
 * Maps the refusals of a new name or head to messages. Unlike the sibling tables it builds its
 * rows with warning, and it gathers texts from the settings words, the chat words, the own words
 * and a few written in place.
 */
import { OwnWord } from '../../src/declarations/own_words'
import own from '../defaults/config_words'
import { say } from '../kit/recipe'
import { type ErrorCode, warning } from '../kit/rows'
import chatWords from '../words/chat'
import words from '../words/settings'

/**
 * The word 40038 is read from the chat table while its neighbours 40037, 40040 and 40043 come from
 * settings, so the tables can't be swapped.
 */
export enum NameRefusal {
  Empty = 32001,
  Reserved = 32002,
  TooLong = 32003,
  Default = 32004,
  Banned = 32005,
  Taken = 32006,
  Same = 32007,
  NoCard = 32008,
  HeadNotUploaded = 32009,
}

/** Why a name or a head is refused. The dialog gives the same reasons where it knows them. */
export default {
  [NameRefusal.Empty]: warning(words[40037]),
  [NameRefusal.Reserved]: warning(own[OwnWord.NameWithSigns]),
  [NameRefusal.TooLong]: warning(words[40043]),
  [NameRefusal.Default]: warning(words[40040]),
  [NameRefusal.Banned]: warning(chatWords[40038]),
  [NameRefusal.Taken]: warning(
    say('这个名字已经有人用了', '這個名字已經有人用了', 'Another player already has this name'),
  ),
  [NameRefusal.Same]: warning(say('这已经是你的名字了', '這已經是你的名字了', 'That is your name already')),
  [NameRefusal.NoCard]: warning(say('改名需要1张改名卡', '改名需要1張改名卡', 'A new name takes 1 Name card')),
  [NameRefusal.HeadNotUploaded]: warning(own[OwnWord.HeadNotUploaded]),
} satisfies Record<NameRefusal, ErrorCode>
