/*
 * Runs the whole asset build on a small project written to a folder of its own, and checks the
 * files it leaves in public/ and generated/. The tests share that folder and run in order: each
 * one adds to or breaks the sources that the earlier ones left, and the record of the last build
 * carries over too. A fault caused in one test can therefore still be reported in a later one, and
 * moving or skipping a test changes what the others see.
 */
import { writeFileSync } from 'node:fs'
import { cp, mkdir, readFile, rm, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { buildAssets } from './build'

// Below the project, so that the sources find its packages.
const root = fileURLToPath(new URL(`../../.cache/assets/test-${process.pid}`, import.meta.url))
/**
 * Already quoted by JSON.stringify, so the sources below can put it straight after "from". It is
 * an absolute path, which still holds when the assets are copied elsewhere.
 */
const recipe = JSON.stringify(fileURLToPath(new URL('../../assets/kit/recipe', import.meta.url)))

/**
 * Names are relative to assets/, so a name that starts with "../" lands in the root itself, as
 * with "../src/shared.ts".
 */
const write = async (files: Record<string, string>) => {
  for (const [name, text] of Object.entries(files)) {
    await mkdir(dirname(join(root, 'assets', name)), { recursive: true })
    await writeFile(join(root, 'assets', name), text)
  }
}
/**
 * Maps each path that a page asks for to the name of the built file, or to one name for each
 * language where the contents differ.
 */
const readNames = async () => JSON.parse(await readFile(join(root, 'public/version.json'), 'utf8'))
/**
 * A plain string has no property "zh", so a file common to all languages falls back to the name
 * itself.
 */
const readBuilt = async (path: string, language = 'zh') => {
  const name = (await readNames())[path]
  return JSON.parse(await readFile(join(root, 'public', name[language] ?? name), 'utf8'))
}

// The smallest set of sources that touches every case checked below: box.ts reads shape.txt at run
// time instead of importing it, soft.png has another scale than its neighbours, hello.png depends
// on the language, and the hat has no drawing.
beforeAll(() =>
  write({
    'kit/shape.txt': 'rect',
    'kit/box.ts': `import { readFileSync } from 'node:fs'
      const shape = readFileSync(new URL('shape.txt', import.meta.url), 'utf8')
      export const box = (width: number, height: number, color: string) =>
        ({ width, height, svg: \`<\${shape} width="\${width}" height="\${height}" fill="\${color}"/>\` })`,
    'pictures/common.ts': `import { box } from '../kit/box'
      export default {
        'common/red.png': box(40, 30, '#f00'),
        'common/blue.png': box(20, 50, '#00f'),
        'common/soft.png': { ...box(10, 10, '#0f0'), scale: 1 },
        'word/hello.png': (language: string) => box(language === 'en' ? 60 : 30, 20, '#fff'),
        'res/icon/big.png': box(100, 80, '#888'),
      }`,
    'scenes/test/Hello.ts': `import { say } from ${recipe}
      export default { type: 'node', width: 100, height: 100, children: [
        { type: 'button', var: 'btn_close', skin: 'common/red.png', label: say('关闭', '關閉', 'Close') },
        { type: 'list', var: 'items', cell: { type: 'picture', var: 'inner', skin: 'res/icon/big.png' } },
      ] }`,
    'words/common.ts': `import { say } from ${recipe}
      export default { 1: say('金币', '金幣', 'Gold'), 2: '{p0}' }`,
    'words/shop.ts': `export default { 70: 'Sold' }`,
    'defaults/config_words.ts': `import { say } from ${recipe}
      export default { [-9001]: say('前往', '前往', 'Go') }`,
    'tables/preload/ui_setting.ts': `export default { Hello: ['rsl_img'], Other: ['word'] }`,
    'skeletons/model/pet/cat.ts': `import { box } from '../../../kit/box'
      export default {
        bones: [{ name: 'root' }],
        slots: [{ name: 'body', bone: 'root', piece: 'fur' }],
        pieces: { fur: { drawing: box(30, 30, '#fa0'), anchorY: 1 }, hat: { size: [8, 8] } },
        animations: { stat: { length: 100 } },
      }`,
  }),
)
afterAll(() => rm(root, { recursive: true, force: true }))

it('builds what a page loads, in three languages where it differs', async () => {
  expect(await buildAssets({ root })).toEqual({ faults: [], changed: true })
  const names = await readNames()

  expect((await readBuilt('UI/Hello.json', 'tw')).children[0].label).toBe('關閉')
  // Each table is a JSON string within the JSON file, hence the second parse. The words of both
  // modules end up in one table, and only word 1 differs by language.
  expect(JSON.parse((await readBuilt('config/en/jsonconfig.json')).config_words)).toEqual({
    1: 'Gold',
    2: '{p0}',
    70: 'Sold',
  })
  expect(await readBuilt('defaults.json', 'en')).toEqual({ config_words: { [-9001]: 'Go' } })
  const preload = await readBuilt('config/zh/pre_load_config.json')
  // The scene Hello uses a skin from the atlas "common" and a picture that stands alone, and both
  // join the "rsl_img" set by hand. Other has no scene, so its list stays as it was.
  expect(JSON.parse(preload.ui_setting)).toEqual({ Hello: ['common', 'res/icon/big.png', 'rsl_img'], Other: ['word'] })

  const atlas = await readBuilt('res/atlas/common.atlas')
  // Frames count in drawing units, while the sheet has two pixels for each. The blue box of 20 by
  // 50 is therefore cut out as 40 by 100 pixels, from twice its x and y.
  const [x, y, width, height] = atlas.frames['blue.png']
  expect([width, height]).toEqual([20, 50])
  expect(names['res/atlas/common.png']).toContain('@2x')
  const sheet = sharp(join(root, 'public', names['res/atlas/common.png']))
  const cut = await sheet
    .extract({ left: x * 2, top: y * 2, width: 40, height: 100 })
    .raw()
    .toBuffer()
  // Raw pixels come as four bytes each, so the remainder by 4 picks the channel. The limits leave
  // some room because the sheet is compressed with loss.
  const [red, , blue] = [0, 1, 2, 3].map(channel => cut.filter((_, i) => i % 4 === channel))
  expect(Math.max(...red!)).toBeLessThan(9)
  expect(Math.min(...blue!)).toBeGreaterThan(245)
  // Drawn at scale 1, it can't share the sheet of scale 2 and comes in a further one, listed under
  // "more". Its frame is still 10 by 10 units.
  expect(atlas.more[0].frames['soft.png'].slice(2)).toEqual([10, 10])

  expect((await readBuilt('res/atlas/word.atlas', 'en')).frames['hello.png'][2]).toBe(60)
  expect((await readBuilt('res/atlas/word.atlas', 'zh')).frames['hello.png'][2]).toBe(30)
  expect(typeof names['res/icon/big.png']).toBe('string')

  const cat = await readBuilt('res/spine/model/pet/cat/cat.sk')
  // The drawing gives way to its place on the sheet, and anchorY is kept. A piece that has only a
  // size passes through unchanged.
  expect(cat.pieces).toEqual({ fur: { cut: [1, 1, 30, 30], anchorY: 1 }, hat: { size: [8, 8] } })

  const types = await readFile(join(root, 'generated/scenes.ts'), 'utf8')
  expect(types).toContain('export interface HelloScene {\n  btn_close: Button\n  items: List\n}')
})

it('gives every file the same name in whatever folder it is built', async () => {
  // Quotes, spaces, brackets, a dollar sign and letters beyond ASCII, all of which could upset a
  // path that is pasted into code or a pattern. Only assets/ is copied, so this build starts
  // without a cache.
  const elsewhere = `${root} O'Brien's $' (ä宝) [1]`
  await cp(join(root, 'assets'), join(elsewhere, 'assets'), { recursive: true })
  await buildAssets({ root: elsewhere })
  const names = await readFile(join(elsewhere, 'public/version.json'), 'utf8')
  await rm(elsewhere, { recursive: true })
  expect(JSON.parse(names)).toEqual(await readNames())
})

it('names what another version of a package makes otherwise anew, and nothing else', async () => {
  const font = join(root, 'font.ttf')
  // Puts another weight at the same path, so the source text stays the same while the font behind
  // it changes.
  const weigh = (weight: string) => cp(`node_modules/@expo-google-fonts/baloo-2/${weight}.ttf`, font)
  await weigh('400Regular/Baloo2_400Regular')
  await write({ 'fonts/text.ts': `export default { 'font/': { package: ${JSON.stringify(font)}, characters: 'a' } }` })
  await buildAssets({ root })
  // The letter "a" is code point 97, which falls into the slice from 0 to 255, or 0-ff in
  // hexadecimal.
  const { 'font/0-ff.woff2': light, ...others } = await readNames()

  await weigh('800ExtraBold/Baloo2_800ExtraBold')
  // Stands for an install: the build compares the marks of the lock files too, and this one now
  // differs.
  await write({ '../package-lock.json': '{ "version": 2 }' })
  await buildAssets({ root })
  // Comparing all the other names as well shows that the new lock file alone renames nothing.
  expect(await readNames()).toEqual({ 'font/0-ff.woff2': expect.not.stringMatching(light), ...others })
})

it('does nothing when nothing changed, and only waits for a build under way', async () => {
  expect(await buildAssets({ root })).toEqual({ faults: [], changed: false })
  await write({ 'words/shop.ts': `export default { 2: 'twice' }` })
  // One call takes the lock and builds. The others wait for it, then find the record up to date
  // and return its faults with changed false, so it doesn't matter which of the three results is
  // read below.
  const results = await Promise.all([buildAssets({ root }), buildAssets({ root }), buildAssets({ root })])
  expect(results.filter(({ changed }) => changed)).toHaveLength(1)
  expect(results[0]!.faults).toEqual(['assets/words/shop.ts: word 2 stands in assets/words/common.ts too'])
})

it('builds again once something outside of assets/ is mended, or has changed during a build', async () => {
  const change = (code: string) => write({ '../src/shared.ts': code })
  const readTable = async () => JSON.parse((await readBuilt('config/zh/jsonconfig.json')).config_shared)
  await write({ 'tables/config_shared.ts': `export { shared as default } from '../../src/shared'` })
  // At this point src/shared.ts doesn't exist, so the table can't be loaded. The next build must
  // notice that the file has appeared, although nothing below assets/ was touched.
  await buildAssets({ root })
  await change('export const shared = [1]')
  await buildAssets({ root })
  expect(await readTable()).toEqual([1])

  await change('export const shared = [2]')
  // The count callback rewrites the file while the build is running. This build still gives [2],
  // but the marks taken before it began win over those taken after, so the record doesn't match
  // the file with [3] and the next call builds again.
  await buildAssets({ root, count: () => writeFileSync(join(root, 'src/shared.ts'), 'export const shared = [3]') })
  expect(await readTable()).toEqual([2])
  await buildAssets({ root })
  expect(await readTable()).toEqual([3])
})

it('names each fault in one line, builds the rest and keeps what worked before', async () => {
  await write({
    'words/shop.ts': 'export default { 70: ',
    'pictures/again.ts': `import { box } from '../kit/box'
      export default { 'common/red.png': box(1, 1, '#000') }`,
    'scenes/test/Missing.ts': `export default { type: 'picture', skin: 'common/nothing.png' }`,
    'scenes/test/Broken.ts': `export default { type: `,
    'scenes/test/Throws.ts': `const none: any = null\nexport default none.children`,
    'tables/config_new.ts': 'export default { fine: true }',
  })
  const { faults } = await buildAssets({ root })
  // Sorted by file. The module shop.ts has two faults: its new text doesn't parse, and its last
  // working version, which stays in use, still brings word 2 a second time.
  expect(faults).toEqual([
    expect.stringMatching(
      /^assets\/pictures\/common.ts: "common\/red.png" is drawn in assets\/pictures\/again.ts too$/,
    ),
    expect.stringMatching(/^assets\/scenes\/test\/Broken.ts:1:\d+: Unexpected end of file$/),
    'assets/scenes/test/Missing.ts: no picture "common/nothing.png"',
    expect.stringMatching(/^assets\/scenes\/test\/Throws.ts: Cannot read .*\(assets\/scenes\/test\/Throws.ts:2:\d+\)$/),
    'assets/words/shop.ts: word 2 stands in assets/words/common.ts too',
    expect.stringMatching(/^assets\/words\/shop.ts:1:\d+: Unexpected end of file$/),
  ])
  const tables = await readBuilt('config/zh/jsonconfig.json')
  expect(JSON.parse(tables.config_new)).toEqual({ fine: true })
  // Comes from the version of shop.ts that the previous tests built.
  expect(JSON.parse(tables.config_words)[2]).toBe('twice')
  // A repeated call must name the same faults, whether it builds again or answers from the record.
  expect((await buildAssets({ root })).faults).toEqual(faults)
})

it('gives the cells of lists a type of their own', async () => {
  await write({
    'scenes/test/Shop.ts': `const cell = { type: 'node', children: [{ type: 'button', var: 'btn_buy' }, { type: 'node', name: 'mark' }] }
      export default { type: 'node', children: [{ type: 'list', var: 'list_goods', cell }] }`,
  })
  await buildAssets({ root })
  const types = await readFile(join(root, 'generated/scenes.ts'), 'utf8')
  // A node with a "var" becomes a member of the cell, one with only a "name" goes into With, and
  // the type is named after the scene and the list.
  expect(
    types,
  ).toContain(`export interface ShopListGoodsCell<Item = unknown> extends With<{ mark: UiNode }, Cell<Item>> {
  btn_buy: Button
}

export interface ShopScene {
  list_goods: List<ShopListGoodsCell>
}`)
})

it('joins the rows that features bring, and refuses a key that stands twice', async () => {
  await write({
    'items/helper.ts': 'export const icon = 7',
    'items/mount.ts': `import { icon } from './helper'\nexport default { 1: { icon }, 2: { icon } }`,
    'items/wing.ts': 'export default { 2: { icon: 7 }, 3: { icon: 9 } }',
  })
  const { faults } = await buildAssets({ root })
  // Faults left by earlier tests are filtered out. Item 2 is refused although both modules give it
  // the same icon, and helper.ts may do without a default export.
  expect(faults.filter(fault => fault.startsWith('assets/items/'))).toEqual([
    'assets/items/wing.ts: item 2 stands in assets/items/mount.ts too',
  ])
  const items = { 1: { icon: 7 }, 2: { icon: 7 }, 3: { icon: 9 } }
  expect(JSON.parse((await readBuilt('config/zh/jsonconfig.json')).config_items)).toEqual(items)
  expect((await import(join(root, 'generated/items.ts'))).default).toEqual(items)
})
