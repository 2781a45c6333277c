/*
 * Holds what people and devices do in a simulated week: edit, bill, pay, delete, back up and
 * restore. Jobs, invoices and devices have lists of functions of one shape, which change the
 * tables of the device they are given and may do nothing where a guard forbids it. Edits go
 * through save and remove, which also pass them on to the files and the ledger; restoring writes
 * to the tables directly. An invoice and its jobs are saved one after the other, the invoice
 * first, so a job's link follows what became of its invoice.
 */
import { hasPayments, isInvoiceCancelled } from '../../invoices/invoiceFacts'
import { clearOrRepointJobInvoiceLink, markJobInvoiced } from '../../invoices/jobInvoiceLinks'
import { readEarlierInvoice } from '../../invoices/payments'
import type { EstimateRecord, JobPayload } from '../../types/estimate'
import type { InvoiceRecord } from '../../types/invoice'
import type { PhotoRecord } from '../../types/photo'
import { reviveCopy } from '../reviveCopy'
import { type Device, openWindow, remove, save, timeOf, type Week } from './devices'
import { cancelInvoice, receivePayment, returnPayment, takeOver } from './money'
import { copyOf, type Row, rowsIn, TABLES, type TableName, type Tables } from './tables'

/**
 * The merge is shallow: a nested value such as the vehicle or the panels replaces the stored one,
 * so callers pass it whole.
 */
const saveEntries = (week: Week, device: Device, job: EstimateRecord, entries: JobPayload) =>
  save(week, device, 'estimates', {
    ...job,
    estimatePayload: { ...job.estimatePayload, ...entries },
  })

/** For whom the job is by now. */
const draftFor = (week: Week, ...jobIds: string[]): InvoiceRecord => ({
  id: `invoice ${week.ledger.next()}`,
  jobIds,
  customerName: week.pick(['Garage Meier', ...(week.isOfGarage ? [] : ['Anna Hofer'])]) ?? '',
  ...(week.isOfGarage && { totals: { gross: jobIds.length * 15 } }),
  invoiceNumber: '',
  lines: [{ description: week.ledger.enter() }],
})

/**
 * The order is counted anew each time: of photos 0, 1 and 2, deleting the middle one leaves 0 and
 * 1.
 */
const savePhotos = (week: Week, device: Device, job: EstimateRecord, photos: PhotoRecord[]) =>
  save(week, device, 'estimates', {
    ...job,
    photos: photos.map((photo, sortOrder) => ({ ...photo, sortOrder })),
  })

type Action<Row> = (week: Week, device: Device, row: Row) => unknown

export const createJob = (week: Week, device: Device) =>
  save<EstimateRecord>(week, device, 'estimates', {
    id: `job ${week.ledger.next()}`,
    status: 'Neu',
    estimatePayload: { documentType: 'arbeitsrapport', notiz: week.ledger.enter() },
  })

/**
 * save stores the row as it is given, so each function spreads the job first; a field left out is
 * lost.
 */
export const JOB_ACTIONS: readonly Action<EstimateRecord>[] = [
  function writeNote(week, device, job) {
    saveEntries(week, device, job, { notiz: week.ledger.enter() })
  },
  function describeVehicle(week, device, job) {
    // Two devices can thus change different fields of the same vehicle.
    const field = week.chance(0.5) ? 'make' : 'color'
    const vehicle = { ...job.estimatePayload?.vehicle, [field]: week.ledger.enter() }
    saveEntries(week, device, job, { vehicle })
  },
  function chooseCustomer(week, device, job) {
    const company = week.ledger.enter()
    // Stands for the rates of the customer.
    const rates = { triageTierLabel: company }
    // The company and the rates carry the same entry and go into one save, so a saved row has them
    // matching.
    saveEntries(week, device, { ...job, customerSnapshot: { id: 1, company } }, rates)
  },
  function countDents(week, device, job) {
    const id = week.pick(['hood', 'roof', 'door']) ?? ''
    const others = (job.estimatePayload?.panels ?? []).filter((panel) => panel.id !== id)
    const panel = { id, techniker: week.ledger.enter() }
    // The panel is taken out one time in five; otherwise it replaces the one with its id and moves
    // to the end.
    saveEntries(week, device, job, { panels: week.chance(0.2) ? others : [...others, panel] })
  },
  function chooseTariff(week, device, job) {
    const profile = week.ledger.enter()
    saveEntries(week, device, job, { profile, pricingProfile: profile })
  },
  function addPhoto(week, device, job) {
    savePhotos(week, device, job, [...(job.photos ?? []), { id: `photo ${week.ledger.next()}` }])
  },
  function turnPhoto(week, device, { photos = [], ...job }) {
    // Without photos nothing is picked, and the job is still saved, with an empty list.
    const turned = week.pick(photos)
    const rotation = week.ledger.next()
    const changed = photos.map((photo) => (photo === turned ? { ...photo, rotation } : photo))
    savePhotos(week, device, job, changed)
  },
  function deletePhoto(week, device, { photos = [], ...job }) {
    const deleted = week.pick(photos)
    savePhotos(
      week,
      device,
      job,
      photos.filter((photo) => photo !== deleted),
    )
  },
  function cancelJob(week, device, job) {
    if (job.invoiceId) return
    const cancellation = { cancelledAt: 'now', cancellationReason: week.ledger.enter() }
    save(week, device, 'estimates', { ...job, status: 'Storniert', ...cancellation })
  },
  function goOnWithJob(week, device, { cancelledAt, cancellationReason, ...job }) {
    // The two cancellation fields were split off above, so the saved job no longer has them.
    const listDisplayDate = week.ledger.enter()
    saveEntries(week, device, { ...job, status: 'In Arbeit' }, { listDisplayDate })
  },
  function deleteJob(week, device, job) {
    if (device.isOffline || week.chance(0.3)) return
    // Must come before remove: if the application is killed there, openWindow empties this list,
    // and a job added afterwards would outlast its window.
    device.deletedJobs.push(job)
    remove(week, device, 'estimates', job)
  },
  function draftInvoice(week, device, { id }) {
    save(week, device, 'invoices', draftFor(week, id))
  },
]

