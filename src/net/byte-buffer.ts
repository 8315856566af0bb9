/** Bytes with a position, in a store that grows and is used again. */
export class ByteBuffer {
  pos = 0
  length = 0
  /** The whole store, longer than the content. It changes when the buffer grows: don't keep it. */
  store = new Uint8Array(1024)
  view = new DataView(this.store.buffer)

  /** The content, not copied: it changes with the buffer. */
  get bytes(): Uint8Array {
    return this.store.subarray(0, this.length)
  }

  clear(): void {
    this.length = 0
    this.pos = 0
  }

  /** Makes room for so many bytes in all. What stands in the new room is left over from earlier content. */
  reserve(length: number): void {
    if (length <= this.store.length) return
    const grown = new Uint8Array(Math.max(length, this.store.length * 2))
    grown.set(this.bytes)
    this.store = grown
    this.view = new DataView(grown.buffer)
  }

  /** Replaces the content by a copy of the given bytes. */
  load(data: Uint8Array | ArrayBuffer): void {
    const bytes = data instanceof Uint8Array ? data : new Uint8Array(data)
    const { length } = bytes
    this.clear()
    this.reserve(length)
    // Most messages are so short that the call of `set` costs more than the copy.
    if (length > 64) this.store.set(bytes)
    else for (let index = 0; index < length; index++) this.store[index] = bytes[index]!
    this.length = length
  }

  /** Takes over the content of another buffer, which is empty afterwards. Nothing is copied. */
  take(other: ByteBuffer): void {
    const { store, view } = this
    this.store = other.store
    this.view = other.view
    this.length = other.length
    this.pos = 0
    other.store = store
    other.view = view
    other.clear()
  }
}
