import type { PartyId } from '../../records/types/stamp'
import { createTarget } from '../../state/createTarget'
import type { Appointment } from '../panel/AppointmentFields'
import type { TermsForm } from '../panel/termsForm'

/** As far as the form was filled in. */
export type DelegationEntries = {
  customerId?: PartyId
  subId?: PartyId
  terms?: TermsForm
  noCustomerContact?: boolean
  attachRapportKunde?: boolean
  attachRapportVersicherung?: boolean
  notes?: string
  appointment?: Appointment
}

/** With the entries of a mail that was left unsent. */
export const delegationTarget = createTarget<DelegationEntries>()

export const loadSubNewCustomerWizard = async () =>
  (await import('./SubNewCustomerWizard')).SubNewCustomerWizard
