/*
 * Gives the help page for the boss that a tribe fights together, with each rule worded in three
 * languages. Its figures are typed into the text, so a new limit must be written into all three
 * wordings.
 */
import { say } from '../kit/recipe'

/**
 * Two free attempts and three bought ones make five a day, or 50 rounds at most.
 */
export default {
  QT_ARMY_BOSS: {
    title: say('部落首领说明', '部落首領說明', 'About the Boss'),
    content: [
      say(
        '1. 整个部落共同挑战同一个首领，造成的伤害会一直保留。',
        '1. 整個部落共同挑戰同一個首領，造成的傷害會一直保留。',
        '1. The whole tribe fights the same boss. Its wounds stay from one fight to the next.',
      ),
      say(
        '2. 每天可免费挑战2次，还可用贝壳购买3次。每场最多10回合。',
        '2. 每天可免費挑戰2次，還可用貝殼購買3次。每場最多10回合。',
        '2. You have two free attempts a day and can buy three more with shells. A fight lasts 10 rounds at most.',
      ),
      say(
        '3. 每次挑战都能获得挑战奖励。',
        '3. 每次挑戰都能獲得挑戰獎勵。',
        '3. Every fight pays the challenge rewards.',
      ),
      say(
        '4. 首领被击败后，全体成员通过邮件获得首领奖励，下一关的首领随即出现。',
        '4. 首領被擊敗後，全體成員透過郵件獲得首領獎勵，下一關的首領隨即出現。',
        '4. When the boss falls, every member gets the boss rewards by mail, and the next boss appears.',
      ),
    ],
  },
}
