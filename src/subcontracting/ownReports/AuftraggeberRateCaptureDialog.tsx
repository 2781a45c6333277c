/*
 * Asks for the rates and the report prefix of a principal whenever rateQuestion holds a request,
 * and answers that request once. The fields start from a guess based on the business's own
 * settings and send partial changes, which are merged into a single RateSnapshot held by
 * RateCapture. On submit toSnapshot completes it and it goes out with the prefix; closing or
 * cancelling answers undefined. Nothing is stored here, so that is left to whoever asked.
 */
import { useState } from 'react'
import { getProfilesForRegion, tariffProfileLabel } from '../../engine/profiles'
import { getDefaultProfileId } from '../../engine/regions/regionDefaults'
import { getDefaultCurrencyCode, getVatRatePercent, REGIONS } from '../../engine/regions/regions'
import { drawPrincipalPrefix } from '../../jobs/subWork/principalSeries'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { isValidSubPrefix } from '../../records/subWork/subPrefix'
import type { AuftraggeberRecord, RateSnapshot } from '../../records/types/auftraggeber'
import type { AppSettings } from '../../records/types/settings'
import { readStoredAuftraggeber } from '../../storage/contacts/partnerRecords'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { NumberField } from '../../ui/NumberField'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { patchFields } from '../../utils/patchFields'
import { type CapturedRates, rateQuestion } from './rateQuestion'

const USUAL_RATE = 145

/** The tariff and the VAT of a region. */
const ratesOfRegion = (region: string): RateSnapshot => ({
  region,
  defaultProfileId: getDefaultProfileId(region),
  vatRate: getVatRatePercent(region),
})

/** Nobody knows the principal's rates: those of this business are the nearest. */
function guessRates({ region: his }: AuftraggeberRecord, own: AppSettings): RateSnapshot {
  // An empty region falls through as well as a missing one, first to the own region and then to
  // 'CH'.
  const region = his || own.region || 'CH'
  const { vatRate } = own
  // An own rate of 0 is kept here, but the dialog cannot be submitted until it is raised. With 120
  // and no other rates set, bvatAwRate and parkschadenAnsatz start at 120 too, while
  // demontageAnsatz stays empty.
  const hourlyRate = own.hourlyRate ?? USUAL_RATE
  // The own VAT rate replaces that of the region only if both are in the same region. A business
  // in 'CH' with a rate of 0 hands on that 0, since the check is for a number and not for
  // truthiness; for a principal in 'AT' the rate of 'AT' stands.
  return patchFields<RateSnapshot>(
    {
      ...ratesOfRegion(region),
      ...(region === (own.region || 'CH') && typeof vatRate === 'number' && { vatRate }),
    },
    {
      hourlyRate,
      vdRate: own.vdRate ?? 20,
      pricingUnitVersion: own.pricingUnitVersion ?? 2,
      bvatAwRate: own.bvatAwRate ?? hourlyRate,
      parkschadenAnsatz: own.parkschadenAnsatz ?? hourlyRate,
      demontageAnsatz: own.demontageAnsatz || undefined,
    },
  )
}

/** As if he had sent them with a job file. */
function toSnapshot(rates: RateSnapshot): RateSnapshot {
  // Both timestamps share one value, since the moment of entry also stands in for the export date
  // a job file would bring.
  const now = new Date().toISOString()
  // The currency follows from the region and is never entered. A missing VAT rate becomes 0 and
  // makes mwstPflichtig false; 8.1 makes it true. A demontageAnsatz of 0 counts as not set.
  return patchFields(rates, {
    currency: getDefaultCurrencyCode(rates.region),
    mwstPflichtig: (rates.vatRate ?? 0) > 0,
    vatRate: rates.vatRate ?? 0,
    demontageAnsatz: rates.demontageAnsatz || undefined,
    capturedAt: now,
    capturedFromExportedAt: now,
    formatVersion: 1,
  })
}

/**
 * Returns the text of the problem, or undefined if the prefix can be used.
 */
function checkPrefix(prefix: string, principal: AuftraggeberRecord, t: TextTable) {
  if (!isValidSubPrefix(prefix)) return t.subPrefixInvalid
  // The principal's own record is left out so that he can keep his prefix, and archived ones are
  // left out so that theirs can be given again.
  const isTaken = readStoredAuftraggeber().some(
    ({ id, archivedAt, actualRapportPrefix }) =>
      id !== principal.id && !archivedAt && actualRapportPrefix === prefix,
  )
  return isTaken ? t.subPrefixCollision : undefined
}

/** The rates by which reports for a principal are priced, entered once. */
export function AuftraggeberRateCaptureDialog() {
  const request = rateQuestion.use()
  // RateCapture is mounted only while a question is open, so its state starts afresh after an
  // answer has closed it.
  return request && <RateCapture principal={request.question.principal} onAnswer={request.answer} />
}

type Props = {
  principal: AuftraggeberRecord
  onAnswer: (captured: CapturedRates | undefined) => void
}

