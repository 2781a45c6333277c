import type { runDualSend } from '../../invoicing/principals/runDualSend'
import type { TextTable } from '../../locales/types'
import { joinNameParts } from '../../utils/joinTexts'
import type { ReceivedJob } from './describeReceivedJob'

export type Send = {
  id: 'customer' | 'principal' | 'invoice'
  label: string
  hint?: string | undefined
  isDone: boolean
  /** The principal must be told first what was changed, or what it costs. */
  isBlocked: boolean
  options: NonNullable<Parameters<typeof runDualSend>[1]>
}

/**
 * Whoever changed the work of another workshop says why, until that knows it: also what the bill lacks, or
 * what was changed after the last report.
 */
export const isNoteDue = ({ isChanged, isBillOutdated, job }: ReceivedJob) =>
  isChanged && (isBillOutdated || !job.completionReportSentAt || job.completionSentFinal === false)

function nameInvoiceSend(
  { isBillSent, isOwnReport, isChanged }: ReceivedJob,
  canReplaceBill: boolean,
  t: TextTable,
) {
  if (canReplaceBill) return t.subReplaceInvoiceAndSend
  if (isBillSent) return t.subResendInvoiceToAuftraggeber
  if (isOwnReport) return t.subSendOriginatedRapportAndInvoice
  return isChanged ? t.subSendDeviationAndInvoice : t.subSendInvoiceNoDeviation
}

function hasCustomer({ job, origin }: ReceivedJob) {
  const { company, firstName, surname, email } = job.customerSnapshot ?? {}
  const name = company || joinNameParts(firstName, surname)
  return Boolean(name || email) && !origin.permissions?.noCustomerContact
}

/** Who can be told what by now; the next one first. A bill that can be replaced is not sent as it is. */
export function listSends(
  received: ReceivedJob,
  note: string,
  t: TextTable,
  canReplaceBill = false,
): Send[] {
  const { job, isOwnReport, isBilled, isBillSent, principalEmail, amount } = received
  const isTold = Boolean(job.completionReportSentAt)
  const isNoteMissing = isNoteDue(received) && note.trim() === ''
  const isBegun = job.status === 'In Arbeit' || job.status === 'Erledigt'
  const isBillable = !isOwnReport || isBegun || isTold || isBilled
  // Sending a bill again needs nothing but the bill.
  const isUnpaid = amount <= 0 && !isBilled
  const isInvoiceDone = isBillSent && !canReplaceBill
  const sends: (Send | false)[] = [
    isBillable &&
      principalEmail !== '' && {
        id: 'invoice',
        label: nameInvoiceSend(received, canReplaceBill, t),
        hint: isUnpaid
          ? t.subAmountRequired
          : isInvoiceDone
            ? t.subResendInvoiceTooltip
            : undefined,
        isDone: isInvoiceDone,
        isBlocked: isNoteMissing || isUnpaid,
        options: { auftraggeberOnly: true, withInvoice: true },
      },
    isOwnReport &&
      !isBilled &&
      principalEmail !== '' && {
        id: 'principal',
        label: t.subInformAuftraggeber,
        hint: t.subInformAuftraggeberTooltip,
        isDone: isTold,
        isBlocked: isNoteMissing,
        options: { auftraggeberOnly: true },
      },
    hasCustomer(received) && {
      id: 'customer',
      label: t.subSendRapportToCustomer,
      isDone: Boolean(job.customerNotifiedAt),
      isBlocked: false,
      options: { customerOnly: true },
    },
  ]
  return sends
    .filter((send) => send !== false)
    .toSorted((a, b) => Number(a.isDone) - Number(b.isDone))
}
