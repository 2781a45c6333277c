/*
 * Checks which changes of a job that came from a subcontractor set `figuresChangedAt`, the sign
 * that he has to hear of them. Each row is laid over the same report, classified as a save would
 * do it, and passed to `noteChangedReport`.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import { classifyChange } from '../classifyChange'
import { newJob } from '../newJob'
import { noteChangedReport } from './noteChangedReport'

/**
 * Holds a value for most fields that the rows replace, so that a row changes an existing entry:
 * the panel goes from 30 to 33, the outside work from 90 to 300.
 */
const BEFORE = {
  ...newJob('HAGEL', { region: 'CH' }),
  panels: [{ id: 'roof', nameKey: 'roof', manualAW: 30 }],
  fremdleistungen: [{ label: 'Felge', price: 90 }],
  customerSnapshot: { company: 'Garage Huber' },
  beschaedigteTeile: 'Leiste',
}

test.each<[boolean, string, JobPayload]>([
  [false, 'what he is not paid for', { fremdleistungen: [{ label: 'Lack', price: 300 }] }],
  [false, 'prices of parts', { beschaedigteTeilePreise: { Leiste: 90 }, teilePreiseEnabled: true }],
  [false, 'removal for a flat amount', { demontageItems: [{ label: 'Himmel', amount: 50 }] }],
  [false, 'the same customer from the address book', { customerId: 'c' }],
  [true, 'the discount of the customer', { discountUsed: 10 }],
  [true, 'dents', { panels: [{ id: 'roof', nameKey: 'roof', manualAW: 33 }] }],
  [true, 'the car', { vehicle: { licensePlate: 'ZH 9' } }],
])('a subcontractor hears (%s) of a change of his report: %s', (isTold, _, entries) => {
  const describe = (estimatePayload: JobPayload, totalCHF: number): EstimateRecord => ({
    ...{ id: 'a', region: 'CH', totalCHF, estimatePayload },
    originatedBySub: { importedAt: '2026-05-01', workWrittenAt: '2026-05-01' },
  })
  // The total rises from 700 to 800 in every row, also where he is told nothing: a new price alone
  // must not reach him, only a difference in the report as he would get it.
  const before = describe(BEFORE, 700)
  const after = describe({ ...BEFORE, ...entries }, 800)
  const change = classifyChange(
    before,
    after,
    after.estimatePayload ?? {},
    { isRepairAction: false },
    de.t,
  )
  const { originatedBySub } = noteChangedReport(after, before, change, 'now')
  // An untold change returns the job as it came, and that has no such date yet.
  expect(originatedBySub?.figuresChangedAt).toBe(isTold ? 'now' : undefined)
})
