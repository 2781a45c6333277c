/*
 * Drives the offer of a new VAT rate from end to end on an in-memory IndexedDB: jobs are saved,
 * the rate in the settings moves from 8.1 to 8.5, and the test looks at what lands in
 * vatRateTarget. One offered job is then moved to the new rate and another is duplicated. The fake
 * database import stands first because imports are evaluated in order, and the database module
 * must find IndexedDB in place.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { duplicateJob } from '../../../jobs/duplicateJob'
import { newJob } from '../../../jobs/newJob'
import { saveCurrentEstimate } from '../../../jobs/saveCurrentEstimate'
import type { EstimateRecord } from '../../../records/types/estimate'
import { putInEditor, useOpenJob } from '../../../state/openJob'
import { db } from '../../../storage/database'
import { estimateRepo } from '../../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../../storage/repository/testDatabase'
import { storeSettings, useSettings } from '../../../storage/stores/settings'
import { offerNewVatRate, storeVatRate } from './jobsOfOtherRate'
import { vatRateTarget } from './vatRateTarget'

freshDatabaseForEachTest()
beforeEach(() => {
  // A new map for each test, so nothing stored by one is read by the next.
  const stored = new Map<string, string>()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
  })
  vi.stubGlobal('window', { scrollTo: () => undefined })
  storeSettings((now) => ({ ...now, region: 'CH', vatRate: 8.1 }))
})
afterEach(() => {
  // Target and settings live at module level and outlast a test; true replaces the whole state
  // instead of merging into it.
  vatRateTarget.close()
  useSettings.setState(useSettings.getInitialState(), true)
})

const panels = [{ id: 'roof', dentSizes: { small: 20 } }]

/**
 * Saves through the editor first and then patches the stored record, so marks such as invoiceId
 * sit on a job that was priced normally.
 */
async function saveJob(change: Partial<EstimateRecord> = {}) {
  const entries = { ...newJob('HAGEL', useSettings.getState()), panels }
  putInEditor({ currentEstimate: { ...entries, documentType: 'arbeitsrapport' } })
  const id = (await saveCurrentEstimate()) ?? ''
  await db.estimates.update(id, change)
  return id
}

/**
 * The bare id lets a caller destructure the result even when nothing was found.
 */
const readJob = async (id: string) => (await estimateRepo.get(id)) ?? { id }

test('a new VAT rate is offered to own jobs that nobody has billed, and ticked for open work', async () => {
  const open = await saveJob()
  const done = await saveJob({ status: 'Erledigt' })
  await saveJob({ invoiceId: 'bill' })
  await saveJob({ isArchived: true })
  await saveJob({ subJobOrigin: { auftraggeberId: 1 } })
  // All five jobs carry 8.1, as the settings do, so there is nothing to offer yet.
  expect(await offerNewVatRate()).toBe(false)

  storeSettings((now) => ({ ...now, vatRate: 8.5 }))
  // Saved at 8.5 from the start: it gives the total to compare with and must not be offered
  // itself.
  const priced = await readJob(await saveJob())
  expect(await offerNewVatRate()).toBe(true)
  expect(vatRateTarget.get()?.open.map(({ id }) => id)).toEqual([open])
  expect(vatRateTarget.get()?.done.map(({ id }) => id)).toEqual([done])

  await storeVatRate(open, 8.5)
  const { totalCHF, estimatePayload } = await readJob(open)
  expect(totalCHF).toBe(priced.totalCHF)
  expect(estimatePayload?.mwstRateUsed).toBe(8.5)

  if (!('run' in duplicateJob)) throw new Error('it takes its time')
  await duplicateJob.run(done)
  const copy = useOpenJob.getState().openRecord
  expect(copy).toMatchObject({ totalCHF, estimatePayload: { mwstRateUsed: 8.5 } })
  // The copy took 8.5, while the job it came from keeps 8.1.
  expect((await readJob(done)).estimatePayload?.mwstRateUsed).toBe(8.1)
})
