import { canonicalJson } from '../../../utils/json'
import { readEarlierInvoice } from '../../invoices/payments'
import {
  decideVaultIngest,
  nextVersion,
  recordFingerprint,
  updatedAtMs,
} from '../../recordVersions'
import type { EstimateRecord } from '../../types/estimate'
import type { InvoiceRecord } from '../../types/invoice'
import type { Tombstone } from '../../types/tombstone'
import { findChangedParts } from '../fieldRules'
import { isDeleted, markerOf } from '../isDeleted'
import { mergeCopies } from '../mergeCopies'
import { RECORD_PARTS } from '../recordParts'
import { settleCopies } from '../settleCopies'
import { nameWriter, readStamps, stampSave } from '../stamps'
import { findWaysBack } from '../waysBack'
import type { Ledger } from './ledger'
import { emptyTables, type Row, rowsIn, TABLES, type TableName, type Tables } from './tables'

type Copy = Row | undefined

export type Device = {
  name: string
  /** An earlier release, which writes no stamps and takes newer records whole. */
  isOld: boolean
  tables: Tables
  /** That of the window: it ends with it. */
  writer: string
  lastSaves: Map<string, readonly [number, string]>
  isOffline: boolean
  backups: Tables[]
  /** As long as the window offers to take it back. */
  deletedJobs: EstimateRecord[]
}

export type Week = {
  ledger: Ledger
  chance: (probability: number) => boolean
  pick: <Item>(items: readonly Item[]) => Item | undefined
  /** In seconds. */
  now: number
  devices: Device[]
  files: Tables
  markers: Tombstone[]
  /** Files that the others don't have yet. */
  onTheWay: (() => void)[]
  isOver: boolean
  /**
   * An earlier release loses what it wrote when a newer file comes, so its money can only be counted while
   * files arrive at once and nobody is killed.
   */
  isCalm: boolean
  /** It has some cars, and is billed for several of them at once. */
  isOfGarage: boolean
  /** That one of the devices runs. */
  isFirstRelease: boolean
  writes: number
}

export function openWindow({ ledger }: Week, device: Device) {
  device.writer = `window ${ledger.next()}`
  device.lastSaves = new Map()
  device.deletedJobs = []
}

export const newDevice = (name: string, isOld: boolean): Device => ({
  name,
  isOld,
  tables: emptyTables(),
  writer: '',
  lastSaves: new Map(),
  isOffline: false,
  backups: [],
  deletedJobs: [],
})

function send(week: Week, arrive: () => void) {
  week.writes += 1
  if (!week.isOver && !week.isCalm && week.chance(0.15)) week.onTheWay.push(arrive)
  else arrive()
}

/** Invoices as their readers get them. */
const asRead = <Kind extends Copy>(name: TableName, row: Kind): Kind =>
  row && name === 'invoices' ? (readEarlierInvoice(row as InvoiceRecord) as Kind) : row

const writeFile = (week: Week, name: TableName, row: Row) =>
  send(week, () => void rowsIn(week.files, name).set(row.id, row))

export const timeOf = (seconds: number) => new Date(seconds * 1000).toISOString()

/** As the repository saves, and its folder follows. */
export function save<Kind extends Row>(
  week: Week,
  device: Device,
  name: TableName,
  row: Kind,
  isAutomatic = false,
): Kind {
  const rows = rowsIn(device.tables, name)
  const stored = rows.get(row.id)
  const last = device.lastSaves.get(row.id)
  const version = Math.max(nextVersion(row, stored), (last?.[0] ?? 0) + 1)
  const writer = nameWriter(stored, last, () =>
    last ? `window ${week.ledger.next()}` : device.writer,
  )
  device.lastSaves.set(row.id, [version, writer])
  const saved = {
    ...row,
    version,
    updatedAt: timeOf(week.now),
    lastEditedByDeviceId: device.name,
  }
  if (!device.isOld) {
    const changed = findChangedParts(RECORD_PARTS[name], stored, saved)
    saved.stamps = stampSave({ stored, changed, version, writer, isAutomatic })
  } else if (!week.isFirstRelease) saved.stamps = readStamps(saved)
  rows.set(row.id, saved)
  week.ledger.noteSave(stored ?? row, saved)
  // The application was killed between the row and its file.
  if (!week.isCalm && week.chance(0.05)) openWindow(week, device)
  // Whoever writes a file looks into it first.
  else if (week.isCalm && !device.isOld && !device.isOffline) scanRecord(week, device, name, row.id)
  else if (!device.isOffline) writeFile(week, name, saved)
  return saved
}

