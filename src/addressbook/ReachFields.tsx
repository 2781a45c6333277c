/*
 * Draws the address, phone and mail fields of a company without keeping any state. Values come in
 * through reach, and each field reports its own change at once.
 */
import { StateField } from '../dialogs/StateField'
import { getContactPlaceholders } from '../engine/regions/contactPlaceholders'
import { getCityLabel } from '../engine/regions/regionTexts'
import { useI18n } from '../locales/LocaleProvider'
import { useRegion } from '../ui/region'
import { TextField } from '../ui/TextField'

type Reach = {
  street?: string
  postalCode?: string
  city?: string
  state?: string
  phone?: string
  email?: string
}

/**
 * The changes hold just the key that was edited, such as { city: 'Chur' }, so the owner has to
 * merge them into its record; storing them as they come would drop the other fields.
 */
type Props = { reach: Reach; onChange: (changes: Reach) => void }

/** Where a company is and how it is reached; for a grid of three columns. */
export function ReachFields({ reach, onChange }: Props) {
  const { t } = useI18n()
  // The region decides the label of the city field and the example shown in the phone field; the
  // stored keys are the same everywhere.
  const region = useRegion()
  return (
    <>
      <TextField
        label={t.street}
        className="col-span-full"
        value={reach.street}
        onChange={(street) => onChange({ street })}
      />
      <TextField
        label={t.postalCode}
        value={reach.postalCode}
        onChange={(postalCode) => onChange({ postalCode })}
      />
      <TextField
        label={getCityLabel(region, t.city)}
        className="sm:col-span-2"
        value={reach.city}
        onChange={(city) => onChange({ city })}
      />
      <StateField value={reach.state} onChange={(state) => onChange({ state })} />
      <TextField
        label={t.phone}
        type="tel"
        placeholder={getContactPlaceholders(region).phone}
        className="col-span-full"
        value={reach.phone}
        onChange={(phone) => onChange({ phone })}
      />
      <TextField
        {...MAIL_FIELD}
        label={t.email}
        className="col-span-full"
        value={reach.email}
        onChange={(email) => onChange({ email })}
      />
    </>
  )
}

/** A field of the type "email" would turn "info@garage-müller.ch" into another spelling. */
export const MAIL_FIELD = { inputMode: 'email', autoCapitalize: 'none' } as const
