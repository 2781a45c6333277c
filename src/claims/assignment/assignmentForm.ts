import type { TextTable } from '../../locales/types'
import { findInsurerOfJob, resolveInsurerAddress } from '../../records/contacts/insurerAddress'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InsurerRecord } from '../../records/types/insurer'

type Field =
  | 'insuranceCompany'
  | 'insuranceAddress'
  | 'insuranceEmail'
  | 'policyNumber'
  | 'claimNumber'
  | 'damageDate'
  | 'repairDate'

/** What the workshop enters; the customer signs the rest as it stands. */
export type AssignmentForm = { [Name in Field]: string }

/**
 * With an insurer of the address book nothing has to be typed. What an assignment doesn't say yet, such
 * as a claim number that came later, is taken from the job.
 */
export function startAssignment(
  job: EstimateRecord,
  existing: AbtretungRecord | undefined,
  insurers: readonly InsurerRecord[],
): AssignmentForm {
  const { vehicle = {}, documentDate = '' } = job.estimatePayload ?? {}
  const insurance = existing?.insuranceCompany || vehicle.insurance
  const { name, addressBlock } = resolveInsurerAddress(insurers, insurance, job)
  const known: AssignmentForm = {
    insuranceCompany: name,
    insuranceAddress: addressBlock,
    insuranceEmail: findInsurerOfJob(insurers, insurance)?.email ?? '',
    policyNumber: vehicle.policyNumber ?? '',
    claimNumber: vehicle.schadenNr ?? '',
    damageDate: '',
    repairDate: documentDate,
  }
  if (!existing) return known
  const names = Object.keys(known) as Field[]
  return Object.fromEntries(
    names.map((name) => [name, existing[name] || known[name]]),
  ) as AssignmentForm
}

/** Throws what is missing. */
export function readAssignment(form: AssignmentForm, t: TextTable): AssignmentForm {
  const trimmed = Object.fromEntries(
    Object.entries(form).map(([name, text]) => [name, text.trim()]),
  ) as AssignmentForm
  if (!trimmed.insuranceCompany) throw new Error(`${t.versicherungsgesellschaft}: ${t.required}`)
  return trimmed
}
