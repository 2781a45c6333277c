/*
 * Shows what a partner's file brings: the vehicle with the payment beside it, then a list of
 * facts. The terms come from getTermsOf, and where that yields nothing the payment falls back to
 * the terms entered for a forwarded report. Each amount is worked out while rendering, from the
 * file, those terms and the affected records, and no state is kept. The vehicle block needs a job
 * in the file, and the payment needs terms as well.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney, formatNumber } from '../../engine/format'
import { round2 } from '../../engine/money'
import { countsHours, getRegionCurrency } from '../../engine/regions/regions'
import { FactList } from '../../jobFiles/FactList'
import type { PartnerFile, PartnerJobFile } from '../../jobs/partnerFiles/readPartnerFile'
import { useI18n } from '../../locales/LocaleProvider'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import type { AssignmentTerms } from '../../records/types/partnerWork'
import { useSettings } from '../../storage/stores/settings'
import { Figure } from '../../ui/Figure'
import { useRegion } from '../../ui/region'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { describeTerms, getClaim, getPaidFor, getPayment, getTermsOf } from './expectedPayment'
import { getSenderLabel } from './fileTexts'
import type { Affected } from './findAffected'

/** In files, whatever the tariff counts. */
const UNITS_PER_HOUR = 10

type Props = {
  file: PartnerFile
  /** For a forwarded report that is new here: it brings none. */
  forwardTerms: AssignmentTerms | undefined
  /**
   * Undefined until the records here were read, and also for a report of a paid order. The amounts
   * then rest on the file and the entered terms alone.
   */
  affected: Affected | undefined
}

/** The car and what it pays first, then who sends it and what there is to know. */
export function FileSummary({ file, forwardTerms, affected }: Props) {
  const { t } = useI18n()
  // Numbers are written in the format of the region set here, while the choice between hours and
  // work units further down goes by the region of the sender.
  const format = getRegionCurrency(useRegion())
  const write = (units: number) => formatNumber(units, format)
  const { job, manifest } = file
  const { company, contact, email } = manifest.sender
  // A missing total counts as 0 and drops its row. A total of 25 is written as 2.5 where the
  // sender's region counts hours, and as 25 elsewhere.
  const { totalAW = 0 } = manifest.job
  const terms = getTermsOf(file, affected)
  // Used for the payment alone. The facts below read terms, so a share typed for a forwarded
  // report shows up as an amount but not as a row of agreed terms.
  const paid = terms ?? forwardTerms
  return (
    <>
      {job && <CarAndPayment file={{ ...file, job }} terms={paid} affected={affected} />}
      <FactList
        facts={[
          [getSenderLabel(file, t), company],
          ...fact(t.contactPerson, joinSearchDetails([contact, email])),
          ...(job
            ? ([
                [t.rapportNr, manifest.job.reportNumber],
                [t.subCustomer, manifest.job.customerName],
                ...(countsHours(manifest.senderTax?.region)
                  ? fact(t.hailHoursLabel, totalAW > 0 && write(totalAW / UNITS_PER_HOUR))
                  : fact(t.totalAW, totalAW > 0 && write(totalAW))),
              ] as const)
            : []),
          ...(terms
            ? ([
                [t.subPaymentModelTypeLabel, describeTerms(job, terms, manifest.job, t)],
                [t.subPaymentTerms, terms.paymentTermsDays],
              ] as const)
            : []),
          ...fact(t.fotos, file.photoCount > 0 && file.photoCount),
          ...fact(t.workOrderTitle, file.hasWorkOrderPdf && 'PDF'),
        ]}
      />
    </>
  )
}

/** Left out where there is nothing to tell. */
const fact = (label: string, value: string | number | false) =>
  value ? ([[label, value]] as const) : []

/**
 * Narrows the file to one that surely has a job, as the payment functions require. FileSummary
 * gets there by spreading the checked job back into the file.
 */
type JobProps = Pick<Props, 'affected'> & { file: PartnerJobFile }

/**
 * The plate takes the place of a missing name and gets a line of its own only below a name, so it
 * never appears twice.
 */
function CarAndPayment({
  file,
  terms,
  affected,
}: JobProps & { terms: AssignmentTerms | undefined }) {
  const { t } = useI18n()
  const { make, model, plate } = file.manifest.job.vehicle ?? {}
  const name = joinNameParts(make, model)
  return (
    <div className="flex flex-wrap justify-between gap-x-6 gap-y-2">
      <div className="min-w-0 flex-1 basis-48">
        <p className="text-ink-soft text-xs font-medium">{t.fahrzeug}</p>
        <p className="font-semibold wrap-anywhere">{name || plate || '—'}</p>
        {name && <p className="tabular-nums">{plate}</p>}
      </div>
      {terms && <Payment file={file} terms={terms} affected={affected} />}
    </div>
  )
}

/** What the file brings, beside what its sender has been paid. */
function Payment({ file, terms, affected }: JobProps & { terms: AssignmentTerms }) {
  const { t } = useI18n()
  const amount = getPayment(file, terms, affected)
  // Undefined means that no payment is known, which is not the same as 0: a known 0 still leads to
  // the line about what is paid and what is to come.
  const paid = getPaidFor(affected)
  const write = (money: number) => formatMoney(money, getCurrencyOf(file, terms))
  // With 800 due and 500 paid this is 300, told as more; with 900 paid it is -100, told as 100
  // less. An unknown payment gives 0. Rounding keeps tiny remainders of the subtraction from
  // bringing up the line.
  const more = round2(amount - (paid ?? amount))
  // Shown only where it differs from the amount above, so figures that agree don't appear twice.
  const claim = getClaim(file, affected)
  return (
    <div>
      <Figure large label={t.subSubFee}>
        {write(amount)}
      </Figure>
      {paid !== undefined && more !== 0 && (
        <p className="font-semibold tabular-nums">
          {more > 0
            ? fillPlaceholders(t.subPaidAndMore, { paid: write(paid), more: write(more) })
            : fillPlaceholders(t.subPaidAndLess, { paid: write(paid), less: write(-more) })}
        </p>
      )}
      {claim !== undefined && claim !== amount && (
        <p className="font-semibold text-amber-800 tabular-nums">
          {t.vonSubOverrideSubCalculates}: {write(claim)}
        </p>
      )}
    </div>
  )
}

/** Where none was agreed, that of the principal: in reports from others he is this business. */
function getCurrencyOf({ kind, manifest }: PartnerJobFile, assignmentTerms: AssignmentTerms) {
  // For these two kinds the manifest is left aside and the region from the settings decides. For
  // the others the sender's tax data counts, with the same region as fallback where the file has
  // none.
  const isForHere = kind === 'completion' || kind === 'sub_originated'
  // getState reads the store without subscribing, so this plain function can be called whenever an
  // amount is written, outside the rules for hooks.
  const own = { region: useSettings.getState().region }
  const { senderTax = own } = isForHere ? {} : manifest
  return getCurrencyFormat(getTermsCurrency({ assignmentTerms, senderTax }))
}
