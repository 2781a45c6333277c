/*
 * Follows jobs through the steps that make up a page of the list: choosing the tab, searching,
 * sorting, grouping by status and cutting into pages. The last test counts hits across all kinds
 * of documents, in and out of the archive. The functions are called directly with small records,
 * and mostly the order of ids is compared, since order is what these steps must keep or create.
 */
import { expect, test } from 'vitest'
import type { DocumentType } from '../engine/documentTypes'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
import type { ReceiptRecord } from '../records/types/receipt'
import { countPlaces } from './documentPlaces'
import { cutPage, groupByStatus } from './groupByStatus'
import { listJobsOfTab } from './jobsOfTab'
import { matchesDocumentSearch } from './matchesDocumentSearch'
import { sortJobs } from './sortJobs'

const ids = (jobs: readonly EstimateRecord[]) => jobs.map(({ id }) => id).join(' ')

/**
 * The id is the document type unless the fields bring another one, as they are spread last.
 */
const ofType = (
  documentType: DocumentType,
  fields: Partial<EstimateRecord> = {},
): EstimateRecord => ({
  id: documentType,
  estimatePayload: { documentType },
  ...fields,
})

test('each tab lists its documents; what was put away only on demand', () => {
  const archived = ofType('kostenvoranschlag', {
    id: 'old',
    isArchived: true,
    status: 'Akzeptiert',
  })
  // The bare job has no payload and thus no type; it must turn up among the estimates and not
  // vanish from every tab.
  const jobs = [
    ofType('kostenvoranschlag'),
    ofType('arbeitsrapport'),
    ofType('parkschadenrapport'),
    ofType('kostenvoranschlag', { id: 'cancelled', status: 'Storniert' }),
    archived,
    { id: 'bare' },
  ]
  expect(ids(listJobsOfTab(jobs, 'kostenvoranschlag', false))).toBe('kostenvoranschlag bare')
  expect(ids(listJobsOfTab(jobs, 'arbeitsrapport', false))).toBe(
    'arbeitsrapport parkschadenrapport',
  )
  // The archived job still has the status 'Akzeptiert', but being archived decides its group. The
  // cancelled one is put away as well, yet it is not in this last group.
  const all = listJobsOfTab(jobs, 'kostenvoranschlag', true)
  expect(ids(all)).toBe('kostenvoranschlag cancelled old bare')
  expect(groupByStatus(all, 'kostenvoranschlag').at(-1)).toEqual({
    status: 'Archiviert',
    jobs: [archived],
    count: 1,
  })
  // Without a search every document counts. The two put away are the cancelled and the archived
  // estimate; places with nothing in them are left out.
  expect(countPlaces({ jobs })).toEqual([
    { tab: 'kostenvoranschlag', isArchive: false, count: 2 },
    { tab: 'arbeitsrapport', isArchive: false, count: 2 },
    { tab: 'kostenvoranschlag', isArchive: true, count: 2 },
  ])
})

const found: EstimateRecord = {
  id: 'a',
  reportNumber: 'KOST-042',
  rego: 'ZH-123 456',
  insurance: 'Mobiliar',
  customerName: 'Garage Meier',
  customerSnapshot: { firstName: 'Léa' },
  estimatePayload: {
    auftragsNr: '4711',
    techniker: 'Toni, Beat',
    vehicle: { make: 'Skoda', model: 'Octavia', chassisNr: 'TMBJG7NE8J0123456' },
  },
}

// Spaces, hyphens and case don't matter: 'zh123456' finds 'ZH-123 456', and '8j0 1234' is found in
// the middle of the chassis number. An empty search finds everything.
test.each([
  ...['', ' ', 'zh 123', 'zh123456', '-', 'MEIER', 'léa', 'kost-042', 'mobi', '4711', 'beat'],
  ...['skoda', ' octavia ', '8j0 1234'],
])('"%s" finds the job', (search) => expect(matchesDocumentSearch(found, search)).toBe(true))

// Every word has to be found: 'meier' alone would hit, but 'bern' stands nowhere in the job.
test.each(['zh 999', 'meier bern', '/'])('"%s" does not', (search) =>
  expect(matchesDocumentSearch(found, search)).toBe(false),
)

