/*
 * Books a mail that went out on the invoices it carried, then on the jobs they bill. For each id
 * the stored invoice is read and the mail cut down to that invoice's own attachments; then the
 * invoice is updated or, for a copy, just a version of it is kept. The log entry comes after that,
 * because it refers to the version by id. An invoice's jobs come last and get the same narrowed
 * mail, while a copy stops before them.
 */
import type { DocumentStatus } from '../../engine/documentTypes'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import type { HistoryLine } from '../../jobs/writeChange'
import { getReminderStep, type Reminder } from '../../records/invoices/dunningLevels'
import type { InvoiceRecord } from '../../records/types/invoice'
import { buildSystemActor } from '../../storage/audit/auditActors'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { markJobSent } from '../jobMails/markJobSent'
import { logMail, type MailStory } from '../logMail'
import { logSentDocument } from '../logSentDocument'
import type { DeliveredMail } from '../mailDraft'
import { recordEach } from '../recordEach'
import { describeReminder } from './describeReminder'
import { isSettled } from './findReminder'
import { nameSentInvoice } from './nameSentInvoice'

const DELIVERED: { readonly [Status in DocumentStatus]?: DocumentStatus } = {
  'Rechnung erstellt': 'Rechnung zugestellt',
  'Gutschrift erstellt': 'Gutschrift zugestellt',
}

/** A milder letter than that of its level takes no invoice back. */
function deliveredStatus({ invoiceStatus: status }: InvoiceRecord, reminder?: Reminder) {
  // A step below 0 counts as a status outside the reminder levels. A reminder is then ignored
  // here, and the invoice passes through DELIVERED like any other.
  const step = getReminderStep(status)
  // At '2. Mahnung' a mailed 'Zahlungserinnerung' leaves '2. Mahnung' standing, whereas the other
  // way round the status moves up.
  if (reminder && step >= 0) return getReminderStep(reminder) > step ? reminder : status
  return status && (DELIVERED[status] ?? status)
}

function tellStatus(before: InvoiceRecord, after: InvoiceRecord): HistoryLine | undefined {
  const { invoiceStatus: from } = before
  const { invoiceStatus: to, invoiceNumber } = after
  if (from === to) return undefined
  return {
    ...buildSystemActor(),
    eventCategory: 'status',
    eventName: 'status.changed',
    severity: 'audit',
    summary: `${invoiceNumber}: ${from} → ${to} (${currentTexts().auditAutoAfterSend})`,
    metadata: { from, to, trigger: 'email_send' },
  }
}

/** The customer's time to pay runs from the first mail on. */
async function markInvoiceSent(
  id: string,
  { sentAt, to, channel }: DeliveredMail,
  reminder: Reminder | undefined,
) {
  const { version } = await changeStoredInvoice(id, {
    right: 'always',
    keep: () => ({ trigger: 'pre_send', metadata: { to, channel }, isSnapshot: true }),
    // Works from the invoice passed in, so a count of 2 becomes 3 and a missing one becomes 1.
    // emailSentAt and emailSentTo tell of the latest mail, while deliveredAt and
    // firstReminderSentAt keep their first date once set. Math.max keeps mahnstufe from falling: 2
    // stays 2 after a letter of step 1.
    change: (invoice) => ({
      ...invoice,
      invoiceStatus: deliveredStatus(invoice, reminder),
      emailSentAt: sentAt,
      emailSentTo: to,
      deliveredAt: invoice.deliveredAt || sentAt,
      emailSendCount: (invoice.emailSendCount ?? 0) + 1,
      ...(reminder && {
        firstReminderSentAt: invoice.firstReminderSentAt || sentAt,
        mahnstufe: Math.max(invoice.mahnstufe ?? 0, getReminderStep(reminder)),
      }),
      changedAfterSend: false,
    }),
    event: tellStatus,
  })
  return version
}

/**
 * A copy changes neither status, dates nor count of the invoice; this version is its trace, next
 * to the log entry.
 */
const keepCopied = (invoice: InvoiceRecord, { to, channel }: DeliveredMail) =>
  auditService.createVersion('invoice', invoice.id, 'pre_send', invoice, { to, channel })

