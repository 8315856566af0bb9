/** What belongs to an object while the server runs, made when first asked for. It never reaches the world's file. */
export function kept<K extends object, T extends object>(make: (owner: K) => T): (owner: K) => T {
  const states = new WeakMap<K, T>()
  return owner => {
    let state = states.get(owner)
    if (!state) {
      state = make(owner)
      states.set(owner, state)
    }
    return state
  }
}