test('jobs without a readable date come last, in both directions', () => {
  const dated = (id: string, listDisplayDate?: string): EstimateRecord => ({
    id,
    ...(listDisplayDate && { estimatePayload: { listDisplayDate } }),
  })
  // Those without a readable date stand first and third here. They keep this order at the end in
  // both directions, so sorting upwards is not simply the reverse of sorting downwards.
  const jobs = [
    dated('none'),
    dated('may', '2026-05-01'),
    dated('bad', 'x'),
    dated('june', '2026-06-01'),
  ]
  expect(ids(sortJobs(jobs, 'date-desc'))).toBe('june may none bad')
  expect(ids(sortJobs(jobs, 'date-asc'))).toBe('may june none bad')
})

test('groups follow the life of a job, unknown statuses come last', () => {
  // Job 3 has no status and gets the default of the tab, 'Neu'. Job 0 has one that the tab doesn't
  // know. Job 1 is finished like 2 and 5, but archived.
  const jobs: EstimateRecord[] = [
    { id: '0', status: 'Abgeschlossen' },
    { id: '1', status: 'Erledigt', isArchived: true },
    { id: '2', status: 'Erledigt' },
    { id: '3' },
    { id: '4', status: 'In Arbeit' },
    { id: '5', status: 'Erledigt' },
  ]
  const groups = groupByStatus(jobs, 'arbeitsrapport')
  expect(groups.map((group) => `${group.status}: ${ids(group.jobs)}`)).toEqual([
    'Neu: 3',
    'In Arbeit: 4',
    'Erledigt: 2 5',
    'Archiviert: 1',
    'other: 0',
  ])
})

test('a group stands together over all pages and tells its whole number', () => {
  // Multiples of 257 below 10,000 run from 0 to 38 × 257 = 9766, which makes 39 jobs in work and
  // 9961 finished ones, scattered over the whole input.
  const jobs = Array.from({ length: 10_000 }, (_, index): EstimateRecord => {
    const status = index % 257 === 0 ? 'In Arbeit' : 'Erledigt'
    return { id: String(index), status }
  })
  const groups = groupByStatus(jobs, 'arbeitsrapport')
  const pageOf = (page: number) =>
    cutPage(groups, page, 100).map(({ status, count, jobs }) => [status, count, jobs.length])
  // The first group fills 39 places and leaves 61 for the next. Page 100 starts at 9900, which is
  // place 9861 of the second group, and takes its last 100. The count stays that of the whole
  // group.
  expect(pageOf(1)).toEqual([
    ['In Arbeit', 39, 39],
    ['Erledigt', 9961, 61],
  ])
  expect(pageOf(100)).toEqual([['Erledigt', 9961, 100]])
  expect(pageOf(101)).toEqual([])
})

test('a search without a hit tells where it would have some, also among what is put away', () => {
  const jobs = [
    ofType('kostenvoranschlag', { rego: 'ZH 1', isArchived: true }),
    ofType('arbeitsrapport', { rego: 'ZH 1' }),
    ofType('parkschadenrapport', { rego: 'ZH 12' }),
    ofType('arbeitsrapport', { rego: 'ZH 2' }),
  ]
  const invoices: InvoiceRecord[] = [
    { id: 'i', lines: [{ vehicle: 'VW Golf, ZH 1' }] },
    { id: 'cancelled', lines: [{ vehicle: 'ZH 1' }], invoiceStatus: 'Storniert' },
    { id: 'other' },
  ]
  const receipts: ReceiptRecord[] = [
    { id: 'r', customerName: 'ZH1 Garage' },
    { id: 'cancelled', customerName: 'ZH1 Garage', status: 'cancelled' },
  ]
  // For invoices the archive is already on show, so the cancelled one counts in the same place as
  // the other: 2. Receipts have no such entry and are split into two places of 1.
  const showArchived = { rechnung: true }
  // 'zh1' also finds 'ZH 12', as the beginning of a plate is enough. Together with 'ZH 1' that
  // makes two work reports; 'ZH 2' is no hit.
  expect(countPlaces({ jobs, invoices, receipts }, { search: 'zh1', showArchived })).toEqual([
    { tab: 'kostenvoranschlag', isArchive: true, count: 1 },
    { tab: 'arbeitsrapport', isArchive: false, count: 2 },
    { tab: 'rechnung', isArchive: false, count: 2 },
    { tab: 'quittung', isArchive: false, count: 1 },
    { tab: 'quittung', isArchive: true, count: 1 },
  ])
})
