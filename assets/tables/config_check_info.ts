/*
 * Builds the texts for inspecting a player, keyed by the members of Word. Many entries start with
 * markers in braces, and the small helpers put the same markers before all three languages, so
 * that only the wording differs. Entries without words to translate stay plain strings, so a
 * reader of the table must handle both forms.
 */
import { CheckWord as Word } from '../../src/declarations/features/inspection'
import { say } from '../kit/recipe'

/**
 * Joins without a space in between, so a gap after the markers has to be part of the text itself,
 * as in ' tribe: {p0}'.
 */
const marked = (markers: string, zh: string, tw: string, en: string) => say(markers + zh, markers + tw, markers + en)
/**
 * With '{c109}{s22}' the English becomes '{c109}{s22}Lv.{p0}'. Empty markers leave the bare text,
 * and PetLevel passes its own English to drop the dot.
 */
const level = (markers: string, en = 'Lv.{p0}') => marked(markers, '{p0}级', '{p0}級', en)
/**
 * The Chinese texts take the full-width colon, the English one the plain colon.
 */
const named = (markers: string) => marked(markers, '{p0}：', '{p0}：', '{p0}:')

/**
 * Here words is looked up by enum member, but function_name and equip_pos_name are arrays read by
 * position from zero, so their order is part of the data.
 */
export default {
  words: {
    [Word.NameAndId]: '{c108}{s22}{p0} (ID:{p1})',
    [Word.Army]: marked('{c108}{s23}', ' 部落：{p0}', ' 部落：{p0}', ' tribe: {p0}'),
    [Word.Arena]: marked('{c109}{s22}', ' 竞技场积分：', ' 競技場積分：', ' Arena Points:'),
    [Word.ArenaScore]: '{c113}{s22}{p0}',
    [Word.Caption]: '{c1000}{s18}{p0}',
    [Word.Level]: level('{c1001}{s20}'),
    [Word.Attributes]: marked('{c109}{s24}', ' 属性', ' 屬性', ' Attributes'),
    [Word.Compare]: marked('{c1001}{s20}', '属性对比', '屬性比較', ' Attribute Comparison'),
    [Word.CardAttrName]: '{c108}{s20}{p0}',
    [Word.CardAttrValue]: '{c110}{s20}{p0}',
    [Word.AttrName]: named('{c108}{s24}'),
    [Word.AttrValue]: '{c110}{s24}{p0}',
    [Word.StarStone]: marked('{c108}{s28}', '星石', '星石', ' runestone'),
    [Word.StarAttrName]: named('{c108}{s22}'),
    [Word.StarAttrValue]: '{c110}{s22}{p0}',
    [Word.Room]: marked('{c108}{s28}', '兽园', '獸園', ' zoo'),
    [Word.Codex]: marked('{c108}{s28}', '图鉴', '圖鑑', ' Gallery'),
    [Word.RoomLevel]: level('{c109}{s22}'),
    [Word.HuntAttrName]: named('{c108}{s22}'),
    [Word.HuntAttrValue]: '{c110}{s22}{p0}',
    [Word.TotemLevel]: level('{c109}{s22}'),
    [Word.TotemEffects]: marked('{c109}{s24}', '图腾效果', '圖騰效果', ' Totem Effects'),
    [Word.TotemEffect]: '{c108}{s22}{p0}',
    [Word.TotemGroups]: marked('{c109}{s24}', '图腾等级', '圖騰等級', ' Totem lvl'),
    [Word.GroupLevel]: level(''),
    [Word.GroupInactive]: say('未激活', '未啟動', 'Inactive.'),
    [Word.PetLevel]: level('', 'Lv{p0}'),
  },
  function_name: [
    say('狩猎', '狩獵', 'Hunting'),
    say('战宠', '戰寵', 'Pet'),
    say('坐骑', '坐騎', 'Mount'),
    say('翅膀', '翅膀', 'Wings'),
    say('星石', '星石', 'Runestone'),
    say('图腾', '圖騰', 'Totem'),
  ],
  equip_pos_name: [
    say('武器', '武器', 'Weapon'),
    say('盾牌', '盾牌', 'Shield'),
    say('项链', '項鍊', 'Necklace'),
    say('护腕', '護腕', 'Bracelet'),
    say('戒指', '戒指', 'Ring'),
    say('披风', '披風', 'Amulet'),
    say('头盔', '頭盔', 'Hat'),
    say('衣服', '衣服', 'Clothing'),
    say('手套', '手套', 'Gloves'),
    say('腰带', '腰帶', 'Belt'),
    say('护腿', '護腿', 'Pants'),
    say('鞋子', '鞋子', 'Boots'),
  ],
}
