/*
 * Writes the state of a role's pets, runes and pet currencies into messages for the client.
 * `tellDen` sends everything, while the smaller functions send one slot, one rune or the account
 * after a change. All of them share the same writers for pets, runes and attributes, so a change
 * to a writer's layout reaches every message that uses it. Loading the module also registers the
 * three currencies as stores, which keep their amounts in the den's purse.
 */
import { FOOD, PET_COIN } from '../../../assets/pets/goods'
import { ATTRIBUTE_FIELDS } from '../../../src/declarations/attributes'
import { NONE, PetInfoChangeType, PetRuneChangeType, RUNE_ESSENCE } from '../../../src/declarations/features/pets'
import type { Protocal } from '../../../src/net/Protocal'
import type { Role } from '../../role'
import { addStore } from '../economy/goods'
import { attributesOfPet, den, FIGHTER, type Pet } from './den'
import type { Rune } from './rune-rolls'

/** As much as the account's message can tell. */
const MOST = 2 ** 31 - 1
const ITEM_WORDS = 21
const NO_TALENT = { growth_color: NONE, ignore_growth_color: NONE, aptitude_list: [0, 0, 0, 0] }
/**
 * Stands in for a missing pet, so that an empty slot fills the same fields as a full one.
 */
const NO_PET: Pet = { id: 0, level: 0, break_level: 0, ...NO_TALENT, rolled: null, offered: 0, runes: [null, null] }

function writeRune(message: Protocal, rune: Rune | null): void {
  // The layout has a fixed length: words that a rune lacks, or all of them when there is no rune,
  // go out as 0.
  const words = Array.from({ length: ITEM_WORDS }, (_, i) => rune?.words[i] ?? 0)
  message.WriteFMT(`HHhhI${'i'.repeat(ITEM_WORDS)}ll`, [rune?.id ?? 0, rune ? 1 : 0, 0, 0, 0, ...words, 0, 0])
}

function writePet(message: Protocal, slot: number, pet = NO_PET): void {
  const rolled = pet.rolled ?? NO_TALENT
  message.WriteFMT('hhhCC', [slot, pet.id, pet.offered, pet.level, pet.break_level])
  // The layout groups by kind, not by talent: first the colours of the pet's own talent and of the
  // waiting reroll, then the aptitudes of both.
  for (const { growth_color, ignore_growth_color } of [pet, rolled])
    message.WriteFMT('cc', [growth_color, ignore_growth_color])
  for (const { aptitude_list } of [pet, rolled]) message.WriteFMT('iiii', aptitude_list)
  for (const rune of pet.runes) writeRune(message, rune)
}

/** A role's fighting pet, as other players see it on its card. */
export function writeShownPet(message: Protocal, role: Role): void {
  const pet = den(role).pets.get(FIGHTER)
  const { id, level, growth_color, ignore_growth_color, aptitude_list, runes } = pet ?? NO_PET
  message.WriteFMT('hhhhiiii', [id, level, growth_color, ignore_growth_color, ...aptitude_list])
  for (const rune of runes) writeRune(message, rune)
  // Passes the pet itself and not `NO_PET`, because `writeValues` recognises a missing pet by
  // `undefined` and then writes zeros.
  writeValues(message, role, pet)
}

function writeValues(message: Protocal, role: Role, pet?: Pet): void {
  const values = pet ? attributesOfPet(role, pet) : ATTRIBUTE_FIELDS.map(() => 0)
  message.WriteFMT('l'.repeat(values.length), values)
}

function writeAttributes(message: Protocal, role: Role, slot: number, pet?: Pet): void {
  message.WriteFMT('hh', [slot, 0])
  writeValues(message, role, pet)
}

export function tellAccount(role: Role): void {
  const { slots, pets, purse } = den(role)
  role.push(
    2200,
    'cchiii',
    slots,
    pets.has(FIGHTER) ? FIGHTER : NONE,
    0,
    purse[FOOD],
    purse[PET_COIN],
    purse[RUNE_ESSENCE],
  )
}

export function tellDen(role: Role): void {
  const { pets, codex, runes } = den(role)
  // Each list is its length followed by its entries; an empty map still sends the 0, which tells
  // the client that there are none.
  const tellEach = <T>(id: number, all: Map<number, T>, write: (message: Protocal, key: number, one: T) => void) =>
    role.push(id, message => {
      message.WriteFMT('i', [all.size])
      for (const [key, one] of all) write(message, key, one)
    })
  tellAccount(role)
  tellEach(2201, pets, writePet)
  tellEach(2203, pets, (message, slot, pet) => writeAttributes(message, role, slot, pet))
  tellEach(2205, codex, (message, id, status) => message.WriteFMT('hh', [id, status]))
  tellEach(2211, runes, (message, key, rune) => {
    message.WriteFMT('i', [key])
    writeRune(message, rune)
  })
}

/** The pet in it, or that it is empty, and its attributes. */
export function tellSlot(role: Role, slot: number, reason = PetInfoChangeType.PICT_INVALID): void {
  const pet = den(role).pets.get(slot)
  role.push(2202, message => {
    message.WriteFMT('i', [reason])
    writePet(message, slot, pet)
  })
  role.push(2204, message => writeAttributes(message, role, slot, pet))
}

/** Tells the attributes of the fighting pet anew. */
export function refreshFighter(role: Role): void {
  const pet = den(role).pets.get(FIGHTER)
  if (pet) role.push(2204, message => writeAttributes(message, role, FIGHTER, pet))
}

/** The same message puts a rune into the client's bag and takes it out again. */
export function tellRune(role: Role, key: number, rune: Rune, reason = PetRuneChangeType.PRCT_INVALID): void {
  role.push(2212, message => {
    message.WriteFMT('ii', [reason, key])
    writeRune(message, rune)
  })
}

/** Into the bag of runes. */
export function addRune(role: Role, rune: Rune, reason?: PetRuneChangeType): void {
  const own = den(role)
  // The counter only goes up here, so a rune that returns to the bag gets a new key, and the key
  // it had before isn't used again.
  own.runes.set(++own.lastRuneKey, rune)
  tellRune(role, own.lastRuneKey, rune, reason)
}

for (const id of [FOOD, PET_COIN, RUNE_ESSENCE]) {
  const add = (role: Role, num: number) => {
    const { purse } = den(role)
    // Gains beyond the limit are lost. `take` comes through here with a negative number and
    // nothing holds the purse at 0, so whoever takes must have compared with `count` first.
    purse[id] = Math.min(MOST, purse[id]! + num)
    tellAccount(role)
  }
  addStore(id, { count: role => den(role).purse[id]!, add, take: (role, num) => add(role, -num) })
}
