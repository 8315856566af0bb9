/*
 * Holds the settings of the quiz: its rewards, running speeds, task chains and texts. Both reward
 * tables use rows of a question count followed by a list of items, which the two helpers build.
 * The questions themselves are in a table of their own.
 */
import { AnswerType, QuizTab, TaskType } from '../../src/declarations/features/quiz'
import { MoneyID } from '../../src/declarations/money'
import { taskChain } from '../kit/cross'
import { say } from '../kit/recipe'
import words from '../quiz/words'

const COIN = MoneyID.QuestionCoin
const SHELL = MoneyID.Gold
const BOX = 3001

type Rewards = [question_num: number, rewards: [item_id: number, num: number][]]

/**
 * With `boxes` left at 0 the row holds coins alone, so that no item with a count of 0 gets in:
 * `earns(2, 10)` gives `[2, [[COIN, 10]]]`, while `earns(4, 20, 2)` adds `[BOX, 2]`.
 */
const earns = (question_num: number, coins: number, boxes = 0): Rewards => [
  question_num,
  boxes
    ? [
        [COIN, coins],
        [BOX, boxes],
      ]
    : [[COIN, coins]],
]
/**
 * A single item of a free choice: `daily(10, SHELL, 30)` gives `[10, [[SHELL, 30]]]`.
 */
const daily = (question_num: number, item_id: number, num: number): Rewards => [question_num, [[item_id, num]]]

/**
 * The two lists in `join_reward` end at 10 and 100, the same numbers as in `max_question_num`, so
 * change them together. The answer types differ only in the second argument of `taskChain`, hence
 * the `map` over both.
 */
export default {
  open_week_day: [0, 1, 2, 3, 4, 5, 6],
  max_daily_join_count: 5,
  match_time: 4,
  question_distance_factor: 100,
  max_question_num: [10, 100],
  /** By the day's best challenge. */
  daily_reward: [daily(1, BOX, 10), daily(5, COIN, 60), daily(10, SHELL, 30)],
  join_reward: [
    [earns(0, 5), earns(2, 10), earns(4, 20, 2), earns(7, 30, 4), earns(10, 50, 8)],
    // Without a limit of runs, so in coins alone, which the shop's limits hold in check.
    [earns(1, 2), earns(5, 10), earns(10, 25), earns(20, 60), earns(40, 140), earns(70, 280), earns(100, 500)],
  ],
  scene_move_speed_info: [
    [0, 480, 240],
    [4, 520, 300],
    [8, 560, 380],
    [20, 620, 480],
  ] as [from: number, ready: number, answer: number][],
  winner_model_move_speed: 380,
  main_task_info: [
    taskChain(TaskType.TT_JOIN_ACTIVITY_COUNT, 0, [1, COIN, 30], [5, COIN, 60], [20, COIN, 120], [60, COIN, 300]),
    taskChain(TaskType.TT_CHALLENGE_MODE_CLEAR, 0, [1, SHELL, 50], [5, SHELL, 80], [20, SHELL, 150], [50, SHELL, 300]),
    taskChain(TaskType.TT_QUESTION_RIGHT_COUNT, 0, [5, BOX, 10], [30, BOX, 20], [150, BOX, 50], [600, BOX, 120]),
    ...[AnswerType.AT_CHOICE, AnswerType.AT_TRUE_OR_FALSE].map(type =>
      taskChain(TaskType.TT_QUESTION_TYPE_RIGHT_COUNT, type, [10, COIN, 40], [50, COIN, 100], [250, COIN, 250]),
    ),
  ],
  task_description: [
    say('参加{p0}次答题', '參加{p0}次答題', 'Join a quiz run'),
    say('通关{p0}次挑战模式', '通關{p0}次挑戰模式', 'Finish a Challenge run'),
    say('答对{p0}道题', '答對{p0}道題', 'Get {p0} answers right'),
    say('在无尽模式中跑{p0}米', '在無盡模式中跑{p0}公尺', 'Run {p0} m in Endless'),
    say('答对{p0}道{p1}', '答對{p0}道{p1}', 'Solve {p0} {p1} questions'),
  ],
  answer_type: [say('选择题', '選擇題', 'two-choice'), say('判断题', '是非題', 'true/false')],
  words,
  tab_btn_words: {
    [QuizTab.Tasks]: say('任务', '任務', 'Tasks'),
    [QuizTab.Entry]: say('答题', '答題', 'Quiz'),
    [QuizTab.Shop]: say('商店', '商店', 'Shop'),
  },
}
