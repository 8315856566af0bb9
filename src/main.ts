import { LogicManager } from './core/LogicManager'
import { Main } from './core/Main'

// It opens the class registry, which everything after it reads.
LogicManager.GetInstance()
new Main()
if (import.meta.env.DEV) void import('./dev/screens').then(({ OfferScreens }) => OfferScreens())
