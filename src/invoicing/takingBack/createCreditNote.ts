/*
 * Credits an issued invoice by building a credit note from it, linking the two and issuing the
 * note. The draft and the link are stored in one write before issueInvoiceCore runs, so a failed
 * issue leaves a linked draft rather than nothing. Afterwards the number decides the outcome: with
 * one, the issue is announced and a version with its PDF is kept; without one, the draft is logged
 * and the user is warned.
 */
import { formatDate } from '../../engine/format'
import { splitPartialGross } from '../../engine/invoiceTotals'
import { isEuEngineRegion } from '../../engine/regions/regions'
import { STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { storeBilling } from '../../jobs/storeBilling'
import { logHistory } from '../../jobs/writeChange'
import { isKnownLanguage } from '../../locales/languages'
import { loadLanguage } from '../../locales/loadLanguage'
import { resolveInvoiceCurrency } from '../../records/invoices/invoiceCurrency'
import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { isFromBeforeVat } from '../../records/invoices/invoiceTaxes'
import type { InvoiceRecord } from '../../records/types/invoice'
import { auditService } from '../../storage/audit/auditService'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { generateUUID } from '../../utils/uuid'
import { enqueueCreation } from '../billingQueue'
import { issueInvoiceCore } from '../issuing/issueInvoiceCore'
import { tellIssue } from '../issuing/tellIssue'
import { keepInvoicePdf } from '../keepInvoicePdf'

type Credit = {
  reason: string
  /** Without one the whole invoice is credited. */
  partialGross?: number | undefined
  /** What else the credit changes on the invoice, in the same write. */
  change?: (invoice: InvoiceRecord, creditNoteId: string) => InvoiceRecord
}

/** Below a centime of difference the whole is meant. */
const LEAST_REST = 0.01

/**
 * Takes back an invoice or a part of it. Gives the issued credit note, or its draft when the issue
 * did not end well. Throws why it can't be credited.
 */
export async function createCreditNote(invoiceId: string, credit: Credit): Promise<InvoiceRecord> {
  // Check, draft, link and issue form one queued task. Splitting them would let another queued
  // task credit the same invoice between the check and the write that sets creditedByInvoiceId.
  const result = await enqueueCreation(async () => {
    const invoice = await readCreditable(invoiceId)
    const draft = await buildCreditNoteDraft(invoice, credit)
    await storeCredit(invoice, draft, credit)
    return issueInvoiceCore(draft.id)
  })
  const { invoice: creditNote } = result
  // The draft starts with an empty number, so a number here means that issuing went through.
  if (creditNote.invoiceNumber) {
    await tellIssue(result)
    // Not awaited: the caller gets the credit note without waiting for the version and its PDF.
    void keepIssuedCreditNote(creditNote)
  } else {
    logDraft(creditNote)
    showToast({ text: currentTexts().gutschriftEntwurfErstellt, tone: 'warning' })
  }
  return creditNote
}

async function readCreditable(id: string) {
  const t = currentTexts()
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice) throw new Error(t.invoiceNotFound)
  // A draft credit note blocks a second one as well, since storeCredit sets this link before the
  // note is issued.
  if (invoice.creditedByInvoiceId) throw new Error(t.bereitsGutschrift)
  if (isInvoiceCancelled(invoice)) throw new Error(t.cannotCreditCancelled)
  if (!invoice.invoiceNumber) throw new Error(t.cannotCreditDraft)
  return invoice
}

async function buildCreditNoteDraft(
  invoice: InvoiceRecord,
  { reason, partialGross = 0 }: Credit,
): Promise<InvoiceRecord> {
  const settings = useSettings.getState()
  const { region } = settings
  const { customerId, customerName, customerSnapshot, kostenStellNr } = invoice
  const currency = resolveInvoiceCurrency(customerSnapshot, region, invoice.currency)
  const { paymentTermsDays } = invoice
  // The invoice's own exemption wins. Without one, an invoice that isFromBeforeVat recognises is
  // credited as 'small_business'; otherwise the field is left off the draft.
  const vatExemptionType =
    invoice.vatExemptionType ?? (isFromBeforeVat(invoice, settings) ? 'small_business' : undefined)
  const now = new Date().toISOString()
  // For an invoice of 100, an amount of 40 is partial, while 99.995, 100 or more, and the default
  // 0 all credit the whole.
  const isPartial =
    partialGross > 0 && partialGross < Math.abs(invoice.totals?.gross ?? 0) - LEAST_REST
  // Lines and totals are first copied from the invoice with their sign unchanged; a partial credit
  // then overrides both, so its spread must stay below them. The empty jobIds keep the note from
  // being tied to any job.
  return {
    id: generateUUID(),
    invoiceNumber: '',
    invoiceType: 'credit_note',
    invoiceStatus: 'Gutschrift erstellt',
    customerId,
    customerName,
    customerSnapshot,
    kostenStellNr,
    jobIds: [],
    lines: invoice.lines,
    totals: invoice.totals,
    ...(isPartial && (await creditPart(invoice, partialGross, currency))),
    creditNoteForInvoiceId: invoice.id,
    creditNoteForInvoiceNumber: invoice.invoiceNumber,
    creditNoteReason: reason,
    currency,
    createdAt: now,
    updatedAt: now,
    ...(vatExemptionType && { vatExemptionType }),
    ...(paymentTermsDays !== undefined && { paymentTermsDays }),
  }
}

