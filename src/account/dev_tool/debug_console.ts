import console_url from 'eruda/eruda.js?url'
import { page } from '../../engine'
import { hostPage } from '../../platform/host_page'

/** Phones have no developer tools of their own. The script is a file apart, which players never fetch. */
export function LoadDebugConsole(): void {
  page.loadScript(console_url, null, () => (hostPage.eruda as { init(): void } | undefined)?.init())
}
