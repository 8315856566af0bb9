/** State that belongs to an object, made when first asked for, and gone with it. */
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
