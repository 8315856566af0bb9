import nature from './about-nature'
import game from './about-the-game'
import world from './about-the-world'
import type { Question } from './ask'
import teasers from './teasers'

/** By id. The ids follow the alphabet, so that their order doesn't tell facts from fibs. */
export const questions: ReadonlyMap<number, Question> = new Map(
  [...game, ...nature, ...world, ...teasers]
    .sort((a, b) => (a.question.en < b.question.en ? -1 : 1))
    .map((question, place) => [place + 1, question]),
)
