import { say } from '../kit/recipe'

/**
 * Pets that fight beside the role. `icon` names a picture of their own folder, `color` is the quality, `pet_height` 1 to
 * 3 how high their health bar stands.
 */
export default {
  601: { pet_id: 601, name: say('小虎', '小虎', 'Tiger cub'), color: 2, pet_height: 2, icon: 'tiger' },
  602: { pet_id: 602, name: say('夜枭', '夜梟', 'Night owl'), color: 1, pet_height: 2, icon: 'owl' },
  603: { pet_id: 603, name: say('翠蛇', '翠蛇', 'Jade snake'), color: 1, pet_height: 2, icon: 'snake' },
  604: { pet_id: 604, name: say('小恐龙', '小恐龍', 'Little dinosaur'), color: 4, pet_height: 2, icon: 'dinosaur' },
  605: { pet_id: 605, name: say('草原野牛', '草原野牛', 'Prairie bison'), color: 3, pet_height: 2, icon: 'bison' },
}
