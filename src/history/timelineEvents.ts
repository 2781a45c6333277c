/*
 * Decides which audit events belong in the story and how each of them looks. One table gives every
 * event name its tone, text and icon, and a second one holds conditions for names that matter only
 * at times. isTimelineEvent uses both to filter single events. resolveTimelineStyle starts from
 * the first table and lets a reached status or a dunning level replace parts of that style.
 * tellStory filters with the one before it asks the other about the newest event of each group.
 */
import {
  Archive,
  ArchiveRestore,
  ArrowRightLeft,
  Ban,
  Banknote,
  CarFront,
  Download,
  FileInput,
  FileOutput,
  FileText,
  Forward,
  Handshake,
  type LucideIcon,
  Mail,
  PenLine,
  Printer,
  ReceiptText,
  Replace,
  Send,
  StickyNote,
  Trash2,
  TriangleAlert,
  Undo2,
  Wrench,
} from 'lucide-react'
import type { DocumentStatus } from '../engine/documentTypes'
import { ownEntry } from '../engine/values'
import type { TextKey } from '../locales/types'
import {
  DUNNING_STATUS_LABEL_KEYS,
  type DunningLevel,
  dunningLevelOfEvent,
  normalizeDunningLevel,
} from '../records/invoices/dunningLevels'
import type { AuditEvent } from '../records/types/audit'
import type { StoryEventName } from '../storage/audit/eventNames'
import type { TimelineTone } from './timelineTones'