/**
 * Jobs that this device doesn't have are passed over.
 */
const jobsOf = ({ tables }: Device, { jobIds = [] }: InvoiceRecord) =>
  jobIds.flatMap((id) => tables.estimates.get(id) ?? [])

/** Two devices that don't hear of each other give the same one. */
function nextNumber({ tables }: Device) {
  const numbers = [...tables.invoices.values()].map(({ invoiceNumber = '' }) => invoiceNumber)
  // Cuts off 'RE-' and takes the highest number: RE-104 leads to RE-105, and a device without
  // invoices starts at RE-101. A draft counts as 0. Other text after the third character would
  // make the result NaN.
  return `RE-${Math.max(100, ...numbers.map((number) => Number(number.slice(3)))) + 1}`
}

function issueInvoice(week: Week, device: Device, invoice: InvoiceRecord) {
  const jobs = jobsOf(device, invoice)
  // A number is given once, and one cancelled job holds back the whole invoice.
  if (invoice.invoiceNumber || jobs.some(({ status }) => status === 'Storniert')) return
  const invoiceNumber = nextNumber(device)
  const invoiceStatus = 'Rechnung erstellt'
  const createdAt = timeOf(week.now)
  const issued: InvoiceRecord = { ...invoice, invoiceNumber, invoiceStatus, createdAt }
  save(week, device, 'invoices', takeOver(week, device, issued))
  for (const job of jobs) save(week, device, 'estimates', markJobInvoiced(job, invoice))
}

export const INVOICE_ACTIONS: readonly Action<InvoiceRecord>[] = [
  issueInvoice,
  function changeInvoice(week, device, invoice) {
    if (invoice.emailSentAt || isInvoiceCancelled(invoice)) return
    const lines = [{ description: week.ledger.enter() }]
    save(week, device, 'invoices', { ...invoice, lines })
  },
  function sendInvoice(week, device, invoice) {
    if (!invoice.invoiceNumber || invoice.emailSentAt || isInvoiceCancelled(invoice)) return
    const sent: InvoiceRecord = {
      ...invoice,
      emailSentAt: week.ledger.enter(),
      invoiceStatus: 'Rechnung zugestellt',
      manualChfNote: week.ledger.enter(),
    }
    week.ledger.noteSending(sent)
    save(week, device, 'invoices', sent)
  },
  function deleteInvoice(week, device, invoice) {
    const isPaid = hasPayments(readEarlierInvoice(invoice))
    // Its markers name no copy: what was paid offline would go too.
    const isCareless = week.isCalm && device.isOld
    // The calm week counts money, so there an earlier release deletes no invoice.
    if (device.isOffline || week.chance(0.5) || isPaid || isCareless) return
    remove(week, device, 'invoices', invoice)
    // Listed after the removal, so that no job can be linked to the deleted invoice again.
    const others = [...device.tables.invoices.values()]
    for (const job of jobsOf(device, invoice)) {
      save(week, device, 'estimates', clearOrRepointJobInvoiceLink(job, invoice.id, others))
    }
  },
]

