/*
 * Sets up a battle scene from the game's own configuration and measures its frames. The fighters
 * get their places and health first, and measuring begins only when all of them report their
 * models ready and the rest of the stage is hidden.
 */
import { BattleObjInfo } from '../../src/battle/battle_contents'
import { BattleEntity } from '../../src/battle/stage/BattleEntity'
import { JsonConfigManager } from '../../src/core/JsonConfigManager'
import { ObjectType } from '../../src/declarations/battle'
import { ConfigGlobalDepth } from '../../src/declarations/depths'
import { stage, UiNode } from '../../src/engine'
import { AddOverlayRoot } from '../../src/ui/widgets/OverlayRoot'
import { measureFrames } from './frames'

const MONSTERS = [1, 2, 3, 11, 12, 13]
const wait = () => new Promise(done => setTimeout(done, 100))

/** A full field of twelve fighters with their health, all in motion. */
export async function measureBattle(): Promise<{ ours: number; direct: number }> {
  const { station, model_scale } = JsonConfigManager.GetInstance().GetJson('minigame/battle/config_battle_info')!
  const root = AddOverlayRoot(new UiNode(), 'BenchBattle', ConfigGlobalDepth.GLOBAL_BATTLE_OBJ)
  const fighters = station.map(({ x, y, skew }, obj_id) => {
    const place = { obj_id, pos_x: x, pos_y: y, skew, scale: model_scale }
    // The six monsters repeat along the places: `obj_id` 7 takes index 1, which is monster 2.
    const monster = { obj_tpye: ObjectType.Monster, monster_pet_id: MONSTERS[obj_id % MONSTERS.length]! }
    return new BattleEntity(Object.assign(new BattleObjInfo(), place, monster, { cur_hp: 60, max_hp: 100 }), root)
  })
  while (!fighters.every(fighter => fighter.CheckModelInit())) await wait()
  for (const fighter of fighters) fighter.UpdateHP()
  // Whatever else the stage draws would count in the measurement. It stays hidden afterwards.
  for (const other of stage.children) other.visible = other === root
  return measureFrames(root)
}
