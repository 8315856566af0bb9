import type { PetReqType } from '../../../src/declarations/features/pets'
import type { Request } from '../notices'

export const petRequests = new Map<PetReqType, Request>()

/** One message carries the requests of pets, exploration and runes: each enters the kinds that it answers. */
export function addPetRequests(requests: Partial<Record<PetReqType, Request>>): void {
  for (const [type, request] of Object.entries(requests)) petRequests.set(Number(type), request)
}
