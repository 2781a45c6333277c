/*
 * Runs the upgrades over records as earlier releases left them, in a fake IndexedDB with a folder
 * and a localStorage held in memory, and checks what was mended, what was left alone and which
 * marks were set. A test first fills tables and stores, then calls runUpgrades, then reads them
 * back. Some repairs depend on whether the work folder was read in full, so openFolder can play
 * both cases. As runUpgrades catches the failure of a single upgrade, a test sees it in the
 * records and marks and not as a rejection.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../host/testing/memoryVaultFs'
import { attachWorkFolderMirror, WITHOUT_MIRROR } from '../host/workFolder/workFolderMirror'
import { getVonSubDue } from '../jobs/pricing/vonSubAmount'
import { loadEstimatesList } from '../lists/loadEstimatesList'
import { loadRentalList } from '../lists/rentalList'
import { stampRow } from '../records/contacts/changedRow'
import type { CustomerRecord } from '../records/types/customer'
import type { EstimateRecord, JobPayload } from '../records/types/estimate'
import type { SubAssignment } from '../records/types/subAssignment'
import { db } from '../storage/database'
import { listWaitingMarkers } from '../storage/repository/auditOutbox'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { takeOverCopy } from '../storage/repository/takeOverCopy'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import {
  isOrphanCleanupDone,
  isSubPermissionsMigrationDone,
  noteOldRecords,
} from '../storage/runOnceMarks'
import {
  areMasterListsStored,
  storeMasterList,
  useMasterLists,
} from '../storage/stores/masterLists'
import { useSettings } from '../storage/stores/settings'
import { useFolderRead } from '../vault/running/folderRead'
import { runLaunchVaultScan } from '../vault/running/runLaunchVaultScan'
import { runUpgrades } from './runUpgrades'

// Resolves at once, so code that pauses between its steps doesn't slow the tests down.
vi.mock('../utils/wait', () => ({ wait: async () => undefined }))

freshDatabaseForEachTest()

let stored: Map<string, string>

beforeEach(() => {
  // A new map per test, with a device id in place before any code asks for one.
  stored = new Map([['xqb_pdr_device_id', 'pdr-office']])
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  })
  vi.spyOn(console, 'log').mockImplementation(() => undefined)
  vi.spyOn(console, 'info').mockImplementation(() => undefined)
})
afterEach(() => {
  // The stores outlive a single test, so its state would reach the next one. With true the initial
  // state replaces everything instead of being merged in.
  useSettings.setState(useSettings.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
  useFolderRead.setState(useFolderRead.getInitialState(), true)
})

/**
 * Sorted, so that the expectations don't depend on the order in the table.
 */
const idsOf = async (table: 'sub_assignments' | 'estimates') =>
  (await db.table(table).toCollection().primaryKeys()).sort()

/**
 * The fixed updatedAt lets a test prove that a repair has left the time alone.
 */
const job = (id: string, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  updatedAt: '2024-05-01T08:00:00.000Z',
  ...fields,
})

/**
 * Two of these that differ in nothing but their id count as duplicates: same job, same
 * subcontractor.
 */
const delegation = (id: string, fields: Partial<SubAssignment> = {}): SubAssignment => ({
  id,
  estimateId: 'job',
  subcontractorId: 7,
  workStatus: 'Zugewiesen',
  ...fields,
})

async function openFolder({ isAway = false } = {}) {
  const fs = createMemoryVaultFs()
  // A path of its own for each opening, so that two openings within one test are two different
  // folders.
  await fs.setStoredPath({ path: `/folder ${Math.random()}` })
  // The folder is set, but listing it answers with 503, so the scan can't read what is in it.
  if (isAway) fs.listVaultDir = async () => ({ status: 503, body: { error: 'away' } }) as never
  vi.stubGlobal('window', { zelvanoHost: { fs } })
  attachWorkFolderMirror(async () => WITHOUT_MIRROR)
  await runLaunchVaultScan()
}

test('a delegation goes with its lost job, but not before the whole folder was read', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  await db.estimates.add(job('job'))
  await db.sub_assignments.bulkAdd([
    delegation('kept'),
    delegation('homeless', { estimateId: undefined }),
    delegation('orphan', { estimateId: 'gone' }),
  ])
  // While the folder is unread, the job 'gone' might still turn up in it. So the orphan stays and
  // the mark is not set, which is what lets the second pass run the cleanup again.
  await openFolder({ isAway: true })
  await runUpgrades()
  expect(await idsOf('sub_assignments')).toEqual(['homeless', 'kept', 'orphan'])
  expect(await isOrphanCleanupDone()).toBe(false)

  await openFolder()
  await runUpgrades()
  // 'homeless' names no job at all, so it has not lost one and stays.
  expect(await idsOf('sub_assignments')).toEqual(['homeless', 'kept'])
  expect(await isOrphanCleanupDone()).toBe(true)
  // Otherwise the other devices would bring it back.
  expect(await listWaitingMarkers()).toMatchObject([{ id: 'orphan', withJob: 'gone' }])
})

