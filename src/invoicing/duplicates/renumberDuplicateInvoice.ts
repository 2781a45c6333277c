/*
 * Gives an invoice a new number by turning it back into a draft and issuing it again. The halves
 * of a split invoice are checked, reset and, if need be, restored together. All of this runs as
 * one entry of the creation queue, and the result is told after it.
 */
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { storeBilling } from '../../jobs/storeBilling'
import { logHistory } from '../../jobs/writeChange'
import { isInvoiceCancelled, isWithCustomer } from '../../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import { enqueueCreation } from '../billingQueue'
import { type Halves, joinNumbers, readHalves } from '../invoiceHalves'
import { issueInvoiceCore } from '../issuing/issueInvoiceCore'
import { tellIssue } from '../issuing/tellIssue'
import { isShownOutside } from '../takingBack/isShownOutside'

/** Of two invoices that got one number on two devices, this one takes a new one. */
export async function renumberDuplicateInvoice(id: string) {
  const t = currentTexts()
  // The invoice is read inside the queued function, so the checks judge what is stored at that
  // time and not what the panel showed.
  const result = await enqueueCreation(async () => {
    const invoice = await estimateRepo.getInvoice(id)
    if (!invoice?.invoiceNumber) throw new Error(t.invoiceNotFound)
    const halves = await readHalves(invoice)
    // One half that is sent or cancelled blocks both, since each half also carries the number of
    // the other.
    const isFixed = halves.some((half) => isWithCustomer(half) || isInvoiceCancelled(half))
    if (isFixed || (await isShownOutside(halves))) {
      throw new Error(t.renumberSentBlocked)
    }
    await storeBilling({ invoices: halves.map((half) => ({ id: half.id, change: toDraft })) })
    const issued = await issueAnew(id, halves)
    // These halves were read before the reset, so they still hold the old numbers.
    logRenumbering(joinNumbers(halves), issued.invoice)
    return issued
  })
  await tellIssue(result)
  return result.invoice
}

/** One that gets no other number, since something else bills its job or car by now, keeps its own. */
async function issueAnew(id: string, halves: Halves) {
  try {
    return await issueInvoiceCore(id, { alreadyInvoicedConfirmed: true })
  } catch (failure) {
    // Looks at the record as it is now: a half that got its new number before the failure keeps
    // it, and only one without a number takes its old fields back.
    const giveBack = (half: InvoiceRecord) => (now: InvoiceRecord) =>
      now.invoiceNumber ? now : patchFields(now, pickFields(half, TAKEN))
    await storeBilling({
      invoices: halves.map((half) => ({ id: half.id, change: giveBack(half) })),
    })
    // Passed on after the restoring, so that no renumbering is logged and the caller learns of the
    // failure.
    throw failure
  }
}

/** What a draft doesn't have. */
const TAKEN = [
  'invoiceNumber',
  'issuedAt',
  'issuedByDeviceId',
  'issueIncomplete',
  'splitPairInvoiceNumber',
] as const satisfies (keyof InvoiceRecord)[]

/**
 * A field cleared here must stand in TAKEN too, or a failed issue would lose it. The pair's number
 * is emptied only where there is a pair.
 */
const toDraft = ({
  issuedAt,
  issuedByDeviceId,
  issueIncomplete,
  ...invoice
}: InvoiceRecord): InvoiceRecord => ({
  ...invoice,
  invoiceNumber: '',
  ...(invoice.splitPairInvoiceId && { splitPairInvoiceNumber: '' }),
})

function logRenumbering(oldNumbers: string, { id, invoiceNumber: newNumber }: InvoiceRecord) {
  if (!newNumber) return
  logHistory(STORED_INVOICES, id, () => ({
    eventCategory: 'document',
    eventName: 'invoice.renumbered_duplicate',
    severity: 'audit',
    summary: `${oldNumbers} → ${newNumber} (${currentTexts().duplicateRenumberedAudit})`,
    metadata: { oldNumbers, newNumber, neverSent: true },
  }))
}
