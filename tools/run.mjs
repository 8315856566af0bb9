// The one way in for every npm command. Plain JavaScript on Node.js alone, because it installs all the rest.
import { execFile, spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { delimiter, dirname, join } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { promisify } from 'node:util'

const root = fileURLToPath(new URL('..', import.meta.url))
const [command = '', ...args] = process.argv.slice(2)

const commands = {
  async start() {
    await assets()
    await become('server/main.ts')
  },
  async check() {
    await assets(true)
    step('Types', 'tsc --noEmit')
    step('Lint and borders', 'biome check --error-on-warnings .')
  },
  async test() {
    const tests = await chosenTests()
    await browser()
    await commands.check()
    step(tests ? 'Tests' : 'Tests, the bundle among them', `vitest run ${tests}`)
    console.log('\nAll is well.')
  },
  async shot() {
    await browser()
    await assets()
    await become('tools/shot.ts')
  },
  async bench() {
    await browser()
    await assets()
    await become('tools/bench/main.ts')
  },
  async build() {
    await assets(true)
    step('Bundle', 'vite build')
  },
  assets: () => become('tools/assets/build.ts'),
}

/** Both halves of the named features with the checks that every feature takes part in; nothing chosen is everything. */
async function chosenTests() {
  const paths = args.map(path => path.replaceAll('\\', '/').replace(/\/$/, ''))
  const unknown = paths.find(path => !/^(src|server)\/[\w./-]+$/.test(path) || !existsSync(path))
  if (unknown) fail(`"${unknown}" is no part of the sources such as src/box or server/features/growth.`)
  if (!paths.length) return ''
  const { wholeFeatures } = await import(pathToFileURL(join(root, 'tools/halves.ts')).href)
  const { tests, folders } = wholeFeatures(paths)
  process.env.FOLDERS = folders.join()
  return [...tests, ...(folders.length ? ['tests/features.test.ts'] : [])].join(' ')
}

function fail(message) {
  console.error(`\n${message}`)
  process.exit(1)
}

/** The packages in place are those of the lock file. Neither dates nor npm's own list tell that of a copy. */
function isInstalled() {
  const read = file => JSON.parse(readFileSync(join(root, file), 'utf8'))
  const ownLibc = process.report.getReport().header.glibcVersionRuntime ? 'glibc' : 'musl'
  const isForHere = ({ os, cpu, libc = [ownLibc] }) =>
    os?.includes(process.platform) && cpu?.includes(process.arch) && libc.includes(ownLibc)
  try {
    // npm writes it last: an installation that broke off has none.
    read('node_modules/.package-lock.json')
    return Object.entries(read('package-lock.json').packages).every(
      ([path, wanted]) =>
        !path || (wanted.optional && !isForHere(wanted)) || read(`${path}/package.json`).version === wanted.version,
    )
  } catch {
    return false
  }
}

async function install() {
  if (isInstalled()) return
  console.log('Installing packages ...')
  // Windows starts npm through a shell, and a signal would end only that.
  const windowsNpm = [process.execPath, join(dirname(process.execPath), 'node_modules/npm/bin/npm-cli.js')]
  const [program, ...script] = process.platform === 'win32' ? windowsNpm : ['npm']
  // No package needs its install script: the programs among them ship ready-made.
  const options = ['ci', '--include=dev', '--include=optional', '--ignore-scripts', '--loglevel=error']
  const npm = promisify(execFile)(program, [...script, ...options], { cwd: root })
  // A gentler signal leaves npm tidying up for a while, and it removes what the next start installs.
  const stop = () => {
    npm.child.kill('SIGKILL')
    process.exit(1)
  }
  const signals = ['SIGINT', 'SIGTERM', 'SIGHUP']
  for (const signal of signals) process.on(signal, stop)
  await npm.catch(error => console.error(error.message))
  for (const signal of signals) process.off(signal, stop)
  // To npm a full disk is no error.
  if (!isInstalled())
    fail('The packages could not be installed: see above, or the disk is full. Once that is mended, run this again.')
}

function shell(line) {
  const PATH = [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter)
  return spawnSync(line, { cwd: root, shell: true, stdio: 'inherit', env: { ...process.env, PATH } })
}

function step(title, line) {
  console.log(`\n${title}`)
  if (shell(line).status !== 0) fail(`${title}: failed. The reason stands above.`)
}

/** Goes on as the given script, in this process: signals and the exit code need no passing on. */
async function become(script) {
  process.argv = [process.argv[0], join(root, script), ...args]
  await import(pathToFileURL(join(root, script)).href)
}

/** A fault in one asset leaves the others built, so only the checks stop there. */
async function assets(strict = false) {
  if (strict) step('Assets', 'tsx tools/assets/build.ts')
  else if (shell('tsx tools/assets/build.ts').status !== 0) {
    console.error('Some assets could not be built: the reason stands above. Going on without them.')
  }
}

async function browser() {
  const { ensureBrowser } = await import(pathToFileURL(join(root, 'tools/browser.ts')).href)
  try {
    await ensureBrowser()
  } catch (error) {
    fail(error.message)
  }
}

const [major, minor] = process.versions.node.split('.').map(Number)
if (major < 23 && !(minor >= { 20: 19, 22: 12 }[major]))
  fail(`Node.js 20.19, or 22.12 or newer, is needed; this is ${process.version}.`)
const odd = [...'#%*?', delimiter].find(sign => root.includes(sign))
if (odd) fail(`The tools can't cope with "${odd}" in the path ${root}: rename that folder.`)
if (!Object.hasOwn(commands, command)) fail(`Commands: ${Object.keys(commands).join(', ')}`)
process.chdir(root)
await install()
const { register } = await import('tsx/esm/api')
register()
await commands[command]()