test('what an earlier release has carried over to the next bill is not offered again', async () => {
  const bill = {
    jobIds: ['job'],
    currency: 'CHF',
    createdAt: '2024-05-01',
    updatedAt: '2024-07-01',
    actualPaymentAmount: 500,
    paymentRecordedAt: '2024-05-20',
  }
  // Three cancelled bills with 500 paid on each. The collective one bills the jobs of the first
  // two again and holds their 500 + 500 = 1000.
  const cancelled = { ...bill, invoiceStatus: 'Storniert', cancelledAt: '2024-06-01' } as const
  await db.invoices.bulkAdd([
    { ...cancelled, id: 'first', invoiceNumber: 'RE-1' },
    // A collective bill names one of those that it replaces.
    { ...cancelled, id: 'second', invoiceNumber: 'RE-2', jobIds: ['other'] },
    { ...cancelled, id: 'alone', invoiceNumber: 'RE-3', jobIds: ['third'] },
    {
      ...bill,
      id: 'collective',
      invoiceNumber: 'RE-4',
      jobIds: ['job', 'other'],
      createdAt: '2024-06-02',
      replacesInvoiceId: 'first',
      actualPaymentAmount: 1000,
      paymentRecordedAt: '2024-06-02',
    },
  ])
  await runUpgrades()
  const invoices = await estimateRepo.listInvoices()
  const sums = invoices.map(({ id, actualPaymentAmount }) => [id, actualPaymentAmount])
  // 'first' is named by replacesInvoiceId; 'second' is not, but its job 'other' is on the
  // collective bill. 'alone' keeps its 500, because no other bill covers the job 'third'.
  expect(Object.fromEntries(sums)).toEqual({ first: 0, second: 0, alone: 500, collective: 1000 })
})

test('work whose invoice is gone can be billed again, but not while that one may be on its way', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const linked = (id: string) =>
    job(id, { status: 'Erledigt', reportNumber: id, version: 1, invoiceId: `bill of ${id}` })
  // Answers with the jobs that still name an invoice after the upgrades.
  const finish = async () => {
    await Promise.all([loadEstimatesList('all'), loadRentalList('all')])
    await runUpgrades()
    const jobs = await db.estimates.toArray()
    return jobs.flatMap(({ id, invoiceId }) => (invoiceId ? id : [])).sort()
  }
  // Three ends of a link: an invoice that counts, a cancelled one, and none at all.
  await db.estimates.bulkAdd(['billed', 'cancelled', 'lost'].map(linked))
  await db.invoices.bulkAdd([
    { id: 'bill of billed', invoiceNumber: 'RE-1', jobIds: ['billed'] },
    {
      id: 'bill of cancelled',
      invoiceNumber: 'RE-2',
      jobIds: ['cancelled'],
      invoiceStatus: 'Storniert',
    },
  ])
  const car = { id: 'car', createdAt: '2024-05-01', receiptId: 'unknown' }
  await db.rentalAgreements.add({ ...car, invoiceId: 'bill of lost' })
  await openFolder({ isAway: true })
  // Unlike 'lost', this job arrives as a copy from elsewhere, so its invoice may still follow as
  // long as the folder is unread.
  await takeOverCopy('estimates', 'late', linked('late'), [])
  expect(await finish()).toEqual(['billed', 'late'])
  // The rental agreement loses its link to the missing invoice and nothing else.
  expect(await db.rentalAgreements.get('car')).toEqual(car)
  // Nobody changed them, so no other device hears of it.
  expect(await db.estimates.get('lost')).toMatchObject({ version: 1 })

  await openFolder()
  // The folder was now read in full and did not bring the invoice, so 'late' is freed as well.
  expect(await finish()).toEqual(['billed'])
})

test('records that come while others are mended are looked at too', async () => {
  // Not awaited, so that the note falls into the running pass. The cleanup must not count as done
  // then, since it may have missed the new records.
  const running = runUpgrades()
  await noteOldRecords()
  await running
  expect(await isOrphanCleanupDone()).toBe(false)
})

