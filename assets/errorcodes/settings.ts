import { OwnWord } from '../../src/declarations/own_words'
import own from '../defaults/config_words'
import { say } from '../kit/recipe'
import { warning } from '../kit/rows'
import chatWords from '../words/chat'
import words from '../words/settings'

/** Why a name or a head is refused. The dialog gives the same reasons where it knows them. */
export default {
  32001: warning(words[40037]),
  32002: warning(own[OwnWord.NameWithSigns]),
  32003: warning(words[40043]),
  32004: warning(words[40040]),
  32005: warning(chatWords[40038]),
  32006: warning(say('这个名字已经有人用了', '這個名字已經有人用了', 'Another player already has this name')),
  32007: warning(say('这已经是你的名字了', '這已經是你的名字了', 'That is your name already')),
  32008: warning(say('改名需要1张改名卡', '改名需要1張改名卡', 'A new name takes 1 Name card')),
  32009: warning(own[OwnWord.HeadNotUploaded]),
}
