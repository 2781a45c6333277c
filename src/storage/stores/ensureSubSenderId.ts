import { generateUUID } from '../../utils/uuid'
import { storeSettings, useSettings } from './settings'

/** By it other workshops know from whom a file is. It is made with the first one that needs it. */
export function ensureSubSenderId() {
  const subSenderId = generateUUID()
  if (!useSettings.getState().subSenderId) {
    storeSettings((now) => (now.subSenderId ? now : { ...now, subSenderId }))
  }
  return useSettings.getState().subSenderId ?? subSenderId
}
