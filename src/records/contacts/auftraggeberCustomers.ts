/*
 * Works on the customers that principals have sent along with their jobs. Each lookup stays within
 * one principal and one kind, company or person, and compares normalized names first and folded
 * names after that. Archived rows can still be matched, but they are left out of the search for
 * doubles. Merging archives the surplus rows and stamps every changed row, and a snapshot carries
 * the row's id and principal, by which a later lookup finds the customer again.
 */
import { groupBy } from '../../engine/groupBy'
import { ascending } from '../../utils/ascending'
import { patchFields } from '../../utils/patchFields'
import type { AuftraggeberCustomerRecord } from '../types/auftraggeber'
import type { CustomerSnapshot, EstimateRecord } from '../types/estimate'
import type { PartyId } from '../types/stamp'
import { stampRow } from './changedRow'
import { isCompanyCustomer } from './customerKind'
import {
  CUSTOMER_SIMILARITY_THRESHOLD,
  SIMILARITY_MIN_KEY_LENGTH,
  stringSimilarity,
} from './customerMatching'
import { customerMatchName, customerMatchNameFolded, type Named } from './customerMatchNames'
import { personFullName } from './personFullName'

type Row = AuftraggeberCustomerRecord
export const nameAuftraggeberCustomer = (row: Row) => row.company || personFullName(row) || '—'

/** Those in use before hidden ones, the newest first, then the oldest entry. */
function pickBest(rows: readonly Row[]) {
  // Sorting works in place, hence the copy. A missing time counts as 0, and an empty list gives
  // undefined.
  const [best] = [...rows].sort(
    (a, b) =>
      Number(Boolean(a.archivedAt)) - Number(Boolean(b.archivedAt)) ||
      (b.updatedAt ?? 0) - (a.updatedAt ?? 0) ||
      ascending(Number(a.id), Number(b.id)),
  )
  return best
}

export type AuftraggeberCustomerMatch = {
  row: Row
  tier: 'exact' | 'equivalent'
  /** The row was hidden. */
  revived: boolean
}

/** Whether a principal sent this customer before. */
export function findAuftraggeberCustomerMatch(
  rows: readonly Row[],
  auftraggeberId: PartyId,
  snapshot: Named | null | undefined,
): AuftraggeberCustomerMatch | undefined {
  if (!snapshot) return undefined
  // The kind has to agree as well, so a company "Huber" is never taken for a person of that
  // surname.
  const candidates = rows.filter(
    (row) =>
      row.auftraggeberId === auftraggeberId &&
      isCompanyCustomer(row) === isCompanyCustomer(snapshot),
  )
  // The same naming function is applied to both sides. An empty name ends the search, since it
  // would otherwise equal that of every nameless row.
  const find = (tier: AuftraggeberCustomerMatch['tier'], nameOf: (customer: Named) => string) => {
    const name = nameOf(snapshot)
    const row = name ? pickBest(candidates.filter((one) => nameOf(one) === name)) : undefined
    return row && { row, tier, revived: Boolean(row.archivedAt) }
  }
  // Folded names are tried only when no exact one exists, so an archived exact match comes before
  // an equivalent one in use.
  return find('exact', customerMatchName) ?? find('equivalent', customerMatchNameFolded)
}

/** Whom a principal's job is for, as this business knows him. */
export function findAuftraggeberCustomerForJob(
  rows: readonly Row[],
  { customerSnapshot: snapshot, subJobOrigin }: EstimateRecord,
): Row | undefined {
  if (!snapshot) return undefined
  const { auftraggeberCustomerId: id, _auftraggeberSource: source } = snapshot
  // A snapshot without an id must not match a row that has none either, hence the check for
  // undefined.
  const named = rows.find((row) => id !== undefined && row.id === id)
  // The principal noted in the snapshot comes before the one from which the job originated.
  // Without either there is nobody to search under, and only the row found by id can be returned.
  const principalId = source ?? subJobOrigin?.auftraggeberId
  if (named || principalId === undefined) return named
  return findAuftraggeberCustomerMatch(rows, principalId, snapshot)?.row
}

export type DuplicateGroup = { rows: Row[]; confidence: 'equivalent' | 'similar' }

