import { PublicClass } from '../declarations/PublicClass'

/** A controller that may not be built yet: then its screens need no refresh, and the player has none of its goods. */
export function feature(name: string): any {
  return (PublicClass as unknown as Record<string, { GetInstance(): unknown } | undefined>)[name]?.GetInstance()
}
