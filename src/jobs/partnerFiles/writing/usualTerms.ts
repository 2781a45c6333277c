/*
 * Reduces a subcontractor's address book entry to the payment terms that a manifest can carry as
 * his usual ones, leaving out models that are not complete.
 */
import type { UsualTerms } from '../../../records/jobFiles/partnerManifest'
import { isPaymentModelComplete } from '../../../records/subPayment/paymentModel'
import type { PaymentModel } from '../../../records/types/paymentModel'
import type { SubcontractorRecord } from '../../../records/types/subcontractor'

export type ContactTerms = Pick<
  SubcontractorRecord,
  'defaultPaymentModel' | 'parkPaymentModel' | 'defaultPaymentTermsDays'
>

/**
 * An incomplete model is dropped whole, so the reader finds no terms rather than half of them.
 */
const pickComplete = (model: PaymentModel | undefined) =>
  model && isPaymentModelComplete(model) ? model : undefined

/** What the address book says, whatever was agreed for one job. Without any nothing is usual. */
export const describeUsualTerms = (sub: ContactTerms): UsualTerms => ({
  paymentModel: pickComplete(sub.defaultPaymentModel),
  parkPaymentModel: pickComplete(sub.parkPaymentModel),
  paymentTermsDays: sub.defaultPaymentTermsDays,
})
