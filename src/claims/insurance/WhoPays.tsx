/*
 * Lets the user decide who reclaims the VAT, how high the deductible is and how much of it the
 * workshop takes over. The values belong to useSplitChoices and the resulting split comes in from
 * outside, so these fields hold no state of their own. Radio choices go through choose; number
 * fields call type on each change and save when they are left. The goodwill part appears only with
 * a deductible above zero.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import type { InsuranceSplitResult } from '../../engine/insuranceSplit'
import { nameWorkshop } from '../../jobs/insurance/nameWorkshop'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { NumberField } from '../../ui/NumberField'
import { RadioGroup } from '../../ui/RadioGroup'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { CaseFacts } from './caseFacts'
import type { ChoicesInUse } from './useSplitChoices'
import { useVatWords } from './useVatWords'

type Props = { facts: CaseFacts; inUse: ChoicesInUse; split: InsuranceSplitResult }

/** Who reclaims VAT, and who bears the deductible. */
export function WhoPays({ facts, inUse, split }: Props) {
  const { t } = useI18n()
  const { price } = facts
  // type updates the amounts while the user is still writing, and save follows on blur, so half a
  // number is not stored on each keystroke.
  const { choices, choose, type, save } = inUse
  const currency = getCurrencyFormat(price.currency)
  const nameVat = useVatWords()
  // The limit named in the error is the net repair total, as the deductible comes out of the
  // insurer's net share.
  const limit = formatMoney(split.repairNetTotal, currency)
  // The share must stay above zero: on a net 1000 a deductible of 999 passes and 1000 is refused.
  // Without a deductible there is no error, even if the share is zero.
  const isTooHigh = choices.selbstbehalt > 0 && split.insuranceRepairAmount <= 0
  // A deductible of 0 shows as an empty field, and clearing the field gives 0 again. On blur a
  // value that is too high isn't saved. Any other goes through roundDeductible, which leaves an
  // untouched deductible out instead of writing a 0 nobody entered. The hint that there is no
  // deductible shows only while the customer gets no invoice either.
  return (
    <div className="grid gap-3">
      <RadioGroup
        label={nameVat(t.insuranceVatModeLabel)}
        value={choices.vatMode}
        onChange={(vatMode) => choose({ vatMode })}
        options={[
          {
            value: 'private',
            label: nameVat(t.insuranceVatModePrivate),
            hint: choices.vatMode === 'private' && nameVat(t.insuranceVatModePrivateHint),
          },
          {
            value: 'company_full_deduction',
            label: nameVat(t.insuranceVatModeCompanyFullDeduction),
            hint:
              choices.vatMode === 'company_full_deduction' &&
              nameVat(t.insuranceVatModeCompanyHint),
          },
        ]}
      />
      <NumberField
        label={t.selbstbehalt}
        className="max-w-48"
        min={0}
        placeholder="0"
        fixed
        unit={currency.symbol}
        value={choices.selbstbehalt || undefined}
        hint={
          split.needsCustomerInvoice || choices.selbstbehalt > 0 ? undefined : t.keinSelbstbehalt
        }
        error={isTooHigh ? fillPlaceholders(t.insuranceDeductibleLimit, { limit }) : undefined}
        onChange={(selbstbehalt = 0) => type({ selbstbehalt })}
        onBlur={() => !isTooHigh && void save(roundDeductible(inUse, price.roundFn))}
      />
      {choices.selbstbehalt > 0 && <Goodwill facts={facts} inUse={inUse} split={split} />}
    </div>
  )
}

/** Nobody can pay less than a coin. */
const roundDeductible = (
  { choices, entered }: ChoicesInUse,
  roundFn: CaseFacts['price']['roundFn'],
) =>
  entered.selbstbehalt === undefined
    ? entered
    : { ...entered, selbstbehalt: roundFn(choices.selbstbehalt) }

/** What the workshop takes over of the deductible. */
function Goodwill({ facts: { price }, inUse, split }: Props) {
  // Rendered only while there is a deductible, as its fixed amount is limited by it.
  const { t } = useI18n()
  const settings = useSettings()
  const { choices, choose, type, save } = inUse
  const company = nameWorkshop(settings, t)
  // Decides label, unit and upper limit of the field: 100 for a percentage, the deductible itself
  // for a fixed amount.
  const isPercent = choices.workshopAbsorptionType === 'percent'
  // Changing between amount and percentage sets the value to 0, and the key replaces the field, so
  // no typed text survives the change. With a deductible of 200 the fixed amount goes up to 200,
  // the percentage up to 100. The hint that the customer pays nothing needs more than full
  // goodwill: the split must also have no customer invoice.
  return (
    <>
      <RadioGroup
        label={fillPlaceholders(t.werkstattKulanz, { company })}
        value={choices.deductibleMode}
        onChange={(deductibleMode) => choose({ deductibleMode })}
        options={[
          { value: 'full', label: t.kundeZahltSelbstbehalt },
          {
            value: 'partial_absorb',
            label: fillPlaceholders(t.werkstattUebernimmtTeilweise, { company }),
          },
          {
            value: 'full_absorb',
            label: fillPlaceholders(t.werkstattUebernimmtVollstaendig, { company }),
            // A company still owes the VAT, others perhaps the car.
            hint:
              choices.deductibleMode === 'full_absorb' &&
              !split.needsCustomerInvoice &&
              t.kundeZahltNichts,
          },
        ]}
      />
      {choices.deductibleMode === 'partial_absorb' && (
        <div className="flex items-end gap-3">
          <RadioGroup
            look="buttons"
            hideLabel
            label={fillPlaceholders(t.werkstattUebernimmtTeilweise, { company })}
            value={choices.workshopAbsorptionType}
            // 150 francs are no 150 percent.
            onChange={(workshopAbsorptionType) =>
              choose({ workshopAbsorptionType, workshopAbsorptionValue: 0 })
            }
            options={[
              { value: 'fixed', label: t.festbetrag },
              { value: 'percent', label: t.prozent },
            ]}
          />
          <NumberField
            key={choices.workshopAbsorptionType}
            label={isPercent ? t.prozent : t.festbetrag}
            hideLabel
            className="w-32"
            min={0}
            max={isPercent ? 100 : choices.selbstbehalt}
            unit={isPercent ? '%' : getCurrencyFormat(price.currency).symbol}
            value={choices.workshopAbsorptionValue || undefined}
            onChange={(workshopAbsorptionValue = 0) => type({ workshopAbsorptionValue })}
            onBlur={() => void save()}
          />
        </div>
      )}
    </>
  )
}