/** What the story tells, each event with its label. All others stand in the log alone. */
export const TIMELINE_EVENTS: {
  /**
   * The mapped type asks for every StoryEventName, so a new name doesn't compile until it has a
   * tone and a text here. The icon may be left out, as for 'document.created';
   * resolveTimelineStyle then fills in FileText.
   */
  readonly [Name in StoryEventName]: readonly [TimelineTone, TextKey, LucideIcon?]
} = {
  'document.created': ['create', 'timelineEventCreated'],
  'document.signed': ['sign', 'timelineEventSigned', PenLine],
  'document.duplicated': ['create', 'timelineEventDuplicated'],
  'document.converted': ['invoice', 'timelineEventConverted', ArrowRightLeft],
  'document.imported': ['import', 'timelineEventImported', FileInput],
  'document.archived': ['cancel', 'timelineEventArchived', Archive],
  'document.restored': ['restore', 'timelineEventRestored', ArchiveRestore],
  'document.repaired': ['restore', 'timelineEventRepaired', Wrench],
  'document.deleted': ['cancel', 'timelineEventDeleted', Trash2],
  'document.cancelled': ['cancel', 'timelineEventCancelled', Ban],
  'document.replaced': ['cancel', 'timelineEventReplaced', Replace],
  'document.replacement_created': ['create', 'timelineEventReplacementCreated'],
  'document.post_send_edit': ['status', 'timelineEventPostSendEdit', PenLine],
  'document.package_exported': ['export', 'timelineEventPackageExported', FileOutput],
  'document.completion_sent': ['send', 'timelineEventCompletionSent', Send],
  'document.customer_notified': ['send', 'timelineEventCustomerNotified'],
  'document.invoiced': ['invoice', 'timelineEventInvoiced', ReceiptText],
  quittung_issued: ['invoice', 'auditQuittungIssued', ReceiptText],
  quittung_cancelled: ['cancel', 'auditQuittungCancelled', Ban],
  mietvertrag_issued: ['create', 'auditMietvertragIssued', CarFront],
  mietvertrag_changed: ['status', 'auditMietvertragChanged', CarFront],
  mietvertrag_cancelled: ['cancel', 'auditMietvertragCancelled', Ban],
  mietvertrag_returned: ['restore', 'auditMietvertragReturned', CarFront],
  mietvertrag_return_undone: ['status', 'auditMietvertragReturnUndone', CarFront],
  mietvertrag_invoiced: ['invoice', 'auditMietvertragInvoiced', CarFront],
  mietvertrag_invoice_unlinked: ['status', 'auditMietvertragInvoiceUnlinked', CarFront],
  mietvertrag_invoice_repointed: ['status', 'auditMietvertragInvoiceRepointed', CarFront],
  mietvertrag_receipted: ['invoice', 'auditMietvertragReceipted', CarFront],
  mietvertrag_receipt_unlinked: ['status', 'auditMietvertragReceiptUnlinked', CarFront],
  mietvertrag_auto_bill_skipped: ['status', 'auditRentalAutoBillSkipped', CarFront],
  'estimate.extern_billed_marked': ['invoice', 'timelineEventExternBilled'],
  'estimate.extern_billed_cleared': ['status', 'timelineEventExternBilledCleared'],
  'document.approved_by_customer': ['sign', 'timelineEventCustomerApproved', PenLine],
  'document.re_approved_by_customer': ['sign', 'timelineEventCustomerReApproved', PenLine],
  acceptance_protocol_signed: ['sign', 'auditAbnahmeSigned', PenLine],
  'document.edited': ['status', 'timelineEventEdited'],
  'invoice.recalculated': ['status', 'timelineEventRecalculated'],
  'status.changed': ['status', 'timelineEventStatusChanged', ArrowRightLeft],
  'email.sent': ['send', 'timelineEventEmailSent', Mail],
  'email.viaInvoice': ['send', 'timelineEventEmailViaInvoice', ReceiptText],
  'invoice.printed': ['send', 'auditInvoicePrinted', Printer],
  'invoice.downloaded': ['send', 'auditInvoiceDownloaded', Download],
  'invoice.created': ['invoice', 'timelineEventInvoiceCreated', ReceiptText],
  'invoice.credited': ['credit', 'timelineEventInvoiceCredited', Banknote],
  'creditnote.created': ['credit', 'timelineEventCreditNoteCreated', Banknote],
  'splitinvoice.created': ['invoice', 'timelineEventSplitInvoiceCreated', ReceiptText],
  'payment.received': ['paid', 'timelineEventPaymentReceived', Banknote],
  'payment.updated': ['paid', 'timelineEventPaymentUpdated', Banknote],
  'invoice.issued': ['invoice', 'timelineEventInvoiceCreated', ReceiptText],
  'invoice.edited': ['status', 'timelineEventEdited'],
  'invoice.payment_recorded': ['paid', 'timelineEventPaymentReceived', Banknote],
  'invoice.payment_updated': ['paid', 'timelineEventPaymentUpdated', Banknote],
  'invoice.payment_cleared': ['status', 'timelineEventPaymentUpdated', Banknote],
  'invoice.shortfall_written_off': ['credit', 'settledBadge', Banknote],
  'invoice.write_off_reversed': ['restore', 'writeOffReversed', Undo2],
  'sub_assignment.created': ['sub', 'timelineEventSubAssigned', Handshake],
  'sub_assignment.cancelled': ['sub', 'timelineEventSubCancelled', Ban],
  'sub_assignment.work_order_sent': ['sub', 'timelineEventSubWorkOrderSent', Send],
  'sub_assignment.job_exported': ['sub', 'timelineEventSubJobExported', FileOutput],
  'sub_assignment.completion_received': ['sub', 'timelineEventSubCompletionReceived', FileInput],
  'sub_billing.created': ['sub', 'timelineEventSubBillingCreated', ReceiptText],
  'document.sub_forwarded': ['sub', 'timelineEventSubForwarded', Send],
  'document.sub_forward_imported': ['sub', 'timelineEventSubForwardImported', FileInput],
  'sub_job.forward_terms_set': ['sub', 'timelineEventForwardTermsSet', Handshake],
  'sub_job.forward_revoked': ['sub', 'timelineEventForwardRevoked', ArchiveRestore],
  'document.correction_sent': ['sub', 'timelineEventCorrectionSent', Send],
  'document.auftraggeber_correction_imported': [
    'sub',
    'timelineEventCorrectionImported',
    FileInput,
  ],
  'document.transferred_out': ['export', 'timelineEventTransferredOut', Forward],
  'document.transferred_in': ['import', 'timelineEventTransferredIn', FileInput],
  'document.transfer_reverted': ['restore', 'timelineEventTransferReverted', Undo2],
  'note.added': ['note', 'timelineEventNoteAdded', StickyNote],
}

/** Of these events only some matter. */
const TIMELINE_EVENT_FILTERS: {
  /**
   * Names without an entry pass with no further check. amountsChanged has to be true itself, not
   * just some truthy value. An 'invoice.issued' passes when jobIds is missing, not an array or
   * empty: with ['1'] it is left out, with [] it is told.
   */
  readonly [Name in StoryEventName]?: (event: AuditEvent) => boolean
} = {
  'document.edited': ({ severity }) => severity === 'warning',
  'invoice.recalculated': ({ metadata }) => metadata?.amountsChanged === true,
  // Its jobs tell that they were billed.
  'invoice.issued': ({ metadata: { jobIds } = {} }) =>
    !Array.isArray(jobIds) || jobIds.length === 0,
}

