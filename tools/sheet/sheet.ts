/*
 * Stacks two built scenes on a stage as large as the page. Versions, atlas map and font are loaded
 * one after the other, and the scenes are built only once the font is the default.
 */
import { loader, Panel, pageSize, SceneView, setDefaultFont, stage } from '../../src/engine'

const font = 'font/ResourceHanRoundedCN.ttf'

/** "?lang=en" shows the sheet in another language. */
loader.language = new URLSearchParams(location.search).get('lang') ?? 'zh'

const { width, height, ratio } = pageSize()
stage.open({ width: width * ratio, height: height * ratio, background: '#f6e2b9' })

/** One sheet below the other, as wide as the page. */
const panel = new Panel()
panel.direction = 'y'
panel.width = stage.width
panel.height = stage.height
stage.add(panel)

function show([name, ...others]: string[], top: number): void {
  if (!name) return
  const sheet = new SceneView()
  panel.add(sheet)
  // Scaling needs the sheet's own width, known once it is built, and the next sheet starts where
  // this one's scaled height ends. So they are built in turn.
  sheet.on('built', sheet, () => {
    sheet.moveTo(0, top).scaleTo(stage.width / sheet.width)
    show(others, top + sheet.displayHeight)
  })
  sheet.build(`UI/${name}`)
}

loader.useVersions('version.json', () =>
  loader.useAtlasMap('fileconfig.json', () =>
    loader.load(font, {
      done() {
        setDefaultFont('ResourceHanRoundedCN', 24)
        show(['ComponentSheet', 'FrameSheet'], 0)
      },
    }),
  ),
)
