/*
 * Wires the buttons of the developers' dialog in three groups: cheats that go to the server,
 * screens and notices to open, and probes that report on or free what the client holds. Ask serves
 * the buttons that can't work without a number, Tap the others. Numbers are read from the inputs
 * at the tap and sent without a check of their range.
 */
import type { TestToolScene } from '../../../generated/scenes'
import { LogUtil } from '../../core/logs/LogUtil'
import { CheatMoney, CheatStorage, GameTestToolType } from '../../declarations/cheats'
import { ConfigDialogDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { SysInfoType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import { type Button, type InputField, page, pageSize, sound, stage } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { UICreater } from '../../ui/base/UICreater'
import { BattleResMgr } from '../../ui/widgets/models/BattleResMgr'
import type { IconTestView } from './IconTestView'
import { PrintMemory } from './memory'
import { NumberIn } from './numbers'

const TAG = 'TestTool'

/**
 * Looked up at each use, so PublicClass has to hold it by the time of a tap, not yet when this
 * module loads.
 */
const wire = () => PublicClass.ProtocalItem.GetInstance()
const Cheat = (command: GameTestToolType, ...params: number[]) => wire().CSGameTestToolReq(command, ...params)
/**
 * An empty text ends the expression before the call, so no blank message appears.
 */
const Show = (type: SysInfoType, text: string) => text && PublicClass.SysInfoCtrl.GetInstance().AppendMsg(type, text)

export interface TestToolDialog extends TestToolScene {}
/** Cheats and probes. It shows no answers: the server's usual messages change the game behind it. */
export class TestToolDialog extends H5BaseDialog {
  constructor() {
    super('TestTool')
    this.depth = ConfigDialogDepth.UID_TEST_TOOL
    this.is_popup = this.is_need_drag = true
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView)
    this.BindCheats()
    this.BindScreens()
    this.BindProbes()
  }

  private BindCheats(): void {
    this.Ask(this.btn_get_gold, this.input_gold, num => wire().ReqSetMoney(CheatMoney.Gold, num))
    this.Ask(this.btn_get_coin, this.input_coin, num => wire().ReqSetMoney(CheatMoney.Coin, num))
    this.Ask(this.btn_get_box, this.input_box, num => wire().ReqSetMoney(CheatMoney.Box, num))
    // An id of 0 asks for nothing. A count that is missing or 0 becomes 1: id 3002 with count 0
    // asks for one piece.
    this.Ask(this.btn_get_item, this.input_item_id, id => {
      if (id) wire().ReqGetItem(id, NumberIn(this.input_item_num) || 1)
    })
    this.Ask(this.btn_get_equip, this.input_equip_id, id => {
      if (id) wire().ReqGetEquip(id)
    })
    this.Ask(this.btn_get_pet, this.input_pet, id => Cheat(GameTestToolType.GTTT_GET_PET, id))
    this.Ask(this.btn_get_hunting_animal, this.input_hunting_animal, id =>
      Cheat(GameTestToolType.GTTT_GET_HUNTING_ANIMAL, id),
    )
    // Both numbers are needed, but 0 is a valid one, hence the comparison with undefined: 0 and 60
    // are sent, 0 with an empty second input is not.
    this.Ask(this.btn_charge_plan, this.input_charge_plan0, plan => {
      const gold = NumberIn(this.input_charge_plan1)
      if (gold !== undefined) Cheat(GameTestToolType.GTTT_CHARGE_PLAN, plan, gold)
    })
    // Bound with Tap, not Ask, because an empty input has a meaning here: one level more than now,
    // so 9 for a role of level 8. A typed 0 is sent as 0.
    this.Tap(this.btn_level, () => {
      const next_level = PublicClass.MainRoleInfo.GetInstance().GetLevel() + 1
      Cheat(GameTestToolType.GTTT_LEVEL, NumberIn(this.input_level) ?? next_level)
    })
    this.Tap(this.btn_finish_cur_task, () => Cheat(GameTestToolType.GTTT_FINISH_CUR_TASK))
    this.Tap(this.btn_clear_bag_0, () => wire().ClearKnapsack(CheatStorage.Bag))
    this.Tap(this.btn_clear_bag_1, () => wire().ClearKnapsack(CheatStorage.Warehouse))
  }

  private BindScreens(): void {
    this.Tap(this.btn_worldnotice, () => Show(SysInfoType.WORLD_NOTICE, String(this.input_worldnotice.text)))
    this.Tap(this.btn_sysnotice, () => Show(SysInfoType.SYSTEM_NOTICE, String(this.input_sysnotice.text)))
    this.Tap(this.btn_bag, () => PublicClass.BagCtrl.GetInstance().OpenBagView())
    this.Tap(this.btn_fight, () => {
      UICreater.OpenView('BattleConfigTest')
      this.CloseView()
    })
    this.Tap(this.btn_inverst, () => {
      PublicClass.QuestionActivityCtrl.GetInstance().OpenView()
      this.CloseView()
    })
    // The whole page starts again, so whatever lives in memory, such as the setup of the trial
    // fight, is lost.
    this.Tap(this.btn_kaifu_activity, () => {
      LogUtil.Info('OnKaifuActivity')
      page.reload()
    })
  }

  private BindProbes(): void {
    this.Tap(this.btn_icon_test, OpenIconTest)
    this.Tap(this.btn_clean, () => {
      PublicClass.UIResourceManager.GetInstance().QuickFreeResource()
      PublicClass.SoundManager.GetInstance().QuickFreeResource()
    })
    this.Tap(this.btn_show_custom_stat, () => {
      BattleResMgr.GetInstance().PrintCache()
      PrintMemory()
    })
    this.Tap(this.btn_show_engine_stat, () => stage.showStats(0, 0))
    this.Tap(this.btn_command, Diagnose)
  }

  /** A button that needs a number: without one it does nothing. */
  private Ask(button: Button, input: InputField, send: (value: number) => void): void {
    // The input is read at the tap, not when the button is bound. A 0 counts as a number and
    // reaches send, so the callers for items and equipment turn it away themselves.
    this.Tap(button, () => {
      const value = NumberIn(input)
      if (value !== undefined) send(value)
    })
  }
}

/**
 * An open view isn't opened a second time but asked to update. CreateView may give nothing, and
 * then nothing happens.
 */
function OpenIconTest(): void {
  if (!Global.IsTestPlatform) return
  const view = UICreater.CreateView<IconTestView>('IconTestView')
  if (view?.is_open) view.UpdateView()
  else view?.OpenView()
}

function Diagnose(): void {
  // On test channels an error's line throws, which would end the report here.
  LogUtil.test_throw_error = false
  LogUtil.Error('Stage.RunFrame', 'a trial of the error log')
  LogUtil.test_throw_error = true
  const { ScreenHeight, ClientHeight } = Global
  // The browser's height is measured now, while the other two are the values stored in Global, so
  // the log shows whether they have drifted apart.
  const facts = { BrowserHeight: pageSize().height, ScreenHeight, ClientHeight, SoundBackend: sound.backend }
  for (const [name, value] of Object.entries(facts)) LogUtil.Info(TAG, name, value)
  Show(SysInfoType.NORMAL, '暂时还没加命令')
}
