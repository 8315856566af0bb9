/*
 * Opens the totem and treasure dialogs by name during development, bringing each into a state with
 * something to see. Some are opened over their main view; the two record dialogs first send real
 * draw requests to fill their lists.
 */
import { TotemsReqType } from '../../declarations/features/totems'
import { type Openings, over, until } from '../../dev/openings'
import { registry } from '../../registry'
import { ProtocalTotems } from './ProtocalTotems'
import { ProtocalTreasure } from './treasure/ProtocalTreasure'

const totems = () => registry.TotemsCtrl.GetInstance()
const treasure = () => registry.TreasureCtrl.GetInstance()

/** So that the lists have something to show. */
const ROWS = 5

async function openPastDraws(): Promise<void> {
  // The requests go out together, without waiting for one another.
  for (let i = 0; i < ROWS; i++) ProtocalTotems.GetInstance().CSTotemsReq(TotemsReqType.TRT_DRAW)
  // Opening must wait for the records, as the dialog reads the list when it is displayed.
  await until(
    () => totems().GetData().GetRecordList().length >= ROWS,
    () => 'The draws got no answer',
  )
  totems().OpenRecordView()
}

function openPastRolls(): void {
  const protocal = ProtocalTreasure.GetInstance()
  // Ten requests, with the last argument alternating between 0 and 1, so five of each.
  for (let i = 0; i < 2 * ROWS; i++) protocal.CSLuckyDrawReq(0, i % 2)
  treasure().OpenRecordView()
}

/**
 * With satisfies, the entries are checked against Openings while the object keeps its own exact
 * type.
 */
export default {
  TotemsShowDialog: over('TotemsMainView', () => totems().OpenTotemsShowView(8)),
  TotemsLevelAddDialog: over('TotemsMainView', () => totems().OpenLevelAddView()),
  TotemsRecordDialog: openPastDraws,
  TreasureFreeView: over('TreasureView', () => treasure().OpenTreasureFreeView()),
  TreasureRecordDialog: openPastRolls,
} satisfies Openings
