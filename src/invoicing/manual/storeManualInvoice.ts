/*
 * Stores invoices by hand: it checks the input, creates and issues a new one or changes one that
 * has not been sent, and writes the history. Creating goes through a queue, where the draft is
 * built, stored and then issued by its id. Editing first asks the user about changes from
 * elsewhere and about a printed copy, then lets `changeStoredInvoice` check the newest row again
 * and apply the change. Both ways share `checkInput` and `describe`, and read settings and
 * customers from the stores at the moment of the call.
 */
import { showConfirm } from '../../dialogs/confirm'
import { formatDate } from '../../engine/format'
import { changeStoredInvoice, STORED_INVOICES } from '../../jobs/changeStoredInvoice'
import { type HistoryLine, logHistory } from '../../jobs/writeChange'
import { navigateToDocument } from '../../lists/switchDocumentTab'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { AppSettings } from '../../records/types/settings'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { canonicalJson } from '../../utils/json'
import { patchFields } from '../../utils/patchFields'
import { generateUUID } from '../../utils/uuid'
import { enqueueCreation } from '../billingQueue'
import { keepCategory } from '../categories/categories'
import { storeDraft } from '../fromJobs/createBill'
import { offerInvoiceNumberGap } from '../issuing/invoiceNumberGap'
import { issueInvoiceCore } from '../issuing/issueInvoiceCore'
import { writeGross } from '../issuing/logIssue'
import { tellIssue } from '../issuing/tellIssue'
import { readUnbilledRentalOf } from '../rentals/linkRentalInvoice'
import {
  describeManualInvoice,
  hasCustomer,
  isBillable,
  isRefund,
  type ManualInvoiceInput,
  readManualInvoice,
  settingsOfEdit,
  withoutEmptyLines,
} from './manualInvoice'
import type { ManualEntry } from './manualTarget'

/** Throws what is missing. */
function checkInput(input: ManualInvoiceInput) {
  // The order decides which message the user sees first. Empty rows are removed at the end, and
  // callers have to go on with the returned input, not with the typed one.
  const t = currentTexts()
  if (!hasCustomer(input)) throw new Error(t.manualInvoiceErrorNoCustomer)
  if (!isBillable(input)) throw new Error(t.manualInvoiceErrorNoLines)
  if (isRefund(input, useSettings.getState())) throw new Error(t.manualInvoiceErrorNegative)
  return withoutEmptyLines(input)
}

/**
 * `before` is the source of what the input does not hold: the VAT rate, the terms of a customer no
 * longer listed, and a date to fall back on.
 */
const describe = (
  input: ManualInvoiceInput,
  settings: AppSettings,
  before: Partial<InvoiceRecord>,
) => describeManualInvoice(input, settings, useMasterLists.getState().customers, before)

type Origin = Pick<ManualEntry, 'rentalAgreementId' | 'replaced' | 'status'>

/** Gives the issued invoice, or its draft when the issue did not end well; nothing when the user gave up. */
export async function createManualInvoice(
  typed: ManualInvoiceInput,
  origin: Origin = {},
): Promise<InvoiceRecord | undefined> {
  const input = checkInput(typed)
  const { replaced } = origin
  // Asked ahead of the queue, so that other creations do not wait for the user's answer. One that
  // replaces another is not offered a gap.
  const gap = replaced ? {} : await offerInvoiceNumberGap()
  if (gap.aborted) return undefined
  const result = await enqueueCreation(async () => {
    // Built inside the queue, so it uses the settings that hold when its turn comes, not those at
    // the click.
    const draft = buildDraft(input, origin)
    // Else a draft would be left that could never be issued.
    await readUnbilledRentalOf(draft)
    // Has to come before the issue, which is given nothing but the id. If the issue then ends
    // without a number, the draft remains and can be returned.
    await storeDraft(draft, replaced)
    return issueInvoiceCore(draft.id, { reuseGap: gap.reuseGap })
  })
  const { invoice } = result
  // No number means that the issue did not end well, so the history gets an entry for the draft.
  if (!invoice.invoiceNumber) logDraft(invoice)
  keepCategory(input.invoiceCategory)
  navigateToDocument(invoice.id, 'rechnung')
  await tellIssue(result)
  return invoice
}

function buildDraft(input: ManualInvoiceInput, { replaced, status, ...origin }: Origin) {
  // A replacement takes over the rental agreement of the cancelled invoice unless the origin names
  // one itself.
  const { rentalAgreementId = replaced?.rentalAgreementId } = origin
  // An invoice without a day is one of today.
  const { createdAt, ...before } = replaced ?? {}
  // The rest of the cancelled invoice serves as the earlier state, so its VAT rate and the terms
  // of the same customer carry over, while id, number and status are new. The chain of replaced
  // ids runs from the newest back: if B replaced A and C replaces B, C holds B and then A. The
  // chosen VAT status is laid over the settings for this one invoice.
  return patchFields<InvoiceRecord>(
    {
      id: generateUUID(),
      invoiceNumber: '',
      invoiceType: 'manual',
      invoiceStatus: 'Rechnung erstellt',
      jobIds: [],
      updatedAt: new Date().toISOString(),
      ...(rentalAgreementId && { rentalAgreementId }),
      ...(replaced && {
        replacesInvoiceId: replaced.id,
        replacesInvoiceNumber: replaced.invoiceNumber,
        // What comes in late for the first one goes over too.
        replacesInvoiceIds: [replaced.id, ...(replaced.replacesInvoiceIds ?? [])],
      }),
    },
    describe(input, { ...useSettings.getState(), ...status }, before),
  )
}