function RateCapture({ principal, onAnswer }: Props) {
  const { t } = useI18n()
  const own = useSettings()
  // The initializer runs on mount only; later changes to the settings do not overwrite what has
  // been typed.
  const [rates, setRates] = useState(() => guessRates(principal, own))
  const [prefix, setPrefix] = useState(
    () => principal.actualRapportPrefix || drawPrincipalPrefix(principal.id),
  )
  // Merging into the latest state lets two changes in a row both count.
  const change = (changes: RateSnapshot) => setRates((now) => patchFields(now, changes))
  // Worked out on each render, it serves as the error of the field and blocks submitting. A
  // missing or zero hourly rate blocks it too, without a message.
  const prefixProblem = checkPrefix(prefix, principal, t)
  const cancel = () => onAnswer(undefined)
  return (
    <Dialog
      size="lg"
      title={t.aufRateCaptureTitle}
      onClose={cancel}
      onSubmit={() => onAnswer({ rateSnapshot: toSnapshot(rates), prefix })}
      footer={
        <>
          <Button onClick={cancel}>{t.abbrechen}</Button>
          <Button
            variant="primary"
            type="submit"
            disabled={prefixProblem !== undefined || !rates.hourlyRate}
          >
            {t.speichern}
          </Button>
        </>
      }
    >
      <div className="grid gap-4">
        <div>
          <p className="font-semibold">{principal.companyName}</p>
          <p className="text-ink-soft">{t.aufRateCaptureBody}</p>
        </div>
        <RegionFields rates={rates} ownRegion={own.region || 'CH'} onChange={change} />
        <RateFields rates={rates} onChange={change} />
        <div className="flex gap-2 max-sm:flex-col sm:items-start">
          <TextField
            label={t.subPrefixLabel}
            placeholder="SUB-ABC-"
            error={prefixProblem}
            className="min-w-0 flex-1"
            value={prefix}
            onChange={(text) => setPrefix(text.toUpperCase())}
          />
          <Button className="sm:mt-5" onClick={() => setPrefix(drawPrincipalPrefix(principal.id))}>
            {t.subPrefixReroll}
          </Button>
        </div>
      </div>
    </Dialog>
  )
}

type FieldsProps = { rates: RateSnapshot; onChange: (changes: RateSnapshot) => void }

/**
 * Choosing a region sends region, tariff and VAT rate together, so that no tariff of the former
 * region is left behind. The hourly rates stay as entered, though they are then labelled in the
 * new currency.
 */
function RegionFields({ rates, ownRegion, onChange }: FieldsProps & { ownRegion: string }) {
  const { t } = useI18n()
  const { region = 'CH', defaultProfileId, vatRate } = rates
  // The keys are the placeholder names for the warning text.
  const facts = {
    auftraggeberRegion: region,
    userRegion: ownRegion,
    currency: getDefaultCurrencyCode(region),
    vatRate: vatRate ?? 0,
  }
  const tariffs = getProfilesForRegion(region)
  return (
    <>
      <Fields isLong>
        <Select
          label={t['region.label']}
          value={region}
          options={Object.keys(REGIONS).map((code) => ({
            value: code,
            label: `${code} — ${getDefaultCurrencyCode(code)}`,
          }))}
          onChange={(code) => onChange(ratesOfRegion(code))}
        />
        <Select
          label={t.profileId}
          value={defaultProfileId}
          options={tariffs.map(({ id }) => ({ value: id, label: tariffProfileLabel(id, t) }))}
          onChange={(id) => onChange({ defaultProfileId: id })}
        />
      </Fields>
      {region !== ownRegion && (
        <Notice tone="warning">{fillPlaceholders(t.aufRegionMismatchWarning, facts)}</Notice>
      )}
    </>
  )
}

function RateFields({ rates, onChange }: FieldsProps) {
  const { t } = useI18n()
  const currency = getDefaultCurrencyCode(rates.region)
  // The const assertion keeps the field names literal, which lets them index RateSnapshot. The
  // first entry gets the focus. demontageAnsatz shows the hourly rate as its placeholder when
  // empty.
  const money = [
    ['hourlyRate', t.ansatzAusbeulLabel],
    ['parkschadenAnsatz', t.ansatzParkschadenLabel],
    ['demontageAnsatz', t.ansatzDemontageLabel],
    ['bvatAwRate', t.awRateShortLabel],
  ] as const
  return (
    <Fields columns={3}>
      {money.map(([field, label], index) => (
        <NumberField
          key={field}
          label={`${label} (${currency})`}
          autoFocus={index === 0}
          min={0}
          placeholder={field === 'demontageAnsatz' ? String(rates.hourlyRate ?? '') : undefined}
          title={field === 'demontageAnsatz' ? t.ansatzDemontageHint : undefined}
          value={rates[field]}
          onChange={(rate) => onChange({ [field]: rate })}
        />
      ))}
      <NumberField
        label={`${t.vdRate} (%)`}
        min={0}
        max={100}
        decimals={1}
        value={rates.vdRate}
        onChange={(vdRate) => onChange({ vdRate })}
      />
      <NumberField
        label={`${t.vatRate} (%)`}
        min={0}
        max={50}
        decimals={1}
        value={rates.vatRate}
        onChange={(vatRate) => onChange({ vatRate })}
      />
      <Select
        label={t.pricingUnitVersion}
        value={rates.pricingUnitVersion ?? 2}
        options={[
          { value: 2, label: t.pricingUnitPerHour },
          { value: 1, label: t.pricingUnitPerAw },
        ]}
        onChange={(pricingUnitVersion) => onChange({ pricingUnitVersion })}
      />
    </Fields>
  )
}
