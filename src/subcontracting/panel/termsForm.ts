import { numberOrZero } from '../../engine/values'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import {
  buildAssignmentPaymentModel,
  buildPaymentModelSnapshot,
  isPaymentModelComplete,
  normalizePaymentModel,
} from '../../records/subPayment/paymentModel'
import type { PaymentModel, SubCalcInput, SubPermissions } from '../../records/types/paymentModel'
import type { SubAssignment } from '../../records/types/subAssignment'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import type { AssignmentTermsForm } from '../assigning/assignmentOrder'

/** The open job, as far as terms depend on it. */
export type JobFigures = {
  input: SubCalcInput
  /** Code of the job's own currency, in which its subcontractor is paid too. */
  currency: string
  isParking: boolean
}

export type TermsForm = {
  model: PaymentModel
  /** For reports on parking damage that are added to a hail job. */
  parkModel: PaymentModel
  paymentTermsDays: number | undefined
  permissions: SubPermissions
}

const DEFAULT_TERMS_DAYS = 30

const START: PaymentModel = {
  type: 'percentage',
  percentageBase: 'net_after_discount',
  subGetsConsumables: true,
  subGetsVorbereitung: true,
}

const startPermissions = (
  { canEditRapport, canCreateRapports, noCustomerContact }: SubPermissions = {},
  usual: SubPermissions = {},
): SubPermissions => {
  const canCreate = canCreateRapports ?? usual.canCreateRapports ?? false
  return {
    canEditRapport: canCreate || (canEditRapport ?? usual.canEditRapport ?? false),
    canCreateRapports: canCreate,
    noCustomerContact: noCustomerContact ?? usual.noCustomerContact ?? false,
  }
}

/** What the address book says of the partner. `usualRate` counts for who has none of his own. */
export function startTerms(
  sub: SubcontractorRecord,
  isParking: boolean,
  usualRate: number | undefined,
): TermsForm {
  const model = (isParking && sub.parkPaymentModel) || sub.defaultPaymentModel
  return {
    // With whom nothing was agreed yet, the usual rate is proposed.
    model: {
      ...START,
      ...(usualRate && { type: 'aw_rate' }),
      ...model,
      awRate: model?.awRate || usualRate,
    },
    parkModel: normalizePaymentModel(sub.parkPaymentModel),
    paymentTermsDays: sub.defaultPaymentTermsDays || DEFAULT_TERMS_DAYS,
    permissions: startPermissions(sub.permissions),
  }
}

/** The terms of a delegation, to be changed. */
export function readTerms(
  { paymentModel, parkPaymentModel, paymentTermsDays, permissions }: SubAssignment,
  sub: SubcontractorRecord | undefined,
  isParking: boolean,
): TermsForm {
  return {
    model: { ...START, ...((isParking && parkPaymentModel) || paymentModel) },
    parkModel: normalizePaymentModel(parkPaymentModel ?? sub?.parkPaymentModel),
    paymentTermsDays: paymentTermsDays || DEFAULT_TERMS_DAYS,
    permissions: startPermissions(permissions, sub?.permissions),
  }
}

/** Of a job that nobody has recorded yet all is possible. */
export const hasWorkUnits = (input: SubCalcInput | undefined) =>
  !input || numberOrZero(input.totalAW) + numberOrZero(input.demontageAW) > 0

/** A rate for work units means nothing without any; it is back as soon as the job has some. */
export const effectiveModel = (
  model: PaymentModel,
  input: SubCalcInput | undefined,
): PaymentModel =>
  model.type === 'aw_rate' && !hasWorkUnits(input) ? { ...model, type: 'percentage' } : model

export function toTerms(
  { model, parkModel, paymentTermsDays, permissions }: TermsForm,
  { input, currency, isParking }: Omit<JobFigures, 'input'> & Partial<JobFigures>,
  sub: SubcontractorRecord | undefined,
): AssignmentTermsForm {
  const { type, ...figures } = effectiveModel(model, input)
  const paymentModel = buildAssignmentPaymentModel({ ...figures, paymentType: type }, currency)
  return {
    paymentModel,
    parkPaymentModel: isParking
      ? undefined
      : buildPaymentModelSnapshot(parkModel, currency, paymentModel),
    paymentTermsDays: paymentTermsDays ?? 0,
    ...(partnerHasApp(sub) && { permissions }),
  }
}

/** On a hail job both kinds of damage need a price. */
export const areTermsComplete = ({
  parkPaymentModel,
  paymentModel,
}: Pick<AssignmentTermsForm, 'parkPaymentModel' | 'paymentModel'>) =>
  isPaymentModelComplete(paymentModel) &&
  (!parkPaymentModel || isPaymentModelComplete(parkPaymentModel))
