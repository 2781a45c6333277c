/*
 * Fits the stored rows of insurers, subcontractors, principals and their customers to the kinds of
 * value that their record types declare. Small groups of field cleaners are spread into larger
 * ones, from place over row and company to partner, and each list gets one record cleaner out of
 * them. fitPartnerLists then looks up the cleaner by the name of the list and runs it on each row.
 */
import type {
  AuftraggeberCustomerRecord,
  AuftraggeberRecord,
  ReceivedDelegation,
} from '../types/auftraggeber'
import type { InsurerOffice, InsurerRecord } from '../types/insurer'
import type { MasterLists } from '../types/masterLists'
import type { RowTimes } from '../types/stamp'
import type { SentDelegation, SubcontractorRecord } from '../types/subcontractor'
import type { Cleaner } from './fieldCleaning'
import { paymentModel, senderTax, subPermissions } from './jobShape'
import { rateSnapshot } from './rateSnapshotShape'
import { anyRecord, each, flag, listOf, mapOf, number, partyId, record, text } from './shape'

/**
 * Shared by whole rows and by the offices of an insurer, so an address is read alike in both.
 */
const place = each(text, 'email phone street postalCode city state')

const row = {
  id: partyId,
  ...place,
  ...each(number, 'updatedAt archivedAt'),
  times: mapOf<RowTimes>(number),
}

const company = { ...row, ...each(text, 'companyName contactPerson notiz') }

const insurer = record<InsurerRecord>({
  ...company,
  website: text,
  formerNames: listOf(text),
  offices: listOf(record<InsurerOffice>({ ...place, ...each(text, 'id name') })),
  _seed: flag,
})

const partner = {
  ...company,
  ...each(text, 'salutation mobile country vatNumber bankName iban swift encryptionKey senderId'),
  isActive: flag,
  permissions: subPermissions,
}

/**
 * The entries of pendingDelegations are only held to being records; their fields are not looked at
 * here. A value such as 'none' in place of the list goes altogether.
 */
const subcontractor = record<SubcontractorRecord>({
  ...partner,
  ...each(text, 'firstExportAt keyDeliveredAt keyConfirmedAt assignedRapportPrefix'),
  ...each(number, 'defaultPaymentTermsDays assignedRapportCounter'),
  ...each(paymentModel, 'defaultPaymentModel parkPaymentModel'),
  hasZelvano: flag,
  senderTax,
  pendingDelegations: listOf(anyRecord<SentDelegation>()),
})

const principal = record<AuftraggeberRecord>({
  ...partner,
  ...each(
    text,
    'firstName lastName website ownerName logoDataUrl language region actualRapportPrefix',
    'permissionsAuthoritativeAt',
  ),
  ...each(number, 'logoMaxHeight lastPaymentTermsDays subRapportCounter'),
  ...each(paymentModel, 'lastPaymentModel lastParkPaymentModel'),
  languageSetManually: flag,
  rateSnapshot,
  pendingDelegations: listOf(anyRecord<ReceivedDelegation>()),
})

/**
 * The auftraggeberId takes the same cleaner as the id of the principal it points to. Were they
 * read differently, customer 5 could lose its link to principal 4.
 */
export const principalCustomer = record<AuftraggeberCustomerRecord>({
  ...row,
  auftraggeberId: partyId,
  ...each(text, 'customerType company firstName surname country'),
  ...each(number, 'discountPercent hourlyRate parkschadenAnsatz demontageAnsatz standardrabatt'),
  ...each(flag, 'attachRapportKunde attachRapportVersicherung'),
  subAttachOverride: record<NonNullable<AuftraggeberCustomerRecord['subAttachOverride']>>(
    each(flag, 'kunde versicherung'),
  ),
})

type PartnerLists = Omit<MasterLists, 'customers'>

/**
 * Keyed by every list name but customers, so a list added to MasterLists does not compile until it
 * has a shape here.
 */
const SHAPES: Readonly<Record<keyof PartnerLists, Cleaner>> = {
  insuranceCompanies: insurer,
  subcontractors: subcontractor,
  auftraggeber: principal,
  auftraggeberCustomers: principalCustomer,
}

/**
 * The lists of the address book beside the customers: one field of another kind would keep all
 * contacts from being shown. Changes their rows.
 */
export function fitPartnerLists(lists: Partial<PartnerLists>) {
  for (const name of Object.keys(SHAPES) as (keyof PartnerLists)[]) {
    // An absent list counts as empty. The result of the cleaner is not used, so this works only
    // with cleaners that change the row itself.
    for (const row of lists[name] ?? []) SHAPES[name](row)
  }
}
