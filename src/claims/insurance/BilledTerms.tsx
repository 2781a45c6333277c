/*
 * Sums up in words the terms under which a case was billed: the insurer and numbers on the bill if
 * the job now says otherwise, the VAT mode, and who bears the deductible. The terms come from the
 * insurance case and its snapshot first, and the job only fills in. Nothing can be edited here.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { isForInsurerOfJob } from '../../jobs/insurance/caseInsurer'
import { nameWorkshop } from '../../jobs/insurance/nameWorkshop'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinSearchDetails } from '../../utils/joinTexts'
import type { CaseFacts } from './caseFacts'
import { useVatWords } from './useVatWords'

/** What was corrected in the job after the bill had gone out stands on it as it was. */
function describeOtherClaim({ job, billing: { insuranceInvoice: bill } }: CaseFacts, t: TextTable) {
  if (!bill) return undefined
  // These are the numbers as they stand on the bill, while the vehicle below has those of the job
  // today.
  const { claimNumber, policyNumber } = bill.customerSnapshot ?? {}
  const { vehicle } = job.estimatePayload ?? {}
  // A number that is missing in the job is no contradiction: with S-1 on the bill, an empty field
  // in the job counts as the same and S-2 as different. The insurer has to match in any case.
  const isSame =
    isForInsurerOfJob(job, bill.customerName) &&
    (!vehicle?.schadenNr || vehicle.schadenNr === claimNumber) &&
    (!vehicle?.policyNumber || vehicle.policyNumber === policyNumber)
  if (isSame) return undefined
  return fillPlaceholders(t.insuranceBilledAs, {
    nummer: bill.invoiceNumber ?? '',
    angaben: joinSearchDetails([
      bill.customerName,
      `${t.schadenNr} ${claimNumber || '–'}`,
      policyNumber && `${t.policenNr} ${policyNumber}`,
    ]),
  })
}

/** Report and assignment say what was billed: it stays as long as the bills do. */
export function BilledTerms({ facts }: { facts: CaseFacts }) {
  const { job, insuranceCase, price } = facts
  const { t } = useI18n()
  const nameVat = useVatWords()
  const company = nameWorkshop(useSettings(), t)
  const { deductibleMode, vatMode, splitSnapshot } = insuranceCase ?? {}
  // The deductible at the time of the split wins over that of the job. A stored 0 counts as well:
  // with 0 in the snapshot and 500 in the job, the line shows a dash.
  const deductible = splitSnapshot?.selbstbehalt ?? job.selbstbehalt ?? 0
  // Keyed by deductibleMode. A case without a mode reads as full, so the customer pays.
  const bearers = {
    full: t.kundeZahltSelbstbehalt,
    partial_absorb: fillPlaceholders(t.werkstattUebernimmtTeilweise, { company }),
    full_absorb: fillPlaceholders(t.werkstattUebernimmtVollstaendig, { company }),
  }
  // Any other mode, also none, is worded as private.
  const isCompany = vatMode === 'company_full_deduction'
  const billedAs = describeOtherClaim(facts, t)
  return (
    <div className="grid gap-1">
      {billedAs && <p>{billedAs}</p>}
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