/** The files go first and the marker comes last, so that nothing is left of a deletion that failed. */
export function remove(week: Week, device: Device, name: TableName, row: Row) {
  week.files[name].delete(row.id)
  device.tables[name].delete(row.id)
  const isAnnounced = week.isCalm || !week.chance(0.05)
  week.ledger.noteDeletion(row, isAnnounced)
  if (!isAnnounced) {
    openWindow(week, device)
    return
  }
  const type = name === 'estimates' ? 'estimate' : 'invoice'
  const copy = device.isOld ? { id: row.id } : markerOf(row)
  const marker: Tombstone = { type, ...copy, deletedAt: timeOf(week.now + 0.5) }
  send(week, () => void week.markers.push(marker))
}

function checkMerge({ ledger, devices }: Week, name: TableName, a: Row, b: Row): Row {
  const { record, conflicts } = mergeCopies(name, a, b)
  const isOldAround = devices.some(({ isOld }) => isOld)
  if (!isOldAround) conflicts.forEach(ledger.noteConflict)
  if (record === a || record === b) {
    if (!isOldAround) ledger.checkWhole(record, a, b)
    return record
  }
  ledger.noteMerge(record, a, b)
  const other = mergeCopies(name, b, a)
  if (canonicalJson(other.record) !== canonicalJson(record)) ledger.faults.add('the order counts')
  if ([a, b].some((copy) => mergeCopies(name, record, copy).record !== record)) {
    ledger.faults.add('merging again changes something')
  }
  return record
}

function settle(week: Week, name: TableName, local: Copy, file: Copy): Copy {
  const settled = settleCopies(name, local, file, week.markers)
  const copies = [...new Set([local, file])].filter((copy) => copy !== undefined)
  const [a, b] = copies.filter((copy) => !isDeleted(copy, week.markers))
  const merged = a && b ? checkMerge(week, name, a, b) : a
  if (settled && merged) week.ledger.noteMerge(settled.record, merged)
  return settled?.record
}

function settleAsEarlier({ markers }: Week, local: Copy, file: Copy): Copy {
  if (local && file) {
    const decision = decideVaultIngest(local, file)
    if (decision.action === 'apply-vault') return file
    const { absorbVersion } = decision
    return absorbVersion === null ? local : { ...local, version: absorbVersion }
  }
  const isGone = markers.some(
    ({ id, deletedAt }) => id === local?.id && updatedAtMs(local) < Date.parse(deletedAt),
  )
  return isGone ? undefined : (file ?? local)
}

/** They follow from other records, which an earlier release does not do. */
const DERIVED = {
  invoiceId: undefined,
  paymentsElsewhere: undefined,
  actualPaymentAmount: undefined,
  paymentNote: undefined,
  paymentRecordedAt: undefined,
  replacedByInvoiceId: undefined,
  replacedByInvoiceNumber: undefined,
}

/** What releases without stamps have of a record. */
export const plainContent = (row: Row) =>
  recordFingerprint({ ...readEarlierInvoice(row as InvoiceRecord), ...DERIVED })

function scanRecord(week: Week, device: Device, name: TableName, id: string) {
  const [rows, files] = [rowsIn(device.tables, name), rowsIn(week.files, name)]
  const [local, file] = [rows.get(id), files.get(id)]
  const row = device.isOld
    ? settleAsEarlier(week, local, file)
    : settle(week, name, asRead(name, local), asRead(name, file))
  if (!row) {
    rows.delete(id)
    if (file) send(week, () => void files.delete(id))
    return
  }
  rows.set(id, row)
  const textOf = device.isOld ? plainContent : canonicalJson
  const told = asRead(name, file)
  if (row !== file && (!told || textOf(row) !== textOf(told))) writeFile(week, name, row)
}

export function scan(week: Week, device: Device) {
  const { tables, isOld } = device
  for (const name of TABLES) {
    const ids = new Set([...tables[name].keys(), ...week.files[name].keys()])
    for (const id of ids) scanRecord(week, device, name, id)
  }
  if (isOld) return
  const invoices = [...tables.invoices.values()].map((row) => asRead('invoices', row))
  const papers = { invoices, receipts: [], rentalAgreements: [] }
  const waysBack = findWaysBack(papers, (id) => week.markers.some((marker) => marker.id === id))
  for (const name of TABLES) {
    const rows = rowsIn(tables, name)
    for (const [id, row] of rows) {
      const linked: Row = waysBack[name](asRead(name, row) as never)
      week.ledger.noteMerge(linked, row)
      rows.set(id, linked)
    }
  }
}