async function creditPart(invoice: InvoiceRecord, partialGross: number, currency: string) {
  const settings = useSettings.getState()
  const language = resolveDocumentLanguage(settings)
  // The line's text is stored in the document, so it follows the document language rather than
  // that of the screen, with German for an unknown one.
  const { t } = await loadLanguage(isKnownLanguage(language) ? language : 'de')
  // Only the gross is known for a part; the split gives the full totals, whose net becomes the
  // amount of the line.
  const totals = splitPartialGross({
    region: settings.region,
    currency,
    originalTotals: invoice.totals ?? {},
    originalVatExemptionType: invoice.vatExemptionType,
    partialGross,
  })
  // One line stands in for all the original ones, as a partial amount can't be assigned to any of
  // them. It carries the invoice's number as its reference.
  const line = {
    jobId: '',
    date: formatDate(new Date()),
    vehicle: isEuEngineRegion(settings.region) ? t.teilstornoZeile : t.teilgutschriftZeile,
    reportNumber: invoice.invoiceNumber,
    amount: totals.netTotal,
  }
  return { totals, lines: [line] }
}

/** The link and what it changes on the invoice stand as soon as the draft does. */
async function storeCredit({ id }: InvoiceRecord, draft: InvoiceRecord, credit: Credit) {
  // Without a `change`, the invoice gets nothing but the link.
  const { reason, change = (invoice) => invoice } = credit
  await storeBilling({
    added: { invoices: [draft] },
    invoices: [
      {
        id,
        // The link is spread after the caller's change, so that change can't overwrite it. The
        // number stays empty because the draft has none yet.
        change: (invoice) => ({
          ...change(invoice, draft.id),
          creditedByInvoiceId: draft.id,
          creditedByInvoiceNumber: '',
        }),
        // Keeps the invoice as it was before the credit, together with the note's id and the
        // reason.
        keep: () => ({
          trigger: 'pre_credit_note',
          metadata: { creditNoteId: draft.id, reason },
          isSnapshot: true,
        }),
      },
    ],
  })
  // Started only once the write has succeeded, and not awaited, so the issue doesn't wait for the
  // audit link.
  void auditService.createLink({
    sourceId: id,
    targetId: draft.id,
    linkType: 'credit_note_for',
    reason,
  })
}

function logDraft({ id, totals, creditNoteReason, ...creditNote }: InvoiceRecord) {
  const credited = creditNote.creditNoteForInvoiceNumber
  // The history texts come from the callback's own `t`, not from currentTexts.
  logHistory(STORED_INVOICES, id, (t) => ({
    eventCategory: 'document',
    eventName: 'creditnote.draft_created',
    severity: 'audit',
    summary: `${t.auditCreditNote} (${t.draftBadge}) ${t.auditCreated} ${t.auditReplacesFor} ${credited}`,
    metadata: {
      originalInvoiceId: creditNote.creditNoteForInvoiceId,
      originalInvoiceNumber: credited,
      amount: totals?.gross,
      reason: creditNoteReason,
    },
  }))
}

async function keepIssuedCreditNote(creditNote: InvoiceRecord) {
  const metadata = { snapshotReason: 'credit_note_issued' }
  const { id } = creditNote
  const version = await auditService.createVersion(
    'invoice',
    id,
    'status_change',
    creditNote,
    metadata,
  )
  // Needs the version's id, so it can't start before the version is stored.
  await keepInvoicePdf(id, 'gutschrift_created', version.id)
}
