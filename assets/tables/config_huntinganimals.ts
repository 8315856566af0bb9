import { ItemType } from '../../src/declarations/items'
import { say, type Words } from '../kit/recipe'

const animal = (quality: number, icon: string, name: Words) => ({ name, type: ItemType.Pet, subtype: 0, quality, icon })

/** What may come to the bait. */
export default {
  7001: animal(0, 'prey_mouse', say('田鼠', '田鼠', 'Field mouse')),
  7002: animal(0, 'prey_rabbit', say('野兔', '野兔', 'Hare')),
  7003: animal(0, 'prey_duck', say('野鸭', '野鴨', 'Wild duck')),
  7004: animal(1, 'prey_hedgehog', say('刺猬', '刺蝟', 'Hedgehog')),
  7005: animal(1, 'prey_badger', say('獾', '獾', 'Badger')),
  7006: animal(1, 'prey_turkey', say('火鸡', '火雞', 'Turkey')),
  7007: animal(2, 'prey_fox', say('赤狐', '赤狐', 'Red fox')),
  7008: animal(2, 'prey_boar', say('野猪', '野豬', 'Wild boar')),
  7009: animal(3, 'prey_deer', say('梅花鹿', '梅花鹿', 'Spotted deer')),
  7010: animal(3, 'prey_wolf', say('灰狼', '灰狼', 'Gray wolf')),
  7011: animal(4, 'prey_bear', say('棕熊', '棕熊', 'Brown bear')),
  7012: animal(5, 'prey_unicorn', say('独角兽', '獨角獸', 'Unicorn')),
}
