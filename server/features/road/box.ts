/*
 * Runs the boxes in which a role finds equipment, from opening them to wearing or selling what
 * they held. A held piece blocks further opening, so each path ends by telling the client what is
 * held now. Beside this runs the upgrade of the box: its stages are paid in coins, then a timer
 * starts, which items, gold or an ad can shorten. The agenda finishes the upgrade at the end time
 * stored with the role.
 */
import { boxLevels, upgrades } from '../../../assets/items/box-levels'
import { SOUL, SOUL_FIRE } from '../../../assets/items/souls'
import table from '../../../assets/tables/minigame/box/config_box'
import { ADFromType } from '../../../src/declarations/ads'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { adStep } from '../../rules/economy/ads'
import { putInBag } from '../../rules/economy/bag'
import { give, takeAll } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { earn, pay } from '../../rules/economy/wallet'
import { finishUpgrade, shortenUpgrade, tellLevel, tellSettings } from '../../rules/hero/box-upgrade'
import {
  boxes,
  isSetting,
  mayOpen,
  openBoxes,
  rollSoul,
  rollTicket,
  sellAll,
  tellBoxes,
  tellHeld,
} from '../../rules/hero/boxes'
import { positionOf, worn, writePiece } from '../../rules/hero/equipment'
import { gainExperience } from '../../rules/hero/level'
import { unlockLook, wardrobe } from '../../rules/hero/wardrobe'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'

/** The client keeps quiet about money that comes for this reason: it shows the coins themselves. */
const SALE = 'OnSellTreasureEquip'

/**
 * The first row holds the seconds saved by an ad or by gold, the wait before the next ad, and the
 * price in gold. The second holds the item that saves time and the seconds that one of it saves.
 */
const [saved, coolDown, gems] = table.adv_speed_up_info as [number, number, number]
const [hourglass, savedByOne] = table.speed_up_info as [number, number]

const box: Feature = game => {
  game.onEnter(role => {
    tellEquipment(role)
    tellBoxes(role)
    tellLevel(role)
    tellSettings(role)
  })
  game.agenda.due(role => boxes(role).upgradeEnd, finishUpgrade)

  game.on(1451, (role, message) => {
    const [num] = message.ReadFMT('i')
    const state = boxes(role)
    // A request that can't be met is dropped without an answer, so with 5 boxes left a request for
    // 6 changes nothing.
    if (state.held || !mayOpen(role, num) || state.count < num) return
    state.count -= num
    openBoxes(role, num)
    tellBoxes(role)
    tellHeld(role)
    const ticket = rollTicket(role, num)
    if (ticket) give(role, [ticket])
    did(role, Deed.OpenBox, num)
  })

  game.on(1496, (role, message) => {
    const [index] = message.ReadFMT('ii')
    const state = boxes(role)
    const piece = state.held
    if (index !== 0 || !piece) return refuse(role, Refusal.NotNow)
    const position = positionOf(piece)
    const { pieces } = worn(role)
    // The two pieces change places: what was worn is held next and can be put back on or sold. An
    // empty position leaves nothing held.
    state.held = pieces[position] ?? null
    pieces[position] = piece
    role.push(1418, answer => {
      answer.WriteFMT('i', [position])
      writePiece(answer, piece)
    })
    // Selling by request needs a held piece. When the swap leaves none, the pieces still lying
    // aside could not be sold that way, so they go now.
    if (!state.held && state.aside.length) sell(role)
    tellHeld(role)
    unlockLook(role, position, piece)
    did(role, Deed.WearPiece)
  })

  game.on(1497, (role, message) => {
    const [index] = message.ReadFMT('i')
    if (index !== 0 || !boxes(role).held) return
    sell(role)
    tellHeld(role)
  })

  game.on(1456, (role, message) => {
    const [slot, value] = message.ReadFMT('hh')
    // The slot comes from the message and is used as an index, so it has to pass this check before
    // the write.
    if (!isSetting(slot, value)) return
    boxes(role).settings[slot] = value
    tellSettings(role)
  })

  game.on(1452, role => {
    const state = boxes(role)
    // The next level has to exist: if there were 10 levels, a box at level 9 could go no further.
    if (state.upgradeEnd || state.level + 1 >= boxLevels) return
    const [, seconds, prices] = upgrades[state.level + 1]!
    // Each request buys one stage until there are as many as prices, and the one after that starts
    // the timer. With 3 prices, the fourth request does so.
    if (state.stages < prices.length) {
      if (!pay(role, 'coin', prices[0]!)) return
      state.stages++
      did(role, Deed.BuyBoxStage)
    } else state.upgradeEnd = now() + seconds
    tellLevel(role)
  })

  game.on(1453, (role, message) => {
    const [items, useGems, isStart] = message.ReadFMT('hcc')
    const state = boxes(role)
    if (!state.upgradeEnd) return
    if (items > 0) {
      // Rounding up lets a whole item cover the last part, and the cap takes no more than can
      // help. With 700 seconds left and 300 saved by one, an offer of 5 uses 3. Once the end has
      // passed, the number is not above 0 and nothing is taken.
      const needed = Math.ceil((state.upgradeEnd - now()) / savedByOne)
      const num = Math.min(items, needed)
      if (num > 0 && takeAll(role, [[hourglass, num]])) shortenUpgrade(role, num * savedByOne)
    } else if (useGems) {
      if (pay(role, 'gold', gems)) shortenUpgrade(role, saved)
    } else if (state.freeAgain <= now() && adStep(role, ADFromType.ADFT_BoxADSpeedUp, isStart !== 0)) {
      state.freeAgain = now() + coolDown
      shortenUpgrade(role, saved)
    }
  })
}
export default box

