import type { AssignmentTerms } from '../../data/records/partnerWork'
import { getSubJobCurrency } from '../../data/subPayment/parkingFigures'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { FactList } from '../../jobFiles/FactList'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { useI18n } from '../../locales/LocaleProvider'
import { Figure } from '../../ui/Figure'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { describeTerms, getExpectedPayment } from './expectedPayment'
import { getSenderLabel } from './fileTexts'

type Props = {
  file: PartnerFile
  /** Of a forwarded report, which brings none. */
  terms: AssignmentTerms | undefined
}

/** The car and what it pays first, then who sends it and what there is to know. */
export function FileSummary({ file, terms = file.manifest.assignment }: Props) {
  const { t } = useI18n()
  const { job, manifest } = file
  const { company, contact, email } = manifest.sender
  const { totalAW = 0 } = manifest.job
  return (
    <>
      {job && <CarAndPayment file={file} terms={terms} />}
      <FactList
        facts={[
          [getSenderLabel(file, t), company],
          ...fact(t.contactPerson, joinSearchDetails([contact, email])),
          ...(job
            ? ([
                [t.rapportNr, manifest.job.reportNumber],
                [t.subCustomer, manifest.job.customerName],
                ...fact(t.totalAW, totalAW > 0 && totalAW.toFixed(2)),
              ] as const)
            : []),
          ...(manifest.assignment
            ? ([
                [
                  t.subPaymentModelTypeLabel,
                  describeTerms(job, manifest.assignment, manifest.job, t),
                ],
                [t.subPaymentTerms, manifest.assignment.paymentTermsDays],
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

function CarAndPayment({ file, terms }: Props) {
  const { t } = useI18n()
  const { job, manifest } = file
  const { make, model, plate } = manifest.job.vehicle ?? {}
  const name = joinNameParts(make, model)
  const currency = getCurrencyFormat(terms?.currency || getSubJobCurrency(job))
  return (
    <div className="flex flex-wrap justify-between gap-x-6 gap-y-2">
      <div className="min-w-0 flex-1 basis-48">
        <p className="text-ink-soft text-xs font-medium">{t.fahrzeug}</p>
        <p className="font-semibold wrap-anywhere">{name || plate || '—'}</p>
        {name && <p className="tabular-nums">{plate}</p>}
      </div>
      {job && terms && (
        <Figure large label={t.subSubFee}>
          {formatMoney(getExpectedPayment(job, terms, manifest.job), currency)}
        </Figure>
      )}
    </div>
  )
}
