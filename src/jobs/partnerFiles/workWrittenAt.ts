import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import { formatLocalDay, parseDayValue } from '../../utils/days'

/**
 * Of when the work in a file is, to know an older one that is opened later. The clock of another
 * workshop may run ahead: then all that follows would seem old.
 */
export function workWrittenAt({ exportedAt = '' }: PartnerManifest) {
  const now = new Date().toISOString()
  return exportedAt < now ? exportedAt || undefined : now
}

/** When the work was done that a file reports. It may be opened days later, or name no time that can be read. */
export const workDoneAt = (manifest: PartnerManifest) =>
  (parseDayValue(workWrittenAt(manifest)) ?? new Date()).toISOString()

/** The same in the calendar of this workshop, for papers that name the repair date. */
export const workDayOf = (manifest: PartnerManifest) =>
  formatLocalDay(new Date(workDoneAt(manifest)))
