/*
 * Lays out the vehicle, the customer, the appointment and the notes of a received job as labelled
 * rows. The values come from the job's own snapshot and payload and from the origin that was sent
 * with it. All rows are put together first, then the empty ones are dropped, and nothing is
 * rendered when neither a row nor a forwarding is left.
 */
import { formatDate } from '../../engine/format'
import { listAddressLines } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { useRegion } from '../../ui/region'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import type { ReceivedJob } from './describeReceivedJob'

/** Which car it is, whose, and who else has had the job. */
export function JobFacts({ received: { job, origin } }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { customerSnapshot: customer, estimatePayload } = job
  const { make, model, licensePlate } = estimatePayload?.vehicle ?? {}
  const address = resolveCustomerAddress(customer)
  const lines = listAddressLines(address, useRegion())
  // `||` lets an empty company fall through to the person's names, which `??` would not.
  const name = customer?.company || joinNameParts(customer?.firstName, customer?.surname)
  const { forwardedFrom, notes, appointmentDate, appointmentTime } = origin
  const facts = [
    [t.fahrzeug, joinSearchDetails([joinNameParts(make, model), licensePlate])],
    [t.subCustomer, joinSearchDetails([name, ...lines, address?.country])],
    [t.subAppointmentLabel, joinSearchDetails([formatDate(appointmentDate), appointmentTime])],
    [t.notiz, notes],
  ] as const
  // An empty text is falsy, so a row without a value loses its label too.
  const known = facts.filter(([, fact]) => fact)
  if (known.length === 0 && !forwardedFrom) return null
  // The company is put into the forwarding line through a function, so that a `$` in its name is
  // not read as a replacement pattern.
  return (
    <div>
      <dl className="grid grid-cols-[auto_1fr] gap-x-4 gap-y-1">
        {known.map(([label, fact]) => (
          <div key={label} className="contents">
            <dt className="text-ink-soft">{label}</dt>
            <dd className="whitespace-pre-line">{fact}</dd>
          </div>
        ))}
      </dl>
      {forwardedFrom && (
        <p>{t.subForwardedFromLine.replace('{sub}', () => forwardedFrom.subCompany ?? '')}</p>
      )}
    </div>
  )
}
