import { canonicalJson } from '../../../utils/json'
import { isInvoiceCancelled } from '../../invoices/invoiceFacts'
import {
  billJob,
  createJob,
  DEVICE_ACTIONS,
  INVOICE_ACTIONS,
  JOB_ACTIONS,
  loseOrFindConnection,
  MONEY_ACTIONS,
  remindOfPayments,
} from './actions'
import { createRandom } from './createRandom'
import { type Device, newDevice, openWindow, plainContent, scan, type Week } from './devices'
import { createLedger } from './ledger'
import { allRows, emptyTables } from './tables'

const STEPS = 45

export type Kind = {
  /** One of the three runs an earlier release. */
  hasOldDevice?: boolean
  isCalm?: boolean
  isOfGarage?: boolean
}

function beginWeek(
  seed: number,
  { hasOldDevice = false, isCalm = false, isOfGarage = false }: Kind,
): Week {
  const random = createRandom(seed)
  const week: Week = {
    ledger: createLedger(),
    chance: (probability) => random() < probability,
    pick: (items) => items[Math.floor(random() * items.length)],
    now: 0,
    devices: [
      newDevice('office', false),
      newDevice('hall', false),
      newDevice('phone', hasOldDevice),
    ],
    files: emptyTables(),
    markers: [],
    onTheWay: [],
    isOver: false,
    isCalm,
    isOfGarage,
    isFirstRelease: hasOldDevice && random() < 0.5,
    writes: 0,
  }
  for (const device of week.devices) openWindow(week, device)
  const [office] = week.devices
  for (let car = 0; office && isOfGarage && car < 4; car += 1) createJob(week, office)
  return week
}

/** By how often they happen. */
const KINDS = [
  ...['new job', 'device', 'job', 'job', 'job', 'job', 'invoice', 'invoice', 'invoice'],
  ...['bill', 'money', 'money', 'money'],
]

const KINDS_OF_GARAGE = ['device', 'bill', 'bill', 'bill', 'money', 'money', 'money']

function act(week: Week, device: Device) {
  const job = week.pick([...device.tables.estimates.values()])
  const invoice = week.pick([...device.tables.invoices.values()])
  const kind = week.pick(week.isOfGarage ? KINDS_OF_GARAGE : KINDS)
  if (!job || kind === 'new job') createJob(week, device)
  else if (kind === 'device' && week.isCalm) {
    if (!device.isOld) loseOrFindConnection(week, device)
  } else if (kind === 'device') week.pick(DEVICE_ACTIONS)?.(week, device)
  else if (kind === 'bill') billJob(week, device, job)
  else if (invoice?.invoiceNumber && kind === 'money') {
    if (!isInvoiceCancelled(invoice)) week.pick(MONEY_ACTIONS)?.(week, device, invoice)
  } else if (!invoice || kind === 'job') week.pick(JOB_ACTIONS)?.(week, device, job)
  else week.pick(INVOICE_ACTIONS)?.(week, device, invoice)
}

function arriveAll(week: Week) {
  for (const arrive of week.onTheWay) arrive()
  week.onTheWay = []
}

/**
 * Everybody comes home: after three rounds there is nothing left to tell. An earlier release can raise
 * the version of what it didn't change, which the others answer once more.
 */
function meet(week: Week, contentOf: (row: never) => string) {
  week.isOver = true
  arriveAll(week)
  const rounds = week.devices.some(({ isOld }) => isOld) ? 6 : 4
  for (let round = 1; round <= rounds; round += 1) {
    week.writes = 0
    // Nobody always comes right behind the same other one.
    const order = round % 2 === 0 ? week.devices.toReversed() : week.devices
    for (const device of order) scan(week, device)
  }
  if (week.writes > 0) week.ledger.faults.add('the last round still writes')
  const contents = week.devices.map(({ tables }) =>
    allRows(tables)
      .map((row) => `${row.id} ${contentOf(row as never)}`)
      .sort()
      .join(),
  )
  if (new Set(contents).size > 1) week.ledger.faults.add('the devices differ')
}

/**
 * Three devices work on one folder: they lose the connection, are killed and cloned, get old databases
 * back, and files come late. Gives what went wrong, which is to be nothing.
 */
export function runWeek(seed: number, kind: Kind = {}) {
  const { hasOldDevice, isCalm } = kind
  const week = beginWeek(seed, kind)
  for (; week.now < STEPS; week.now += 1) {
    const device = week.pick(week.devices)
    if (!device) continue
    // A deletion leaves nothing of what an earlier release wrote meanwhile.
    if (isCalm && !device.isOffline) scan(week, device)
    act(week, device)
    if (week.chance(0.2)) remindOfPayments(week, device)
    if (week.chance(0.3)) arriveAll(week)
    if (!device.isOffline && week.chance(0.4)) scan(week, device)
  }
  meet(week, hasOldDevice ? plainContent : canonicalJson)
  const [first] = week.devices
  // An earlier release replaces whole records.
  if (first && !hasOldDevice) week.ledger.judge(first.tables)
  if (first && isCalm) week.ledger.judgeMoney(first.tables)
  return [...week.ledger.faults]
}
