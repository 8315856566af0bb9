import { expect, test } from 'vitest'
import { open, SMALL } from './fixture'
import { playerOn, runIn } from './player'

test('a window that is made narrow is filled by the game, also while the player types', async () => {
  const page = await open('/', { width: 1200, height: 700 })
  const canvas = page.locator('canvas')
  await canvas.waitFor()
  const narrow = async (width: number) => {
    await page.setViewportSize({ width, height: 700 })
    const place = async () => {
      const box = (await canvas.boundingBox())!
      return { middle: Math.round(box.x + box.width / 2), height: Math.round(box.height) }
    }
    await expect.poll(place).toEqual({ middle: width / 2, height: Math.round((width * 1334) / 750) })
  }
  await narrow(390)
  await page.evaluate(() => {
    const field = document.createElement('input')
    field.style.position = 'fixed'
    document.body.append(field)
    field.focus()
  })
  await narrow(360)
  // An extension's panel may have the focus, too.
  await canvas.evaluate((panel: HTMLCanvasElement) => {
    panel.tabIndex = 0
    panel.focus()
  })
  await page.setViewportSize({ width: 360, height: 500 })
  await expect.poll(async () => (await canvas.boundingBox())!.height).toBe(500)
})

test('a frame that is hidden at first shows the game once it is seen', async () => {
  const page = await open('/version/version.txt')
  await page.evaluate(async () => {
    const frame = document.createElement('iframe')
    Object.assign(frame, { src: '/', height: 400, hidden: true })
    document.body.append(frame)
    await new Promise(done => frame.addEventListener('load', done))
    frame.hidden = false
  })
  const canvas = page.frameLocator('iframe').locator('canvas')
  await expect.poll(async () => (await canvas.boundingBox())?.height).toBe(400)
})

test.each([
  ['a frame that gets its size late', [300, 150], [1200, 600]],
  ['a phone that is turned upright', [667, 375], [375, 667]],
] as const)('%s is drawn as finely as one that was large from the start', async (_, [width, height], [w, h]) => {
  const page = await open('/', { width, height })
  await page.locator('canvas').waitFor()
  await page.setViewportSize({ width: w, height: h })
  const pixels = () => page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => canvas.width / canvas.offsetWidth)
  await expect.poll(pixels).toBeCloseTo(1, 2)
})

test('a window that is moved to a display of finer pixels is drawn as finely', async () => {
  const page = await open('/')
  const canvas = page.locator('canvas')
  await canvas.waitFor()
  const device = await page.context().newCDPSession(page)
  await device.send('Emulation.setDeviceMetricsOverride', { ...SMALL, deviceScaleFactor: 2, mobile: false })
  await expect.poll(() => canvas.evaluate((seen: HTMLCanvasElement) => seen.width)).toBe(2 * SMALL.width)
})

test('in a window that has grown, hidden texts are drawn once more and not ever larger', async () => {
  const page = await open('/')
  await page.locator('canvas').waitFor()
  const growth = await runIn(page, async load => {
    const { stage } = await load('engine/index')
    const { NodeContainer } = await load('engine/pixi/node-container')
    const { setDensity, sharpenAll, TextView } = await load('engine/pixi/text-cache')
    const text = new TextView()
    const font = { font: 'Arial', size: 40, bold: false, italic: false }
    const look = { ...font, color: '#ffffff', stroke: 0, strokeColor: '', shadow: null }
    text.show('1,234', look, { x: 0, y: 0, width: 0 }, 'left', 0)
    const hiddenPanel = new NodeContainer(() => {})
    hiddenPanel.addChild(text)
    hiddenPanel.setGroup(true)
    stage.render()
    const { width } = text.texture
    setDensity(2)
    for (let round = 0; round < 8; round++) {
      sharpenAll()
      stage.render()
    }
    return text.texture.width / width
  })
  expect(growth).toBeCloseTo(2, 1)
})

test('where the keyboard shrinks the page, the player sees what is being typed', async () => {
  const phone = { width: 390, height: 844 }
  const page = await open('/', phone)
  await playerOn(page).type('LoginView', 'text_username', 'maya')
  await page.setViewportSize({ ...phone, height: 500 })
  const room = () => page.evaluate(() => innerHeight - document.activeElement!.getBoundingClientRect().bottom)
  await expect.poll(room).toBeGreaterThan(0)
  await page.setViewportSize(phone)
  const place = async () => {
    const { y, height } = (await page.locator('canvas').boundingBox())!
    return [y, Math.round(height)]
  }
  await expect.poll(place).toEqual([0, 844])
  // Turned meanwhile, and the keyboard put away by the phone's own button.
  await page.setViewportSize({ width: 844, height: 190 })
  await expect.poll(place).toEqual([0, 190])
  await page.setViewportSize({ width: 844, height: 390 })
  await expect.poll(place).toEqual([0, 390])
})

test.each([
  ['sideways', 667, 375],
  ['upright', 375, 667],
])('on a phone that is turned %s, a tap on a list may stray as far as before', async (_, width, height) => {
  const page = await open('/', { width: height, height: width })
  const canvas = page.locator('canvas')
  await canvas.waitFor()
  await page.setViewportSize({ width, height })
  await expect.poll(async () => (await canvas.boundingBox())!.height).not.toBe(width)
  await runIn(page, async load => {
    const { Panel, stage, UiNode } = await load('engine/index')
    const panel = Object.assign(new Panel(), { direction: 'y', depth: 1e9, width: 50, height: 100 })
    const row = Object.assign(new UiNode(), { width: 50, height: 900 })
    row.on('tap', row, () => Object.assign(document, { title: 'tapped' }))
    stage.add(panel.moveTo(stage.width - stage.beyond - 50, 0).add(row))
  })
  const box = (await canvas.boundingBox())!
  const [x, y] = [box.x + box.width - 5, box.y + 5]
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x, y + 6)
  await page.mouse.up()
  expect(await page.title()).toBe('tapped')
})

test('a press ends with the next move where a menu of the browser has kept its release', async () => {
  const page = await open('/')
  await page.locator('canvas').waitFor()
  await runIn(page, async load => {
    const { stage } = await load('engine/index')
    for (const type of ['press', 'release'] as const)
      stage.on(type, stage, () => Object.assign(document, { title: type }))
  })
  await page.mouse.move(5, 5)
  await page.mouse.down()
  await expect.poll(() => page.title()).toBe('press')
  const device = await page.context().newCDPSession(page)
  await device.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x: 9, y: 9, buttons: 0 })
  await expect.poll(() => page.title()).toBe('release')
})
