import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { nameWorkshop } from '../../jobs/insurance/nameWorkshop'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { CaseFacts } from './caseFacts'
import { useVatWords } from './useVatWords'

/** Report and assignment say what was billed: it stays as long as the bills do. */
export function BilledTerms({ facts: { job, insuranceCase, price } }: { facts: CaseFacts }) {
  const { t } = useI18n()
  const nameVat = useVatWords()
  const company = nameWorkshop(useSettings(), t)
  const { deductibleMode, vatMode, splitSnapshot } = insuranceCase ?? {}
  const deductible = splitSnapshot?.selbstbehalt ?? job.selbstbehalt ?? 0
  const bearers = {
    full: t.kundeZahltSelbstbehalt,
    partial_absorb: fillPlaceholders(t.werkstattUebernimmtTeilweise, { company }),
    full_absorb: fillPlaceholders(t.werkstattUebernimmtVollstaendig, { company }),
  }
  const isCompany = vatMode === 'company_full_deduction'
  return (
    <div className="grid gap-1">
      <p>
        {nameVat(isCompany ? t.insuranceVatModeCompanyFullDeduction : t.insuranceVatModePrivate)}
      </p>
      <p>
        {deductible > 0
          ? `${t.selbstbehalt} ${formatMoney(deductible, getCurrencyFormat(price.currency))} · ${bearers[deductibleMode ?? 'full']}`
          : `${t.selbstbehalt} –`}
      </p>
      <p className="text-ink-soft text-xs">{nameVat(t.insuranceLockedHint)}</p>
    </div>
  )
}
