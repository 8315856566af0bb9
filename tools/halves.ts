import { readdirSync, readFileSync, statSync } from 'node:fs'
import { dirname } from 'node:path'

// A feature has a half in src/ and one in server/. The messages between them tell which belong together.

/** A message's number, as calls, lists and tables have it. */
const MESSAGE = /(?:^ {2}|[([]|game, |request: )(\d{4,5})\b/gm
/** Where a message is sent or taken, by its number or by a name for it. */
const USE_OF_MESSAGE = /\b(?:Send|RegisterProtocal|game\.on|role\.push)\((?:\d{4}|[A-Z])/g
const PROTOCAL_NAME = /\bProtocal(?!Base)[A-Z]\w+/g
const PROTOCAL_CLASS = /\bclass (Protocal[A-Z]\w+)/g

const isTest = (file: string) => file.endsWith('.test.ts')
const isServers = (path: string) => path.startsWith('server')
const HALF = ['server/features', 'server/rules']

function sourcesBelow(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path]
  const files = readdirSync(path, { recursive: true, encoding: 'utf8' }).filter(file => file.endsWith('.ts'))
  return files.map(file => `${path}/${file.replaceAll('\\', '/')}`)
}

const findAll = (files: string[], pattern: RegExp): string[] =>
  files.flatMap(file => [...readFileSync(file, 'utf8').matchAll(pattern)].map(([whole, part]) => part ?? whole))

/** The files in which the pattern finds one of the wanted. */
function filesWith(files: string[], pattern: RegExp, wanted: string[]): string[] {
  const set = new Set(wanted)
  return files.filter(file => findAll([file], pattern).some(one => set.has(one)))
}

const protocals = () => sourcesBelow('src').filter(file => !isTest(file) && findAll([file], PROTOCAL_CLASS).length)

/** The files of the other half that share a message with this one. Ends the run where names for the numbers hide all. */
function partnersOf(file: string, others: string[]): string[] {
  const partners = filesWith(others, MESSAGE, findAll([file], MESSAGE))
  if (partners.length || !findAll([file], USE_OF_MESSAGE).length) return partners
  const half = isServers(file) ? 'src' : HALF.join(' or ')
  const found = `No file in ${half} has a message of ${file}, so its tests there can't be found`
  console.error(`\n${found}: write the numbers of its messages as digits in both halves.`)
  process.exit(1)
}

/** The server's tests around the messages of a client's folder. */
function serverTests(folder: string): string[] {
  const own = filesWith(protocals(), PROTOCAL_CLASS, findAll(sourcesBelow(folder), PROTOCAL_NAME))
  const half = HALF.flatMap(sourcesBelow)
  const partners = own.flatMap(file => partnersOf(file, half))
  const tests = partners.map(file => (isTest(file) ? file : file.replace(/ts$/, 'test.ts')))
  return tests.filter(file => half.includes(file))
}

/** The client's folders around the messages of a part of the server. */
function clientFolders(path: string): string[] {
  if (!HALF.some(folder => path.startsWith(folder))) return []
  const sources = sourcesBelow(path).filter(file => !isTest(file))
  const clients = protocals()
  return sources.flatMap(file => partnersOf(file, clients)).map(dirname)
}

/** A client's file stands for its folder, since a feature has one. */
const featureOf = (path: string) => (isServers(path) || statSync(path).isDirectory() ? path : dirname(path))

/** For parts of either half: where all the features' tests are, and the client's folders, whose screens are checked. */
export function wholeFeatures(parts: string[]): { tests: string[]; folders: string[] } {
  const paths = parts.map(featureOf)
  const folders = paths.flatMap(path => (isServers(path) ? clientFolders(path) : path))
  const tests = paths.flatMap(path => (isServers(path) ? path.replace(/\.ts$/, '') : serverTests(path)))
  return { tests: [...new Set([...tests, ...folders.map(folder => `${folder}/`)])], folders: [...new Set(folders)] }
}
