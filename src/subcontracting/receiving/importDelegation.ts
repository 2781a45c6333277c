/*
 * Takes in two kinds of files from a principal that bring no report: a customer handed over, and
 * new terms. Both first let recognisePrincipal find or store the sender, then write to the history
 * and show a toast. A delegation also stores the customer, waits in the pendingDelegations of the
 * principal and leads the user to where it is shown. New terms leave the delegations that already
 * wait untouched.
 */
import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { findPrincipal } from '../../jobs/subWork/principalSeries'
import { logHistory } from '../../jobs/writeChange'
import { isTabOffered } from '../../lists/documentTabs'
import { navigateToDocument } from '../../lists/switchDocumentTab'
import { personFullName } from '../../records/contacts/personFullName'
import type { PartnerManifest } from '../../records/jobFiles/partnerManifest'
import type { ReceivedDelegation } from '../../records/types/auftraggeber'
import type { PartyId } from '../../records/types/stamp'
import { showView } from '../../state/navigation'
import {
  patchAuftraggeberRecord,
  readStoredAuftraggeber,
} from '../../storage/contacts/partnerRecords'
import { upsertAuftraggeberCustomer } from '../../storage/contacts/upsertAuftraggeberCustomer'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'
import { recognisePrincipal } from './recognisePrincipal'

/**
 * The first name that is not empty wins: company, then person, then the customer name of the job.
 * A company of blanks only is trimmed to nothing and so gives way to the person.
 */
function nameCustomer({ delegationCustomer: customer = {}, job }: PartnerManifest) {
  return customer.company?.trim() || personFullName(customer) || job.customerName || ''
}

/** It stands on the start screen until a report was begun from it. The same file again adds nothing. */
function keepDelegation(principalId: PartyId, manifest: PartnerManifest) {
  const { delegationId, assignment = {} } = manifest
  const { pendingDelegations: known = [] } = findPrincipal(principalId) ?? {}
  // Without an id a repeat could not be told from a new delegation, so such a one is not kept.
  // With id d already in the list, a second file with d ends here.
  if (!delegationId || known.some((one) => one.delegationId === delegationId)) return
  const { notes, appointmentDate, appointmentTime, paymentTermsDays } = assignment
  const received = patchFields<ReceivedDelegation>(
    { delegationId, customerName: nameCustomer(manifest), receivedAt: new Date().toISOString() },
    {
      ...{ notes, appointmentDate, appointmentTime, paymentTermsDays },
      paymentModel: assignment.paymentModel,
      parkPaymentModel: assignment.parkPaymentModel,
    },
  )
  // The list is written as a whole, so the known ones must be carried along or they would be lost.
  patchAuftraggeberRecord(readStoredAuftraggeber(), principalId, {
    pendingDelegations: [...known, received],
  })
}

/** A principal hands over a customer; the report is written here. */
export async function importDelegation({ manifest }: PartnerFile) {
  // This must come first, since customer and delegation are both stored under the id of the
  // principal.
  const { id } = await recognisePrincipal(manifest)
  // The fallback id serves only the history and the navigation; keepDelegation reads the manifest
  // itself and still sees that there is none.
  const { delegationCustomer, delegationId = 'delegation', sender } = manifest
  if (delegationCustomer) upsertAuftraggeberCustomer(id, delegationCustomer, 'delegation')
  keepDelegation(id, manifest)
  const t = currentTexts()
  const { company = '' } = sender
  const customerName = nameCustomer(manifest)
  // A repeated file is logged again, though it adds no second delegation.
  logHistory({ entityType: 'sub_assignment' }, delegationId, (texts) => ({
    eventName: 'sub_delegation.received',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${texts.subDelegationReceivedAudit}: ${company} — ${customerName}`,
    metadata: { delegationId, senderCompany: company, customerName },
  }))
  // A business that shares no other work has it on its start screen.
  if (isTabOffered(DOCUMENT_TYPES.SUB_WORK, useSettings.getState())) {
    navigateToDocument(delegationId, DOCUMENT_TYPES.SUB_WORK)
  } else showView('dashboard')
  const text = fillPlaceholders(t.subDelegationReceivedToast, { company })
  showToast({ text, tone: 'success' })
}

/** New terms and permissions of a principal. Reports that are here keep what was agreed for them. */
export async function importTerms({ manifest }: PartnerFile) {
  // The terms reach the principal through this call; what follows only reports them. Its result is
  // not needed here.
  await recognisePrincipal(manifest)
  const t = currentTexts()
  const { sender, assignment = {}, delegationId = 'terms_update' } = manifest
  const { company = '' } = sender
  const { paymentModel, parkPaymentModel, paymentTermsDays } = assignment
  logHistory({ entityType: 'sub_assignment' }, delegationId, (texts) => ({
    eventName: 'sub_delegation.terms_updated',
    eventCategory: 'lifecycle',
    severity: 'info',
    summary: `${texts.subTermsUpdateReceivedAudit}: ${company}`,
    metadata: { senderCompany: company, paymentModel, parkPaymentModel, paymentTermsDays },
  }))
  const text = fillPlaceholders(t.subTermsUpdateReceivedToast, { company })
  showToast({ text, tone: 'success' })
}
