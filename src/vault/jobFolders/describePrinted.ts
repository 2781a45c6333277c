import { findChangedParts } from '../../records/merging/fieldRules'
import { RECORD_PARTS } from '../../records/merging/recordParts'
import { changeOf, readStamps } from '../../records/merging/stamps'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { pickFields } from '../../utils/pickFields'
import { shortSha256Hex } from '../../utils/sha256'

/** What the reports of a job show of it. */
const PRINTED_FIELDS = [
  'estimatePayload',
  'customerSnapshot',
  'selbstbehalt',
  'currencyOverride',
  'region',
  'reportNumber',
] as const

/** It stands among the entries too, but on no report. */
const STATUS = 'status'

/** By whom and when each printed part was changed last; what the program did to it is on no page. */
function listPrintedChanges(job: EstimateRecord) {
  const printed = pickFields(job, PRINTED_FIELDS)
  const parts = findChangedParts(RECORD_PARTS.estimates, {}, printed)
  parts.delete(STATUS)
  const { changes } = readStamps(job)
  return [...parts].sort().map((part) => {
    const [version, writer] = changeOf(changes, part)
    return [part, Math.floor(version), writer] as const
  })
}

/**
 * A short text that changes when somebody changes what the reports show. So a job that is marked as
 * paid keeps its report as it was, also after the business has moved.
 */
export function describePrinted(job: EstimateRecord, photos: readonly PhotoRecord[]) {
  const looks = photos.map(({ id, caption, contentHash, rotation }) => [
    id,
    caption,
    contentHash,
    rotation,
  ])
  return shortSha256Hex(JSON.stringify([listPrintedChanges(job), looks]))
}

/** Nobody has changed what is printed since an earlier release saved the job, and wrote its files. */
export const isPrintedAsBefore = (job: EstimateRecord) =>
  listPrintedChanges(job).every(([, , writer]) => writer === '')
