/*
 * Shows what the customer and the principal have been told, and offers the buttons that bring the
 * job to its end. `NextStep` puts the record of what is done above a warning about a missing
 * address and the sends. In `Sends`, the presence of the principal's address decides whether a
 * bill can be made on its own, while an outdated bill can turn the invoice step into a
 * replacement. The actions go through one `useAction`, whose busy state locks the buttons
 * together.
 */
import { Check, Mail, ReceiptText, Send as SendIcon } from 'lucide-react'
import { keepChangeNote, useChangeNote } from '../../delivery/principalMails/changeNoteQuestion'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatDateTime, formatMoney } from '../../engine/format'
import { createSingleInvoice } from '../../invoicing/fromJobs/billJob'
import { finishBilled } from '../../invoicing/principals/finishBilled'
import { runDualSend } from '../../invoicing/principals/runDualSend'
import { useI18n } from '../../locales/LocaleProvider'
import { addressBookTarget } from '../../state/addressBookTarget'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { TextArea } from '../../ui/TextArea'
import { useAction } from '../../ui/useAction'
import { joinSearchDetails } from '../../utils/joinTexts'
import { CorrectionInvoice } from '../corrections/CorrectionInvoice'
import { replaceOutdatedBill } from '../corrections/replaceBill'
import { StepBox } from '../StepBox'
import type { ReceivedJob } from './describeReceivedJob'
import { isNoteDue, listSends, type Send } from './sends'
import { useOutdatedBill } from './useOutdatedBill'

/** Who knows what, and the one thing that comes next. */
export function NextStep({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { origin, principalEmail } = received
  // The address book opens with the sender's name as its search, so the entry that lacks the
  // address is near at hand.
  const search = origin.senderCompany ?? ''
  return (
    <>
      <Told received={received} />
      {!principalEmail && (
        <Notice
          tone="warning"
          action={
            <Button
              size="sm"
              onClick={() => addressBookTarget.open({ kind: 'auftraggeber', search })}
            >
              {t.addressBook}
            </Button>
          }
        >
          {t.subNoAuftraggeberEmail}
        </Notice>
      )}
      <Sends received={received} />
    </>
  )
}

function Sends({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  const { isBusy, problem, run } = useAction()
  const { job, origin, amount, isOwnReport, isBilled, isBillSent, principalEmail } = received
  const impact = useOutdatedBill(received)
  // A changed payout alone is not enough for a replacement. If the impact is not eligible,
  // `replaceable` stays undefined, but the impact still goes to `CorrectionInvoice` below.
  const replaceable = impact?.payoutChanged && impact.autoEligible ? impact : undefined
  // What was told before does not explain what has changed since.
  const known = received.isBillOutdated ? undefined : job.completionChangeNote
  // The note kept for this job comes first, then the stored one, then an empty text. With `??`, a
  // kept note that is empty still wins over the stored one.
  const note = useChangeNote(job.id) ?? known ?? ''
  const sends = listSends(received, note, t, replaceable !== undefined)
  // Only the invoice step takes the way of the replacement; other steps go out as usual with their
  // own options. The note is trimmed here and not while typing, so that spaces can be entered
  // between words.
  const start = ({ id, options }: Send) =>
    replaceable && id === 'invoice'
      ? replaceOutdatedBill(job.id, replaceable, note.trim())
      : runDualSend(job.id, { ...options, changeNote: note.trim() })
  // What the job is worth comes first.
  const isReady = amount > 0 && Boolean(principalEmail) && !origin.forwardedTo
  // The first step in list order that is neither done nor blocked gets the primary button. With an
  // amount of 0, no address or a job handed on, this is `false`, which equals no send, so all of
  // them stay secondary.
  const next = isReady && sends.find(({ isDone, isBlocked }) => !isDone && !isBlocked)
  const isOnlyTold = isOwnReport && !job.completionReportSentAt && job.status !== 'Erledigt'
  const title = isOnlyTold ? t.subInformParties : t.subCompleteJob
  // `billAlone` is hoisted and can be called above its declaration, but it reads `replaceable` and
  // `note`, so this line has to stay below those two.
  const billing = principalEmail ? undefined : billAlone()
  function billAlone() {
    // An outdated bill is checked first: such a job is billed already, so the condition for a new
    // invoice below would offer nothing.
    if (replaceable) {
      const run = () => replaceOutdatedBill(job.id, replaceable, note.trim())
      return { label: t.ersatzrechnungErstellen, run }
    }
    // An unbilled job worth 425 gets the button; at 0, or once it is billed, the result is `false`
    // and no button appears.
    const isBillable = !isBilled && amount > 0
    return isBillable && { label: t.createInvoice, run: () => createSingleInvoice(job.id) }
  }
  // A changed payout keeps the box open even without any button, so that the correction can still
  // be shown.
  if (sends.length === 0 && !billing && !impact?.payoutChanged) return null
  // For the bill button, `finishBilled` runs after the billing promise has resolved, and a
  // rejection skips it. It is given the job's id alone, not the outcome of the billing.
  return (
    <StepBox problem={problem} title={isBillSent ? undefined : title}>
      <CorrectionInvoice impact={impact} />
      {principalEmail && isNoteDue(received) && (
        <TextArea
          label={t.subChangeNoteRequired}
          placeholder={t.subChangeNotePlaceholder}
          rows={2}
          value={note}
          onChange={(text) => keepChangeNote(job.id, text)}
          className="w-full"
        />
      )}
      {billing && (
        <Button
          variant="primary"
          icon={ReceiptText}
          disabled={isBusy}
          onClick={() => void run(() => billing.run().then(() => finishBilled(job.id)))}
        >
          {billing.label}
        </Button>
      )}
      {sends.map((send) => (
        <Button
          key={send.id}
          variant={send === next ? 'primary' : 'secondary'}
          icon={send.isDone ? Check : SendIcon}
          title={send.hint}
          disabled={send.isBlocked || isBusy}
          onClick={() => void run(() => start(send))}
        >
          {send.label}
        </Button>
      ))}
    </StepBox>
  )
}

/** All that is done, with its time. */
function Told({ received }: { received: ReceivedJob }) {
  const { t } = useI18n()
  // `isBilled` and `bill` are not the same: a job can carry an invoice id while the invoice itself
  // is not found. The line then appears without amount and time.
  const { job, origin, bill, isBilled, currency } = received
  const { customerNotifiedAt, completionReportSentAt } = job
  const billed = bill && formatMoney(bill.amount, getCurrencyFormat(currency))
  // The line about the customer is left out where the principal permits no contact with him, since
  // it would otherwise stay open as if something were still to be done.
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

/**
 * The texts and times of a finished entry travel as a pair. The empty string is allowed because
 * `time && [...]` yields the time itself when that is empty, and it counts as open.
 */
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
