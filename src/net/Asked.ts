/** A request under way. */
export interface Asked {
  /** To the game server: whether the message with that id, which has just been taken, answers it. */
  IsAnswer?: (message_id: number) => boolean
  /** To the web backend, whose reply is the answer. */
  OnReply?: () => void
}

/** Holds the first request that the innermost search has met. */
let search: { asked: Asked | null } | null = null

export function NoteAsked(make: () => Asked): void {
  if (search) search.asked ??= make()
}

/** Runs what may send requests, and gives the first one. A search within this one keeps what it finds. */
export function FindAsked(run: () => void): Asked | null {
  const outer = search
  const own: typeof search = { asked: null }
  search = own
  try {
    run()
  } finally {
    search = outer
  }
  return own.asked
}
