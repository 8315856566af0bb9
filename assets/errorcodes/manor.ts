import { SysInfoType } from '../../src/declarations/messages'
import { say } from '../kit/recipe'
import { words } from '../manor/words'

const texts = {
  22001: say('这辆车已经不在了', '這輛車已經不在了', 'That cart is gone'),
  22002: words['-24']!,
  22003: words['-27']!,
  22004: say('空闲的工人不够', '空閒的工人不夠', "You don't have that many free workers"),
  22005: words[3008]!,
}

export default Object.fromEntries(
  Object.entries(texts).map(([code, error_content]) => [code, { error_content, sysinfo_type: SysInfoType.NORMAL }]),
)
