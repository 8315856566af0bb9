/*
 * Explains the quiz run in one help page, in the order that a player meets it: the start, choosing
 * a road, the boulder, the pay and leaving early.
 */
import { say } from '../kit/recipe'

/**
 * Where a runner stands is the answer, so a player who taps nothing still answers with the road
 * underfoot. The last answer before time runs out counts.
 */
export default {
  QT_QUESTION_ACTIVITY: {
    title: say('答题说明', '答題說明', 'About the Quiz'),
    content: [
      say(
        '1. 二十名选手一起奔跑。每道题有两个答案，各对应一条路。',
        '1. 二十名選手一起奔跑。每道題有兩個答案，各對應一條路。',
        '1. Twenty runners set out together. Each question has two answers, one for each road.',
      ),
      say(
        '2. 点击答案就会跳到那条路上，倒计时结束前可以随时更改。不作答时，脚下的路就是你的答案。',
        '2. 點擊答案就會跳到那條路上，倒數結束前可以隨時更改。不作答時，腳下的路就是你的答案。',
        '2. Tap an answer to leap to its road, and change your mind until the time is up. If you tap none, the road you are on counts.',
      ),
      say(
        '3. 巨石会撞飞错误道路上的所有人。小心，人多的那边不一定对！',
        '3. 巨石會撞飛錯誤道路上的所有人。小心，人多的那邊不一定對！',
        '3. A boulder knocks out everyone on the wrong road. Careful: the crowd is not always right!',
      ),
      say(
        '4. 跑得越远，答题币越多。挑战模式每天次数有限，通关一次即可解锁无尽模式。',
        '4. 跑得越遠，答題幣越多。挑戰模式每天次數有限，通關一次即可解鎖無盡模式。',
        '4. The farther you run, the more quiz coins you earn. Challenge runs are limited each day; finish one to unlock Endless.',
      ),
      say(
        '5. 中途离开，比赛仍会继续。你可以随时回来，奖励不会丢失。',
        '5. 中途離開，比賽仍會繼續。你可以隨時回來，獎勵不會遺失。',
        '5. A run goes on when you leave. You can come back to it, and its reward is never lost.',
      ),
    ],
  },
}
