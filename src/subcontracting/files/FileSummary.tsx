import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { FactList } from '../../jobFiles/FactList'
import type { PartnerFile, PartnerJobFile } from '../../jobs/partnerFiles/readPartnerFile'
import { useI18n } from '../../locales/LocaleProvider'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import type { AssignmentTerms } from '../../records/types/partnerWork'
import { useSettings } from '../../storage/stores/settings'
import { Figure } from '../../ui/Figure'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { describeTerms, getPayment, getTermsOf } from './expectedPayment'
import { getSenderLabel } from './fileTexts'
import type { Affected } from './findAffected'

type Props = {
  file: PartnerFile
  /** For a forwarded report that is new here: it brings none. */
  forwardTerms: AssignmentTerms | undefined
  affected: Affected | undefined
}

/** The car and what it pays first, then who sends it and what there is to know. */
export function FileSummary({ file, forwardTerms, affected }: Props) {
  const { t } = useI18n()
  const { job, manifest } = file
  const { company, contact, email } = manifest.sender
  const { totalAW = 0 } = manifest.job
  const terms = getTermsOf(file, affected)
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
                ...fact(t.totalAW, totalAW > 0 && totalAW.toFixed(2)),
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

type Payment = Pick<Props, 'affected'> & {
  file: PartnerJobFile
  terms: AssignmentTerms | undefined
}

function CarAndPayment({ file, terms, affected }: Payment) {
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
      {terms && (
        <Figure large label={t.subSubFee}>
          {formatMoney(getPayment(file, terms, affected), getCurrencyOf(file, terms))}
        </Figure>
      )}
    </div>
  )
}

/** Where none was agreed, that of the principal: in reports from others he is this business. */
function getCurrencyOf({ manifest }: PartnerJobFile, assignmentTerms: AssignmentTerms) {
  const { senderTax = { region: useSettings.getState().region } } = manifest
  return getCurrencyFormat(getTermsCurrency({ assignmentTerms, senderTax }))
}
