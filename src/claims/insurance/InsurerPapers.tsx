/*
 * Lets the user pick the insurer's office and the papers that go to it, and starts the mail. The
 * insurer's address and the default ticks are derived from the job on each render, while the
 * user's own picks are laid over them. Office and cover letter are written to the case at once and
 * are still there next time. The ticks of the other papers live as long as the component does.
 * Sending hands the job's id and all ticks to emailInsurer.
 */
import { useState } from 'react'
import { previewInvoicePDF } from '../../delivery/preview/previewInvoice'
import { formatDateTime } from '../../engine/format'
import { getCaseInsurer, isForInsurerOfJob } from '../../jobs/insurance/caseInsurer'
import { useI18n } from '../../locales/LocaleProvider'
import { addressBookTarget } from '../../state/addressBookTarget'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { Select } from '../../ui/Select'
import { StepButton } from './CaseStep'
import type { CaseFacts } from './caseFacts'
import { Failure } from './Failure'
import { PaperBox } from './PaperBox'
import { previewLetter, previewReport } from './previewCasePaper'
import { storeInCase } from './storeInCase'
import { useWork } from './useWork'

type Props = { facts: CaseFacts; isNext: boolean }

/** What the insurer gets. The mail shows all of it once more before it goes out. */
export function InsurerPapers({ facts, isNext }: Props) {
  const { t } = useI18n()
  const { job, insuranceCase, assignment, billing } = facts
  // The result is dropped on purpose: the call makes this component render again when the list of
  // insurers changes, so an address added in the address book shows up here.
  useMasterLists(({ insuranceCompanies }) => insuranceCompanies)
  const { sentToInsuranceAt, insuranceSentAttachments = [] } = insuranceCase ?? {}
  // The stored case sets only the first value. Later changes go to this state and to storage side
  // by side.
  const [officeId, setOfficeId] = useState(insuranceCase?.officeId ?? '')
  // The letter goes along by default. With ?? a stored false stays false, where || would tick it
  // again.
  const [letter, setLetter] = useState(insuranceCase?.includeDeckblatt ?? true)
  // The chosen office is passed along, so name, email and address follow the selection without
  // waiting for storage.
  const { email, addressBlock, offices, name } = getCaseInsurer(job, { assignment, officeId })
  const { insurance = '' } = job.estimatePayload?.vehicle ?? {}
  // The mail has a field for one, the letter has none for the other.
  const missing = [
    ...(email ? [] : [t.insuranceNoEmail]),
    ...(addressBlock ? [] : [t.insuranceNoAddress]),
  ]
  const { isBusy, failure, start } = useWork()
  const { insuranceInvoice } = billing
  // Holds just the papers whose box the user has touched. An untouched one keeps following its
  // default, for example when a new invoice arrives.
  const [chosen, setChosen] = useState<{
    [Paper in 'report' | 'assignment' | 'invoice']?: boolean
  }>({})
  // What names another insurer is nobody's business here, unless the user says so.
  const ticked = {
    report: true,
    assignment: isForInsurerOfJob(job, assignment?.insuranceCompany),
    invoice: isForInsurerOfJob(job, insuranceInvoice?.customerName),
    ...chosen,
  }
  // Without a number the invoice can be neither ticked nor previewed, and its box shows a hint to
  // the billing step instead.
  const hasInvoice = Boolean(insuranceInvoice?.invoiceNumber)
  const send = async () => {
    // The mail code is loaded at the first sending, not together with the dialog. Errors from the
    // import and from the sending both reach useWork, as both are awaited.
    const { emailInsurer } = await import('../../delivery/insuranceMails/emailInsurer')
    // The bill may have got its number a moment ago.
    await emailInsurer(job.id, { ...ticked, letter })
  }
  // An office that is no longer in the insurer's list shows as the head office, since the Select
  // needs a value among its options. The button to the address book appears when email or address
  // is missing and searches for the insurer's name.
  return (
    <section className="grid content-start gap-2">
      <h4 className="font-medium">{t.sektionVersicherung}</h4>
      <div className="text-ink-soft wrap-anywhere">
        <p>{name}</p>
        {email && <p>{email}</p>}
        {missing.map((text) => (
          <p key={text}>{text}</p>
        ))}
        {missing.length > 0 && (
          <Button
            size="sm"
            variant="ghost"
            className="-ml-2"
            onClick={() => addressBookTarget.open({ kind: 'insurance', search: insurance })}
          >
            {t.addressBook}
          </Button>
        )}
      </div>
      {offices.length > 0 && (
        <Select
          label={t.insuranceOfficeSelectLabel}
          value={offices.some(({ id }) => id === officeId) ? officeId : ''}
          options={[
            { value: '', label: t.insuranceHeadOffice },
            ...offices.map(({ id = '', name: label = t.insuranceOfficeUnnamed }) => ({
              value: id,
              label,
            })),
          ]}
          onChange={(chosen) => {
            // State first, so the address changes at once; the storing is not waited for.
            setOfficeId(chosen)
            storeInCase(job.id, { officeId: chosen })
          }}
        />
      )}
      <ul>
        <PaperBox
          label={t.deckblatt}
          isTicked={letter}
          onChange={(includeDeckblatt) => {
            // Unlike the ticks below, this one is stored, so it keeps its own state beside chosen.
            setLetter(includeDeckblatt)
            storeInCase(job.id, { includeDeckblatt })
          }}
          preview={() => previewLetter(job)}
        />
        <PaperBox
          label={`${t.rapport} (${t.variantVersicherung})`}
          isTicked={ticked.report}
          onChange={(report) => setChosen({ ...chosen, report })}
          preview={() => previewReport(job)}
        />
        {assignment && (
          <PaperBox
            label={t.abtretungserklaerung}
            isTicked={ticked.assignment}
            onChange={(isTicked) => setChosen({ ...chosen, assignment: isTicked })}
            preview={async () =>
              (await import('../assignment/openAssignment')).showAssignment(job, assignment)
            }
          />
        )}
        <PaperBox
          label={[t.rechnung, insuranceInvoice?.invoiceNumber].filter(Boolean).join(' ')}
          isTicked={ticked.invoice}
          onChange={(invoice) => setChosen({ ...chosen, invoice })}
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
