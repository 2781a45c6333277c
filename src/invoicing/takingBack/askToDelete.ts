import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { isInvoiceCancelled, isInvoiceDelivered } from '../../records/invoices/invoiceFacts'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNumbers } from '../invoiceHalves'
import { askToCancelInvoice } from './cancelInvoice'
import type { Refusal, Removal } from './planRemoval'

/** So many are named in the question. */
const NAMED = 10

const wasSent = ({ halves }: Removal) =>
  halves.some((half) => half.emailSentAt || half.deliveredAt || isInvoiceDelivered(half))

const isCancelled = ({ halves: [main] }: Removal) => isInvoiceCancelled(main)

function findQuestion(removal: Removal) {
  const t = currentTexts()
  if (!removal.halves[0].invoiceNumber) return t.invoiceDeleteDraftConfirmNew
  if (removal.isCopy) return t.duplicateDeleteCopyConfirm
  if (!isCancelled(removal)) return t.invoiceDeleteNeverSentConfirm
  if (!removal.isReusable) return t.endgueltigLoeschenBestaetigung
  return wasSent(removal) ? t.invoiceDeleteStornoSentReuseWarn : t.invoiceDeleteStornoReuseConfirm
}

function askAboutOne(removal: Removal) {
  // Who has cancelled it need not be told to cancel it instead.
  const isWarned = removal.leavesGap && !isCancelled(removal)
  const gap = isWarned ? [currentTexts().invoiceDeleteGapWarnNonEu] : []
  const number = joinNumbers(removal.halves)
  return [findQuestion(removal), ...gap].map((text) => fillPlaceholders(text, { number }))
}

function askAboutSeveral(removals: readonly Removal[]) {
  const t = currentTexts()
  const names = removals.slice(0, NAMED).map(({ halves }) => joinNumbers(halves))
  const more = removals.length - NAMED
  const others = more > 0 ? [fillPlaceholders(t.chainMoreBreaks, { count: more })] : []
  const reused = removals.filter((removal) => removal.isReusable && isCancelled(removal))
  const sent = reused.filter(wasSent).length
  const count = reused.length
  return [
    `${removals.length} ${t.dokumenteLoeschenBestaetigung}`,
    [...names, ...others].join(', '),
    ...(sent > 0 ? [fillPlaceholders(t.invoiceBatchStornoReuseWarn, { count, sent })] : []),
  ]
}

export function askToDelete(removals: readonly Removal[], refused: number) {
  const { loeschen, batchDeleteSkippedIssued, invoiceDeletePaid } = currentTexts()
  const [first, ...others] = removals
  const question = first && others.length === 0 ? askAboutOne(first) : askAboutSeveral(removals)
  const skipped = refused > 0 && fillPlaceholders(batchDeleteSkippedIssued, { count: refused })
  const paid = removals.filter((removal) => removal.losesPayment)
  const numbers = paid.map(({ halves }) => joinNumbers(halves)).join(', ')
  const lost = paid.length > 0 && fillPlaceholders(invoiceDeletePaid, { number: numbers })
  const message = [...question, lost, skipped].filter(Boolean).join('\n\n')
  return showConfirm({ title: loeschen, message, confirmLabel: loeschen, variant: 'danger' })
}

/** What can't be deleted is cancelled instead: so its number stays where it belongs. */
export async function leadToCancellation({ halves: [main], refusal }: Refusal) {
  const { hinweis, invoiceDeleteGapBlockedEu, stornieren, ...t } = currentTexts()
  if (refusal === 'credited') {
    const number = main.creditedByInvoiceNumber || t.draftBadge
    return showAlert(t.invoiceDeleteCredited.replace('{number}', number))
  }
  if (refusal === 'gap' && isInvoiceCancelled(main)) {
    return showAlert(t.invoiceDeleteStornoGapBlockedEu)
  }
  const question = {
    title: hinweis,
    message: invoiceDeleteGapBlockedEu,
    confirmLabel: stornieren,
    variant: 'warning',
  } as const
  if (refusal === 'sent' || (await showConfirm(question))) await askToCancelInvoice(main.id)
}
