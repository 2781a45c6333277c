import { ensureSubSenderId } from '../storage/stores/ensureSubSenderId'
import { useSettings } from '../storage/stores/settings'

/** All devices of the business share it. */
export const getBusinessId = () => useSettings.getState().customerId || ensureSubSenderId()