/** Customers of one principal who may stand there twice, the surer ones first. */
export function findAuftraggeberCustomerDuplicates(rows: readonly Row[]): DuplicateGroup[] {
  const live = rows.filter(({ archivedAt }) => !archivedAt)
  // Part of the group key and of the similarity test, so names are compared only within one
  // principal and one kind.
  const kindOf = (row: Row) => `${row.auftraggeberId} ${isCompanyCustomer(row)}`
  // Rows whose folded name is empty would all fall into one group and look like doubles.
  const named = live.filter((row) => customerMatchNameFolded(row))
  const groups = [
    ...groupBy(named, (row) => `${kindOf(row)} ${customerMatchNameFolded(row)}`).values(),
  ]
  const equivalent = groups.filter((group) => group.length > 1)

  // Only rows that are alone with their folded name go on, so nobody is reported as both
  // equivalent and similar.
  let open = groups
    .filter((group) => group.length === 1)
    .flat()
    .filter((row) => customerMatchNameFolded(row).length >= SIMILARITY_MIN_KEY_LENGTH)
  const similar: Row[][] = []
  // Each round measures the remaining rows against the first one only; partners need not resemble
  // each other. The first row and its partners then leave the list, so the loop ends and a row
  // lands in at most one group.
  while (open.length > 0) {
    const [first, ...others] = open
    if (!first) break
    const isSimilar = (row: Row) =>
      kindOf(row) === kindOf(first) &&
      stringSimilarity(customerMatchNameFolded(row), customerMatchNameFolded(first)) >=
        CUSTOMER_SIMILARITY_THRESHOLD
    const partners = others.filter(isSimilar)
    if (partners.length > 0) similar.push([first, ...partners])
    open = others.filter((row) => !partners.includes(row))
  }
  return [
    ...equivalent.map((group) => ({ rows: group, confidence: 'equivalent' as const })),
    ...similar.map((group) => ({ rows: group, confidence: 'similar' as const })),
  ]
}

/** What this business decided itself; without members it decided nothing. */
export const getAttachOverride = ({ subAttachOverride: own }: Row) =>
  own && (own.kunde !== undefined || own.versicherung !== undefined) ? own : undefined

/** The very same list when the row to keep is not in it. */
export function mergeAuftraggeberCustomers(
  rows: readonly Row[],
  keptId: PartyId,
  patch: Partial<Row>,
  mergedIds: readonly PartyId[],
): readonly Row[] {
  const kept = rows.find(({ id }) => id === keptId)
  if (!kept) return rows
  // The kept row is excepted even if its own id is among the merged ones, else it would be
  // archived by its own merge.
  const isMerged = (row: Row) => row !== kept && row.id !== undefined && mergedIds.includes(row.id)
  const override =
    kept.subAttachOverride ?? rows.filter(isMerged).map(getAttachOverride).find(Boolean)
  const { id, auftraggeberId } = kept
  return rows.map((row) => {
    // Archived instead of removed, and stamped, so that the deletion counts as the newest change
    // when devices exchange their rows.
    if (isMerged(row)) return stampRow({ ...row, archivedAt: Date.now() }, row)
    if (row !== kept) return row
    // Placed after the patch, so a patch can change neither id nor principal. The undefined
    // archivedAt brings a hidden row back into use.
    const merged = { ...patch, id, auftraggeberId, archivedAt: undefined }
    return stampRow(
      patchFields(kept, { ...merged, ...(override && { subAttachOverride: override }) }),
      kept,
    )
  })
}

/** How a job knows the customer, who is not in the own address book. */
export function auftraggeberCustomerToSnapshot(row: Row): CustomerSnapshot {
  // Takes out the fields that go under another name or have no place in a job. Whatever is not
  // named here passes into the snapshot, so a new bookkeeping field has to be added to this list.
  const {
    id,
    auftraggeberId,
    phone,
    street,
    postalCode,
    city,
    state,
    archivedAt,
    updatedAt,
    times,
    ...customer
  } = row
  const { subAttachOverride, ...known } = customer
  // The known fields come first so that the defaults below replace missing values with empty
  // texts.
  return {
    ...known,
    customerType: isCompanyCustomer(row) ? 'company' : 'private',
    company: row.company ?? '',
    firstName: row.firstName ?? '',
    surname: row.surname ?? '',
    email: row.email ?? '',
    officeTel: phone ?? '',
    deliveryAddress: {
      street: street ?? '',
      postalCode: postalCode ?? '',
      city: city ?? '',
      ...(state && { state }),
    },
    billingAddress: { street: '', postalCode: '', city: '', sameAsDelivery: true },
    discountPercent: row.discountPercent ?? 0,
    ...(id !== undefined && { auftraggeberCustomerId: id }),
    ...(auftraggeberId !== undefined && { _auftraggeberSource: auftraggeberId }),
  }
}
