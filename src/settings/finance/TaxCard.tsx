/*
 * Collects whether the business charges VAT, at which rate, and the registration numbers of its
 * region. The region's configuration decides which numbers can appear, and `NUMBER_FIELDS` maps
 * each of them to the setting that keeps it. Changes go straight to the settings store, and a
 * button under the rate leads to the jobs that carry another one.
 */
import { isForeignCustomer } from '../../engine/regions/countries'
import {
  getRegionConfig,
  getVatRatePercent,
  type RegistrationField,
} from '../../engine/regions/regions'
import { getVatLabel, nameVat } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { NumberField } from '../../ui/NumberField'
import { Select } from '../../ui/Select'
import { showToast } from '../../ui/toasts'
import { useWriteNumber } from '../../ui/useWriteNumber'
import { SettingText, setSettings } from '../fields/SettingFields'

/** Where each registration number of a region is kept. */
const NUMBER_FIELDS = {
  mwstNr: 'vatNumber',
  ustIdNr: 'vatNumber',
  partitaIva: 'vatNumber',
  uid: 'uidNumber',
  steuernummer: 'steuernummer',
  abn: 'abnNumber',
  acn: 'acnNumber',
  companyRegister: 'companyRegisterNumber',
} as const

export function TaxCard() {
  const { t } = useI18n()
  const write = useWriteNumber()
  const settings = useSettings()
  const region = settings.region || 'CH'
  // Only an explicit `false` means no; where nothing was answered yet, the business counts as
  // liable.
  const isLiable = settings.mwstPflichtig !== false
  const numbers = getRegionConfig(region)?.businessRegistration ?? []
  const taxLabel = getVatLabel(t, region)
  // Stands in the hint and is stored when the rate field is left empty or at 0. Emptying the field
  // stores 0 until then.
  const usualRate = getVatRatePercent(region)
  const lacksNumber =
    isLiable &&
    region !== 'AU' &&
    !settings.vatNumber?.trim() &&
    isForeignCustomer(settings.country, region, undefined)
  // The label already begins with `t.mwst`, so a leading "MwSt" is cut from the question, whatever
  // its case, lest it stand twice.
  const question =
    region === 'AU' ? t.mwstPflichtigLabelAu : t.mwstPflichtigLabel.replace(/^MwSt\s*/i, '')

  return (
    <div className="space-y-3">
      <Fields isLong>
        <Select
          label={nameVat(`${t.mwst} ${question}`, t, region)}
          value={isLiable ? 'yes' : 'no'}
          options={[
            { value: 'yes', label: t.yes },
            { value: 'no', label: t.no },
          ]}
          onChange={(answer) => setLiable(answer === 'yes')}
          hint={t['settings.effect.nextSave']}
        />
        {isLiable && (
          <div className="grid content-start justify-items-start">
            <NumberField
              className="w-full"
              label={`${region === 'AU' ? t.vatRateAu : nameVat(t.vatRate, t, region)} (%)`}
              hint={`${t.defaultLabel}: ${write(usualRate)}%. ${t['settings.effect.newJobs']}`}
              min={0}
              max={100}
              value={settings.vatRate ?? undefined}
              onChange={(vatRate = 0) => setSettings({ vatRate })}
              // Who charges none says so above; an emptied field means the usual one.
              onBlur={() => settings.vatRate || setSettings({ vatRate: usualRate })}
            />
            <Button variant="ghost" size="sm" className="-ml-2" onClick={showOtherRates}>
              {t.vatRateJobsButton}
            </Button>
          </div>
        )}
        {numbers
          .filter(({ required, isOfAll }) => isLiable || !required || isOfAll)
          .map((number) => (
            <NumberOf key={number.key} number={number} />
          ))}
      </Fields>
      {lacksNumber && (
        <Notice tone="warning">
          {t.vatNumberMissingWarning.replaceAll('{taxLabel}', () => taxLabel)}
        </Notice>
      )}
    </div>
  )
}

/** Whoever gives it up for the first time has charged it for as long as there are invoices. */
function setLiable(mwstPflichtig: boolean) {
  const since = mwstPflichtig ? new Date() : new Date(0)
  // The default counts only where no date is stored yet, so the first answer fixes it: a first no
  // gives 1970-01-01T00:00:00.000Z, a first yes the present moment. A later change of mind keeps
  // that date.
  const { vatLiableSince = since.toISOString() } = useSettings.getState()
  setSettings({ mwstPflichtig, vatLiableSince })
}

/** Nothing else mends a job that was saved under a wrong rate. */
async function showOtherRates() {
  // Loaded only when the button is pressed. A falsy answer leads to the toast that there are no
  // such jobs.
  const { offerNewVatRate } = await import('./vatRate/jobsOfOtherRate')
  if (!(await offerNewVatRate())) showToast({ text: currentTexts().vatRateJobsNone })
}

function NumberOf({ number }: { number: RegistrationField }) {
  const { t } = useI18n()
  // Each key a region uses needs an entry in `NUMBER_FIELDS`: the cast below hides a lacking one
  // from the compiler.
  const { key, labelKey, placeholder, required } = number
  // A key that has no text is shown as it stands.
  const label = t[labelKey as TextKey] ?? labelKey
  return (
    <SettingText
      field={NUMBER_FIELDS[key as keyof typeof NUMBER_FIELDS]}
      label={required ? label : `${label} (${t.optional})`}
      placeholder={key === 'uid' ? undefined : placeholder}
    />
  )
}
