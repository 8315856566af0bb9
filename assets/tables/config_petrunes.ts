/*
 * Builds the item rows of five pet runes under the ids 8001 to 8005, all through one helper.
 */
import { ItemType } from '../../src/declarations/items'
import { say, type Words } from '../kit/recipe'

/**
 * Type and description are shared; quality climbs from 0 to 4 along with the ids, and the icon's
 * number follows it.
 */
const rune = (quality: number, icon: string, name: Words) => ({
  name,
  type: ItemType.PetRune,
  quality,
  icon,
  desc: say(
    '刻着古老咒文的水晶，战宠佩戴后会变强。',
    '刻著古老咒文的水晶，戰寵佩戴後會變強。',
    'Old words in crystal. A pet that wears it grows stronger.',
  ),
})

/** Runes that fight pets wear, from plain to legendary. */
export default {
  8001: rune(0, 'rune_0', say('森林铭文', '森林銘文', 'Forest rune')),
  8002: rune(1, 'rune_1', say('潮汐铭文', '潮汐銘文', 'Tide rune')),
  8003: rune(2, 'rune_2', say('微光铭文', '微光銘文', 'Glimmer rune')),
  8004: rune(3, 'rune_3', say('烈焰铭文', '烈焰銘文', 'Blaze rune')),
  8005: rune(4, 'rune_4', say('龙心铭文', '龍心銘文', 'Dragonheart rune')),
}
