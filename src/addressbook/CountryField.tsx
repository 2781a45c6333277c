/*
 * Offers the countries as a select, with labels in the user's language and the country code as
 * value. A missing value becomes '' and shows the placeholder; choosing the placeholder hands ''
 * to onChange.
 */
import { getCountryRecordLabel } from '../engine/regions/countries'
import { COUNTRIES } from '../engine/regions/countryTable'
import { useI18n } from '../locales/LocaleProvider'
import { Select } from '../ui/Select'

type Props = {
  value: string | undefined
  onChange: (code: string) => void
  className?: string
}

export function CountryField({ value = '', ...select }: Props) {
  const { t, locale } = useI18n()
  return (
    <Select
      {...select}
      label={t.country}
      value={value}
      options={[
        { value: '', label: t.countrySelectPlaceholder },
        ...COUNTRIES.map((country) => ({
          value: country.code,
          label: getCountryRecordLabel(country, locale),
        })),
      ]}
    />
  )
}
