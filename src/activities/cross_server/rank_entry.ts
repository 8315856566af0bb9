import { PlayerText } from '../../core/text/TextMarkup'
import type { Cell, Label, Picture } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { WriteWithin } from '../../ui/layout/FitText'
import { type Face, type PlacedRow, type Portrait, ShowPlace, ShowPortrait } from '../../ui/widgets/RankRow'

/** Somebody who took part in a game. */
export interface Player extends Face {
  user_id: RoleId
  user_name: string
}

/** The members of a `playerRow` of the scene kit. */
export interface PlayerRow<Entry extends Player> extends Cell<Entry>, PlacedRow, Portrait {
  lb_name: Label
  img_own: Picture
}

/** Place, head and name. The player's own line is marked. */
export function ShowPlayer(row: PlayerRow<Player>, level_text: string): void {
  const { item: player } = row
  ShowPlace(row, row.index + 1)
  ShowPortrait(row, player.user_id, player, level_text)
  WriteWithin(row.lb_name, PlayerText(player.user_name) || MainRoleInfo.GetDefaultRoleNickName())
  row.img_own.visible = player.user_id.Equal(MainRoleInfo.GetInstance().GetMainRoleId())
}
