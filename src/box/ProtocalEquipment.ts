import { PublicClass } from '../declarations/PublicClass'
import type { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import { Times } from '../net/ReadList'
import { StructSize } from '../net/StructSize'
import { MiniEquipInfo } from '../role/MiniEquipInfo'
import { IsEquipPos } from './InjectSoulData'

/** What a soul injection is asked for. */
export enum InjectSoulReqType {
  Cancel = 0,
  Inject = 1,
  BuyTime = 2,
}

const { MAX_EQUIP_POS, MAX_TREASURE_GET_EQUIP_NUM, MAX_EQUIP_APPEARANCE_PREFAB } = StructSize

const box = () => PublicClass.Box.GetInstance()
const equipment = () => PublicClass.MiniEquipmentCtrl.GetInstance()
const main_screen = () => PublicClass.MainNavigate.GetInstance()

const ReadEquip = (protocal: Protocal) => new MiniEquipInfo().ReadFromProtocal(protocal)
/** An end time travels with 1 added: 0 means none. */
const ReadEndTime = (value: number) => Math.max(0, value - 1)

/** Boxes and equipment between the game and its server. */
export class ProtocalEquipment extends ProtocalBase {
  private static _Instance: ProtocalEquipment | null = null

  static GetInstance(): ProtocalEquipment {
    ProtocalEquipment._Instance ??= new ProtocalEquipment()
    return ProtocalEquipment._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1417, this.SCMiniEquipAllInfo)
    this.RegisterProtocal(1418, this.SCMiniEquipInfoChange)
    this.RegisterProtocal(1419, this.SCMiniEquipAppearanceActiveChange)
    this.RegisterProtocal(1420, this.SCBoxInfo)
    this.RegisterProtocal(1421, this.SCBoxUpgradeInfo)
    this.RegisterProtocal(1422, this.SCTreasureEquipInfoChange)
    this.RegisterProtocal(1423, this.SCSetOpenSetting)
    this.RegisterProtocal(1424, this.SCEquipAppearanceSelectChange)
    this.RegisterProtocal(1438, this.SCInjectSoulInfoChange)
    this.RegisterProtocal(1439, this.SCEquipAppearancePrefabSelectChange)
    this.RegisterProtocal(1440, this.SCMiniEquipSellRes)
    this.AnswerTo(1452, () => `${box().GetSubBoxLevel()}/${box().GetBoxUpgradeEndTime()}`)
    this.AnswerTo(1463, (pos_type, type) => {
      const data = equipment().GetData()
      // A soul that is full only lasts longer.
      if (type === InjectSoulReqType.BuyTime || data.IsInjectSoulExpFull(pos_type))
        return data.GetInjectSoulEndTime(pos_type)
      return `${data.GetInjectSoulLevel(pos_type)}/${data.GetInjectSoulCount(pos_type)}`
    })
    for (const id of [1451, 1496, 1497]) this.AnswerTo(id, 1422)
  }

  CSOpenBox(open_count: number): void {
    this.Send(1451, 'i', open_count)
  }

  /** Buys the next stage, or starts the upgrade once all are bought. */
  CSUpgradeBoxLevel(): void {
    this.Send(1452)
  }

  /** With items: their number, 0, 0. Without: -1, then 1 for gems, or 1 in the last place when an ad starts. */
  CSSpeedUpBoxUpgrade(use_item_num: number, use_gold: number, start_play: number): void {
    this.Send(1453, 'hcc', use_item_num, use_gold, start_play)
  }

  CSSetOpenSetting(index: number, value: number): void {
    this.Send(1456, 'hh', index, value)
  }

  CSInjectSoulReq(pos_type: number, req_type: InjectSoulReqType): void {
    this.Send(1463, 'HH', pos_type, req_type)
  }

  CSInjectSoulMaterialTrans(item_id: number, trans_count: number): void {
    this.Send(1464, 'HH', item_id, trans_count)
  }

  CSPutOnTreasureEquip(index: number, is_sell = 0): void {
    this.Send(1496, 'ii', index, is_sell)
  }

  CSSellTreasureEquip(index: number): void {
    this.Send(1497, 'i', index)
  }

  CSSetEquipAppearance(prefab_index: number, pos_type: number, index: number): void {
    this.Send(1498, 'HHi', prefab_index, pos_type, index)
  }

  CSSetEquipAppearancePrefab(prefab_index: number): void {
    this.Send(1499, 'i', prefab_index)
  }

  private SCMiniEquipAllInfo(protocal: Protocal): void {
    const positions = (letter: string) => protocal.ReadFMT(letter.repeat(MAX_EQUIP_POS)) as number[]
    equipment().SCMiniEquipAllInfo({
      appearance_prefab_index: protocal.ReadFMT('i')[0],
      treasure_equip: Times(MAX_TREASURE_GET_EQUIP_NUM, () => ReadEquip(protocal)),
      equip_list: Times(MAX_EQUIP_POS, () => ReadEquip(protocal)),
      appearance_prefab: Times(MAX_EQUIP_APPEARANCE_PREFAB, () => positions('h')),
      appearance_active: Times(MAX_EQUIP_POS, () => protocal.ReadFMT('c'.repeat(StructSize.MAX_EQUIP_APPEARANCE_TYPE))),
      inject_soul_level: positions('H'),
      inject_soul_count: positions('H'),
      inject_soul_end_time: positions('I').map(ReadEndTime),
    })
    main_screen().OnEquiplistReturn()
  }

  private SCMiniEquipInfoChange(protocal: Protocal): void {
    const [pos_type] = protocal.ReadFMT('i')
    if (!IsEquipPos(pos_type)) return
    equipment().SCMiniEquipInfoChange(pos_type, ReadEquip(protocal))
    main_screen().OnEquipReturn(pos_type)
  }

  private SCMiniEquipAppearanceActiveChange(protocal: Protocal): void {
    const [pos_type, index] = protocal.ReadFMT('ii')
    if (IsEquipPos(pos_type)) equipment().SCMiniEquipAppearanceActiveChange(pos_type, index)
  }

  private SCBoxInfo(protocal: Protocal): void {
    const [box_num, challenge_item_num] = protocal.ReadFMT('ii')
    box().SetBoxCount(box_num)
    box().SetChallengeCoupon(challenge_item_num)
  }

  private SCBoxUpgradeInfo(protocal: Protocal): void {
    box().BoxStatusUpdate(...protocal.ReadFMT('iiII'))
  }

  private SCTreasureEquipInfoChange(protocal: Protocal): void {
    const [index] = protocal.ReadFMT('i')
    equipment().SCTreasureEquipInfoChange(index, ReadEquip(protocal))
    main_screen().UpdateTreasureStatus()
  }

  private SCSetOpenSetting(protocal: Protocal): void {
    box().SetAutoSettingValue(protocal.ReadFMT('c'.repeat(StructSize.MAX_OPEN_SETTING_NUM)))
  }

  private SCEquipAppearanceSelectChange(protocal: Protocal): void {
    const [prefab_index, pos_type, index] = protocal.ReadFMT('HHi')
    if (IsEquipPos(pos_type)) equipment().SCEquipAppearanceSelectChange(prefab_index, pos_type, index)
  }

  private SCInjectSoulInfoChange(protocal: Protocal): void {
    const [pos_type, level, count, end_time] = protocal.ReadFMT('iHHI')
    if (IsEquipPos(pos_type)) equipment().SCInjectSoulInfoChange(pos_type, level, count, ReadEndTime(end_time))
  }

  private SCEquipAppearancePrefabSelectChange(protocal: Protocal): void {
    equipment().SCEquipAppearancePrefabSelectChange(...protocal.ReadFMT('i'))
  }

  private SCMiniEquipSellRes(protocal: Protocal): void {
    main_screen().SetShowSellEquipResList(...protocal.ReadFMT('IIHh'))
  }
}
