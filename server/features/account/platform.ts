/*
 * Keeps what clients report about ads, pushes, faults and logs. Each route turns its query or form
 * into named texts and passes them to one function, which adds them to the game's list. A fault
 * also goes to the game's log.
 */
import type { IncomingMessage } from 'node:http'
import { envelope, type Feature, type Game } from '../../game'
import { kept } from '../../kept'
import { readBody } from '../../web'

export interface PlatformCall {
  kind: 'ad' | 'push' | 'error' | 'log'
  fields: Record<string, string>
}

const KEPT = 200
const MOST_LOG_BYTES = 4_000_000

/** What the clients told the backend, the latest last. */
export const platformCalls = kept((_: Game): PlatformCall[] => [])

/** Ads, pushes and faults of the clients: there is nobody to pay, no host to push through and nobody to read them. */
const platform: Feature = game => {
  // A name that occurs twice keeps its last value only.
  const keep = (kind: PlatformCall['kind'], fields: Iterable<[string, string]>) => {
    const list = platformCalls(game)
    list.push({ kind, fields: Object.fromEntries(fields) })
    // Each call adds one entry, so dropping one is enough: the 201st pushes out the first.
    if (list.length > KEPT) list.shift()
  }

  game.get('managertool/api/ad_log.php', query => {
    keep('ad', query)
    return ''
  })
  game.get('managertool/api/gameapi/msg.php', query => {
    keep('push', query)
    return envelope({})
  })
  game.get('managertool/api/game_error.php', query => {
    keep('error', query)
    game.log(`A client reports: ${query.get('msg')}`)
    return ''
  })
  game.get('report_tovagame.php', async (_, request) => {
    const form = await readForm(request)
    const texts = await Promise.all(
      [...form].map(async ([name, value]): Promise<[string, string]> => {
        // A file counts by its contents, as fields hold nothing but strings.
        return [name, typeof value === 'string' ? value : await value.text()]
      }),
    )
    keep('log', texts)
    return ''
  })
}
export default platform

async function readForm(request: IncomingMessage): Promise<FormData> {
  const body = await readBody(request, MOST_LOG_BYTES)
  if (!body) throw new Error('the log is too long')
  const headers = { 'content-type': request.headers['content-type'] ?? '' }
  // Response does the parsing of the form. It needs the request's own content type, since that
  // names the boundary between the parts.
  return new Response(new Uint8Array(body), { headers }).formData()
}
