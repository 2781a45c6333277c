/*
 * Shows vehicle, period, price and terms of an agreement to whoever signs it. The texts come from
 * the same writers as the document's, so screen and paper can't drift apart in wording.
 */
import {
  fillRentalTerms,
  writeRentalPeriod,
  writeRentalPrice,
} from '../../documents/rental/rentalTexts'
import { useI18n } from '../../locales/LocaleProvider'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { useSettings } from '../../storage/stores/settings'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'

/**
 * Needs no id, so an agreement can be shown before it is stored.
 */
type Props = { rental: Omit<RentalAgreementRecord, 'id'> }

/** The contract as the paper will say it, for who signs it on the phone. */
export function RentalToSign({ rental }: Props) {
  const { t } = useI18n()
  const settings = useSettings()
  const { make, model, plate } = rental.vehicleSnapshot ?? {}
  // Without an end the period closes with the open-ended text instead.
  const { start, end } = writeRentalPeriod(rental, t)
  return (
    <div className="grid gap-3">
      <p className="text-lg font-semibold">
        {joinSearchDetails([joinNameParts(make, model), plate])}
      </p>
      <p>{[start, end ?? t.rentalOpenEnded].filter(Boolean).join(' – ')}</p>
      <p>{writeRentalPrice(rental, t, settings.region)}</p>
      <p className="whitespace-pre-line">{fillRentalTerms(rental, settings, t)}</p>
    </div>
  )
}
