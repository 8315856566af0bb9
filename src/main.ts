import { Main } from './core/Main'
import { PublicClass } from './declarations/PublicClass'
import { early_registry } from './early-registry'

Object.assign(PublicClass, early_registry)
// An older browser would stop halfway.
if ('findLast' in Array.prototype) new Main()
else document.querySelector('.old')!.className = ''
if (import.meta.env.DEV) void import('./dev/screens').then(({ OfferScreens }) => OfferScreens())
