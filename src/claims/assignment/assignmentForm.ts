import type { TextTable } from '../../locales/types'
import {
  findInsurerOfJob,
  isForInsurer,
  resolveInsurerAddress,
} from '../../records/contacts/insurerAddress'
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
 * With an insurer of the address book nothing has to be typed. The numbers are those of the job, where
 * they may have been corrected since, and one for another insurer begins anew with that of the job.
 */
export function startAssignment(
  job: EstimateRecord,
  existing: AbtretungRecord | undefined,
  insurers: readonly InsurerRecord[],
): AssignmentForm {
  const { vehicle = {}, documentDate = '' } = job.estimatePayload ?? {}
  const isForJob = isForInsurer(insurers, existing?.insuranceCompany, vehicle.insurance)
  const signed = isForJob ? existing : undefined
  const insurance = signed?.insuranceCompany || vehicle.insurance
  const { name, addressBlock } = resolveInsurerAddress(insurers, insurance, job)
  const email = findInsurerOfJob(insurers, insurance)?.email
  return {
    insuranceCompany: signed?.insuranceCompany || name,
    insuranceAddress: signed?.insuranceAddress || addressBlock,
    insuranceEmail: signed?.insuranceEmail || email || '',
    policyNumber: vehicle.policyNumber || signed?.policyNumber || '',
    claimNumber: vehicle.schadenNr || signed?.claimNumber || '',
    damageDate: existing?.damageDate ?? '',
    repairDate: existing?.repairDate || documentDate,
  }
}

type Context = {
  /** As it stood when the dialog was opened. */
  start: AssignmentForm
  insurers: readonly InsurerRecord[]
  region: string | undefined
}

/** Where his papers go, as long as nobody types it. */
function findPlaces(name: string, { start, insurers, region }: Context) {
  const isSame = isForInsurer(insurers, start.insuranceCompany, name)
  return {
    insuranceAddress:
      (isSame && start.insuranceAddress) ||
      resolveInsurerAddress(insurers, name, { region }).addressBlock,
    insuranceEmail:
      (isSame && start.insuranceEmail) || findInsurerOfJob(insurers, name)?.email || '',
  }
}

/** Address and e-mail follow the name while it is typed. One that was typed by hand stays. */
export function nameInsurer(form: AssignmentForm, name: string, context: Context): AssignmentForm {
  const before = findPlaces(form.insuranceCompany, context)
  const after = findPlaces(name, context)
  const follow = (place: keyof typeof after) =>
    !form[place] || form[place] === before[place] ? after[place] : form[place]
  return {
    ...form,
    insuranceCompany: name,
    insuranceAddress: follow('insuranceAddress'),
    insuranceEmail: follow('insuranceEmail'),
  }
}

/** Throws what is missing. */
export function readAssignment(form: AssignmentForm, t: TextTable): AssignmentForm {
  const trimmed = Object.fromEntries(
    Object.entries(form).map(([name, text]) => [name, text.trim()]),
  ) as AssignmentForm
  if (!trimmed.insuranceCompany) throw new Error(`${t.versicherungsgesellschaft}: ${t.required}`)
  return trimmed
}
