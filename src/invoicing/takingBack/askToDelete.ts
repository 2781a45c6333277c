/*
 * Words the questions and notices around deleting bills, and leads to cancelling where deleting is
 * refused. It works on the plans made by planRemoval: removals become one danger confirmation,
 * with any refused bills explained below it. A single refusal goes through leadToCancellation
 * instead, which either tells why nothing can be done or hands over to askToCancelInvoice. Nothing
 * is deleted here; askToDelete only gives the user's answer.
 */
import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { type Halves, joinNumbers } from '../invoiceHalves'
import { askToCancelInvoice } from './cancelInvoice'
import type { Refusal, Removal } from './planRemoval'

/** So many are named in the question. */
const NAMED = 10

/**
 * The first half speaks for the whole bill.
 */
const isCancelled = ({ halves: [main] }: Removal | Refusal) => isInvoiceCancelled(main)

/**
 * The first match wins, so the order matters: a copy is asked about as a copy even when it is also
 * billed elsewhere, and a cancelled bill gets past the "still billed" text to one about its
 * number.
 */
function findQuestion(removal: Removal) {
  const t = currentTexts()
  const isLive = !isCancelled(removal)
  if (removal.isCopy) return t.duplicateDeleteCopyConfirm
  if (isLive && removal.staysBilled) return t.invoiceDeleteStillBilledConfirm
  if (!removal.halves[0].invoiceNumber) return t.invoiceDeleteDraftConfirmNew
  if (isLive) return t.invoiceDeleteNeverSentConfirm
  return removal.isReusable ? t.invoiceDeleteStornoReuseConfirm : t.endgueltigLoeschenBestaetigung
}

function askAboutOne(removal: Removal) {
  // Who has cancelled it need not be told to cancel it instead.
  const isWarned = removal.leavesGap && !isCancelled(removal)
  const gap = isWarned ? [currentTexts().invoiceDeleteGapWarnNonEu] : []
  const number = joinNumbers(removal.halves)
  // The question and the gap warning are filled with the same number, which names both halves of a
  // split.
  return [findQuestion(removal), ...gap].map((text) => fillPlaceholders(text, { number }))
}

/**
 * Twelve bills give ten names and a closing text with the count 2; exactly ten give a count of 0
 * and no closing text.
 */
function listNumbers(bills: readonly { halves: Halves }[]) {
  const names = bills.slice(0, NAMED).map(({ halves }) => joinNumbers(halves))
  const count = bills.length - NAMED
  const others = count > 0 ? [fillPlaceholders(currentTexts().chainMoreBreaks, { count })] : []
  return [...names, ...others].join(', ')
}

const askAboutSeveral = (removals: readonly Removal[]) => [
  `${removals.length} ${currentTexts().dokumenteLoeschenBestaetigung}`,
  listNumbers(removals),
]

/** Why several bills stay, and what can be done with them instead. */
export function writeRefused(refused: readonly Refusal[]) {
  const { batchDeleteSkippedIssued, invoiceKeptCancelled } = currentTexts()
  // Bills that were sent and are already cancelled are listed by number. The rest, whatever their
  // refusal, are only counted. An empty list gives an empty string, which askToDelete filters out.
  const kept = refused.filter((plan) => plan.refusal === 'sent' && isCancelled(plan))
  const count = refused.length - kept.length
  return [
    ...(count > 0 ? [fillPlaceholders(batchDeleteSkippedIssued, { count })] : []),
    ...(kept.length > 0
      ? [fillPlaceholders(invoiceKeptCancelled, { number: listNumbers(kept) })]
      : []),
  ].join('\n\n')
}

export function askToDelete(removals: readonly Removal[], refused: readonly Refusal[]) {
  const { loeschen } = currentTexts()
  const [first, ...others] = removals
  // Exactly one removal gets the question made for its case, even if other bills were refused;
  // their explanation follows below.
  const question = first && others.length === 0 ? askAboutOne(first) : askAboutSeveral(removals)
  const message = [...question, writeRefused(refused)].filter(Boolean).join('\n\n')
  return showConfirm({ title: loeschen, message, confirmLabel: loeschen, variant: 'danger' })
}

/** What can't be deleted is cancelled instead: so its number stays where it belongs. */
export async function leadToCancellation(plan: Refusal) {
  const { halves, refusal } = plan
  const [main] = halves
  const { hinweis, invoiceDeleteGapBlockedEu, stornieren, ...t } = currentTexts()
  // Comes first because a bill with a live credit note gets no offer to cancel, only the number of
  // that note, or the draft label while it has none.
  if (refusal === 'credited') {
    const number = main.creditedByInvoiceNumber || t.draftBadge
    return showAlert(t.invoiceDeleteCredited.replace('{number}', number))
  }
  if (isCancelled(plan)) {
    return showAlert(refusal === 'gap' ? t.invoiceDeleteStornoGapBlockedEu : writeRefused([plan]))
  }
  const question = {
    title: hinweis,
    message: invoiceDeleteGapBlockedEu,
    confirmLabel: stornieren,
    cancelLabel: t.schliessen,
    variant: 'warning',
  } as const
  // A sent bill goes straight to the cancellation dialog. For a gap the user is first told why
  // deleting is impossible, and must agree.
  if (refusal === 'sent' || (await showConfirm(question))) await askToCancelInvoice(main.id)
}
