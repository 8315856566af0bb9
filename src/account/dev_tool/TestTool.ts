import { Channel, TEST_MODE } from '../../declarations/channels'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { assign, Button, stage, UiNode } from '../../engine'
import { PlatformConfig } from '../../platform/platform_config'
import { UICreater } from '../../ui/base/UICreater'
import { BattleConfigTestView } from './BattleConfigTestView'
import { IconTestView } from './IconTestView'
import { TestToolDialog } from './TestToolDialog'

const BUTTON = { width: 90, height: 30, label: '工 具', labelSize: 30, labelColor: '#f62121' } satisfies Partial<Button>
/** As a part of the stage's height. */
const BUTTON_TOP = 0.124

/** The developers' cheats and probes, on test channels only. The server decides whose cheats it carries out. */
export class TestTool {
  private static _Instance: TestTool | null = null
  private test_tool_root: UiNode | null = null

  static GetInstance(): TestTool {
    TestTool._Instance ??= new TestTool()
    return TestTool._Instance
  }

  private constructor() {
    UICreater.RegisterView('TestToolDialog', TestToolDialog)
    UICreater.RegisterView('IconTestView', IconTestView)
    UICreater.RegisterView('BattleConfigTest', BattleConfigTestView)
  }

  /** It floats above every screen for the rest of the run. */
  CreateTestButton(): void {
    if (!Global.IsTestPlatform) return
    // Players come here too, so the button has to be asked for in the page's address.
    if (PlatformConfig.DitchName === Channel.Shared && Global.Test_Mode !== TEST_MODE) return
    this.test_tool_root?.destroy()
    const root = assign(new UiNode(), { name: 'test_tool', depth: ConfigGlobalDepth.GLOBAL_TEST })
    const button = assign(new Button(), BUTTON)
    button.on('tap', this, this.OpenTestTool)
    stage.add(root.add(button).moveTo((stage.width - BUTTON.width) / 2, stage.height * BUTTON_TOP))
    this.test_tool_root = root
  }

  OpenTestTool(): void {
    if (Global.IsTestPlatform) UICreater.OpenView('TestToolDialog')
  }
}
