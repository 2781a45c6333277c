/*
 * Writes two kinds of file for a subcontractor that hold a manifest but no job record: a customer
 * whose damage he is to record, and new terms. Both begin with describeTerms, which leaves the job
 * empty, and then fill in the document type and the customer name. The customer is cut to a fixed
 * list of fields before anything is made of him.
 */
import { customerDisplayName } from '../../../records/contacts/customerNames'
import { sanitizeFilename } from '../../../records/jobFiles/fileNames'
import type { DelegationCustomer, PartnerManifest } from '../../../records/jobFiles/partnerManifest'
import { toPermissions } from '../../../records/jobFiles/principalPatch'
import type { AssignmentTerms } from '../../../records/types/partnerWork'
import type { SubPermissions } from '../../../records/types/paymentModel'
import type { SubcontractorRecord } from '../../../records/types/subcontractor'
import { useSettings } from '../../../storage/stores/settings'
import { pickFields } from '../../../utils/pickFields'
import { buildManifestSender, describeTaxes } from './manifestSender'
import { type FileKey, writePartnerFile } from './partnerFile'
import { type ContactTerms, describeUsualTerms } from './usualTerms'

/**
 * The agreed amount is left out because there is no job yet that a sum could be agreed for;
 * describeTerms writes 0.
 */
type Terms = FileKey &
  Omit<AssignmentTerms, 'agreedAmount'> & {
    permissions: SubPermissions
    subRecord: ContactTerms & Pick<SubcontractorRecord, 'assignedRapportPrefix'>
  }

type Delegation = Terms & {
  delegationId: string
  customer: DelegationCustomer
  notes?: string
  appointmentDate?: string
  appointmentTime?: string
}

/** What he needs to write the report. The rest of the address book stays here. */
const CUSTOMER_FIELDS = [
  'customerType',
  'company',
  'firstName',
  'surname',
  'email',
  'phone',
  'street',
  'postalCode',
  'city',
  'state',
  'country',
  'discountPercent',
  'hourlyRate',
  'parkschadenAnsatz',
  'demontageAnsatz',
  'standardrabatt',
  'attachRapportKunde',
  'attachRapportVersicherung',
] as const satisfies readonly (keyof DelegationCustomer)[]

/**
 * Both manifests have isDelegation set, also the one for new terms. That one can be told apart by
 * isTermsUpdate and its document type.
 */
function describeTerms({ permissions, subRecord, ...terms }: Terms): PartnerManifest {
  // A whole Delegation may come in here, so the rest also holds the customer, the notes and the
  // key. Only these four fields are read from it; spreading it into the manifest would send the
  // full customer and the key along.
  const { paymentModel, parkPaymentModel, currency, paymentTermsDays } = terms
  const settings = useSettings.getState()
  const exportedAt = new Date().toISOString()
  return {
    formatVersion: 2,
    exportedAt,
    isDelegation: true,
    sender: buildManifestSender(settings, exportedAt, true),
    assignment: {
      paymentModel,
      parkPaymentModel,
      agreedAmount: 0,
      currency,
      paymentTermsDays,
      permissions: toPermissions(permissions),
      assignedRapportPrefix: subRecord.assignedRapportPrefix,
    },
    job: { reportNumber: '', vehicle: {} },
    senderTax: describeTaxes(settings),
  }
}

/** A customer whose damage the subcontractor records on the spot. */
export function exportSubDelegation(delegation: Delegation) {
  const { delegationId, customer } = delegation
  // The name below is made from this cut copy too, so it can't show a field that isn't sent.
  const delegationCustomer = pickFields(customer, CUSTOMER_FIELDS)
  const { notes, appointmentDate, appointmentTime } = delegation
  // The assignment and the job are taken out because both are built anew below, with the fields
  // from here added to theirs.
  const { assignment, job, ...manifest } = describeTerms(delegation)
  const customerName = customerDisplayName(delegationCustomer)
  // A customer without a usable name gives 'Kunde' in the file name, while customerName in the
  // manifest keeps the name as it was before sanitizing.
  return writePartnerFile(
    ['Delegation', sanitizeFilename(customerName) || 'Kunde'],
    {
      manifest: {
        ...manifest,
        delegationId,
        delegationCustomer,
        assignment: {
          ...assignment,
          ...{ notes, appointmentDate, appointmentTime },
          usualTerms: describeUsualTerms(delegation.subRecord),
        },
        job: { ...job, documentType: 'delegation', customerName },
      },
    },
    delegation,
  )
}

/** New terms for all jobs to come. */
export function exportSubTermsUpdate(terms: Terms) {
  // Only the job is replaced here. The assignment stays in the rest and goes out as describeTerms
  // made it.
  const { job, ...manifest } = describeTerms(terms)
  // A missing company is read as '', and the fixed name also steps in when sanitizing leaves
  // nothing.
  return writePartnerFile(
    ['Konditionen', sanitizeFilename(manifest.sender.company ?? '') || 'Zelvano'],
    {
      manifest: {
        ...manifest,
        isTermsUpdate: true,
        job: { ...job, documentType: 'terms_update', customerName: '' },
      },
    },
    terms,
  )
}
