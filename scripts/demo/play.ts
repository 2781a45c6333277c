/*
 * Plays the invented past of a demo business through the program's own functions and exports the
 * stored result as a data set. The stories become events with real times, are sorted, and run one
 * after the other, with the clock set to each event's moment first. Settings, master lists,
 * database and audit service are shared by the whole process, so the steps cannot run side by
 * side. After each step the audit writes have to settle before the clock moves on.
 */
import type { DemoDataSet } from '../../src/data-sets/demoDataSet'
import { setDateLocale } from '../../src/engine/format'
import { getRegionLocale } from '../../src/engine/regions/regions'
import { attachWorkFolderMirror, WITHOUT_MIRROR } from '../../src/host/workFolder/workFolderMirror'
import { loadLanguage } from '../../src/locales/loadLanguage'
import { stampRow } from '../../src/records/contacts/changedRow'
import { stripCredentialFields } from '../../src/records/settingsSecrets'
import type { InvoiceRecord } from '../../src/records/types/invoice'
import type { ReceiptRecord } from '../../src/records/types/receipt'
import { auditService } from '../../src/storage/audit/auditService'
import { decodeDocumentVersionSnapshot } from '../../src/storage/audit/versionSnapshot'
import { db } from '../../src/storage/database'
import { storeMasterList, useMasterLists } from '../../src/storage/stores/masterLists'
import { storeSettings, useSettings } from '../../src/storage/stores/settings'
import type { Business } from './business'
import { listStories } from './stories'

/** Midsummer: from the first job on, no clock is changed anywhere. */
const LOADED_ON = [2026, 6, 1] as const

/**
 * Months count from zero, so the loading day is 1 July 2026. Date accepts days below 1 and rolls
 * back: 30 days ago at 08:00 gives day -29 of July, which is 1 June, 08:00 local time.
 */
function momentOf([daysAgo, time]: readonly [number, string]) {
  const [year, month, day] = LOADED_ON
  const [hour, minute] = time.split(':').map(Number)
  return new Date(year, month, day - daysAgo, hour, minute)
}

/** The history is written behind what it tells of; the clock must wait for it. */
function noteWritten() {
  // Replaces logActivity with a wrapper that keeps each unfinished write in a set, so it has to
  // run before the first step that logs. The original is called detached and cannot rely on
  // `this`.
  const writing = new Set<Promise<unknown>>()
  const log = auditService.logActivity
  auditService.logActivity = (...event) => {
    const logging = log(...event)
    writing.add(logging)
    return logging.finally(() => writing.delete(logging))
  }
  return async () => {
    // At least five turns pass even when the set is empty, because a step may start a write only
    // after its own promise has resolved. The timer has to be a real one: a clock that also froze
    // setTimeout would hang here. A failed write rejects and ends the play.
    for (let turn = 0; turn < 5 || writing.size > 0; turn += 1) {
      await Promise.all(writing)
      await new Promise((resolve) => setTimeout(resolve, 1))
    }
  }
}

/** A work folder that no other device uses: whatever number is given stays. */
function attachWorkFolder() {
  const invoices = new Map<string | undefined, InvoiceRecord>()
  const receipts = new Map<string | undefined, ReceiptRecord>()
  attachWorkFolderMirror(async () => ({
    ...WITHOUT_MIRROR,
    // The size is above zero once something is set, so each write reports success. A later record
    // with the same number replaces the earlier one.
    mirrorInvoice: async (invoice) => invoices.set(invoice.invoiceNumber, invoice).size > 0,
    readInvoiceRecordFromVault: async ({ invoiceNumber }) => invoices.get(invoiceNumber) ?? null,
    mirrorReceipt: async (receipt) => receipts.set(receipt.receiptNumber, receipt).size > 0,
    readReceiptRecordFromVault: async ({ receiptNumber }) => receipts.get(receiptNumber) ?? null,
  }))
}

/**
 * Runs with the clock already at the first event, so whatever is dated while opening does not lie
 * after the first job.
 */
