import { GetDefaultName, PlayerRichText } from '../../core/text/TextMarkup'
import { NAME_INDEX } from '../../declarations/chat'
import { PublicClass } from '../../declarations/PublicClass'
import { GetItemConfig } from '../../role/ItemConfig'
import { UITool } from '../../ui/UITool'

const TOKEN = /\{(.*?)\}/g
const SIZE = 20
/** Among the fields of a role, behind the kind. */
const ROLE_NAME_FIELD = 3

/** Gets the fields behind the kind, and gives nothing for a thing that the tables lack. */
type Parser = [field_count: number, parse: (fields: string[]) => string | undefined]

/** Notices stand on dark plates. */
const Colored = (quality: number | undefined, name: string) => UITool.GetHtmlColorByQuality(quality ?? 0, SIZE, name)

/** For tokens that hold numbers only, as many as `parse` takes. */
const ByNumbers = (parse: (...numbers: number[]) => string | undefined): Parser => [
  parse.length,
  fields => parse(...fields.map(Number)),
]

const role_name: Parser = [6, fields => PlayerRichText(fields[ROLE_NAME_FIELD] || GetDefaultName())]

const system_msg_parse: Partial<Record<number, Parser>> = {
  [NAME_INDEX.NI_MONSTER]: ByNumbers(id => (id && UITool.GetMonsterNameByID(id)) || undefined),
  [NAME_INDEX.NI_ITEM]: ByNumbers(id => {
    const config = GetItemConfig(id)
    return config && Colored(PublicClass.GridCtrl.GetInstance().GetQualityByItemConfig(config), config.name)
  }),
  [NAME_INDEX.NI_TITLE]: ByNumbers((type, index) => PublicClass.RoleTitleCtrl.GetInstance().GetTitleName(type, index)),
  [NAME_INDEX.NI_ROLE_NAME]: role_name,
  [NAME_INDEX.NI_ROLE_NAME_LINK]: role_name,
  [NAME_INDEX.NI_EQUIPMENT_QUALITY]: ByNumbers(quality => Colored(quality, UITool.GetQualityName(quality))),
  [NAME_INDEX.NI_MOUNT_NAME]: ByNumbers(id => {
    const mounts = PublicClass.MountCtrl.GetInstance().GetData()
    const [color, name] = [mounts.GetMountColorByMountID(id), mounts.GetMountNameById(id)]
    return UITool.GetMountNameLabelColorByQuality(color, SIZE, name, false, true)
  }),
  [NAME_INDEX.NI_PET_NAME]: ByNumbers(id => {
    const pets = PublicClass.FightPetCtrl.GetInstance().GetData()
    return Colored(pets.GetColor(id), pets.GetName(id))
  }),
  [NAME_INDEX.NI_MANOR_RESOURCE]: ByNumbers((id, level) =>
    PublicClass.ManorCtrl.GetInstance().GetManorResName(id, level + 1),
  ),
  [NAME_INDEX.NI_TOTEMS_NAME]: ByNumbers(id => {
    const config = GetItemConfig(PublicClass.TotemsCtrl.GetInstance().GetData().GetTotemsItemId(id))
    return config && Colored(config.quality, config.name)
  }),
  [NAME_INDEX.NI_STARSTONE_NAME]: ByNumbers(id => {
    const config = GetItemConfig(id)
    return (
      config &&
      Colored(config.quality, PublicClass.StarStoneCtrl.GetInstance().GetStarStoneLevelName(config.level ?? 0))
    )
  }),
}

/** The server names things by their ids, in tokens such as "{2,3001}", and each client writes them in its language. */
export class ChatParse {
  /** Gives a rich text. A token that can't be read may hold a player's name, so it never acts as markup. */
  static ParseSysMsg(content: string): string {
    return content.replace(TOKEN, (token, inner: string) => {
      const [kind, ...fields] = inner.split(',')
      const parser = system_msg_parse[Number(kind)]
      if (!parser) return PlayerRichText(inner)
      const [field_count, parse] = parser
      return (fields.length === field_count ? parse(fields) : undefined) ?? PlayerRichText(token)
    })
  }
}
