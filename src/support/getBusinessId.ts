import { ensureSubSenderId } from '../data/state/ensureSubSenderId'
import { useSettings } from '../data/state/settings'

/** All devices of the business share it. */
export const getBusinessId = () => useSettings.getState().customerId || ensureSubSenderId()
