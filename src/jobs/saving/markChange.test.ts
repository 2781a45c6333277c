/*
 * Checks which edits of a subcontracted job count as news for its principal, once before the
 * report was sent and once after. Both checks share one classified change.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { classifyChange } from '../classifyChange'
import { markChange } from './markChange'

const PAYLOAD: JobPayload = { documentType: 'sub_arbeitsrapport', notiz: 'Dach' }

test.each<[string, JobPayload, true | undefined]>([
  ['who only saves it', {}, undefined],
  ['who says when it was done', { repairDate: '2026-07-01' }, undefined],
  ['who says who does it', { techniker: 'Anna Keller' }, undefined],
  ['who changes what is to be done', { notiz: 'Dach und Haube' }, true],
])("%s changes a principal's job: %o", (_, entries, isEdited) => {
  // Without `completionReportSentAt` the report counts as unsent, which `subRapportEdited` needs.
  const stored: EstimateRecord = { id: 'a', subJobOrigin: {}, estimatePayload: PAYLOAD }
  const estimatePayload = { ...PAYLOAD, ...entries }
  const record = { ...stored, estimatePayload }
  const change = classifyChange(stored, record, estimatePayload, { isRepairAction: false }, de.t)
  expect(markChange(record, stored, change).subRapportEdited).toBe(isEdited)

  // Once a final report is out, the same edit takes back `completionSentFinal` instead: true stays
  // for a mere technician, and turns false for the new note.
  const told = { ...stored, completionReportSentAt: '2026-07-01', completionSentFinal: true }
  expect(markChange({ ...told, estimatePayload }, told, change)).toMatchObject({
    completionSentFinal: !isEdited,
  })
})
