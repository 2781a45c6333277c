/*
 * Shows for the open job what its principal owes and leads on to the dialog that completes it. The
 * job comes from the shared state of the open record, whereas the figures are handed in by the
 * caller, so the amount follows those figures. The button stores the entries before it opens the
 * dialog.
 */
import { Handshake } from 'lucide-react'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { useI18n } from '../../locales/LocaleProvider'
import { getTermsCurrency } from '../../records/subPayment/termsCurrency'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import { useOpenJob } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { Figure } from '../../ui/Figure'
import { Notice } from '../../ui/Notice'
import { Section } from '../../ui/Section'
import { useAction } from '../../ui/useAction'
import { TermsLine } from '../PayLines'
import { getOwedAmount } from '../panel/owedAmount'
import type { JobFigures } from '../panel/termsForm'
import { openReceivedJob } from './receivedJobTarget'

/** What the principal of the open job owes for it as it is entered by now, and the way to its end. */
export function ReceivedJobPanel({ figures }: { figures: JobFigures }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const jobId = useOpenJob((job) => job.currentEstimateId)
  const job = useOpenJob(({ openRecord }) => openRecord)
  // A job that is not billed to a principal gives no origin, even if it carries one, and the panel
  // stays away.
  const origin = isAuftraggeberBilledJob(job) ? job?.subJobOrigin : undefined
  if (!jobId || !origin) return null
  // The currency is set after the spread, so the one worked out for the origin replaces whatever
  // the terms hold.
  const terms = { ...origin.assignmentTerms, currency: getTermsCurrency(origin) }
  const { amount, model, currency } = getOwedAmount({ id: jobId, ...terms }, figures)
  // Nothing owed yet shows as a dash instead of a price of 0.
  const owed = amount > 0 ? formatMoney(amount, getCurrencyFormat(currency)) : '—'
  return (
    <Section title={origin.senderCompany} detail={t.subAuftraggeber} defaultOpen>
      <div className="flex flex-wrap items-end justify-between gap-4">
        <div className="flex flex-wrap items-end gap-x-8 gap-y-1">
          <Figure label={t.subAgreedAmount}>{owed}</Figure>
          <div className="text-ink-soft">
            <TermsLine
              {...{ model, currency, input: figures.input }}
              paymentTermsDays={terms.paymentTermsDays}
            />
          </div>
        </div>
        <Button
          icon={Handshake}
          busy={isBusy}
          onClick={() =>
            void run(async () => {
              // The dialog is given only the id, so what was entered must be stored first. If
              // saving does not succeed, the dialog stays closed.
              if (await saveEntriesOf(jobId)) openReceivedJob(jobId)
            })
          }
        >
          {job?.invoiceId ? t.subAuftragModalTitle : t.subCompleteJob}
        </Button>
      </div>
      {problem && <Notice tone="error">{problem}</Notice>}
    </Section>
  )
}
