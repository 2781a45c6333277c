import { patchFields } from '../../utils/patchFields'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { PartyId } from '../types/stamp'
import { stampRow } from './changedRow'

type Row = AuftraggeberRecord

/** What belongs together is taken from one record. */
const RELATION = [
  ['actualRapportPrefix', 'subRapportCounter'],
  ['rateSnapshot'],
  ['permissions', 'permissionsAuthoritativeAt'],
  ['lastPaymentModel'],
  ['lastParkPaymentModel'],
  ['lastPaymentTermsDays'],
] as const satisfies readonly (readonly (keyof Row)[])[]

/** The terms that the kept record lacks, from the newest of the others that has them. */
function findMissingTerms(kept: Row, newestFirst: readonly Row[]): Row {
  const found = RELATION.flatMap((names) => {
    const [first] = names
    const source = kept[first] === undefined && newestFirst.find((row) => row[first] !== undefined)
    return source ? names.map((name) => [name, source[name]] as const) : []
  })
  return Object.fromEntries(found)
}

/** Numbers under one prefix go on after the highest. */
function findHighestCounter(prefix: string | undefined, rows: readonly Row[]) {
  const counters = rows
    .filter(({ actualRapportPrefix }) => prefix && actualRapportPrefix === prefix)
    .map(({ subRapportCounter = 0 }) => subRapportCounter)
  return counters.length > 0 ? { subRapportCounter: Math.max(...counters) } : {}
}

function joinDelegations(kept: Row, others: readonly Row[]): Row {
  const known = kept.pendingDelegations ?? []
  const ids = new Set(known.map(({ delegationId }) => delegationId))
  const open = others
    .flatMap(({ pendingDelegations = [] }) => pendingDelegations)
    .filter(({ usedAt, delegationId }) => !usedAt && !ids.has(delegationId))
  return open.length > 0 ? { pendingDelegations: [...known, ...open] } : {}
}

/** The kept principal takes the chosen values; the others stay in the list, archived. */
export function mergeAuftraggeber(
  rows: readonly Row[],
  keptId: PartyId,
  patch: Partial<Row>,
  mergedIds: readonly PartyId[],
): Row[] {
  const isMerged = ({ id }: Row) => id !== undefined && id !== keptId && mergedIds.includes(id)
  const others = rows.filter(isMerged).sort((a, b) => (b.updatedAt ?? 0) - (a.updatedAt ?? 0))
  return rows.map((row) => {
    if (isMerged(row)) return stampRow({ ...row, isActive: false, archivedAt: Date.now() }, row)
    if (row.id !== keptId) return row
    const merged = { ...row, ...findMissingTerms(row, others), ...joinDelegations(row, others) }
    const counter = findHighestCounter(merged.actualRapportPrefix, [merged, ...others])
    return stampRow(
      patchFields<Row>(merged, { ...patch, ...counter, id: keptId, archivedAt: undefined }),
      row,
    )
  })
}

/** Where a job and what is frozen into it name a principal. */
const PRINCIPAL_IDS = ['auftraggeberId', '_auftraggeberSource']

/** The new id of a principal that a job names at this place. */
type ChangeId = (id: PartyId, place: string) => PartyId

function replaceIds(value: unknown, change: ChangeId, place = ''): unknown {
  if (typeof value !== 'object' || value === null || value instanceof Blob) return value
  const entries = Object.entries(value)
  const replaced = entries.map(([name, inner]) => {
    const innerPlace = `${place}/${name}`
    const isPrincipal = PRINCIPAL_IDS.includes(name) && inner != null
    return isPrincipal ? change(inner, innerPlace) : replaceIds(inner, change, innerPlace)
  })
  if (replaced.every((inner, index) => inner === entries[index]?.[1])) return value
  if (Array.isArray(value)) return replaced
  return Object.fromEntries(entries.map(([name], index) => [name, replaced[index]]))
}

/** Of a job or its entries; the very same when nothing changes in them. */
export const changePrincipals = <Job extends object>(job: Job, change: ChangeId) =>
  replaceIds(job, change) as Job