async function openBusiness({ region, settings, ...lists }: Business) {
  attachWorkFolder()
  await loadLanguage(settings.language)
  setDateLocale(getRegionLocale(region))
  storeSettings(() => settings)
  storeMasterList('customers', () => lists.customers)
  storeMasterList('insuranceCompanies', () => lists.insurers)
  storeMasterList('subcontractors', () =>
    lists.subcontractors.map((row) => stampRow(row, undefined)),
  )
}

export async function playBusiness(business: Business, setClock: (time: Date) => void) {
  const settled = noteWritten()
  // The sort is stable: events at the same minute keep the order in which the stories list them.
  const events = listStories(business)
    .map(({ at, run }) => ({ time: momentOf(at), run }))
    .sort((a, b) => a.time.getTime() - b.time.getTime())
  const loadedAt = momentOf([0, '00:00'])
  const [first] = events
  setClock(first?.time ?? loadedAt)
  await openBusiness(business)
  for (const { time, run } of events) {
    // An event of day 0 is refused even at 00:00, as the loading is that day's midnight. The
    // demo's past thus ends the day before.
    if (time >= loadedAt) throw new Error(`${time.toISOString()} is later than the loading`)
    setClock(time)
    await run()
    await settled()
  }
  // The clock goes to the loading moment before the export, which makes it the value of
  // exportedAt.
  setClock(loadedAt)
  return exportBusiness()
}

/**
 * Compares timestamps as text, which is their order in time as long as they share one ISO format
 * and zone.
 */
const byTime = (a: { timestamp: string; id: string }, b: { timestamp: string; id: string }) =>
  a.timestamp < b.timestamp ? -1 : a.timestamp > b.timestamp ? 1 : 0

/** Packed, their dates could not be moved. */
async function readVersions() {
  const versions = await db.document_versions.toArray()
  return Promise.all(
    versions.map(async ({ snapshotGz, ...version }) => {
      // The snapshot is unpacked into a plain object and loses the device id that it carries
      // inside, apart from the row around it. A snapshot that comes back null becomes an empty
      // object.
      const snapshot = await decodeDocumentVersionSnapshot({ ...version, snapshotGz })
      const { lastEditedByDeviceId: _, ...document } = snapshot ?? {}
      return { ...version, snapshot: document }
    }),
  )
}

/** No device has stored them. */
const withoutDevice = <Row extends { lastEditedByDeviceId?: string }>(rows: Row[]) =>
  rows.map(({ lastEditedByDeviceId: _, ...row }) => row)

/**
 * Reads the stores and tables as they stand, so the last step must have settled. Credentials and
 * the sender id are taken out of the settings.
 */
async function exportBusiness(): Promise<DemoDataSet> {
  const { subSenderId: _, ...settings } = stripCredentialFields(useSettings.getState())
  const { customers, insuranceCompanies, subcontractors, auftraggeber } = useMasterLists.getState()
  return {
    version: 6,
    exportedAt: new Date().toISOString(),
    appVersion: 'xqb-pdr-vollbackup',
    settings,
    customers,
    insuranceCompanies,
    subcontractors,
    auftraggeber,
    estimates: withoutDevice(await db.estimates.toArray()),
    invoices: withoutDevice(await db.invoices.toArray()),
    receipts: withoutDevice(await db.receipts.toArray()),
    activityLogs: (await db.activity_logs.toArray()).sort(byTime),
    documentVersions: (await readVersions()).sort(byTime),
    emailLogs: (await db.email_logs.toArray()).sort(byTime),
    documentLinks: await db.document_links.toArray(),
    photos: await db.photos.toArray(),
    assignments: withoutDevice(await db.assignments.toArray()),
    insuranceWorkflows: withoutDevice(await db.insurance_workflows.toArray()),
    subAssignments: withoutDevice(await db.sub_assignments.toArray()),
    subBillingStatements: withoutDevice(await db.sub_billing_statements.toArray()),
  }
}
