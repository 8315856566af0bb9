/** Values kept on the device, written and read at once. */
export const storage = {
  /** The parsed value; null when it is absent or damaged. */
  read(name: string): any {
    try {
      return JSON.parse(localStorage.getItem(name) ?? 'null')
    } catch {
      return null
    }
  },

  /** False when the browser keeps nothing, for instance because its space is used up. */
  write(name: string, value: unknown): boolean {
    try {
      localStorage.setItem(name, JSON.stringify(value))
      return true
    } catch {
      return false
    }
  },
}