/**
 * As long as the customer has not got it. Number and issue stay. Tells whether it was stored: what
 * somebody else has changed since it was opened is replaced only when the user wants that.
 */
export async function updateManualInvoice(opened: InvoiceRecord, typed: ManualInvoiceInput) {
  const t = currentTexts()
  const { id } = opened
  // Throws before any question is asked, so nobody confirms a change that could not be stored.
  const input = checkInput(typed)
  // Remembered for the check further down: it is the state the user agreed to overwrite.
  const other = await findOtherVersion(opened)
  if (other && !(await askToReplace())) return false
  if (!(await mayChangePrinted(id))) return false
  await changeStoredInvoice(id, {
    right: 'always',
    // Runs on the newest row, as the status or entries may have changed while the questions were
    // open. Compared is the version the user was asked about, or else the one he opened; if a
    // third state turns up, his consent does not cover it and the edit is refused.
    check(newest) {
      const { invoiceType, invoiceStatus } = newest
      if (invoiceType !== 'manual') throw new Error(t.manualInvoiceOnlyManualEditable)
      if (invoiceStatus !== 'Rechnung erstellt') throw new Error(t.manualInvoiceEditLocked)
      if (hasOtherEntries(newest, other ?? opened)) throw new Error(t.invoiceChangedSince)
    },
    // Starts from the row as it is now stored, so fields outside the dialog, such as the number,
    // survive. The settings go through `settingsOfEdit`, so a replacement or a rental bill keeps
    // its VAT status.
    change: (invoice) =>
      patchFields(
        invoice,
        describe(input, settingsOfEdit(invoice, useSettings.getState()), invoice),
      ),
    // A version is asked for here only when another state is overwritten; otherwise this gives
    // undefined.
    keep: ({ invoiceStatus: status }) =>
      other && { trigger: 'pre_edit', metadata: { trigger: 'other_device', status } },
    event: describeEdit,
  })
  keepCategory(input.invoiceCategory)
  navigateToDocument(id, 'rechnung')
  return true
}

/**
 * Two invoices are compared by what the dialog would show of them. A print date or a payment does
 * not count as a change, nor does the order of the fields.
 */
const entriesOf = (invoice: InvoiceRecord) =>
  canonicalJson(readManualInvoice(invoice, useSettings.getState(), { intro: '', closing: '' }))

const hasOtherEntries = (one: InvoiceRecord, other: InvoiceRecord) =>
  entriesOf(one) !== entriesOf(other)

/**
 * Gives the stored invoice itself, not just a yes, as the later check needs it for comparison.
 * Undefined means that nothing differs or no row was found.
 */
async function findOtherVersion(opened: InvoiceRecord) {
  const stored = await estimateRepo.getInvoice(opened.id)
  return stored && hasOtherEntries(stored, opened) ? stored : undefined
}

/** Somebody may hold it with another sum. */
async function mayChangePrinted(id: string) {
  // Read from the database instead of the opened object, since it may have been printed after it
  // was opened.
  const { printedAt, invoiceNumber: nummer = '' } = (await estimateRepo.getInvoice(id)) ?? {}
  if (!printedAt) return true
  const t = currentTexts()
  return showConfirm({
    title: t.bearbeiten,
    message: fillPlaceholders(t.nachDruckBearbeitenInfo, { nummer, datum: formatDate(printedAt) }),
    variant: 'warning',
    confirmLabel: t.save,
  })
}

function askToReplace() {
  const t = currentTexts()
  return showConfirm({
    title: t.replaceOtherVersionTitle,
    message: t.replaceOtherInvoiceQuestion,
    variant: 'warning',
    confirmLabel: t.replaceOtherVersionAction,
    cancelLabel: t.abbrechen,
  })
}

const HISTORY = { eventCategory: 'document', severity: 'audit' } as const

/**
 * Takes both states, as the sum before the edit can no longer be read from the row afterwards. The
 * summary shows the gross sums as old → new.
 */
function describeEdit(before: InvoiceRecord, after: InvoiceRecord): HistoryLine {
  const t = currentTexts()
  const change = `${writeGross(before)} → ${writeGross(after)}`
  return {
    ...HISTORY,
    eventName: 'invoice.edited',
    summary: `${t.manualInvoiceAuditLabel} ${after.invoiceNumber} ${t.auditEdited} (${change})`,
    metadata: {
      invoiceNumber: after.invoiceNumber,
      isManualInvoice: true,
      lineCount: after.lines?.length,
      oldAmount: before.totals?.gross,
      newAmount: after.totals?.gross,
    },
  }
}

/**
 * Has no number to name, so the summary carries the draft badge instead. The sums are written into
 * the entry, which keeps them readable there if the draft is changed later.
 */
function logDraft(draft: InvoiceRecord) {
  const { totals, customerName, lines, vatExemptionType } = draft
  logHistory(STORED_INVOICES, draft.id, (t) => ({
    ...HISTORY,
    eventName: 'invoice.manual_draft_created',
    summary: `${t.manualInvoiceAuditLabel} (${t.draftBadge}) ${t.auditCreated} (${writeGross(draft)})`,
    metadata: {
      isManualInvoice: true,
      lineCount: lines?.length,
      amount: totals?.gross,
      netTotal: totals?.netTotal,
      vatAmount: totals?.vatAmount,
      vatRate: totals?.vatRate,
      customerName,
      reverseCharge: vatExemptionType === 'reverse_charge',
    },
  }))
}
