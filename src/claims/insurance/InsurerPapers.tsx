import { useState } from 'react'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { useMasterLists } from '../../data/state/masterLists'
import { previewInvoicePDF } from '../../delivery/preview/previewInvoice'
import { formatDateTime } from '../../engine/format'
import { getCaseInsurer } from '../../jobs/insurance/caseInsurer'
import { useI18n } from '../../locales/LocaleProvider'
import { Select } from '../../ui/Select'
import { StepButton } from './CaseStep'
import type { CaseFacts } from './caseFacts'
import { Failure } from './Failure'
import { PaperBox } from './PaperBox'
import { previewLetter, previewReport } from './previewCasePaper'
import { useWork } from './useWork'

type Props = { facts: CaseFacts; isNext: boolean; refresh: () => Promise<void> }

/** What the insurer gets. The mail shows all of it once more before it goes out. */
export function InsurerPapers({ facts, isNext, refresh }: Props) {
  const { t } = useI18n()
  const { job, insuranceCase, assignment, billing } = facts
  useMasterLists(({ insuranceCompanies }) => insuranceCompanies)
  const { officeId = '', sentToInsuranceAt, insuranceSentAttachments = [] } = insuranceCase ?? {}
  const { email, offices, name } = getCaseInsurer(job, { assignment, officeId })
  const { isBusy, failure, start } = useWork()
  const [ticked, setTicked] = useState({ report: true, assignment: true, invoice: true })
  const letter = insuranceCase?.includeDeckblatt ?? true
  const { insuranceInvoice } = billing
  const hasInvoice = Boolean(insuranceInvoice?.invoiceNumber)
  const store = (change: { officeId?: string; includeDeckblatt?: boolean }) =>
    start(async () => {
      await estimateRepo.changeInsuranceCase(job.id, (stored) => ({ ...stored, ...change }))
      await refresh()
    })
  const send = async () => {
    const { emailInsurer } = await import('../../delivery/insuranceMails/emailInsurer')
    await emailInsurer(job.id, {
      ...ticked,
      letter,
      invoice: ticked.invoice && hasInvoice,
    })
  }
  return (
    <section className="grid content-start gap-2">
      <h4 className="font-medium">{t.sektionVersicherung}</h4>
      <p className="text-ink-soft wrap-anywhere">
        {name}
        <span className="block">{email || t.insuranceNoEmail}</span>
      </p>
      {offices.length > 0 && (
        <Select
          label={t.insuranceOfficeSelectLabel}
          value={officeId}
          options={[
            { value: '', label: t.insuranceHeadOffice },
            ...offices.map(({ id = '', name: label = t.insuranceOfficeUnnamed }) => ({
              value: id,
              label,
            })),
          ]}
          onChange={(chosen) => store({ officeId: chosen })}
        />
      )}
      <ul>
        <PaperBox
          label={t.deckblattFilenamePrefix}
          isTicked={letter}
          onChange={(includeDeckblatt) => store({ includeDeckblatt })}
          preview={() => previewLetter(job)}
        />
        <PaperBox
          label={`${t.rapport} (${t.variantVersicherung})`}
          isTicked={ticked.report}
          onChange={(report) => setTicked({ ...ticked, report })}
          preview={() => previewReport(job)}
        />
        {assignment && (
          <PaperBox
            label={t.abtretungserklaerung}
            isTicked={ticked.assignment}
            onChange={(isTicked) => setTicked({ ...ticked, assignment: isTicked })}
            preview={async () =>
              (await import('../assignment/openAssignment')).showAssignment(job, assignment)
            }
          />
        )}
        <PaperBox
          label={[t.rechnung, insuranceInvoice?.invoiceNumber].filter(Boolean).join(' ')}
          isTicked={ticked.invoice}
          onChange={(invoice) => setTicked({ ...ticked, invoice })}
          missing={hasInvoice ? undefined : t.invoiceNachStep3Hint}
          preview={() => previewInvoicePDF(insuranceInvoice?.id ?? '')}
        />
      </ul>
      <StepButton isNext={isNext} busy={isBusy} onClick={() => start(send)}>
        {sentToInsuranceAt ? t.erneutSenden : t.anVersicherungSenden}
      </StepButton>
      {sentToInsuranceAt && (
        <p className="text-ink-soft text-xs">
          {t.gesendet} {formatDateTime(sentToInsuranceAt)}: {insuranceSentAttachments.join(', ')}
        </p>
      )}
      <Failure text={failure} />
    </section>
  )
}
