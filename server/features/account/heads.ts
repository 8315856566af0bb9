import type { IncomingMessage } from 'node:http'
import { NameRefusal } from '../../../assets/errorcodes/settings'
import { PORTRAITS, portraitPath } from '../../../assets/portraits'
import { Global } from '../../../src/declarations/Global'
import { envelope, type Feature } from '../../game'
import { perRole } from '../../role'
import { playerOf } from '../../rules/account/tickets'
import { refuse } from '../../rules/notices'
import { readBody } from '../../web'

const DEFAULT_HEAD = 1
const HOST_HEAD = 2
/** Twice what a client's picture takes at its worst. */
const MOST_BYTES = 100_000
const MOST_PIXELS = 256
const PICTURE = 'avatar_pic/head.jpg'

/** A role's latest picture. The count of uploads gives each an address of its own. */
const photos = perRole('photo', () => ({ avatar: 0, uploads: 0, jpeg: new Uint8Array() as Uint8Array }))

const isUploaded = (avatar: number) =>
  Number.isInteger(avatar) && avatar >= Global.CustomAvaterMin && avatar <= Global.CustomAvaterMax

/** The heads of roles, and the service that keeps their pictures. Nobody here looks at them before they show. */
const heads: Feature = game => {
  game.on(1468, (role, message) => {
    const [avatar] = message.ReadFMT('i')
    const isThere = isUploaded(avatar)
      ? photos(role).avatar === avatar
      : avatar === DEFAULT_HEAD || avatar === HOST_HEAD
    if (!isThere) return refuse(role, NameRefusal.HeadNotUploaded)
    role.avatar = avatar
    role.push(1412, 'hh', avatar, 0)
  })

  game.get('avatar_pic/post_pic.php', async (query, request) => {
    const role = playerOf(game, query)
    const avatar = Number(query.get('avatar_id'))
    const jpeg = role && isUploaded(avatar) ? await readPicture(request) : undefined
    if (!role || !jpeg) return JSON.stringify({ msg: 'refused' })
    Object.assign(photos(role), { avatar, jpeg, uploads: photos(role).uploads + 1 })
    return JSON.stringify({ msg: 'success' })
  })

  const ownerOf = (query: URLSearchParams) => game.roleById(Number(query.get('role_id')))
  game.get('gameapi/get_avatar_url.php', query => {
    const role = ownerOf(query)
    // The pictures of bots are among the game's own files.
    if (role?.isBot) return envelope({ is_check: 1, avatar_url: portraitPath(PORTRAITS[role.id % PORTRAITS.length]!) })
    if (!role || !photos(role).uploads) return envelope(null, '1')
    const avatar_url = `http://127.0.0.1:${game.port}/${PICTURE}?role_id=${role.id}&upload=${photos(role).uploads}`
    return envelope({ is_check: 1, avatar_url })
  })
  game.get(PICTURE, query => {
    const role = ownerOf(query)
    return role ? photos(role).jpeg : ''
  })
}
export default heads

/** The request's body, if that is a small JPEG picture. */
async function readPicture(request: IncomingMessage): Promise<Uint8Array | undefined> {
  const body = await readBody(request, MOST_BYTES)
  if (!body?.length) return undefined
  const bytes = new Uint8Array(body)
  // It takes a while to load, and most servers never see a picture.
  const { default: sharp } = await import('sharp')
  const picture = await sharp(bytes)
    .metadata()
    .catch(() => undefined)
  return picture?.format === 'jpeg' && Math.max(picture.width, picture.height) <= MOST_PIXELS ? bytes : undefined
}
