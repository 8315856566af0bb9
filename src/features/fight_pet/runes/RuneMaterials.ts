import { RuneWord } from '../../../declarations/features/pet_exploration'
import { NONE } from '../../../declarations/features/pets'
import { StructSize } from '../../../net/StructSize'
import { type FightPetData, GetRuneQuality } from '../FightPetData'
import type { FightPetRuneBagItem } from '../records'

const SLOTS = StructSize.MAX_PET_RUNE_COMPOSE_MATERIAL_NUM

/** The runes that are laid out to be combined. They are held by their keys: the bag may change meanwhile. */
export class RuneMaterials {
  private readonly keys: number[] = Array(SLOTS).fill(NONE)

  constructor(private readonly data: FightPetData) {}

  /** By slot. One that has left the bag leaves its slot free. */
  GetSlots(): (FightPetRuneBagItem | undefined)[] {
    return this.keys.map(key => this.data.GetRuntItem(key))
  }

  GetPlaced(): FightPetRuneBagItem[] {
    return this.GetSlots().filter(rune => rune !== undefined)
  }

  /** -1 while none is placed. */
  GetQuality(): number {
    const [first] = this.GetPlaced()
    return first ? GetRuneQuality(first.item_info) : NONE
  }

  Has({ item_key }: FightPetRuneBagItem): boolean {
    return this.keys.includes(item_key)
  }

  /** Places a rune or takes it back. Gives the word that tells why it doesn't fit, if it doesn't. */
  Toggle(rune: FightPetRuneBagItem): RuneWord | undefined {
    const [quality, free] = [GetRuneQuality(rune.item_info), this.GetSlots().indexOf(undefined)]
    if (this.Has(rune)) this.keys[this.keys.indexOf(rune.item_key)] = NONE
    else if (free < 0) return undefined
    else if (!this.data.GetRuneComposeConfig(quality)) return RuneWord.TopQuality
    else if (![NONE, quality].includes(this.GetQuality())) return RuneWord.OtherQuality
    else this.keys[free] = rune.item_key
    return undefined
  }

  /** Fills up what is begun; else with the lowest quality of which there are enough, or with the lowest at all. */
  AddAll(): void {
    const runes = this.data.GetRuneItemList()
    const OfQuality = (quality: number) => runes.filter(({ item_info }) => GetRuneQuality(item_info) === quality)
    const qualities = [...new Set(runes.map(({ item_info }) => GetRuneQuality(item_info)))]
      .filter(quality => this.data.GetRuneComposeConfig(quality))
      .sort((a, b) => a - b)
    const lowest = qualities.find(quality => OfQuality(quality).length >= SLOTS) ?? qualities[0] ?? NONE
    for (const rune of OfQuality(this.GetQuality() === NONE ? lowest : this.GetQuality()))
      if (!this.Has(rune)) this.Toggle(rune)
  }
}
