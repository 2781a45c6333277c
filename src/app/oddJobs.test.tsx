/*
 * Puts random JSON values into a complete hail job and checks that the list, the editors and
 * saving all cope with the result. `pathsOf` names the places in the job, `putOdd` changes one of
 * them, and `oddJobs` combines both into records for the property test. Each record reaches the
 * database by import or by a direct write, and `useEverywhere` then takes it through loading,
 * filtering, sorting, drawing, opening and saving. The last test needs no database: it draws a
 * broken job beside a good one.
 */
import 'fake-indexeddb/auto'
import { cleanup, render, screen } from '@testing-library/react'
import fc from 'fast-check'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { EditorView } from '../editor/EditorView'
import { HailEstimateEditor } from '../editor/hail/HailEstimateEditor'
import { newJob } from '../jobs/newJob'
import { openRecordInEditor } from '../jobs/openRecord'
import { saveCurrentEstimate } from '../jobs/saveCurrentEstimate'
import { filterJobs } from '../lists/filterJobs'
import { groupByStatus } from '../lists/groupByStatus'
import { useListChoices } from '../lists/listChoices'
import { loadEstimatesList, useJobList } from '../lists/loadEstimatesList'
import { ReportListBody } from '../lists/ReportListBody'
import { RowPartsProvider } from '../lists/rowParts'
import { sortJobs } from '../lists/sortJobs'
import type { EstimateRecord } from '../records/types/estimate'
import { db } from '../storage/database'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { documentsScreenHandlers } from './documentsScreenHandlers'

const customer = { company: 'Garage Meier', country: 'CH', deliveryAddress: { city: 'Chur' } }

const ordinaryJob = {
  id: 'odd',
  createdAt: '2026-01-01T08:00:00.000Z',
  updatedAt: '2026-01-02T08:00:00.000Z',
  reportNumber: 'KOST-7',
  kvaNr: '4711',
  status: 'Entwurf',
  customerName: 'Garage Meier',
  rego: 'GR 123',
  insurance: 'Helvetia',
  totalCHF: 900,
  currencyOverride: { code: 'EUR' },
  transferOrigin: { transferId: 't', mode: 'full', senderCompany: 'Beulen AG' },
  customerSnapshot: customer,
  estimatePayload: {
    ...newJob('HAGEL', {}),
    techniker: 'Anna, Ben',
    hourlyRateUsed: 145,
    fremdleistungen: [{ label: 'Lack', price: 100 }],
    demontageItems: [{ label: 'Himmel', aw: 10 }],
    beschaedigteTeilePreise: { Griff: 7 },
    customerSnapshot: customer,
    privateCustomer: { name: 'Urs' },
  },
}

type Path = readonly string[]

/**
 * Parents come before their fields, and arrays count by index: `{ a: [7] }` gives `[]`, `['a']`
 * and `['a', '0']`.
 */
const pathsOf = (value: unknown, path: Path = []): Path[] => [
  path,
  ...(typeof value === 'object' && value !== null
    ? Object.entries(value).flatMap(([name, field]) => pathsOf(field, [...path, name]))
    : []),
]

/** A copy in which something else stands at the place, unless that is gone by now. */
function putOdd<Value>(value: Value, [[name, ...rest], odd]: readonly [Path, unknown]): Value {
  if (name === undefined) return odd as Value
  // An earlier change may have replaced a parent. Once `customerSnapshot` is 5, a change to
  // `customerSnapshot.company` has no effect.
  if (typeof value !== 'object' || value === null || !(name in value)) return value
  // `ordinaryJob` is shared by all runs, so a change may only touch a copy.
  const copy = structuredClone(value)
  const field = name as keyof Value
  copy[field] = putOdd(copy[field], [rest, odd])
  return copy
}

/**
 * The empty path would replace the whole job, and `useEverywhere` opens the job by its id, so
 * neither is changed.
 */
const places = pathsOf(ordinaryJob).filter(([name]) => name && name !== 'id')

const oddJobs = fc
  .array(fc.tuple(fc.constantFrom(...places), fc.jsonValue()), { minLength: 1, maxLength: 6 })
  .map((changes) => changes.reduce(putOdd, ordinaryJob) as unknown as EstimateRecord)

beforeEach(() => {
  const wide = { matches: false, addEventListener: vi.fn(), removeEventListener: vi.fn() }
  vi.stubGlobal('matchMedia', () => wide)
  vi.stubGlobal('scrollTo', vi.fn())
})

afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
})

const drawList = (jobs: readonly EstimateRecord[]) =>
  render(
    <RowPartsProvider value={documentsScreenHandlers}>
      <ReportListBody groups={groupByStatus(jobs, 'kostenvoranschlag')} />
    </RowPartsProvider>,
  )

async function useEverywhere() {
  await loadEstimatesList('all')
  const { jobs = [] } = useJobList.getState()
  // An odd job must not vanish from the list either.
  expect(jobs).toHaveLength(1)
  const { filters } = useListChoices.getState()
  filterJobs(jobs, { ...filters, documentSearchQuery: 'gr 123' })
  // A list of one is sorted without a comparison, so the job stands in it twice.
  sortJobs([...jobs, ...jobs], 'customer')
  drawList(jobs)
  await openRecordInEditor('odd')
  render(<EditorView />)
  render(<HailEstimateEditor />)
  // These are the traces that a missing or misread value leaves in text.
  expect(document.body.textContent).not.toMatch(/undefined|NaN|\[object|Fehler beim Laden/)
  expect(await saveCurrentEstimate()).toBe('odd')
  // `afterEach` runs once after all the runs of a property, so each run has to clear its own
  // screens.
  cleanup()
}

test.each([
  ['an imported', (job: EstimateRecord) => estimateRepo.import(JSON.stringify(job))],
  ['a stored', (job: EstimateRecord) => db.estimates.put(job)],
])(
  'whatever stands in %s job, it is listed, opened and saved',
  async (_, store) => {
    await fc.assert(
      fc.asyncProperty(oddJobs, async (job) => {
        // The runs share one database, and `useEverywhere` expects exactly one job in it.
        await db.estimates.clear()
        await store(job)
        await useEverywhere()
      }),
      { numRuns: 8 },
    )
  },
  60_000,
)

test('a job that cannot be drawn leaves the others in the list', () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const vehicle = { chassisNr: 5 }
  const broken = { id: 'a', reportNumber: 'KOST-1', estimatePayload: { vehicle } }
  drawList([broken as unknown as EstimateRecord, { id: 'b', customerName: 'Garage Meier' }])
  expect(screen.getByText(/KOST-1/)).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Garage Meier' })).toBeTruthy()
})
