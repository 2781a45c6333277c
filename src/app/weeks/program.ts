/*
 * Gives one simulated device the application's real operations as plain functions, with no screens
 * in between. `start` comes first: it attaches the parts that the application fetches on demand,
 * loads the stores, and only then starts the work folder and scans it. After that the functions
 * act on the stored records, mostly through `estimateRepo`, while `look`, `lookEverywhere` and
 * `readNews` bring in what lies in the folder. Several answer a refusal with nothing instead of an
 * error, so callers must check what they get back. `readAll`, `readFiles` and `readSettings` give
 * the state that is compared at the end of a week.
 */
import {
  buildJobFilenames,
  DEFAULT_FILENAME_TEMPLATE_RAPPORT,
} from '../../host/jobFolders/filenameTemplates'
import { jobFileVariables } from '../../host/jobFolders/jobFileVariables'
import { hydratePhotoBytes } from '../../host/photos/photoHydration'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import { getStoredDirectoryPath } from '../../host/workFolder/baseDirectory'
import { attachFolderGuard } from '../../host/workFolder/unsettledFolder'
import { attachJobFolders, attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import { enqueueCreation } from '../../invoicing/billingQueue'
import { renumberDuplicateInvoice } from '../../invoicing/duplicates/renumberDuplicateInvoice'
import { billingOfSaves } from '../../invoicing/fromJobs/billingOfSaves'
import { buildInvoiceDraft } from '../../invoicing/fromJobs/buildInvoiceDraft'
import { readHalves } from '../../invoicing/invoiceHalves'
import { issueInvoiceCore } from '../../invoicing/issuing/issueInvoiceCore'
import { verifyNumbers } from '../../invoicing/issuing/useUnverifiedNumbers'
import { recordPayment, removePayment } from '../../invoicing/payments/recordPayment'
import { addRental } from '../../invoicing/rentals/addRental'
import { findRentalToBill } from '../../invoicing/rentals/findRentalToBill'
import { createSplitInvoices } from '../../invoicing/split/createSplitInvoices'
import { orderSplit } from '../../invoicing/split/testSplit'
import { cancelInvoice } from '../../invoicing/takingBack/cancelInvoice'
import { removeInvoice } from '../../invoicing/takingBack/removeInvoice'
import { readStoredDocument } from '../../jobs/attachments/readStoredDocument'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { getBillingContext } from '../../jobs/pricing/billingContext'
import { attachBilling } from '../../jobs/saving/billingPort'
import { useInvoiceList } from '../../lists/invoiceList'
import { claimReceiptNumber } from '../../receipts/claimReceiptNumber'
import { issueRental } from '../../receipts/rentals/issueRental'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import { hasGoneOut } from '../../records/invoices/invoiceFacts'
import { listCounting } from '../../records/invoices/payments'
import { STAMPED_TABLES } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { onSaveCustomer as saveCustomer } from '../../storage/contacts/saveRecords'
import { db } from '../../storage/database'
import { getDeviceId } from '../../storage/deviceIdentity'
import { withNextReportNumber } from '../../storage/numbering/nextReportNumber'
import { takeSubPaperNumber } from '../../storage/numbering/subPaperNumbers'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { listOpenQuestions } from '../../storage/repository/openQuestions'
import { useMasterLists } from '../../storage/stores/masterLists'
import { readStoredSettings, storeSettings } from '../../storage/stores/settings'
import { todayIso } from '../../utils/days'
import { recognizeFolder } from '../../vault/choosing/recognizeFolder'
import { attachJobFolderSources, type JobFolderSource } from '../../vault/jobFolders/jobFolderFiles'
import { runPhotoCheck } from '../../vault/jobFolders/runPhotoCheck'
import { setSkipOverwriteConfirm } from '../../vault/jobFolders/skipOverwriteConfirm'
import { mirror } from '../../vault/mirror'
import { ChangedSinceError, undoSyncedChange } from '../../vault/questions/undoSyncedChange'
import { readWorkFolder } from '../../vault/running/readWorkFolder'
import { rescanWorkFolder } from '../../vault/running/rescanWorkFolder'
import { runLaunchVaultScan } from '../../vault/running/runLaunchVaultScan'
import type { ScannedRecordSnapshot } from '../../vault/scan/scanResult'
import { seedWorkFolder } from '../../vault/seeding/seedWorkFolder'
import { takeOverPrimaryRole } from '../../vault/shared/primaryDevice'
import { startWorkFolder } from '../../vault/startWorkFolder'
import { reconcileStores } from '../startup/reconcileStores'
import { runInitialLoad } from '../startup/runInitialLoad'

/**
 * Spread last in `joinSettings`, so these values win over whatever a device has stored.
 */
const SETTINGS = { region: 'CH', vatRate: 8.1, mietfahrzeug: { enabled: true } } as const

/**
 * `addDevice` stores `pdr-` and the name as the device id, so this is the device called office.
 * Change one without the other and no device takes the primary role.
 */
const PRIMARY_DEVICE = 'pdr-office'

/** As on devices whose users have agreed to the settings of the office. */
const joinSettings = (settings: AppSettings): AppSettings => ({
  lastImportedPrimaryDeviceId: PRIMARY_DEVICE,
  settingsUpdatedAt: 0,
  ...settings,
  ...SETTINGS,
})

/** Named as the printed ones are. */
const reportFiles: JobFolderSource = async (job, state) =>
  buildJobFilenames(
    DEFAULT_FILENAME_TEMPLATE_RAPPORT,
    jobFileVariables(job, job.customerSnapshot),
    false,
  ).map(({ filename }) => ({ filename, state, make: async () => state }))

/** What a device does from its start on, but for the screens and the look of the printed papers. */
export async function start() {
  // Attached before anything is loaded, so that the steps below already find them. Each gets a
  // function that gives the part when asked, not the part itself.
  attachWorkFolderMirror(async () => mirror)
  attachFolderGuard(async () => recognizeFolder)
  attachJobFolders(() => import('../../host/jobFolders/jobFolders'))
  attachBilling(async () => billingOfSaves)
  attachJobFolderSources(async () => [reportFiles])
  setSkipOverwriteConfirm(true)
  await reconcileStores()
  getDeviceId()
  await runInitialLoad()
  // Runs at each start, restarts included. The first two fields of `joinSettings` are only
  // defaults: a value that the device has already stored replaces them.
  storeSettings(joinSettings)
  await startWorkFolder()
  await runLaunchVaultScan()
  if (getDeviceId() === PRIMARY_DEVICE) await takeOverPrimaryRole({ onlyIfAbsent: true })
}

/** As every half minute, when somebody looks at the application. */
export async function look() {
  // No screen keeps this list up to date here, so it is filled from the database by hand before
  // the numbers are verified.
  useInvoiceList.setState({ invoices: await estimateRepo.listInvoices() })
  // A failure here must not keep the device from reading the folder in the next line.
  await verifyNumbers().catch(() => undefined)
  await rescanWorkFolder('tick-30s')
}

/** As at every tenth start: finds what nobody has told of. */
export async function lookEverywhere() {
  // A device without a stored path has no folder to read, and the call then does nothing.
  const path = await getStoredDirectoryPath()
  if (path) await readWorkFolder(path, { isForced: true })
}

/** What other devices have changed since the last look, as the message about it lists it. */
export async function readNews() {
  const path = await getStoredDirectoryPath()
  if (!path) return []
  const { result } = await readWorkFolder(path)
  // Only snapshots with a previous state are kept: a record that has just arrived has none to go
  // back to. The result can be handed to `undoNews` as it is.
  return result.replacedSnapshots.filter(({ previous }) => previous)
}

/**
 * Takes the changes back one by one and gives how many succeeded. Of three snapshots whose second
 * has been changed since, two are undone and the result is 2.
 */
export async function undoNews(news: readonly ScannedRecordSnapshot[]) {
  let undone = 0
  for (const snapshot of news) {
    try {
      await undoSyncedChange(snapshot, snapshot.id)
      undone += 1
    } catch (failure) {
      // A record changed since is passed over and the next one tried. Any other failure ends the
      // loop, and what was undone before it stays undone.
      if (!(failure instanceof ChangedSinceError)) throw failure
    }
  }
  return undone
}

/**
 * What somebody sees who opens the photos and documents of all jobs: nothing where one is missing. Who
 * misses one lets the application look for it.
 */
export async function readFiles() {
  // By the id of the photo or document. A missing one still gets its key, with `undefined` as the
  // value, so that whoever goes through the entries notices it.
  const texts: { [id: string]: string | undefined } = {}
  async function read(job: EstimateRecord) {
    const { photos, documents } = await estimateRepo.readAttachments(job.id)
    for (const photo of photos) {
      const { compressedDataUrl } = await hydratePhotoBytes(photo)
      // The part after the comma of a data URL is base64: `data:image/jpeg;base64,YWJj` becomes
      // `abc`. Without a data URL the value stays undefined.
      texts[photo.id] = compressedDataUrl && atob(compressedDataUrl.split(',')[1] ?? '')
    }
    for (const document of documents) {
      texts[document.id] = await (await readStoredDocument(job, document))?.text()
    }
    // Tells whether all are there. Only `undefined` counts as missing, not an empty text, and a
    // job without attachments is complete.
    return [...photos, ...documents].every(({ id }) => texts[id] !== undefined)
  }
  for (const job of await estimateRepo.list()) {
    // Only a job that lacks something is checked and read again. The second reading overwrites the
    // first in `texts`, and what is missing even then stays undefined.
    if (await read(job)) continue
    await runPhotoCheck(job.id)
    await read(job)
  }
  return texts
}

/**
 * Runs as a task of `enqueueCreation`, as `settleJob` does, so both ways of billing a job go
 * through the same queue. Gives nothing when the job is gone or the invoice can't be issued.
 */
export const billJob = (id: string) =>
  enqueueCreation(async () => {
    const job = await estimateRepo.get(id)
    if (!job) return undefined
    const context = getBillingContext()
    const draft = buildInvoiceDraft([job], context)
    // A car lent for the job goes on the same invoice, if one is still to be billed.
    const { rental } = await findRentalToBill(job, draft)
    const { region } = context.userSettings
    // The draft has to be stored before it is issued, because `issueInvoiceCore` is given only its
    // id.
    await estimateRepo.addInvoice(rental ? addRental(draft, rental, region) : draft)
    // The `await` on the returned call matters: without it a rejection would pass by the `catch`,
    // and the draft would stay behind among the invoices.
    try {
      return await issueInvoiceCore(draft.id, { alreadyInvoicedConfirmed: true })
    } catch {
      // It has a receipt, or was cancelled.
      await estimateRepo.removeInvoice(draft.id)
      return undefined
    }
  })

/** The insurer pays, the customer his deductible, and one of them the replacement car. */
export async function splitBill(id: string, carPaidBy: 'insurance' | 'customer') {
  try {
    // The deductible is fixed at 200, so only the payer of the car varies between splits.
    const order = await orderSplit({ selbstbehalt: 200 }, carPaidBy, id)
    const officeId = (await estimateRepo.getInsuranceWorkflowForEstimate(id))?.officeId
    // Awaited inside the `try`, so that a refusal by `createSplitInvoices` also ends as
    // `undefined`.
    return await createSplitInvoices({ ...order, officeId })
  } catch {
    // It is billed, or its split was broken off.
    return undefined
  }
}

/** The customer pays on the spot. */
export const settleJob = (id: string) =>
  enqueueCreation(() =>
    claimReceiptNumber({
      id: `receipt-${id}`,
      status: 'active',
      createdAt: new Date().toISOString(),
      rapportId: id,
    }),
  )

/**
 * The same terms for each car, 80 gross a day from 1 to 3 June 2026, on an invoice to the insurer.
 * Only the job differs.
 */
export const lendCar = (job: EstimateRecord) =>
  issueRental(
    { job },
    {
      startDate: '2026-06-01',
      endDate: '2026-06-03',
      termsSnapshot: '',
      vehicleSnapshot: {},
      dailyRateGross: 80,
      paymentMethod: 'invoice_insurance',
      signatureType: 'none',
    },
  )

/** With its other half. Gives what is gone: nothing when the customer has one of them. */
export async function deleteInvoice(invoice: InvoiceRecord) {
  const halves = await readHalves(invoice)
  // One half that has gone out protects both, so a pair is removed whole or not at all.
  if (halves.some(hasGoneOut)) return []
  const removal = { isCopy: false, leavesGap: false, isReusable: false }
  await removeInvoice({ halves, ...removal })
  return halves
}

/** Nothing where somebody has cancelled it meanwhile. */
export async function payInvoice(invoice: InvoiceRecord, amount: number, note: string) {
  // Computed against the invoices stored now, while `invoice` is the row the caller holds and may
  // be older.
  const balance = computeInvoiceBalance(invoice, await estimateRepo.listInvoices())
  const payment = { amount, note, day: todayIso() }
  // A refusal is swallowed. Whether the payment went in shows only in the row that is read
  // afterwards.
  await recordPayment({ id: invoice.id, invoice, balance }, payment).catch(() => undefined)
  return estimateRepo.getInvoice(invoice.id)
}

export async function takeBackPayment(invoice: InvoiceRecord) {
  // Takes the first payment that still counts. Without one nothing happens.
  const [payment] = listCounting(invoice)
  if (payment) await removePayment(invoice.id, payment.id)
}

export const cancelBill = (id: string) => cancelInvoice(id, 'Falscher Kunde', 'nothing')

/**
 * `change` must build on the invoice it is handed, since a row that the caller read earlier may be
 * out of date.
 */
export const changeInvoice = (id: string, change: (invoice: InvoiceRecord) => InvoiceRecord) =>
  changeStoredInvoice(id, { right: 'always', change, event: () => undefined })

export const changeJob = (id: string, change: (job: EstimateRecord) => EstimateRecord) =>
  changeStoredJob(id, { right: 'always', change, event: () => undefined })

/** The panels in another order, which everybody may change, and what only the office enters. */
export function changeSettings(entry: string) {
  // Read before and after storing, in the shape that `noteSettings` of the ledger compares field
  // by field.
  const before = readSettings()
  // On the other devices `phone` is left alone. With `entry 7` the office changes both settings
  // and the hall only the order of the panels, so the ledger notes no replaced phone for the hall.
  const isPrimary = getDeviceId() === PRIMARY_DEVICE
  storeSettings((now) => ({
    ...now,
    hagelPanelOrder: [entry],
    ...(isPrimary && { phone: entry }),
  }))
  return { before, after: readSettings() }
}

/**
 * The order is joined to one text because the ledger compares values with `!==`: two arrays with
 * the same content would count as different.
 */
export function readSettings() {
  const { phone, hagelPanelOrder } = readStoredSettings()
  return { phone, hagelPanelOrder: hagelPanelOrder?.join() }
}

/** As the editor does for a new job. */
export const nextNumber = () =>
  withNextReportNumber(
    'arbeitsrapport',
    undefined,
    readStoredSettings,
    async ({ reportNumber }) => reportNumber,
  )

/**
 * Passed on unchanged, so that a caller reaches the database and repository of one particular
 * device through its opened program instead of importing its own.
 */
export {
  createMemoryVaultFs,
  db,
  estimateRepo,
  listOpenQuestions,
  renumberDuplicateInvoice,
  saveCustomer,
  seedWorkFolder,
  takeSubPaperNumber,
  useMasterLists,
}

/**
 * `filedTables` looks up photos and documents by these names, so they must be among the tables
 * read.
 */
const TABLES = [...STAMPED_TABLES, 'photos', 'documents'] as const

/** All that the devices of a business share, as it is stored. */
export async function readAll() {
  const tables = await Promise.all(
    TABLES.map(async (name) => [name, await db.table(name).toArray()] as const),
  )
  const lists = Object.entries(useMasterLists.getState())
  // Tables and master lists end up side by side under their names, and a list named like a table
  // would replace it. Each value has to be an array of rows, since `findDifferences` sorts each by
  // `id`.
  return Object.fromEntries<readonly { id?: unknown }[]>([...tables, ...lists])
}
