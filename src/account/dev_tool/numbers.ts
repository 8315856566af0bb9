import type { InputField } from '../../engine'

/** The whole number that an input's text begins with, if any. */
export function NumberIn(input: InputField): number | undefined {
  const value = Number.parseInt(String(input.text), 10)
  return Number.isNaN(value) ? undefined : value
}