/**
 * Object.hasOwn ignores inherited names, so an event called 'toString' would not pass. A name
 * without a filter gives undefined, which ?? turns into true, while the false of a filter is kept;
 * || would turn that into true as well.
 */
export const isTimelineEvent = (event: AuditEvent) =>
  Object.hasOwn(TIMELINE_EVENTS, event.eventName) &&
  (ownEntry(TIMELINE_EVENT_FILTERS, event.eventName)?.(event) ?? true)

/**
 * The finished style has all three parts. The status and dunning styles below are partial and are
 * laid over one from TIMELINE_EVENTS.
 */
export type TimelineStyle = { tone: TimelineTone; icon: LucideIcon; labelKey: TextKey }

/**
 * Keyed by the status that was reached. What an entry leaves out stays as in 'status.changed': 'In
 * Arbeit' changes only the tone, so the arrow and the general label remain. A status that isn't
 * listed, such as 'Rechnung mahnen', is left to dunningStyle.
 */
const STATUS_STYLES: { readonly [Status in DocumentStatus]?: Partial<TimelineStyle> } = {
  'Rechnung bezahlt': { tone: 'paid', icon: Banknote, labelKey: 'timelineEventPaid' },
  Erledigt: { tone: 'paid', icon: Banknote },
  'In Arbeit': { tone: 'active' },
  'Rechnung zugestellt': { tone: 'send' },
  'Gutschrift zugestellt': { tone: 'send' },
}

/**
 * Labels for reminders sent as 'email.sent'. Every level has to be listed, even one without a
 * text: a mail for '3. Mahnung' gets the dunning tone but keeps the general mail label.
 */
const DUNNING_TIMELINE_TEXT_KEYS: { readonly [level in DunningLevel]: TextKey | undefined } = {
  Zahlungserinnerung: 'timelineEventReminderSent',
  '1. Mahnung': 'timelineEventFirstDunningSent',
  '2. Mahnung': 'timelineEventSecondDunningSent',
  '3. Mahnung': undefined,
}

/**
 * Leaves the key out when there is no text. Spreading { labelKey: undefined } would overwrite the
 * label from TIMELINE_EVENTS, whereas spreading undefined changes nothing.
 */
const labelled = (labelKey: TextKey | undefined) => labelKey && { labelKey }

/**
 * A reminder shows up either as a status that was set or as a mail that was sent. For anything
 * else the result is undefined, and the style from the table stays as it is.
 */
function dunningStyle({ eventName, metadata }: AuditEvent): Partial<TimelineStyle> | undefined {
  if (eventName === 'status.changed') {
    // The new status may name a level in other words: 'Rechnung mahnen' is told as '1. Mahnung'. A
    // status that is no dunning level ends here with no style.
    const level = normalizeDunningLevel(metadata?.to)
    const label = level && DUNNING_STATUS_LABEL_KEYS[level]
    // A status change trades its arrow for the warning triangle; the mails below keep their own
    // icon.
    return level && { tone: 'dunning', icon: TriangleAlert, ...labelled(label) }
  }
  // The name is checked first, so an event such as 'invoice.printed' keeps its style even if its
  // metadata names a level.
  const level = eventName.startsWith('email.') && dunningLevelOfEvent({ metadata })
  if (!level) return undefined
  // An 'email.viaInvoice' gets only the tone here, because tellUnattached in tellStory writes its
  // label, with the level and the number of jobs.
  const label = eventName === 'email.sent' ? DUNNING_TIMELINE_TEXT_KEYS[level] : undefined
  return { tone: 'dunning', ...labelled(label) }
}

/** The status that was reached or the reminder that was sent says more than the event itself. */
export function resolveTimelineStyle(event: AuditEvent): TimelineStyle | undefined {
  // The empty array lets an unknown name be taken apart without an error; tone and label are then
  // undefined, and the next line returns no style.
  const [tone, labelKey, icon = FileText] = ownEntry(TIMELINE_EVENTS, event.eventName) ?? []
  if (!tone || !labelKey) return undefined
  const isStatus = event.eventName === 'status.changed'
  // Only a status change is looked up by its 'to'; the same field in the metadata of another event
  // has no effect on the style.
  const reached = isStatus ? ownEntry(STATUS_STYLES, event.metadata?.to) : undefined
  // The later spread wins, and a listed status goes before a dunning level. A change to 'Rechnung
  // bezahlt' turns status, arrow and general label into paid, banknote and 'timelineEventPaid'. A
  // mail for '2. Mahnung' keeps the Mail icon but takes the dunning tone and
  // 'timelineEventSecondDunningSent'.
  return { tone, labelKey, icon, ...(reached ?? dunningStyle(event)) }
}
