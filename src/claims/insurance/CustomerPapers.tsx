/*
 * Lets the user choose which papers the customer gets by mail, shows his address and what was sent
 * before, and sends the choice. The ticks live in local state. Those for the two copies start from
 * the case and are stored in it on each change, while the one for his own bill starts ticked each
 * time. Before sending, the ticks are checked against the bills that exist, and this result
 * decides both what goes out and whether the button can be used.
 */
import { useState } from 'react'
import { resolveJobCustomer } from '../../delivery/jobMails/jobRecipients'
import { previewInvoicePDF } from '../../delivery/preview/previewInvoice'
import { formatDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { isCompanyCustomer } from '../../records/contacts/customerKind'
import { addressBookTarget } from '../../state/addressBookTarget'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { StepButton } from './CaseStep'
import type { CaseFacts } from './caseFacts'
import { Failure } from './Failure'
import { PaperBox } from './PaperBox'
import { previewInvoiceCopy, previewReportCopy } from './previewCasePaper'
import { storeInCase } from './storeInCase'
import { useWork } from './useWork'

type Props = { facts: CaseFacts; isNext: boolean }

/** What went to the customer, and when the last of it did. */
function useSentPapers({ insuranceCase = { id: '' } }: CaseFacts) {
  const { t } = useI18n()
  // Papers without a time were never sent and drop out here, so a case that is missing or new
  // gives an empty list.
  const sent = [
    { label: t.insuranceKundeKopieRapport, at: insuranceCase.kopieRapportSentAt },
    { label: t.insuranceKundeKopieRechnung, at: insuranceCase.kopieRechnungSentAt },
    { label: t.insuranceKundeRealRechnung, at: insuranceCase.customerInvoiceSentAt },
  ].flatMap(({ label, at }) => (at ? [{ label, at }] : []))
  // Sorted as text, which puts ISO timestamps in the order of time. On an empty list at(-1) is
  // undefined, and the hook then returns that instead of a text.
  const last = sent
    .map(({ at }) => at)
    .sort()
    .at(-1)
  // One time stands for all papers: with the report sent on 3 July and the copy of the bill on 1
  // July, the line gives 3 July and names both.
  return (
    last && `${t.gesendet} ${formatDateTime(last)}: ${sent.map(({ label }) => label).join(', ')}`
  )
}

/** His own bill, and copies of what his insurer got. */
export function CustomerPapers({ facts, isNext }: Props) {
  const { t } = useI18n()
  const { job, insuranceCase, billing } = facts
  const { isBusy, failure, start } = useWork()
  const [ownInvoice, setOwnInvoice] = useState(true)
  // The stored choice is read only when the component mounts. From then on the local state leads,
  // and a case that changes meanwhile doesn't move the ticks.
  const [report, setReport] = useState(insuranceCase?.kopieRapport ?? false)
  const [copy, setCopy] = useState(insuranceCase?.kopieRechnung ?? false)
  const { insuranceInvoice, customerInvoice } = billing
  // A draft has no number yet, so it doesn't count as a bill that could be sent.
  const hasBill = Boolean(customerInvoice?.invoiceNumber)
  const hasInsurerBill = Boolean(insuranceInvoice?.invoiceNumber)
  // The result is unused on purpose: the call subscribes to the customers, so that an address
  // added in the address book renders this again and the lookup below finds it.
  useMasterLists(({ customers }) => customers)
  const { cust, via } = resolveJobCustomer(job)
  // With || an empty billing address also falls back to the general one, which ?? would not do.
  const email = cust?.billingEmail || cust?.email
  const sentPapers = useSentPapers(facts)
  // A tick counts only if its bill has a number. The copy may be ticked from an earlier choice
  // while the insurer's bill is still a draft: the tick stays, but the paper isn't sent. The
  // report needs no bill.
  const papers = {
    report,
    insurerInvoice: copy && hasInsurerBill,
    ownInvoice: ownInvoice && hasBill,
  }
  // Sends the checked papers and not the raw ticks, so the mail matches what enabled the button.
  const send = async () => {
    const { emailCaseCustomer } = await import('../../delivery/insuranceMails/emailCaseCustomer')
    await emailCaseCustomer(job.id, papers)
  }
  return (
    <section className="grid content-start gap-2">
      <h4 className="font-medium">{t.sektionKunde}</h4>
      <div className="text-ink-soft wrap-anywhere">
        <p>{email || t.insuranceKopieMissingEmail}</p>
        {!email && cust && via !== 'snapshot' && (
          <Button
            size="sm"
            variant="ghost"
            className="-ml-2"
            onClick={() =>
              addressBookTarget.open({
                kind: isCompanyCustomer(cust) ? 'company' : 'private',
                search: cust.company || cust.surname || '',
              })
            }
          >
            {t.addressBook}
          </Button>
        )}
      </div>
      <ul>
        {hasBill && (
          <PaperBox
            label={t.insuranceKundeRealRechnung}
            isTicked={ownInvoice}
            onChange={setOwnInvoice}
            preview={() => previewInvoicePDF(customerInvoice?.id ?? '')}
          />
        )}
        <PaperBox
          label={t.insuranceKundeKopieRapport}
          isTicked={report}
          onChange={(kopieRapport) => {
            // The local state moves the tick at once, without waiting for the case to be stored.
            setReport(kopieRapport)
            storeInCase(job.id, { kopieRapport })
          }}
          preview={() => previewReportCopy(job)}
        />
        <PaperBox
          label={t.insuranceKundeKopieRechnung}
          isTicked={copy}
          onChange={(kopieRechnung) => {
            // Only the field that changed is handed over, so this tick doesn't write the one for
            // the report along with it.
            setCopy(kopieRechnung)
            storeInCase(job.id, { kopieRechnung })
          }}
          missing={hasInsurerBill ? undefined : t.kopieRechnungNachStep4Hint}
          preview={() =>
            previewInvoiceCopy(insuranceInvoice?.id ?? '', insuranceInvoice?.invoiceNumber)
          }
        />
      </ul>
      <StepButton
        isNext={isNext}
        busy={isBusy}
        disabled={!Object.values(papers).some(Boolean)}
        onClick={() => start(send)}
      >
        {sentPapers ? t.erneutSenden : t.anKundeSenden}
      </StepButton>
      {sentPapers && <p className="text-ink-soft text-xs">{sentPapers}</p>}
      <Failure text={failure} />
    </section>
  )
}
