/*
 * Draws the fields of one postal address, for delivery as well as billing. It holds no state: a
 * missing address shows as empty fields, and each edit goes to the owner at once.
 */
import { StateField } from '../../dialogs/StateField'
import { getCityLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import type { CustomerAddress } from '../../records/types/customer'
import { useRegion } from '../../ui/region'
import { TextField } from '../../ui/TextField'

type Props = {
  address: CustomerAddress | undefined
  /**
   * Receives the edited key alone, such as { postalCode: '7000' }. The owner must spread it over
   * the address it holds, or the rest would be lost.
   */
  onChange: (changes: CustomerAddress) => void
  /** Only companies have departments and the like. */
  hasExtra: boolean
}

/** Fields for a grid of three columns. */
export function AddressFields({ address = {}, onChange, hasExtra }: Props) {
  const { t } = useI18n()
  // Changes how the city field is labelled, not the key it is stored under.
  const region = useRegion()
  return (
    <>
      {hasExtra && (
        <TextField
          label={t.addressExtra}
          className="col-span-full"
          value={address.addressExtra}
          onChange={(addressExtra) => onChange({ addressExtra })}
        />
      )}
      <TextField
        label={t.street}
        className="col-span-full"
        value={address.street}
        onChange={(street) => onChange({ street })}
      />
      <TextField
        label={t.postalCode}
        value={address.postalCode}
        onChange={(postalCode) => onChange({ postalCode })}
      />
      <TextField
        label={getCityLabel(region, t.city)}
        className="sm:col-span-2"
        value={address.city}
        onChange={(city) => onChange({ city })}
      />
      <StateField value={address.state} onChange={(state) => onChange({ state })} />
    </>
  )
}
