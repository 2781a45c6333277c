/*
 * Stores the share agreed for a received job, as a percentage or as a fixed amount, together with
 * an audit entry. Both functions hand storeOwnTerms two callbacks: the first builds the changed
 * job, the second describes the change. The second reads the terms as they were before, so that
 * the entry can hold the old value beside the new one.
 */
import { numberOrZero } from '../../engine/values'
import {
  getModelSlot,
  withAgreedAmount,
  withAgreedPercentage,
} from '../../jobs/pricing/agreedShare'
import { storeOwnTerms } from '../../jobs/storeOwnTerms'
import { roundMoney } from '../../records/subPayment/subAmount'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import { currentTexts } from '../../storage/stores/currentTexts'

export const storeAgreedShare = (id: string, percentage: number) =>
  storeOwnTerms(
    id,
    (job) => withAgreedPercentage(job, percentage),
    (before) => {
      const { subJobOrigin: origin, reportNumber } = before
      const auftraggeber = origin?.senderCompany ?? ''
      // The key under which the terms keep the model for this kind of job: flat parking work has
      // its percentage under parkPaymentModel, hail under paymentModel.
      const slot = getModelSlot(before)
      const { auditSubAgreedPercentSet: label } = currentTexts()
      return {
        eventCategory: 'lifecycle',
        eventName: 'sub_job.agreed_percent_set',
        severity: 'audit',
        summary: `${label}: ${percentage} % (${auftraggeber})`,
        metadata: {
          ...{ percentage, slot, auftraggeber, reportNumber },
          previousModel: origin?.assignmentTerms?.[slot] ?? null,
          currency: getTermsCurrency(origin),
        },
      }
    },
  )

/** Rounded as the money that it is. */
export const storeAgreedAmount = (id: string, typed: number) =>
  storeOwnTerms(
    id,
    (job) => withAgreedAmount(job, typed),
    ({ subJobOrigin: before }) => {
      const auftraggeber = before?.senderCompany ?? ''
      const currency = getTermsCurrency(before)
      // withAgreedAmount gets the number as typed, so it is rounded here once more for the summary
      // and the metadata.
      const amount = roundMoney(typed, currency)
      const { auditSubAgreedAmountSet: label } = currentTexts()
      return {
        eventCategory: 'lifecycle',
        eventName: 'sub_job.agreed_amount_set',
        severity: 'audit',
        summary: `${label}: ${amount.toFixed(2)} ${currency} (${auftraggeber})`,
        metadata: {
          previousAmount: numberOrZero(before?.assignmentTerms?.agreedAmount),
          ...{ amount, currency, auftraggeber },
        },
      }
    },
  )
