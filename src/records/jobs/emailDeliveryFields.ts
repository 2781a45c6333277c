import { each } from '../sanitizing/shape'
import type { Delivery } from '../types/estimate'

const DELIVERY: { readonly [Name in keyof Required<Delivery>]: boolean } = each(
  true,
  'emailSentAt emailSentTo emailSendCount customerNotifiedAt customerNotifiedTo',
  'completionReportSentAt completionReportSentTo completionSentFinal completionChangeNote',
  'importPayloadHash',
)

/** What a job remembers of its sendings. */
export const EMAIL_DELIVERY_FIELDS = Object.keys(DELIVERY) as (keyof Delivery)[]

export function pickEmailDeliveryFields(record: Delivery | null | undefined): Delivery {
  const set = EMAIL_DELIVERY_FIELDS.filter((name) => record?.[name] != null)
  return Object.fromEntries(set.map((name) => [name, record?.[name]]))
}

/** To be laid over the copy of a job that was never sent. */
export function clearEmailDeliveryFields(): Delivery {
  return Object.fromEntries(EMAIL_DELIVERY_FIELDS.map((name) => [name, undefined]))
}
