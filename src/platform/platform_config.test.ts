/*
 * Checks how the settings of an `app_id` are laid over the defaults and how the service addresses
 * are derived. `start` replaces the loader with a small set of files, runs InitPlatformConfig and
 * returns the settings its callback got. PlatformConfig is one shared object, so its default
 * values are copied first and put back after each test.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { loader } from '../engine'
import { hostPage, type LoginInfo } from './host_page'
import { AvatarUrl, BackendUrl, ErrorUrl, InitPlatformConfig, LogUrl, PlatformConfig } from './platform_config'

const defaults = { ...PlatformConfig }
afterEach(() => {
  vi.restoreAllMocks()
  Object.assign(PlatformConfig, defaults)
})

/** Starts with this login data where the server has these files. */
function start(info: LoginInfo, files: Record<string, object> = {}) {
  hostPage.LoginInfo = info
  // Answers within the call itself, which is why `done` can be checked right after
  // InitPlatformConfig.
  vi.spyOn(loader, 'load').mockImplementation((path, options) => options?.done?.(String(path) in files))
  vi.spyOn(loader, 'get').mockImplementation(path => files[path] ?? null)
  const done = vi.fn()
  InitPlatformConfig(done)
  expect(done).toHaveBeenCalledOnce()
  return done.mock.calls[0]![0]
}

const file = 'platform/platform_tw.json'

// Each row gives the login data, the file's content (null for no file) and the settings expected
// afterwards. Without an app id even `loginmode` is ignored; with one it applies though the file
// is missing. ShowErrorPanel falls from 1 to 0 when a file does not name it.
test.each<[string, LoginInfo, object | null, object]>([
  ['no app id leaves all', { loginmode: '1' }, null, { LoginMode: '0', ShowErrorPanel: 1, LoginDitchName: '66' }],
  ['a missing file leaves all', { app_id: 'tw', loginmode: '1' }, null, { LoginMode: '1', ShowErrorPanel: 1 }],
  ['a file turns the panels off', { app_id: 'tw' }, { DebugMode: 1 }, { DebugMode: 1, ShowErrorPanel: 0 }],
  ['the login follows the channel', { app_id: 'tw' }, { DitchName: 'zirove' }, { LoginDitchName: 'zirove' }],
  ['the page outdoes the file', { app_id: 'tw', loginmode: '1' }, { LoginMode: '0' }, { LoginMode: '1' }],
  ['a file adds settings', { app_id: 'tw' }, { OpenCustomServer: 1 }, { OpenCustomServer: 1 }],
])('%s', (_, info, content, expected) => {
  const settings = start(info, content ? { [file]: content } : {})
  expect(settings).toEqual(content ?? undefined)
  expect(PlatformConfig).toMatchObject(expected)
})

test('an app id that leads out of the folder loads nothing', () => {
  const app_id = 'x/../../upload/mine'
  // The file does exist under that path here, so only the check of the app id can keep it from
  // loading.
  expect(start({ app_id }, { [`platform/platform_${app_id}.json`]: { PlatUrl: '//elsewhere/' } })).toBeUndefined()
  expect(PlatformConfig.PlatUrl).toBe(defaults.PlatUrl)
})

// The paths stand in the order backend, errors, logs, head pictures. By default logs and pictures
// start from the bare host: '//backend.example/managertool/' is cut to '//backend.example'. Error
// reports keep the folder. An error or log address of its own is used as it stands, while the
// picture address still gets a slash and the file name.
test.each<[string, object, string[]]>([
  [
    'the backend',
    { PlatUrl: '//backend.example/managertool/' },
    ['managertool/api/a.php', 'managertool/api/game_error.php', 'report_tovagame.php', 'b.php'],
  ],
  [
    'a backend without the last slash',
    { PlatUrl: '//backend.example' },
    ['api/a.php', 'api/game_error.php', 'report_tovagame.php', 'b.php'],
  ],
  [
    'services of their own',
    {
      PlatUrl: '//backend.example/',
      ErrorUrl: '//backend.example/e',
      LogUrl: '//backend.example/l',
      AvatarUrl: '//backend.example/heads',
    },
    ['api/a.php', 'e', 'l', 'heads/b.php'],
  ],
])('requests go to %s', (_, settings, paths) => {
  Object.assign(PlatformConfig, settings)
  const asked = [BackendUrl('api/a.php'), ErrorUrl(), LogUrl(), AvatarUrl('b.php')]
  expect(asked).toEqual(paths.map(path => `//backend.example/${path}`))
})
