import { currentTexts } from '../../data/state/currentTexts'
import { useMasterLists } from '../../data/state/masterLists'
import { useSettings } from '../../data/state/settings'
import type { BillingContext } from './priceStoredJob'

export const getBillingContext = (): BillingContext => ({
  customers: useMasterLists.getState().customers,
  userSettings: useSettings.getState(),
  t: currentTexts(),
})
