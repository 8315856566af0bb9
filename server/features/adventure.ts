import icons from '../../assets/tables/config_icons'
import { IconType } from '../../src/declarations/IconType'
import type { Feature } from '../game'
import { claimChapter, fightPass, tellAdventure } from '../rules/adventure'

const FIGHT = 0
const CLAIM = 1
const { level } = icons.Icons.flat(2).find(({ id }) => id === IconType.Adventure)!

const adventure: Feature = game => {
  game.onEnter(tellAdventure)
  game.on(1457, (role, message) => {
    const [request, chapter] = message.ReadFMT('hh')
    if (role.level < level) return
    if (request === FIGHT) fightPass(role)
    else if (request === CLAIM) claimChapter(role, chapter)
  })
}
export default adventure
