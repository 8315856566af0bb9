import { positions } from '../../../items/equipment'

export default {
  equip_pos_name: positions,
}
