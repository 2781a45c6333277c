/*
 * Draws the form for the name, address and contact data of the business. Text fields are tied to
 * the settings by their field name and the selects write through setSettings, so the card holds no
 * draft and has no save button. The region shapes the form: it decides the label of the city, the
 * examples in the contact fields, whether a state is asked for and which country is shown at
 * first.
 */
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import { countryCodeOrEmpty, getCountryRecordLabel } from '../../engine/regions/countries'
import { COUNTRIES } from '../../engine/regions/countryTable'
import { AU_STATES, getDefaultCountry } from '../../engine/regions/regions'
import { getCityLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'

import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { Select } from '../../ui/Select'
import { SettingText, setSettings } from '../fields/SettingFields'

export function CompanyCard() {
  const { t } = useI18n()
  // An empty region counts as Switzerland too, which ?? would let through.
  const region = useSettings((settings) => settings.region || 'CH')
  // Read in every region although only Australia shows it, since a hook must not depend on a
  // condition.
  const state = useSettings((settings) => settings.state)
  // These are only examples for empty fields and aren't written to the settings here.
  const contact = getContactPlaceholders(region)
  return (
    <div className="space-y-4">
      <Group title={t.persoenlicheAngaben}>
        <SettingText label={t.company} field="company" className="col-span-full" />
        <SettingText label={t.firstName} field="firstName" />
        <SettingText label={t.surname} field="surname" />
        <SettingText label={t.inhaber} field="inhaber" placeholder={t.inhaberPlaceholder} />
      </Group>
      <Group title={t.address}>
        <SettingText label={t.street} field="street" className="col-span-full" />
        <SettingText label={t.postalCode} field="postalCode" />
        <SettingText label={getCityLabel(region, t.city)} field="city" />
        {region === 'AU' && (
          <Select
            label={t.stateLabel}
            value={state}
            placeholder={t.selectState}
            options={AU_STATES.map((value) => ({ value, label: value }))}
            onChange={(next) => setSettings({ state: next })}
          />
        )}
        <CountrySelect region={region} />
      </Group>
      <Group title={t.kontakt} isLong>
        <SettingText label={t.phone} field="phone" type="tel" placeholder={contact.phone} />
        <SettingText label={t.email} field="email" inputMode="email" placeholder={contact.email} />
        <SettingText
          label={t.website}
          field="website"
          inputMode="url"
          placeholder={contact.website}
        />
      </Group>
    </div>
  )
}

type GroupProps = { title: string; isLong?: boolean; children: React.ReactNode }

function Group({ title, isLong = false, children }: GroupProps) {
  return (
    <section>
      <h3 className="mb-2 font-medium">{title}</h3>
      <Fields isLong={isLong}>{children}</Fields>
    </section>
  )
}

/** A country that an older version took as free text stays until another one is chosen. */
function CountrySelect({ region }: { region: string }) {
  // The locale is for the names of the countries; what gets stored is the code.
  const { t, locale } = useI18n()
  // The default country is shown but not stored, so it keeps following the region until somebody
  // chooses one. For a text without a code countryCodeOrEmpty gives an empty string, and the text
  // itself then becomes the value of the select.
  const country = useSettings((settings) => settings.country) || getDefaultCountry(region)
  return (
    <Select
      label={t.country}
      value={countryCodeOrEmpty(country) || country}
      options={COUNTRIES.map((row) => ({
        value: row.code,
        label: getCountryRecordLabel(row, locale),
      }))}
      onChange={(next) => setSettings({ country: next })}
    />
  )
}
