/*
 * Turns a data set into everything that storeBusiness writes: settings, contact lists, table rows
 * and the head of the log chain. The order matters: dates are shifted first, then the settings are
 * fitted, and these in turn are the context for new prices. Only then are the rows stamped with
 * this device and the log chained.
 */
import type { DemoDataSet } from '../../data-sets/demoDataSet'
import { shiftDemoDatesToToday } from '../../data-sets/shiftDates'
import type { RegionCode } from '../../engine/types'
import type { TextTable } from '../../locales/types'
import { generateEncryptionKey } from '../../records/contacts/partnerKey'
import type { AuditEvent } from '../../records/types/audit'
import type { MasterLists } from '../../records/types/masterLists'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { isInChain, nameLine } from '../../storage/audit/auditChain'
import type { ChainHead } from '../../storage/audit/chainHead'
import { generateUUID } from '../../utils/uuid'
import { fitSettings } from './fitSettings'
import { repriceForRegion } from './repriceForRegion'

/** Each event names the one before, of which the time is a part, as if this device had written them. */
function chainAnew(events: readonly AuditEvent[]) {
  // The chain starts at the first event that belongs to it; without one, the head takes the
  // present time and a count of 0.
  const [first] = events.filter(isInChain)
  const { timestamp = new Date().toISOString() } = first ?? {}
  const head: ChainHead = { prevLineHash: '', count: 0, since: timestamp, oldest: timestamp }
  const chained = events.map((event) => {
    // Events outside the chain pass unchanged and uncounted. For A, B, C with only B outside, A
    // gets empty links, C names A, and the count ends at 2.
    if (!isInChain(event)) return event
    const { prevHash, prevLineHash } = head
    const line = { ...event, prevHash: prevHash ?? '', prevLineHash }
    // The head moves on only after the line has its links, so the next event names this finished
    // line. The events must therefore be in their final order and form.
    Object.assign(head, nameLine(line), { count: head.count + 1 })
    return line
  })
  return { chained, head }
}

/** A key that stands in a set protects nothing. */
const withOwnKeys = (partner: SubcontractorRecord): SubcontractorRecord =>
  partner.hasZelvano
    ? { ...partner, senderId: generateUUID(), encryptionKey: generateEncryptionKey() }
    : partner

/**
 * What the prepared business takes from its surroundings; without a value for now, the shift falls
 * back on its own default.
 */
type Place = {
  region: RegionCode
  /** What the user reads. */
  language: string | undefined
  t: TextTable
  deviceId: string
  now?: Date
}

/** The demo business as this device would have stored it by today. */
export function prepareBusiness(
  played: DemoDataSet,
  { region, language, t, deviceId, now }: Place,
) {
  // Changes the set itself, as no result is taken. It has to precede chaining, or the links would
  // name lines with other times.
  shiftDemoDatesToToday(played, now)
  const settings = fitSettings(played.settings, region, { language, customerWord: t.kunde })
  const { customers } = played
  // A set played in the requested region keeps its prices; one borrowed from elsewhere is priced
  // with the fitted settings.
  const set =
    played.settings.region === region
      ? played
      : repriceForRegion(played, { customers, userSettings: settings, t })
  const lists: MasterLists = {
    customers,
    insuranceCompanies: set.insuranceCompanies,
    subcontractors: set.subcontractors.map(withOwnKeys),
    auftraggeber: set.auftraggeber,
    auftraggeberCustomers: [],
  }
  // Stamps copies of the rows as last edited here, which is also how isWorkedOnSince recognises
  // this device's own work.
  const ofThisDevice = <Row extends object>(rows: readonly Row[]) =>
    rows.map((row) => ({ ...row, lastEditedByDeviceId: deviceId }))
  const log = chainAnew(set.activityLogs)
  // The keys of rows are the table names, used as such for storing and for counting progress. Only
  // invoices that already had an issuing device get this one, so drafts stay unissued.
  return {
    settings,
    lists,
    chainHead: log.head,
    rows: {
      estimates: ofThisDevice(set.estimates),
      invoices: ofThisDevice(
        set.invoices.map((invoice) =>
          invoice.issuedByDeviceId ? { ...invoice, issuedByDeviceId: deviceId } : invoice,
        ),
      ),
      receipts: ofThisDevice(set.receipts),
      assignments: ofThisDevice(set.assignments),
      insurance_workflows: ofThisDevice(set.insuranceWorkflows),
      sub_assignments: ofThisDevice(set.subAssignments),
      sub_billing_statements: ofThisDevice(set.subBillingStatements),
      photos: set.photos,
      activity_logs: log.chained,
      document_versions: set.documentVersions,
      email_logs: set.emailLogs,
      document_links: set.documentLinks,
    },
  }
}

export type PreparedBusiness = ReturnType<typeof prepareBusiness>
