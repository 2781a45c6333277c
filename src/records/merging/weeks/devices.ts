import { canonicalJson } from '../../../utils/json'
import {
  decideVaultIngest,
  nextVersion,
  recordFingerprint,
  updatedAtMs,
} from '../../recordVersions'
import type { EstimateRecord } from '../../types/estimate'
import type { Tombstone } from '../../types/tombstone'
import { findChangedParts } from '../fieldRules'
import { isDeleted, markerOf } from '../isDeleted'
import { mergeCopies } from '../mergeCopies'
import { RECORD_PARTS } from '../recordParts'
import { settleCopies } from '../settleCopies'
import { stampSave } from '../stamps'
import { findWaysBack } from '../waysBack'
import type { Ledger } from './ledger'
import { emptyTables, type Row, rowsIn, TABLES, type TableName, type Tables } from './tables'

export type Device = {
  name: string
  /** An earlier release, which writes no stamps and takes newer records whole. */
  isOld: boolean
  tables: Tables
  /** That of the window: it ends with it. */
  writer: string
  lastVersions: Map<string, number>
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
  writes: number
}

export function openWindow({ ledger }: Week, device: Device) {
  device.writer = `window ${ledger.next()}`
  device.lastVersions = new Map()
  device.deletedJobs = []
}

export const newDevice = (name: string, isOld: boolean): Device => ({
  name,
  isOld,
  tables: emptyTables(),
  writer: '',
  lastVersions: new Map(),
  isOffline: false,
  backups: [],
  deletedJobs: [],
})

function send(week: Week, arrive: () => void) {
  week.writes += 1
  if (!week.isOver && week.chance(0.15)) week.onTheWay.push(arrive)
  else arrive()
}

const writeFile = (week: Week, name: TableName, row: Row) =>
  send(week, () => void rowsIn(week.files, name).set(row.id, row))

const timeOf = (seconds: number) => new Date(seconds * 1000).toISOString()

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
  const version = Math.max(nextVersion(row, stored), (device.lastVersions.get(row.id) ?? 0) + 1)
  device.lastVersions.set(row.id, version)
  const saved = {
    ...row,
    version,
    updatedAt: timeOf(week.now),
    lastEditedByDeviceId: device.name,
  }
  if (!device.isOld) {
    const changed = findChangedParts(RECORD_PARTS[name], stored, saved)
    const { writer } = device
    saved.stamps = stampSave({ stored, changed, version, writer, isAutomatic })
  }
  rows.set(row.id, saved)
  week.ledger.noteSave(stored ?? row, saved)
  // The application was killed between the row and its file.
  if (week.chance(0.05)) openWindow(week, device)
  else if (!device.isOffline) writeFile(week, name, saved)
  return saved
}

/** The files go first and the marker comes last, so that nothing is left of a deletion that failed. */
export function remove(week: Week, device: Device, name: TableName, row: Row) {
  week.files[name].delete(row.id)
  device.tables[name].delete(row.id)
  const isAnnounced = !week.chance(0.05)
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

type Copy = Row | undefined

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

/** What releases without stamps have of a record. */
export const plainContent = (row: Row) => recordFingerprint({ ...row, invoiceId: undefined })

function scanRecord(week: Week, device: Device, name: TableName, id: string) {
  const [rows, files] = [rowsIn(device.tables, name), rowsIn(week.files, name)]
  const [local, file] = [rows.get(id), files.get(id)]
  const row = device.isOld ? settleAsEarlier(week, local, file) : settle(week, name, local, file)
  if (!row) {
    rows.delete(id)
    if (file) send(week, () => void files.delete(id))
    return
  }
  rows.set(id, row)
  const textOf = device.isOld ? plainContent : canonicalJson
  if (row !== file && (!file || textOf(row) !== textOf(file))) writeFile(week, name, row)
}

export function scan(week: Week, device: Device) {
  const { tables, isOld } = device
  for (const name of TABLES) {
    const ids = new Set([...tables[name].keys(), ...week.files[name].keys()])
    for (const id of ids) scanRecord(week, device, name, id)
  }
  if (isOld) return
  const papers = { invoices: [...tables.invoices.values()], receipts: [], rentalAgreements: [] }
  const waysBack = findWaysBack(papers, (id) => week.markers.some((marker) => marker.id === id))
  for (const name of TABLES) {
    const rows = rowsIn(tables, name)
    for (const [id, row] of rows) {
      const linked: Row = waysBack[name](row as never)
      week.ledger.noteMerge(linked, row)
      rows.set(id, linked)
    }
  }
}
