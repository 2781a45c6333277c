import { isRecord } from '../../../engine/values'
import { parseJsonOrNull } from '../../../utils/json'
import { sessionNote } from '../../../utils/sessionNote'
import type { ResetWish } from './deleteEverything'

const request = sessionNote('_zelvano_reset')
const report = sessionNote('_zelvano_reset_report')

/** The next start of this window deletes everything, before anything else can write. */
export const requestReset = (wish: ResetWish) => request.leave(JSON.stringify(wish))

/** Counts once, so that no later start deletes anything. */
export function takeResetRequest() {
  const wish = parseJsonOrNull(request.take() ?? '')
  if (!isRecord(wish)) return null
  return { erasesFolder: wish.erasesFolder === true, erasesBackups: wish.erasesBackups === true }
}

export const reportReset = report.leave

export const takeResetReport = report.take
