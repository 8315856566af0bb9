import { WingOperateType } from '../../declarations/features/wings'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'

const wing = () => PublicClass.Wing.GetInstance()

/** The wire counts appearances from 0; the client's ids for them lie above those of the skins. */
const FacadeId = (index: number): number => (index < 0 ? index : index + StructSize.WING_FACADE_START_INDEX)
const ReadWingFacade = (protocal: Protocal): number => FacadeId(protocal.ReadFMT('hh')[0])

/** What the server tells of the wings, and the one request that does everything with them. */
export class ProtocalWing extends ProtocalBase {
  private static _Instance: ProtocalWing | null = null

  static GetInstance(): ProtocalWing {
    ProtocalWing._Instance ??= new ProtocalWing()
    return ProtocalWing._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1427, this.SCWingAdvanceInfo)
    this.RegisterProtocal(1428, this.SCWingAvatarInfo)
    this.RegisterProtocal(1429, this.SCWingEnableInfo)
    this.RegisterProtocal(1637, this.SCWingFacadeInfo)
    this.RegisterProtocal(1638, this.SCWingFacadeList)
    this.RegisterProtocal(1639, this.SCWingFacadeListChange)
    const data = wing().GetData()
    this.AnswerTo(1459, {
      [WingOperateType.WOT_UPGRADE]: () => `${data.wing_level}/${data.wing_level_exp}`,
      [WingOperateType.WOT_ADVANCE]: () => data.wing_step,
      [WingOperateType.WOT_AVATAR]: id => data.IsWingUnlock(id),
      [WingOperateType.WOT_ENABLE]: 1429,
    })
  }

  CSWingOperate(req_type: WingOperateType, param = 0): void {
    this.Send(1459, 'hh', req_type, param)
  }

  private SCWingAdvanceInfo(protocal: Protocal): void {
    wing().SCWingAdvanceInfo(...protocal.ReadFMT('hhi'))
  }

  private SCWingAvatarInfo(protocal: Protocal): void {
    const [wing_id, count] = protocal.ReadFMT('hh')
    const owned = ReadEach(protocal, count, () => protocal.ReadFMT('h')[0])
    wing().SCWingAvatarInfo(wing_id, owned)
  }

  private SCWingEnableInfo(protocal: Protocal): void {
    const [result] = protocal.ReadFMT('i')
    wing().SetWingEnergyResult(result, protocal.ReadFMT('h'.repeat(StructSize.MAX_WING_ENABLE_NUM)))
  }

  private SCWingFacadeInfo(protocal: Protocal): void {
    wing().SCWingFacadeInfo(FacadeId(protocal.ReadFMT('i')[0]))
  }

  private SCWingFacadeList(protocal: Protocal): void {
    const [count] = protocal.ReadFMT('i')
    wing().SCWingFacadeList(new Set(ReadEach(protocal, count, () => ReadWingFacade(protocal))))
  }

  private SCWingFacadeListChange(protocal: Protocal): void {
    wing().SCWingFacadeListChange(ReadWingFacade(protocal))
  }
}
