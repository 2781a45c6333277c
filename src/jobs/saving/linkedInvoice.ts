import { showConfirm } from '../../dialogs/confirm'
import { formatDate } from '../../engine/format'
import { isSplitOrSubTypeInvoice } from '../../engine/invoiceTotals'
import { getInvoiceRowKeyData } from '../../records/invoices/getInvoiceRowKeyData'
import { isInvoiceCancelled, keepsAmounts, keptBillText } from '../../records/invoices/invoiceFacts'
import { sameContent } from '../../records/merging/fieldRules'
import { getOutsideNumber } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { pendingReplacementInvoice } from '../../state/pendingReplacement'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinSearchDetails } from '../../utils/joinTexts'
import { changeStoredInvoice, getPolicyOfInvoice, isFixed } from '../changeStoredInvoice'
import { isFinancialChange } from '../classifyChange'
import { updateInsurerBill } from '../insurance/billedInsurer'
import { billingPort } from './billingPort'
import { composeRecord } from './composeRecord'
import { offerToKeepPrice } from './offerToKeepPrice'
import type { SaveContext } from './saveContext'

/** Order number, plate and VIN, by which an invoice calls the job. */
const isRenamed = ({ stored, payload }: SaveContext) =>
  Boolean(stored) && !sameContent(getInvoiceRowKeyData(stored), getInvoiceRowKeyData(payload))

/** Those of earlier releases have no names of their own yet. */
async function keepNamesOnPapers(jobId: string) {
  const invoices = await estimateRepo.listInvoicesBy('jobIds', [jobId])
  const unnamed = invoices.filter((invoice) => !invoice.fixedNames && isFixed(invoice))
  for (const { id } of unnamed) {
    await changeStoredInvoice(id, {
      right: 'always',
      isAutomatic: true,
      preserveUpdatedAt: true,
      change: (invoice) => invoice,
      keep: () => undefined,
      event: () => undefined,
    })
  }
}

/** What stands on somebody's invoice changes only together with it, or not at all. */
export async function checkLinkedInvoice(save: SaveContext) {
  if ((await askAboutInvoice(save)) === 'stop') return 'stop'
  if (isRenamed(save)) await keepNamesOnPapers(save.id)
  return undefined
}

async function askAboutInvoice(save: SaveContext) {
  const { stored, change, pricing } = save
  const invoice = stored?.invoiceId ? await estimateRepo.getInvoice(stored.invoiceId) : undefined
  if (!invoice || isInvoiceCancelled(invoice)) return undefined
  if (!isFinancialChange(change)) {
    // A locked invoice keeps the names, and half of a split takes them by itself until it goes out.
    const isFree = keepsAmounts(invoice) && !isFixed(invoice)
    if (!isRenamed(save) || !getPolicyOfInvoice(invoice).canEdit || isFree) return undefined
    save.renamesInvoice = !keepsAmounts(invoice)
  }
  const { texts: t } = pricing
  const { id, invoiceNumber: number = '', emailSentAt, printedAt } = invoice
  if (!getPolicyOfInvoice(invoice).canEdit) return offerToKeepPrice(save, number)
  const { findNewRecipient, askToCancelInvoice } = await billingPort.use()
  const recipient = await findNewRecipient(invoice, composeRecord(stored, save))
  const { takenBy, isShared = false } = recipient ?? {}
  // An invoice that has kept its customer once is told of once.
  const isCustomerNew = change?.complianceFields.includes('customerId')
  const staysBehind = recipient !== undefined && !takenBy && isCustomerNew
  const names = {
    nummer: number || t.draftBadge,
    datum: formatDate(emailSentAt ?? printedAt),
    kunde: takenBy ?? invoice.customerName ?? '',
  }
  const isKept = keepsAmounts(invoice)
  const message = [
    emailSentAt && t.nachVersandBearbeitenInfo,
    !emailSentAt && printedAt && t.nachDruckBearbeitenInfo,
    isKept && t[keptBillText(invoice)],
    !isKept && (staysBehind ? t.linkedInvoiceKeepsCustomer : t.linkedInvoiceEditWarning),
    takenBy && t.linkedInvoiceNewCustomer,
  ]
  const canReplace = !isShared && !isSplitOrSubTypeInvoice(invoice)
  const isWanted = await showConfirm({
    // Whoever sends its invoice may ask for this from another screen.
    title: joinSearchDetails([stored && getOutsideNumber(stored), t.bearbeiten]),
    message: message.flatMap((text) => (text ? fillPlaceholders(text, names) : [])).join('\n\n'),
    confirmLabel: isKept || staysBehind ? t.save : t.speichernUndAktualisieren,
    variant: 'warning',
    ...(staysBehind && {
      cancelLabel: t.schliessen,
      instead: {
        label: canReplace ? t.stornierenUndBearbeiten : t.cancelInvoiceAction,
        onClick: () => void askToCancelInvoice(id, canReplace ? 'edit' : 'nothing'),
      },
    }),
  })
  return isWanted ? undefined : 'stop'
}

/** Where the price of a job changed and nobody saved it. */
export async function updateBillingOf(job: EstimateRecord) {
  const { updateBilling } = await billingPort.use()
  await updateBilling(job, true)
}

/** The job is safe by now: a failure here never fails its save, but its invoice stays as it was. */
export async function updateLinkedInvoice({ written, change, renamesInvoice }: SaveContext) {
  if (!written) return
  try {
    if (written.invoiceId || pendingReplacementInvoice.get()) {
      const { updateBilling } = await billingPort.use()
      await updateBilling(written, change?.category === 'compliance' || renamesInvoice === true)
    }
    await updateInsurerBill(written.id)
  } catch (failure) {
    console.error('Auto-recalculate linked invoice failed:', failure)
    const { actionFailed, rechnung: action } = currentTexts()
    const text = `${fillPlaceholders(actionFailed, { action })} ${errorText(failure)}`
    showToast({ text, tone: 'error' })
  }
}
