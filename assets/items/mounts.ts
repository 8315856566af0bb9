/*
 * Derives an item for each mount in the herd and for each skin, which share one icon scheme built
 * from res_id and avatar.
 */
import { MOUNT_QUALITIES } from '../../src/declarations/features/mounts'
import { ItemNologicSubType as Kind } from '../../src/declarations/items'
import { say } from '../kit/recipe'
import { herd, mountItem, skins } from '../mounts/herd'
import { type Items, item } from './item'

/**
 * One object serves as the description of all mounts, so changing it in place would change every
 * one.
 */
const aMount = say(
  '一只坐骑，到手就会住进你的兽栏。',
  '一隻坐騎，到手就會住進你的獸欄。',
  'A mount. It moves into your stable at once.',
)
const aSkin = say(
  '坐骑的新外观，拥有就能获得属性。',
  '坐騎的新外觀，擁有就能獲得屬性。',
  'A look for your mount. Owning it is enough to gain its attributes.',
)

/**
 * The value means different things: the herd id for a mount, but the place in skins for a skin, so
 * reordering skins changes what their items refer to. A color without an entry in MOUNT_QUALITIES
 * would leave the quality undefined, as the exclamation mark checks nothing at run time.
 */
export default Object.fromEntries([
  ...Object.entries(herd).map(([id, { name, color, res_id, avatar }]) => [
    mountItem(Number(id)),
    item(`mount_${res_id}_${avatar}`, MOUNT_QUALITIES[color]!, name, aMount, Kind.NPMIT_MOUNT, Number(id)),
  ]),
  ...skins.map(({ name, item_id, quality, res_id, avatar }, index) => [
    item_id,
    item(`mount_${res_id}_${avatar}`, quality, name, aSkin, Kind.NPMIT_MOUNT_FACADE, index),
  ]),
]) as Items
