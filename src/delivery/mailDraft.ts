import type { EmailOption } from '../records/contacts/emailRecipients'
import type { Reminder } from '../records/invoices/dunningLevels'
import type { MailTone } from '../records/mailTexts/emailTemplates'
import type { PartyId } from '../records/types/stamp'
import type { MailChannel } from './channels/mail'
import type { MailAttachment } from './mailAttachment'
import type { MailedDocuments } from './mailedDocuments'

/** Both forms of a mail to somebody who may be addressed in the familiar way. */
export type EmailToneVariants = {
  formal: string
  informal: string
  subjects: { formal: string; informal: string }
  initialInformal: boolean
  /** Of the address book, where the choice can be remembered. */
  customerId?: PartyId
}

export type MailTexts = Pick<MailDraft, 'subject' | 'body' | 'toneVariants'>

/** What a customer who hasn't paid can be written. */
export type ReminderLetter = MailTexts & { reminder: Reminder }

/** The file carries the name under which it went out. */
export type SentAttachment = Pick<
  MailAttachment,
  'historyLabel' | 'ownerId' | 'isRecorded' | 'caseStamp'
> & { file: File }

/** A mail as it went out. */
export type DeliveredMail = {
  channel: MailChannel
  /** The same time for all that is noted about it. */
  sentAt: string
  to: string
  subject: string
  body: string
  attachments: readonly SentAttachment[]
}

export type ReportChoice = {
  customerId: PartyId
  /** The attachments by what they are. */
  kunde: string
  versicherung: string
}

/** A mail as it is proposed to the user, who can change everything before it goes out. */
export type MailDraft = {
  to: string
  cc?: string
  /** The known addresses of the recipient, to be ticked. */
  availableEmails: readonly EmailOption[]
  subject: string
  body: string
  toneVariants?: EmailToneVariants | undefined
  /** Chosen by the user in place of the proposed one. */
  tone?: MailTone
  /** All that can go with overdue invoices; which one does is told by `documents`. */
  letters?: readonly ReminderLetter[] | undefined
  /** Those ticked go along, in this order. */
  attachments: readonly MailAttachment[]
  allowNoAttachments?: boolean
  suppressSignatureLogo?: boolean
  /** What the user should know before he sends it. */
  warning?: string
  /** A word or two about the mail beside its title, such as the step of a longer way. */
  badge?: string
  /** None for a mail that nothing is noted of, such as one to the support. */
  documents?: MailedDocuments
  /** There is a key in its text or in the clear in its file: neither is kept anywhere. */
  isSecret?: boolean
  /** The user closed the mail without sending it. */
  onCancelled?: () => void
  /** Follows once this mail is out, or, with a label for that, when the user leaves it out. */
  next?: { skipLabel?: string; open: () => Promise<unknown> }
  /** A principal's customer for whom the choice of his reports can be remembered. */
  reportChoice?: ReportChoice
}
