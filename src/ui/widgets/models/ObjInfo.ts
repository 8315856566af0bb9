/** How one character looks. Ids name pictures; 0 is nothing worn, for weapon, shield and armour the plain piece. */
export class ObjInfo {
  helmet_avatar_id = 0
  hair_avatar_id = 0
  armor_avatar_id = 0
  weapon_avatar_id = 0
  shield_avatar_id = 0
  mount_avatar_id = 0
  /** The rig of the ridden mount. */
  mount_res_id = 1
  wing_avatar_id = 0
  /** Colour of the worn totem's effect, 1 to 3. */
  totem_id = 0
  professional = -1

  Equal(other: ObjInfo): boolean {
    return FIELDS.every(([field]) => this[field] === other[field])
  }

  /** One line for logs. */
  ToString(): string {
    return FIELDS.map(([field, label, end]) => label + this[field] + end).join('')
  }
}

const FIELDS = [
  ['helmet_avatar_id', '头铠 : ', ', '],
  ['hair_avatar_id', '头发 : ', ', '],
  ['armor_avatar_id', '铠甲 : ', ', '],
  ['weapon_avatar_id', '武器 : ', ', '],
  ['shield_avatar_id', '盾牌 : ', ', '],
  ['mount_avatar_id', '坐骑形象 : ', ', '],
  ['mount_res_id', '坐骑造型 : ', ', '],
  ['wing_avatar_id', '翅膀 : ', ' '],
  ['totem_id', '图腾 : ', ' '],
  ['professional', '职业 : ', ' '],
] as const