async function storeDuplicates() {
  // Job and statement both name 'double', the one that is going to be removed, so both links have
  // to be moved. Of the four delegations just 'done' and 'double' compete: 'cancelled' is off, and
  // 'other' belongs to subcontractor 9.
  await db.estimates.add(job('job', { subcontractorAssignmentId: 'double' }))
  await db.sub_assignments.bulkAdd([
    delegation('done', { workStatus: 'Erledigt' }),
    delegation('double'),
    delegation('cancelled', { workStatus: 'Storniert' }),
    delegation('other', { subcontractorId: 9 }),
  ])
  const lines = [{ assignmentId: 'double', subAmount: 300 }]
  await db.sub_billing_statements.add({ id: 'statement', lines })
}

test('of two delegations to one subcontractor one stays, and everybody names it', async () => {
  await storeDuplicates()
  await runUpgrades()
  expect(await idsOf('sub_assignments')).toEqual(['cancelled', 'done', 'other'])
  // The finished delegation wins over the assigned one, and the job points to it without getting a
  // new updatedAt.
  expect(await db.estimates.get('job')).toMatchObject({
    subcontractorAssignmentId: 'done',
    updatedAt: '2024-05-01T08:00:00.000Z',
  })
  const statement = await db.sub_billing_statements.get('statement')
  // The line keeps its amount of 300; what changes is the delegation that it names.
  expect(statement?.lines).toEqual([{ assignmentId: 'done', subAmount: 300 }])
})

test('a repair that breaks off leaves both delegations with all that names them', async () => {
  await storeDuplicates()
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  // Fails the write to the statements, one of the places that the repair has to change together.
  const put = vi.spyOn(db.sub_billing_statements, 'put').mockRejectedValue(new Error('killed'))
  await runUpgrades()
  put.mockRestore()
  // Nothing is half done: had 'double' gone alone, the job and the statement would name a record
  // that no longer exists.
  expect(await idsOf('sub_assignments')).toEqual(['cancelled', 'done', 'double', 'other'])
  expect(await db.estimates.get('job')).toMatchObject({ subcontractorAssignmentId: 'double' })
})

test('a subcontractor is paid by his report as it was corrected, unless he was paid', async () => {
  useSettings.setState({ region: 'CH', hourlyRate: 150 })
  // The report as it was corrected here: 50 AW, against the 20 AW that it came in with.
  const payload: JobPayload = {
    documentType: 'arbeitsrapport',
    profileId: 'vffs-2025',
    pricingUnitVersion: 2,
    panels: [{ id: 'roof', manualAW: 50 }],
    mwstRateUsed: 8.1,
    hourlyRateUsed: 150,
    discountUsed: 0,
    vdRateUsed: 20,
    demontageRateUsed: null,
  }
  // The terms pay 80 per AW, so the report as it came in is worth 20 × 80 = 160.
  const originatedBySub = {
    importedAt: '2024-04-01T08:00:00.000Z',
    jobExtras: { totalAW: 20 },
    assignmentTerms: {
      paymentModel: {
        type: 'aw_rate',
        awRate: 80,
        subGetsConsumables: false,
        subGetsVorbereitung: false,
      },
      currency: 'CHF',
    },
  } as const
  const report = (id: string, fields: object = {}) =>
    job(id, {
      region: 'CH',
      estimatePayload: payload,
      originatedBySub: { ...originatedBySub, ...fields },
    })
  // 'open' and 'paid' were imported before their updatedAt, so they count as corrected since.
  // 'unchanged' was imported after it.
  await db.estimates.bulkAdd([
    report('open'),
    report('paid', { paidAt: '2024-04-20', paidAmount: 160 }),
    report('unchanged', { importedAt: '2024-06-01T08:00:00.000Z' }),
  ])
  // bulkGet answers in the order of the ids asked for, so the sums stand for open, paid and
  // unchanged.
  const listDue = async () => {
    const jobs = await db.estimates.bulkGet(['open', 'paid', 'unchanged'])
    return jobs.map((one) => one && getVonSubDue(one, 'CH').amount)
  }
  expect(await listDue()).toEqual([160, 160, 160])
  await runUpgrades()
  // The open one is now worth 50 × 80 = 400. What was paid stays at its 160, and so does the
  // report that nobody corrected.
  expect(await listDue()).toEqual([400, 160, 160])
})