/** As the letter names it that the customer got. */
async function asNamed(invoice: InvoiceRecord, reminder: Reminder | undefined) {
  if (reminder) return { ...invoice, invoiceStatus: reminder }
  const isReminded = getReminderStep(invoice.invoiceStatus) >= 0
  // A settled invoice still at a reminder status is named as merely delivered. The replaced status
  // serves names and history texts and is not written back to the invoice here.
  return isReminded && (await isSettled(invoice))
    ? { ...invoice, invoiceStatus: 'Rechnung zugestellt' as const }
    : invoice
}

/** Of several invoices each tells of itself and of its jobs. */
function pickOwn(mail: DeliveredMail, { id, jobIds = [] }: InvoiceRecord): DeliveredMail {
  const own = [id, ...jobIds]
  // With jobs 1 and 2 on the invoice and reports of 1 and 3 in the mail, the report of 1 remains.
  // An attachment without an owner is compared as '' and drops out.
  const attachments = mail.attachments.filter(({ ownerId = '' }) => own.includes(ownerId))
  return { ...mail, attachments }
}

type Sent = { isCopy?: boolean; reminder?: Reminder | undefined }

async function recordSentInvoice(
  id: string,
  wholeMail: DeliveredMail,
  { isCopy = false, reminder }: Sent,
) {
  const stored = await estimateRepo.getInvoice(id)
  if (!stored) throw new Error(currentTexts().invoiceNotFound)
  const invoice = await asNamed(stored, reminder)
  const mail = pickOwn(wholeMail, invoice)
  // The copy's version is made from stored, not from the renamed invoice, so it holds the status
  // that the invoice really has.
  const version = await (isCopy ? keepCopied(stored, mail) : markInvoiceSent(id, mail, reminder))
  const story = isCopy ? {} : describeReminder(invoice)
  const sent = {
    entityType: 'invoice',
    entityId: id,
    nameKind: () => nameSentInvoice(invoice),
    number: invoice.invoiceNumber || id,
    versionId: version?.id,
    isCopy,
    ...story,
  } as const
  await logSentDocument(sent, mail)
  if (isCopy) return
  await recordEach(invoice.jobIds ?? [], (id) => recordBilledJob(id, invoice, mail, story))
}

/** Notes what the invoices and their jobs have to do with a mail that went out. */
export const recordSentInvoices = (ids: readonly string[], mail: DeliveredMail, sent: Sent = {}) =>
  recordEach(ids, (id) => recordSentInvoice(id, mail, sent))

type Story = Pick<MailStory, 'logged' | 'metadata'>

/** Each job tells whether its report went along. */
async function recordBilledJob(
  jobId: string,
  invoice: InvoiceRecord,
  mail: DeliveredMail,
  story: Story,
) {
  if (!(await estimateRepo.get(jobId))) return
  const { id: viaInvoiceId, invoiceNumber: viaInvoiceNumber, invoiceSubType } = invoice
  const rapportAttached = mail.attachments.some(({ ownerId }) => ownerId === jobId)
  // A principal is told of finished work by another mail.
  if (rapportAttached && invoiceSubType !== 'sub_invoice') {
    await markJobSent(jobId, mail, { isWithInvoice: true })
  }
  const nameKind = () => nameSentInvoice(invoice)
  // Logged for the job either way: with its report as 'email.sent', without it as
  // 'email.viaInvoice' and with a summary that says the report was not attached.
  await logMail({ entityType: 'estimate', entityId: jobId, nameKind }, mail, {
    eventName: rapportAttached ? 'email.sent' : 'email.viaInvoice',
    summarize(t, docKind) {
      const sent = `${docKind} ${viaInvoiceNumber} ${t.auditEmailSentTo} ${mail.to}`
      return rapportAttached ? sent : `${sent} — ${t.auditRapportNotAttached}`
    },
    logged: { viaInvoiceNumber, rapportAttached, ...story.logged },
    metadata: { viaInvoiceId, viaInvoiceNumber, rapportAttached, ...story.metadata },
  })
}
