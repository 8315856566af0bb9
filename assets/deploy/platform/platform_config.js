// Settings of this deployment. Each replaces its default from src/platform/platform_config.ts, where all are explained.
globalThis.DeploymentSettings = {
  GameName: 'Treasure Trail',
  PayMode: '1',
  ShowStatPanel: 0,
  ShowErrorPanel: 0,
  ShowTestTool: 0,
  NoticeKey: 'brindlemoor',
}
