import { isRecord } from '../../../engine/values'
import { parseJsonOrNull } from '../../../utils/json'
import { sessionNote } from '../../../utils/sessionNote'

const request = sessionNote('_zelvano_reset')
const report = sessionNote('_zelvano_reset_report')

/** The next start of this window deletes everything, before anything else can write. */
export const requestReset = (wish: { erasesFolder: boolean }) => request.leave(JSON.stringify(wish))

/** Counts once, so that no later start deletes anything. */
export function takeResetRequest() {
  const wish = parseJsonOrNull(request.take() ?? '')
  return isRecord(wish) ? { erasesFolder: wish.erasesFolder === true } : null
}

export const reportReset = report.leave

export const takeResetReport = report.take
