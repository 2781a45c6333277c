/*
 * Reads the booked and externally billed marks of a job and prepares the texts that go with them.
 * A mark is set as soon as its time is filled in, so a missing job counts as unmarked.
 */
import type { Texts } from '../../engine/types'
import { collapseWhitespace } from '../../utils/texts'
import type { EstimateRecord } from '../types/estimate'
import type { AppSettings } from '../types/settings'

/** The marks that users set on subcontracted jobs: booked, and billed outside the application. */
export const SUB_BOOKED_LABEL_MAX_LENGTH = 24
export const EXTERN_BILLED_REASON_MAX_LENGTH = 200

type Job = EstimateRecord | null | undefined

export const isSubBooked = (job: Job) => Boolean(job?.subBookedAt)

export const isExternBilled = (job: Job) => Boolean(job?.externBilledAt)

/**
 * Both settings must be exactly true; an unset one keeps the marker off.
 */
export const isSubBookedMarkerEnabled = (settings: AppSettings) =>
  settings.subBookedMarkerEnabled === true && settings.subcontractorEnabled === true

export function getSubBookedMarkerLabel(settings: AppSettings, texts: Texts): string {
  return (
    collapseWhitespace(settings.subBookedMarkerLabel) ||
    texts.subBookedDefaultLabel ||
    'Abgeschlossen'
  )
}

/**
 * Whitespace is collapsed before the cut, so repeated blanks don't use up the 200 characters.
 */
export const sanitizeExternBilledReason = (value: unknown) =>
  collapseWhitespace(value).slice(0, EXTERN_BILLED_REASON_MAX_LENGTH)
