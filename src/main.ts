import { Main } from './core/Main'
import { PublicClass } from './declarations/PublicClass'
import { early_registry } from './early-registry'

Object.assign(PublicClass, early_registry)
new Main()
if (import.meta.env.DEV) void import('./dev/screens').then(({ OfferScreens }) => OfferScreens())