/** Whoever finds a job unbilled bills it at once. */
export function billJob(week: Week, device: Device, job: EstimateRecord) {
  if (job.invoiceId || job.status === 'Storniert') return
  // Compares by identity: the job must be the row from the table itself, or it could be billed
  // twice on one invoice.
  const others = [...device.tables.estimates.values()].filter(
    (other) => week.isOfGarage && other !== job && !other.invoiceId && week.chance(0.4),
  )
  const ids = [job, ...others].map(({ id }) => id)
  // For a garage, three jobs make 3 * 15 = 45 gross. If a cancelled job is among them,
  // issueInvoice declines and the draft stays without a number.
  issueInvoice(week, device, save(week, device, 'invoices', draftFor(week, ...ids)))
}

/**
 * receivePayment stands here twice, so an even pick finds it twice as often as returnPayment.
 */
export const MONEY_ACTIONS: readonly Action<InvoiceRecord>[] = [
  receivePayment,
  receivePayment,
  returnPayment,
  function cancelAndFreeJobs(week, device, invoice) {
    cancelInvoice(week, device, invoice)
    // Read after cancelInvoice, so that the list shows the invoices as they are by then.
    const others = [...device.tables.invoices.values()]
    for (const job of jobsOf(device, invoice)) {
      save(week, device, 'estimates', clearOrRepointJobInvoiceLink(job, invoice.id, others))
    }
  },
]

/** Every device does so by itself. */
export function remindOfPayments(week: Week, device: Device) {
  for (const invoice of device.tables.invoices.values()) {
    // The new status fails this test, so a second run changes nothing.
    if (invoice.invoiceStatus !== 'Rechnung zugestellt') continue
    // Saved as automatic: with stamps, a status last changed at version 4 is marked 4.5, so what a
    // person enters at version 5 still wins.
    save(week, device, 'invoices', { ...invoice, invoiceStatus: 'Zahlungserinnerung' }, true)
  }
}

function replaceDatabase(week: Week, device: Device, tables: Tables) {
  const others = week.devices.filter((other) => other !== device)
  // The loss is noted while the old tables are still there, against all that remains: the new
  // tables and those of the other devices.
  week.ledger.noteLoss(device.tables, [tables, ...others.map((other) => other.tables)])
  // Later saves write into these maps, so they must not be shared with the backup or the other
  // device.
  device.tables = copyOf(tables)
  // The last saves belong to the replaced database; a new window forgets them and takes a new
  // name.
  openWindow(week, device)
}

/** What was deleted is wanted again; anything else comes as an old copy. */
function fetchRow(week: Week, device: Device, name: TableName, row: Row) {
  const markers = week.markers.filter(({ id }) => id === row.id)
  const fetched = reviveCopy(name, row, markers, `restore ${week.ledger.next()}`)
  // The same object means that there was nothing to revive, and the row goes in as the old copy it
  // is.
  if (fetched !== row) {
    week.ledger.noteSave(row, fetched)
    week.ledger.noteFetched(fetched)
  }
  // Set without save, so the row gets no further version here and its file is left to the next
  // scan.
  rowsIn(device.tables, name).set(row.id, fetched)
}

export function loseOrFindConnection(_: Week, device: Device) {
  device.isOffline = !device.isOffline
}

export const DEVICE_ACTIONS: readonly ((week: Week, device: Device) => unknown)[] = [
  loseOrFindConnection,
  function backUp(_, device) {
    device.backups.push(copyOf(device.tables))
  },
  function putOldDatabaseBack(week, device) {
    const backup = week.pick(device.backups)
    if (backup) replaceDatabase(week, device, backup)
  },
  function fetchFromBackup(week, device) {
    const backup = device.isOld ? undefined : week.pick(device.backups)
    for (const name of TABLES) {
      const rows = rowsIn(device.tables, name)
      for (const row of backup ? rowsIn(backup, name).values() : []) {
        // Only rows that are lacking here are fetched; a newer one is not overwritten.
        if (!rows.has(row.id)) fetchRow(week, device, name, row)
      }
    }
  },
  function becomeClone(week, device) {
    // A clone comes from a device of the same kind of release.
    const others = week.devices.filter(({ isOld }) => isOld === device.isOld)
    const other = week.pick(others.filter((each) => each !== device))
    if (other && week.chance(0.3)) replaceDatabase(week, device, other.tables)
  },
  function undoDeletion(week, device) {
    // Takes the latest deletion first, and it leaves the list even if the job is already back.
    const job = device.deletedJobs.pop()
    if (!job || device.tables.estimates.has(job.id)) return
    week.ledger.noteReturn(job)
    // Nothing is stored under this id any more, so a device that writes stamps marks the whole job
    // as a new change of its window.
    save(week, device, 'estimates', job)
  },
]
