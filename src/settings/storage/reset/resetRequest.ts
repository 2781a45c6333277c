import { isRecord } from '../../../engine/values'
import { parseJsonOrNull } from '../../../utils/json'

/** Both outlive the reload of this window, and of no other one. */
const REQUEST_KEY = '_zelvano_reset'
const REPORT_KEY = '_zelvano_reset_report'

/** Every start asks, also where the browser refuses the storage. */
function take(key: string) {
  try {
    const text = sessionStorage.getItem(key)
    sessionStorage.removeItem(key)
    return text
  } catch {
    return null
  }
}

/** The next start of this window deletes everything, before anything else can write. */
export const requestReset = (request: { erasesFolder: boolean }) =>
  sessionStorage.setItem(REQUEST_KEY, JSON.stringify(request))

/** Counts once, so that no later start deletes anything. */
export function takeResetRequest() {
  const request = parseJsonOrNull(take(REQUEST_KEY) ?? '')
  return isRecord(request) ? { erasesFolder: request.erasesFolder === true } : null
}

export const reportReset = (text: string) => sessionStorage.setItem(REPORT_KEY, text)

export const takeResetReport = () => take(REPORT_KEY)
