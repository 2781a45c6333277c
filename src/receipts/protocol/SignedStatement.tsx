/*
 * Shows the car, the customer and the sentence of acceptance that belongs to the signature. The
 * sentence follows the reservations in the handover, and its language is that of the surrounding
 * LocaleContext.
 */
import { getAcceptanceText } from '../../documents/protocol/protocolTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { customerDisplayName } from '../../records/contacts/customerNames'
import type { EstimateRecord } from '../../records/types/estimate'
import { useSettings } from '../../storage/stores/settings'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import type { Handover } from './handover'

type Props = {
  job: EstimateRecord
  handover: Handover
  /** The customer doesn't see what the workshop has entered. */
  isAlone: boolean
}

/** What the customer puts his name to. */
export function SignedStatement({ job, handover, isAlone }: Props) {
  const { t } = useI18n()
  // The selector gives a boolean, so other changes of the settings don't render the statement
  // again.
  const hasOwnSignature = useSettings((settings) => Boolean(settings.receiptOperatorSignature))
  const { vehicle = {}, privateCustomer } = job.estimatePayload ?? {}
  const { make, model, year, color, licensePlate } = vehicle
  // The customer stored with the job goes before the one in the payload; the plain name of the job
  // is the last resort before the dash.
  const customer = customerDisplayName(job.customerSnapshot ?? privateCustomer, false)
  // An empty plate also falls back to job.rego, because || passes over '' as well as undefined.
  const car = [joinNameParts(make, model), licensePlate || job.rego, year, color]
  return (
    <div>
      <p className="font-semibold">{joinSearchDetails(car) || '—'}</p>
      <p className="text-ink-soft">{customer || job.customerName || '—'}</p>
      {isAlone && (
        <p className="mt-3 whitespace-pre-line empty:hidden">{handover.remarks.trim()}</p>
      )}
      <p className="border-accent bg-quiet mt-3 border-l-4 px-3 py-2 text-lg">
        {getAcceptanceText(t, handover.acceptedWithReservations)}
      </p>
      {hasOwnSignature && (
        <p className="text-ink-soft mt-2 text-xs">{t.abnahmeOperatorSignatureNote}</p>
      )}
    </div>
  )
}
