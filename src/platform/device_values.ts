import { hostPage } from './host_page'
import { PlatformInterface } from './PlatformInterface'

/** What the host said about the device, asked once per run. */
export const deviceValues = new Map<string, unknown>()

/** The value under this name, made on first use. */
export function kept<T>(name: string, make: () => T): T {
  if (!deviceValues.has(name)) deviceValues.set(name, make())
  return deviceValues.get(name) as T
}

/** Asks the shell on first use. What it answers later replaces the first value. */
export function AskDevice<T>(name: string, read: (answer: string) => T, later?: () => void): T {
  return kept(name, () => {
    const key = `Get${name}`
    const answered = () => {
      deviceValues.set(name, read(String(hostPage[key] ?? '')))
      later?.()
    }
    const answer = read(PlatformInterface.GetInstance().CallPlatformFunc(key, '', key, deviceValues, answered))
    // The shell may have called back already.
    return deviceValues.has(name) ? (deviceValues.get(name) as T) : answer
  })
}

/** Models with a notch at the top, by the names that the shells give them. */
const NOTCHED = new Set([
  ...['iPhone X', 'iPhone10,3', 'iPhone10,6'],
  ...['iPhone XR', 'iPhone XS', 'iPhone XS Max', 'iPhone11,2', 'iPhone11,4', 'iPhone11,6', 'iPhone11,8'],
  ...['iPhone 11', 'iPhone 11 Pro', 'iPhone 11 Pro Max', 'iPhone12,1', 'iPhone12,3', 'iPhone12,5'],
  ...['iPhone 12 mini', 'iPhone 12', 'iPhone 12 Pro', 'iPhone 12 Pro Max'],
  ...['iPhone13,1', 'iPhone13,2', 'iPhone13,3', 'iPhone13,4'],
  ...['iPhone 13 mini', 'iPhone 13', 'iPhone 13 Pro', 'iPhone 13 Pro Max'],
  ...['iPhone14,2', 'iPhone14,3', 'iPhone14,4', 'iPhone14,5'],
  ...['iPhone 14', 'iPhone 14 Plus', 'iPhone14,7', 'iPhone14,8'],
])
/** Those with the taller cut-out. */
const TALL_NOTCHED = new Set(['iPhone 14 Pro', 'iPhone 14 Pro Max', 'iPhone15,2', 'iPhone15,3'])

export const HasTallNotch = (model: string): boolean => TALL_NOTCHED.has(model)
export const HasNotch = (model: string): boolean => NOTCHED.has(model) || HasTallNotch(model)
