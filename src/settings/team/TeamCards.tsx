/*
 * Renders the two team cards, one for technicians and one for the removal team. Both hand the name
 * of a settings list to a shared component, which shows the people, adds and removes them, and
 * calls back for the fields of each person. Those fields read and write rates that are kept apart
 * from the lists, under the normalized name. Edits to lists and rates go through the pure
 * functions of teamLists; simple values are set directly.
 */
import { Star, Trash2 } from 'lucide-react'
import type { ReactNode } from 'react'
import { getRegionCurrency } from '../../engine/regions/regions'
import {
  isCustomerPlaceholderName,
  normalizeTechnicianName,
} from '../../engine/technicians/technicians'
import { useI18n } from '../../locales/LocaleProvider'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { Badge } from '../../ui/Badge'
import { IconButton } from '../../ui/IconButton'
import { NumberField } from '../../ui/NumberField'
import { Switch } from '../../ui/Switch'
import { AddRow } from '../fields/AddRow'
import { setSettings } from '../fields/SettingFields'
import { addPerson, type RateField, removePerson, setRate, type TeamField } from './teamLists'

export function TechniciansCard() {
  const { t } = useI18n()
  // Only a stored false switches it off; a missing value counts as on.
  const printsShares = useSettings((settings) => settings.printTechSplitOnRapport !== false)
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">
        {t.technikerlisteHint}. {t.technikerPayoutPctHint}
      </p>
      <People field="technicians">
        {(name) => <PercentField field="technicianPayoutPercent" name={name} />}
      </People>
      <Switch
        label={t.settingsPrintTechSplitLabel}
        hint={t.settingsPrintTechSplitHint}
        checked={printsShares}
        onChange={(printTechSplitOnRapport) => setSettings({ printTechSplitOnRapport })}
      />
    </div>
  )
}

/**
 * The placeholder for the customer may stand in this list and can be the default, but it gets no
 * rate fields. The default is compared with the name exactly as stored, so the badge appears just
 * for that spelling.
 */
export function RemovalTeamCard() {
  const { t } = useI18n()
  const currency = useSettings((settings) => getRegionCurrency(settings.region).code)
  const standard = useSettings((settings) => settings.defaultDemontageTechniker)
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">
        {t.demontageTechnikerlisteHint}. {t.demontageAnsatzHint}
      </p>
      <People field="demontageTechnicians">
        {(name) => (
          <>
            {!isCustomerPlaceholderName(name) && (
              <>
                <PersonField
                  field="demontageHourlyRate"
                  name={name}
                  label={t.demontageAnsatzLabel}
                  title={t.demontageAnsatzTooltip}
                  placeholder="120"
                  unit={`${currency}/${t.perHour}`}
                  className="w-32"
                />
                <PercentField field="demontagePayoutPercent" name={name} />
              </>
            )}
            {name === standard ? (
              <Badge>{t.defaultDemontageTechnikerLabel}</Badge>
            ) : (
              <IconButton
                icon={Star}
                label={t.markAsDefault}
                onClick={() => setSettings({ defaultDemontageTechniker: name })}
              />
            )}
          </>
        )}
      </People>
      <p className="text-ink-soft text-xs">{t.defaultDemontageTechnikerHint}</p>
    </div>
  )
}

/**
 * The children are a function that gets the stored name, not the translated one, as rates and the
 * default are saved under it.
 */
type PeopleProps = { field: TeamField; children: (name: string) => ReactNode }

function People({ field, children }: PeopleProps) {
  const { t } = useI18n()
  // The fallback for a missing list stands outside the selector, which so returns just what is
  // stored.
  const names = useSettings((settings) => settings[field]) ?? []
  // Translates the placeholder for display alone; the stored list stays the same in every
  // language.
  const nameOnScreen = (name: string) => (isCustomerPlaceholderName(name) ? t.kunde : name)
  // The normalized name can serve as key because addPerson refuses a second spelling of the same
  // person. Removal goes by position, so the index has to be that of the stored list: filtering or
  // sorting here would remove somebody else.
  return (
    <>
      {names.length === 0 && <p className="text-ink-soft">{t.noTechnicians}</p>}
      <ul className="divide-rule divide-y">
        {names.map((name, index) => (
          <li
            key={normalizeTechnicianName(name)}
            className="flex flex-wrap items-center gap-2 py-1.5"
          >
            <span className="min-w-24 flex-1 truncate">{nameOnScreen(name)}</span>
            {children(name)}
            <IconButton
              icon={Trash2}
              label={`${t.removeTechniker}: ${nameOnScreen(name)}`}
              onClick={() => editSettings((now) => removePerson(now, field, index))}
            />
          </li>
        ))}
      </ul>
      <AddRow
        addsWhenLeft
        placeholder={t.technikerNamePlaceholder}
        buttonLabel={t.addTechniker}
        onAdd={(name) => editSettings((now) => addPerson(now, field, name))}
      />
    </>
  )
}

/**
 * Without a max there is no upper limit, as with the hourly rate; the percentages set 100.
 */
type PersonFieldProps = {
  field: RateField
  name: string
  label: string
  title: string
  placeholder: string
  unit: string
  max?: number
  className: string
}

/**
 * Everything besides field, name and label is passed on to the number field as it is. The label
 * goes into the aria-label together with the name, so that the same field of two people can be
 * told apart.
 */
function PersonField({ field, name, label, ...input }: PersonFieldProps) {
  // Undefined when the person has no rate, and the field then has no value. In the other
  // direction, an undefined value from the field makes setRate drop the entry.
  const rate = useSettings((settings) => settings[field]?.[normalizeTechnicianName(name)])
  return (
    <NumberField
      {...input}
      aria-label={`${label}: ${name}`}
      min={0}
      beyondMax="cut"
      value={rate}
      onChange={(next) => editSettings((now) => setRate(now, field, name, next))}
    />
  )
}

function PercentField({ field, name }: { field: RateField; name: string }) {
  const { t } = useI18n()
  return (
    <PersonField
      field={field}
      name={name}
      label={t.technikerPayoutPctLabel}
      title={t.technikerPayoutPctTooltip}
      placeholder="100"
      unit="%"
      max={100}
      className="w-24"
    />
  )
}
