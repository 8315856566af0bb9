import { say } from '../kit/recipe'

export default {
  2091: say('装备注灵', '裝備注靈', 'Infusion'),
  2092: say('材料转换', '材料轉換', 'Convert Flames'),
  2093: say('外观', '外觀', 'Looks'),
  2094: say('套装', '套裝', 'Suits'),
  10005: '{p0} +{p1}',
  10007: say('未注灵', '未注靈', 'Not infused'),
  10011: say('基础属性', '基礎屬性', 'Base attributes'),
  10012: say('特殊属性', '特殊屬性', 'Special attributes'),
  10013: say('注灵属性', '注靈屬性', 'Infusion'),
}
