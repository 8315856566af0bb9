/*
 * Headings for an item's groups of attributes; 10005 sets a plus before {p1}.
 */
import { say } from '../kit/recipe'

export default {
  10005: '{p0} +{p1}',
  10007: say('未注灵', '未注靈', 'Not infused'),
  10011: say('基础属性', '基礎屬性', 'Base attributes'),
  10012: say('特殊属性', '特殊屬性', 'Special attributes'),
  10013: say('注灵属性', '注靈屬性', 'Infusion'),
}