export const ledger: Ledger = {
  gives: [table.box_id, table.gold_id, table.challenge_info[1]!, SOUL, SOUL_FIRE],
  takes: [table.box_id, table.gold_id, table.gem_id, hourglass],
}

function sell(role: Role): void {
  const { num, coin, exp } = sellAll(role)
  const soul = rollSoul()
  // The soul is put in the bag before the message goes out, because the message shows it only if
  // it found room. Two zeros stand for no soul or no room.
  const hasRoom = soul && !putInBag(role, ...soul, { notice: false })
  role.push(1440, 'IIHh', coin, exp, ...(hasRoom ? soul : [0, 0]))
  earn(role, 'coin', coin, SALE, false)
  gainExperience(role, exp, SALE)
  did(role, Deed.SellPiece, num)
  did(role, Deed.EarnBySale, coin)
}

/**
 * Sends the whole wardrobe in one message, so the order of the writes is its layout. Unlocked
 * looks are a set here but go out as one flag for each possible look.
 */
function tellEquipment(role: Role): void {
  const { outfit, chosen, unlocked, souls } = wardrobe(role)
  const each = (letter: string) => letter.repeat(StructSize.MAX_EQUIP_POS)
  role.push(1417, message => {
    message.WriteFMT('i', [outfit])
    writePiece(message, boxes(role).held)
    for (const piece of worn(role).pieces) writePiece(message, piece)
    for (const looks of chosen) message.WriteFMT(each('h'), looks)
    for (const looks of unlocked) {
      const flags = Array.from({ length: StructSize.MAX_EQUIP_APPEARANCE_TYPE }, (_, look) => Number(looks.has(look)))
      message.WriteFMT('c'.repeat(flags.length), flags)
    }
    message.WriteFMT(
      each('H'),
      souls.map(soul => soul.level),
    )
    message.WriteFMT(
      each('H'),
      souls.map(soul => soul.count),
    )
    // An end of 0 means that none is set; any other is sent one later, so 1000 goes out as 1001.
    message.WriteFMT(
      each('I'),
      souls.map(soul => (soul.end ? soul.end + 1 : 0)),
    )
  })
}
