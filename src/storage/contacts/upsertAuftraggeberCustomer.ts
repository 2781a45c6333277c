/*
 * Takes over the customer of a principal's job into the stored list. A snapshot is first turned
 * into a row; the upsert then looks for a matching row of that principal, lays the file's data
 * over it or over a new one, and saves. Fields follow different rules: names and rates come from
 * the file, contact data only where the file has some, and report choices only from a delegation.
 * A row found in the archive becomes active again, and that is logged.
 */
import {
  findAuftraggeberCustomerMatch,
  nameAuftraggeberCustomer,
} from '../../records/contacts/auftraggeberCustomers'
import { getCustomerPhone } from '../../records/contacts/customerPhone'
import { personFullName } from '../../records/contacts/personFullName'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import type { CustomerSnapshot } from '../../records/types/estimate'
import type { PartyId } from '../../records/types/stamp'
import { patchFields } from '../../utils/patchFields'
import { buildSystemActor } from '../audit/auditActors'
import { logActivity } from '../audit/logActivity'
import { currentTexts, writeForAll } from '../stores/currentTexts'
import { useMasterLists } from '../stores/masterLists'
import { useSettings } from '../stores/settings'
import { onSaveAuftraggeberCustomer } from './saveRecords'

type Row = AuftraggeberCustomerRecord

/** `delegation`: the principal also says which reports the customer gets. */
type Source = 'snapshot' | 'delegation'

/** The customer of a principal's job, as he stands in the list of that principal. */
export function snapshotToAuftraggeberCustomer(snapshot: CustomerSnapshot): Row {
  const { customerType, company, firstName, surname, email } = snapshot
  const { discountPercent, deliveryAddress, billingAddress, country } = snapshot
  // An address is taken as a whole, never mixed: the delivery address if it has a street or a
  // city, else the billing address. One with just a postal code does not count as a delivery
  // address.
  const address =
    deliveryAddress?.street || deliveryAddress?.city ? deliveryAddress : billingAddress
  const { street, postalCode, city, state } = address ?? {}
  // The null of an unset rate becomes undefined here, because the row type knows only missing
  // values.
  return patchFields<Row>(
    {},
    {
      ...{ customerType, company, firstName, surname, email, phone: getCustomerPhone(snapshot) },
      ...{ street, postalCode, city, state, country: address?.country || country },
      discountPercent,
      standardrabatt: snapshot.standardrabatt ?? undefined,
      hourlyRate: snapshot.hourlyRate ?? undefined,
      parkschadenAnsatz: snapshot.parkschadenAnsatz ?? undefined,
      demontageAnsatz: snapshot.demontageAnsatz ?? undefined,
    },
  )
}

/** What a file leaves empty stays as it is known here. */
const PLACE = ['email', 'phone', 'street', 'postalCode', 'city', 'state', 'country'] as const

/**
 * Gives a new row and leaves `stored` for the caller, who needs it as the state before the edit.
 */
function layFile(stored: Row, file: Row, source: Source): Row {
  const { company, firstName, surname } = file
  const { discountPercent, hourlyRate, parkschadenAnsatz, demontageAnsatz, standardrabatt } = file
  const { attachRapportKunde, attachRapportVersicherung } = file
  const place = PLACE.map((name) => [name, file[name]?.trim() ? file[name] : stored[name]])
  // `??` lets an explicit false of the file win over a stored true; only a missing value falls
  // back.
  const reports = {
    attachRapportKunde: attachRapportKunde ?? stored.attachRapportKunde,
    attachRapportVersicherung: attachRapportVersicherung ?? stored.attachRapportVersicherung,
  }
  return patchFields<Row>(stored, {
    customerType: file.customerType || (company?.trim() ? 'company' : 'private'),
    ...{ company, firstName, surname },
    ...Object.fromEntries(place),
    ...{ discountPercent, hourlyRate, parkschadenAnsatz, demontageAnsatz, standardrabatt },
    ...(source === 'delegation' && reports),
    archivedAt: undefined,
  })
}

/**
 * Ids come from the clock, so two customers added within one millisecond would clash. With 1000
 * and 1001 taken at time 1000, the result is 1002.
 */
function newId(rows: readonly Row[]) {
  let id = Date.now()
  while (rows.some((row) => row.id === id)) id += 1
  return id
}

/**
 * Brings the customer of a principal to the state of a file; what was decided here for him stays.
 * Nothing for a customer without a name.
 */
export function upsertAuftraggeberCustomer(
  auftraggeberId: PartyId,
  customer: Row,
  source: Source,
): Row | undefined {
  // Leaves before anything is read or written: without a company or a person's name there is
  // nothing to match by.
  if (!customer.company?.trim() && !personFullName(customer)) return undefined
  const { auftraggeberCustomers: rows } = useMasterLists.getState()
  const match = findAuftraggeberCustomerMatch(rows, auftraggeberId, customer)
  // Without a match the base is a bare row with an id and its principal, so fields that the file
  // leaves empty stay empty.
  const row = layFile(match?.row ?? { id: newId(rows), auftraggeberId }, customer, source)
  // The matched row goes along as the state before the edit. The save is skipped when nothing but
  // the time of change would differ, so the same file can come in repeatedly.
  onSaveAuftraggeberCustomer(row, match?.row)
  if (match?.revived) logRevived(row, source)
  return row
}

/**
 * Not awaited by the upsert, which returns the row before the entry is written.
 */
function logRevived(row: Row, source: Source) {
  const { region = 'CH' } = useSettings.getState()
  void logActivity({
    ...buildSystemActor(),
    entityType: 'auftraggeber_customer',
    entityId: String(row.id),
    eventCategory: 'lifecycle',
    eventName: 'auftraggeber_customer.revived',
    region,
    severity: 'info',
    ...writeForAll(
      () => `${currentTexts().auditAufCustomerRevived}: ${nameAuftraggeberCustomer(row)}`,
    ),
    metadata: { auftraggeberId: row.auftraggeberId, source },
  })
}
