import { MATERIALS, StarWord } from '../../../declarations/features/star_stones'
import type { StarStoneItemInfo } from '../records'
import { SchemeUse, type StarStoneData } from '../StarStoneData'

const EMPTY = -1

/** The three stones that the player is about to combine, and the one that came of the last three. */
export class Crucible {
  private readonly keys: number[] = Array(MATERIALS).fill(EMPTY)
  private result_key = EMPTY
  /** The keys of the last request, until the player goes on. */
  private sent: number[] | null = null
  /** The stones that it leaves alone. */
  private others = new Set<number>()
  /** The newest stone since then. */
  private latest = EMPTY

  constructor(private readonly data: StarStoneData) {}

  /** By hole. A stone that has left the bag has left its hole too. */
  GetMaterials(): (StarStoneItemInfo | null)[] {
    return this.keys.map(key => this.data.GetStarStoneInfoByKey(key))
  }

  GetResult(): StarStoneItemInfo | null {
    return this.data.GetStarStoneInfoByKey(this.result_key)
  }

  Holds(key: number): boolean {
    return this.keys.includes(key)
  }

  /** Puts a stone in or takes it out again; or gives the word that says why not. */
  Toggle({ item_key, level }: StarStoneItemInfo): StarWord | undefined {
    const hole = this.GetMaterials().indexOf(null)
    if (this.Holds(item_key)) this.TakeOut(this.keys.indexOf(item_key))
    else if (level >= this.GetTopLevel()) return StarWord.TopLevel
    else if (level !== (this.GetLevel() ?? level)) return StarWord.OtherLevel
    else if (hole < 0) return StarWord.HolesFull
    else if (this.data.GetIsUsedInScheme(item_key) !== SchemeUse.None) return StarWord.AskTakeOff
    else this.PutIn(hole, item_key)
  }

  TakeOut(hole: number): void {
    this.keys[hole] = EMPTY
  }

  ClearResult(): void {
    this.result_key = EMPTY
    this.sent = null
  }

  /** Fills the empty holes with spare stones: of the level that is begun, else of the lowest that has enough. */
  Fill(): StarWord | undefined {
    this.ClearResult()
    const spare = this.data
      .GetStarStoneItemList()
      .filter(({ item_key }) => !this.Holds(item_key) && this.data.GetIsUsedInScheme(item_key) === SchemeUse.None)
    const holes = this.GetMaterials().flatMap((stone, hole) => (stone ? [] : [hole]))
    const begun = this.GetLevel()
    const levels = begun ? [begun] : Array.from({ length: this.GetTopLevel() - 1 }, (_, i) => i + 1)
    const stones = levels
      .map(level => spare.filter(stone => stone.level === level))
      .find(alike => alike.length >= holes.length)
    if (!stones) return begun ? StarWord.TooFewOfLevel : StarWord.NoThreeAlike
    for (const [i, hole] of holes.entries()) this.PutIn(hole, stones[i]!.item_key)
  }

  IsFull(): boolean {
    return !this.GetMaterials().includes(null)
  }

  /** The keys to send. */
  Begin(): number[] {
    const stones = this.data.GetStarStoneItemList().map(({ item_key }) => item_key)
    this.others = new Set(stones.filter(key => !this.Holds(key)))
    this.latest = EMPTY
    this.sent = [...this.keys]
    return this.sent
  }

  /** For when a stone came or, without a key, went: whether a new result shows. It is the newest, once the materials are gone. */
  TakeResult(key = EMPTY): boolean {
    if (key !== EMPTY && !this.others.has(key)) this.latest = key
    const { sent, latest, data } = this
    if (!sent || latest === EMPTY) return false
    if (sent.some(material => material !== latest && data.GetStarStoneInfoByKey(material))) return false
    const is_new = latest !== this.result_key
    // The last material to go may have left another stone here: then the result is the next to come.
    if (key !== EMPTY || !is_new) this.sent = null
    this.keys.fill(EMPTY)
    this.result_key = latest
    return is_new
  }

  private PutIn(hole: number, key: number): void {
    this.keys[hole] = key
    this.ClearResult()
  }

  private GetLevel(): number | undefined {
    return this.GetMaterials().find(Boolean)?.level
  }

  private GetTopLevel(): number {
    return this.data.GetBasicConfig('unable_synthetic_level') ?? 0
  }
}
