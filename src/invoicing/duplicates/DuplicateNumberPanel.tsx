/*
 * Shows invoices that share one number and acts by the kind of the group. For one job billed
 * twice, the lines offer to remove a copy. Otherwise the panel offers new numbers for all active
 * invoices but the keeper. Once more than one active invoice is with its customer, that offer goes
 * and the lines offer a cancellation instead. Fate picks what each line shows.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { DuplicateNumberGroup } from '../../records/invoices/duplicateInvoices'
import { isInvoiceCancelled, isWithCustomer } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { DuplicateButton } from './DuplicateButton'
import { DuplicateLine, DuplicatePanel } from './DuplicatePanel'
import { SurplusCopy } from './SurplusCopy'

/**
 * Lists the report numbers of the lines in sorted order, without blanks but with repeats: "R2", "
 * R1 " and a missing one give "R1, R2".
 */
const listReports = ({ lines = [] }: InvoiceRecord) =>
  lines
    .map(({ reportNumber }) => reportNumber?.trim())
    .filter(Boolean)
    .sort()
    .join(', ')

export function DuplicateNumberPanel({ group }: { group: DuplicateNumberGroup }) {
  const { t } = useI18n()
  const { number, invoices, active, keeperLocked } = group
  const [chosen, choose] = useState<string>()
  // A choice counts only while that invoice is active. If B was chosen and then drops out of
  // active, the group's default takes over again.
  const keeperId = active.some(({ id }) => id === chosen) ? chosen : group.defaultKeeperId
  const others = active.filter(({ id }) => id !== keeperId)
  const isSameJob = group.kind === 'same_job'
  // Counts active invoices only: one active and one cancelled invoice, both sent, give 1, so this
  // stays false.
  const areBothSent = active.filter(isWithCustomer).length > 1
  const job = (active[0] && listReports(active[0])) || number

  const renumber = async () => {
    const { renumberDuplicateInvoice } = await import('./renumberDuplicateInvoice')
    // One at a time, so a failure stops the loop: invoices before it keep their new numbers, the
    // rest stay as they are, and DuplicateButton shows the error.
    for (const { id } of others) await renumberDuplicateInvoice(id)
  }
  return (
    <DuplicatePanel
      title={
        isSameJob
          ? t.duplicateSameJobGroupTitle.replace('{job}', () => job)
          : t.duplicateClashGroupTitle.replace('{number}', () => number)
      }
      hint={isSameJob ? t.duplicateSameJobGroupHint : t.duplicateClashGroupHint}
      action={
        !isSameJob &&
        !areBothSent && (
          <>
            {!keeperLocked && active.length === 2 && (
              <Button
                size="sm"
                variant="ghost"
                title={t.duplicateSwapTooltip}
                onClick={() => choose(others[0]?.id)}
              >
                {t.duplicateSwapKeeperLink}
              </Button>
            )}
            <DuplicateButton title={t.duplicateAcceptTooltip} onPress={renumber}>
              {t.duplicateAssignNewNumber}
            </DuplicateButton>
          </>
        )
      }
    >
      {invoices.map((invoice) => (
        <DuplicateLine
          key={invoice.id}
          invoice={invoice}
          label={isSameJob ? invoice.invoiceNumber : listReports(invoice)}
        >
          <Fate
            invoice={invoice}
            isKept={invoice.id === keeperId}
            isSameJob={isSameJob}
            areBothSent={areBothSent}
          />
        </DuplicateLine>
      ))}
    </DuplicatePanel>
  )
}

type FateProps = {
  invoice: InvoiceRecord
  isKept: boolean
  isSameJob: boolean
  areBothSent: boolean
}

/** What becomes of one of them. A customer who has the number on paper keeps it. */
function Fate({ invoice, isKept, isSameJob, areBothSent }: FateProps) {
  // The order of the checks matters. A cancelled invoice needs no action, even where several
  // others are with customers, so it is sorted out first.
  const { t } = useI18n()
  const { id, invoiceNumber = '' } = invoice
  if (isInvoiceCancelled(invoice)) return <Badge>{t.storniert}</Badge>
  if (areBothSent) {
    const replace = async () => (await import('../takingBack/cancelInvoice')).askToCancelInvoice(id)
    return (
      <DuplicateButton title={t.duplicateResolveStornoTooltip} onPress={replace}>
        {t.duplicateResolveStorno}
      </DuplicateButton>
    )
  }
  const isSent = isWithCustomer(invoice)
  // For one job billed twice, being with the customer is enough to stay. In a clash of numbers it
  // must be the keeper as well.
  if (isSent && (isSameJob || isKept)) {
    return <Badge tone="green">{t.duplicateKeptSentBadge}</Badge>
  }
  if (isSameJob) return <SurplusCopy invoice={invoice} isKept={isKept} />
  return isKept ? (
    <Badge tone="green">{t.duplicateKeepBadge.replace('{number}', invoiceNumber)}</Badge>
  ) : (
    <Badge tone="amber">{t.duplicateNewNumberBadge}</Badge>
  )
}
