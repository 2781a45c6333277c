import { Check, Mail, ReceiptText } from 'lucide-react'
import { addressBookTarget } from '../../app/state/addressBookTarget'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDateTime, formatMoney } from '../../engine/format'
import { createSingleInvoice } from '../../invoicing/fromJobs/billJob'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { joinSearchDetails } from '../../utils/joinTexts'
import { useAction } from '../panel/useAction'
import { StepBox } from '../StepBox'
import type { ReceivedJob } from './describeReceivedJob'

/** Who knows what, and the one thing that comes next. */
export function NextStep({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const { job, origin, amount, isBilled, principalEmail } = received
  return (
    <>
      <Told received={received} />
      {!principalEmail && (
        <Notice
          tone="warning"
          action={
            <Button
              size="sm"
              onClick={() =>
                addressBookTarget.open({ kind: 'auftraggeber', search: origin.senderCompany ?? '' })
              }
            >
              {t.addressBook}
            </Button>
          }
        >
          {t.subNoAuftraggeberEmail}
        </Notice>
      )}
      {!isBilled && amount > 0 && (
        <StepBox title={t.subCompleteJob}>
          <Button
            variant="primary"
            icon={ReceiptText}
            busy={isBusy}
            onClick={() => void run(() => createSingleInvoice(job.id))}
          >
            {t.createInvoice}
          </Button>
        </StepBox>
      )}
      {problem && <Notice tone="error">{problem}</Notice>}
    </>
  )
}

/** All that is done, with its time. */
function Told({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { job, origin, bill, isBilled, currency } = received
  const { customerNotifiedAt, completionReportSentAt } = job
  const billed = bill && formatMoney(bill.amount, getCurrencyFormat(currency))
  return (
    <ul className="grid gap-1">
      {!origin.permissions?.noCustomerContact && (
        <Line
          done={customerNotifiedAt && [t.subCustomerNotifiedBadge, customerNotifiedAt]}
          open={t.subCustomerNotYetNotifiedBadge}
        />
      )}
      <Line
        done={completionReportSentAt && [t.subAuftraggeberNotifiedBadge, completionReportSentAt]}
        open={t.subAuftraggeberNotYetNotifiedBadge}
      />
      {isBilled && (
        <Line
          done={[joinSearchDetails([t.subInvoiceCreated, billed]), bill?.invoice.createdAt]}
          open=""
        />
      )}
    </ul>
  )
}

type LineProps = { done: [what: string, at: string | undefined] | '' | undefined; open: string }

function Line({ done, open }: LineProps) {
  const Icon = done ? Check : Mail
  return (
    <li className={done ? 'flex gap-2 text-emerald-800' : 'text-ink-soft flex gap-2'}>
      <Icon aria-hidden className="mt-0.5 size-4 shrink-0" />
      <span>{done ? joinSearchDetails([done[0], done[1] && formatDateTime(done[1])]) : open}</span>
    </li>
  )
}
