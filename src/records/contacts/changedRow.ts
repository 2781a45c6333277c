import { layChanges } from '../../utils/layChanges'
import { sameContent } from '../merging/fieldRules'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { CustomerRecord } from '../types/customer'
import type { PartyId, RowTimes } from '../types/stamp'
import type { SubcontractorRecord } from '../types/subcontractor'

/** What the rows of all lists of the address book have. */
export type ListRow = {
  id?: PartyId | null
  updatedAt?: number
  archivedAt?: number
  times?: RowTimes
}

type Field = keyof CustomerRecord | keyof AuftraggeberRecord | keyof SubcontractorRecord

/** Fields that say nothing without another one, such as a rate without the unit that it counts in. */
const READ_WITH: { readonly [Name in Field]?: Field } = {
  hourlyRate: 'pricingUnitVersion',
  hourlyRateByProfile: 'pricingUnitVersion',
  parkschadenAnsatz: 'pricingUnitVersion',
  demontageAnsatz: 'pricingUnitVersion',
  subRapportCounter: 'actualRapportPrefix',
  assignedRapportCounter: 'assignedRapportPrefix',
  permissions: 'permissionsAuthoritativeAt',
  language: 'languageSetManually',
  isActive: 'archivedAt',
}

const readWith = new Map<string, string>(Object.entries(READ_WITH))

export const readWithField = (name: string) => readWith.get(name)

export const changedAt = ({ updatedAt }: ListRow) => (typeof updatedAt === 'number' ? updatedAt : 0)

/** False when a release that knows no times saved the row last. */
export const hasTimes = (row: ListRow) => row.times?.at === changedAt(row)

/** Stands for all fields without a line of their own. */
const ALL_FIELDS = ''

/** Of a row without times all fields count as changed when it was saved. */
export const timesOf = (row: ListRow): RowTimes =>
  row.times && hasTimes(row) ? row.times : { at: changedAt(row), [ALL_FIELDS]: changedAt(row) }

export const fieldChangedAt = (times: RowTimes, name: string) =>
  times[name] ?? times[ALL_FIELDS] ?? 0

const NO_ENTRIES = ['id', 'updatedAt', 'times', 'at']

/** All fields that one of the records names, without what a save sets. */
export const listFields = (...records: readonly object[]) =>
  [...new Set(records.flatMap((record) => Object.keys(record)))].filter(
    (name) => !NO_ENTRIES.includes(name),
  )

function listChangedFields(before: ListRow, after: ListRow) {
  const [then, now] = [before, after] as { readonly [name: string]: unknown }[]
  return listFields(before, after).filter((name) => !sameContent(then?.[name], now?.[name]))
}

/**
 * Between devices the newest change of each field wins. A change is newer than what it changed, also
 * on a device whose clock is slow. Whoever is changed is wanted: he outlives an earlier deletion.
 */
export function stampRow<Row extends ListRow>(row: Row, stored: Row | undefined): Row {
  const updatedAt = Math.max(Date.now(), changedAt(row) + 1, changedAt(stored ?? row) + 1)
  // Rights have a line of their own, since upgrades ask whether anybody has decided on them.
  const all = 'permissions' in row ? [ALL_FIELDS, 'permissions'] : [ALL_FIELDS]
  const changed = stored ? listChangedFields(stored, row) : all
  // Whoever enters a rate does so in the unit that stands beside it.
  const unit = changed.map(readWithField).filter((name) => name === 'pricingUnitVersion')
  const noted = [...changed, ...unit, 'archivedAt']
  const times = {
    ...(stored && timesOf(stored)),
    ...Object.fromEntries(noted.map((name) => [name, updatedAt])),
    at: updatedAt,
  }
  return { ...row, updatedAt, times }
}

/**
 * What was changed in a form, laid on what is stored by now: another window or an import may have
 * changed the rest. A row that was deleted meanwhile comes back.
 */
export function layForm<T extends ListRow>(stored: T, before: T, after: T): T {
  const isBack = stored.archivedAt !== undefined && before.archivedAt === undefined
  return layChanges(isBack ? { ...stored, archivedAt: undefined } : stored, before, after)
}
