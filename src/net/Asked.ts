/** Where a request has gone: to a feature of the game server, or by itself to the web backend. */
export interface Asked {
  /** How many messages have come from there. */
  heard: number
}

let first_asked: Asked | null = null

export function NoteAsked(asked: Asked): void {
  first_asked ??= asked
}

/** Runs what may send requests, and tells where the first one went. A search within this one keeps what it finds. */
export function FindAsked(run: () => void): Asked | null {
  first_asked = null
  run()
  const asked = first_asked
  first_asked = null
  return asked
}
