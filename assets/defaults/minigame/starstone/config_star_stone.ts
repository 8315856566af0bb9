/*
 * Supplies the title for renaming a set as its single text.
 */
import { StarWord as Word } from '../../../../src/declarations/features/star_stones'
import { say } from '../../../kit/recipe'

export default { config_word: { [Word.NameTitle]: say('方案改名', '方案改名', 'Rename Set') } }