test('partners of earlier releases may create reports, unless somebody has decided that', async () => {
  const times = { at: 5, '': 5 }
  const denied = { canCreateRapports: false, canEditRapport: false }
  const partner = (id: number, companyName: string) => ({ id, companyName, permissions: denied })
  // Rows 3 and 8 bear a trace that somebody chose their rights, rows 1 and 2 bear none. Row 7 was
  // stamped too, but for its new name, so a stamped row alone must not count as a decision.
  useMasterLists.setState({
    subcontractors: [
      { id: 1 },
      { id: 2, permissions: { canEditRapport: false } },
      { id: 3, permissions: denied, updatedAt: 5, times },
      // Renamed since: one of an earlier release, and one whose rights somebody has chosen.
      stampRow(partner(7, 'B'), partner(7, 'A')),
      stampRow(partner(8, 'B'), stampRow(partner(8, 'A'), undefined)),
    ],
    auftraggeber: [
      { id: 4 },
      { id: 5, permissions: { canCreateRapports: true } },
      { id: 6, permissions: denied, permissionsAuthoritativeAt: '2024-01-01' },
    ],
  })
  await db.estimates.add(job('job'))
  await db.sub_assignments.bulkAdd([
    delegation('old', { permissions: {} }),
    delegation('none', { subcontractorId: 8 }),
  ])
  await runUpgrades()
  const { subcontractors, auftraggeber } = useMasterLists.getState()
  const listRights = (rows: { permissions?: object }[]) => rows.map((row) => row.permissions)
  const allowed = { canCreateRapports: true, canEditRapport: true }
  // Row 1 gets the full defaults. Rows 2 and 7 gain canCreateRapports but keep their explicit
  // false for editing, and rows 3 and 8 stay denied.
  expect(listRights(subcontractors)).toEqual([
    expect.objectContaining({ ...allowed, canCreateNewJobs: true, noCustomerContact: false }),
    { canCreateRapports: true, canEditRapport: false },
    denied,
    { canCreateRapports: true, canEditRapport: false },
    denied,
  ])
  // Principals are filled up, not set up: 4 has no rights and gets none, 5 gains the one that it
  // lacked, and 6 was decided.
  expect(listRights(auftraggeber)).toEqual([undefined, allowed, denied])
  // The table lists by id, so 'none' comes before 'old'. A delegation without rights stays
  // without, an empty object is filled.
  expect(listRights(await db.sub_assignments.toArray())).toEqual([undefined, allowed])
  expect(await isSubPermissionsMigrationDone()).toBe(true)
  // The lists reach the database later than the store, hence the wait.
  await vi.waitFor(() => expect(areMasterListsStored()).toBe(true))
})

test('customers of principals leave the address book, but for those with own documents', async () => {
  // The source sets these apart from a customer like 1, who was not taken over from a principal.
  const promoted = (id: number): CustomerRecord => ({
    id,
    surname: `S${id}`,
    _auftraggeberSource: 4,
  })
  storeMasterList('customers', () => [{ id: 1 }, promoted(2), promoted(3), promoted(4)])
  await vi.waitFor(() => expect(areMasterListsStored()).toBe(true))
  const report = (customerId: number): JobPayload => ({
    documentType: 'sub_arbeitsrapport',
    customerId,
  })
  const known = { surname: 'As it was' }
  await db.estimates.bulkAdd([
    job('own', { estimatePayload: { documentType: 'arbeitsrapport', customerId: 2 } }),
    job('report', { estimatePayload: report(3) }),
    job('report with him', { estimatePayload: report(3), customerSnapshot: known }),
  ])
  // A bill counts as an own document too; it knows customer 4 by the id in its snapshot alone.
  await db.invoices.add({ id: 'bill', customerSnapshot: { id: 4 } })
  await runUpgrades()
  await vi.waitFor(() => expect(areMasterListsStored()).toBe(true))
  const { customers } = useMasterLists.getState()
  // 1 was not taken over, 2 has an own report and 4 has a bill. 3 occurs in reports of
  // subcontractors alone, and is archived instead of deleted.
  expect(customers.flatMap(({ id, archivedAt }) => (archivedAt ? id : []))).toEqual([3])
  // The customer's data moves into the report as the link goes, so the report still tells whom it
  // was for.
  expect(await db.estimates.get('report')).toMatchObject({
    estimatePayload: { documentType: 'sub_arbeitsrapport' },
    customerSnapshot: { surname: 'S3', _auftraggeberSource: 4 },
  })
  const [bound, kept] = await db.estimates.bulkGet(['report', 'report with him'])
  expect(bound?.estimatePayload).not.toHaveProperty('customerId')
  // A snapshot that was there before is kept and not overwritten from the address book.
  expect(kept?.customerSnapshot).toEqual(known)
})
