import type { Tables } from '../../../../generated/tables'
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { Lan } from '../../../core/text/Language'
import type { FacadeRow, FarmWord, SkinData } from '../../../declarations/features/farm'

type FarmTable = Tables['minigame/manor/config_role_home']

export const GetFarmTable = (): FarmTable => JsonConfigManager.GetInstance().GetJson('minigame/manor/config_role_home')!

export const GetWords = (key: FarmWord, ...args: (string | number)[]): string =>
  Lan(GetFarmTable().words[key] ?? '', ...args)

/** The facades of a part. The first also tells of the part itself. */
export const GetPartsInfoConfigData = (part_index: number): FacadeRow[] =>
  GetFarmTable().parts_facade_info[part_index] ?? []

export const GetPartRow = (part_index: number): FacadeRow | undefined => GetPartsInfoConfigData(part_index)[0]

export const GetPartsDescriptor = (part_index: number, facade_index: number) =>
  GetFarmTable().parts_descriptor[part_index]?.[facade_index]

export const GetLandDescriptor = (land_index: number) => GetFarmTable().land_descriptor[land_index]

const GetSkinKey = (part_index: number, facade_index: number) =>
  GetFarmTable().parts_facade_skin[part_index]?.[facade_index]

export function GetPartsFacadeSkin(part_index: number, facade_index: number): string {
  const key = GetSkinKey(part_index, facade_index)
  return key ? Lan(GetFarmTable().parts_facade_path, key) : ''
}

export const GetSkinCreateParam = (part_index: number, facade_index: number): SkinData | undefined =>
  GetFarmTable().parts_facade_skin_data[GetSkinKey(part_index, facade_index) ?? '']
