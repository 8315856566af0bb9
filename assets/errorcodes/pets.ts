/*
 * Maps pet and rune refusal numbers to messages, written here or shared with the pet words. One
 * key, WEARS_RUNE, is declared with the pets feature instead of in the enum below.
 */
import { PetWord, WEARS_RUNE } from '../../src/declarations/features/pets'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'
import words from '../pets/words'

export enum PetRefusal {
  NestsFull = 17001,
  OtherColor = 17002,
  TopColor = 17003,
  AheadOfRole = 17004,
  NotCollected = 17005,
  Claimed = 17006,
  NoShells = 18001,
  RunesFull = 18002,
}

/**
 * WEARS_RUNE must stay in the union after satisfies, or its row would count as an unknown key.
 * RunesFull differs from the other rows in that its text also reports an outcome: the surplus
 * runes became essence.
 */
export default {
  [WEARS_RUNE]: refusal(
    say('请先卸下战宠的铭文再合成', '請先卸下戰寵的銘文再合成', 'Take their runes off before you merge them'),
  ),
  [PetRefusal.NestsFull]: refusal(words[PetWord.BagFull]),
  [PetRefusal.OtherColor]: refusal(words[PetWord.OtherColor]),
  [PetRefusal.TopColor]: refusal(
    say('神话战宠已是最高品质', '神話戰寵已是最高品質', 'Mythic pets are the best there are'),
  ),
  [PetRefusal.AheadOfRole]: refusal(say('请先提升角色等级', '請先提升角色等級', 'Raise your own level first')),
  [PetRefusal.NotCollected]: refusal(say('获得这只战宠后即可领取', '獲得這隻戰寵後即可領取', 'Get this pet first')),
  [PetRefusal.Claimed]: refusal(say('奖励已经领取过了', '獎勵已經領取過了', 'You have claimed this already')),
  [PetRefusal.NoShells]: refusal(say('贝壳不足', '貝殼不足', 'Not enough shells')),
  [PetRefusal.RunesFull]: refusal(
    say(
      '铭文背包已满，多出的铭文化为了精华',
      '銘文背包已滿，多出的銘文化為了精華',
      'Your rune bag is full. The rest became rune essence.',
    ),
  ),
} satisfies Record<PetRefusal | typeof WEARS_RUNE, ErrorCode>
