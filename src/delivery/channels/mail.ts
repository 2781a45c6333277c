import type { MailReply, SentCopy } from '../../host/mail/callMailService'

/** A finished mail. */
export type Mail = {
  /** One or several addresses, separated by "," or ";". */
  to: string
  cc?: string | undefined
  subject: string
  /** Plain text. */
  body: string
  files: readonly File[]
  allowNoAttachments?: boolean
  suppressSignatureLogo?: boolean
}

/** "native": the phone's mail app took it over. "resend": the service that Zelvano offers sent it. */
export type MailChannel = 'native' | 'smtp' | 'resend'

export type MailDelivery = {
  /** Addresses that did not get it, while others did. */
  refused: string[]
  /** Of the copy in the Sent folder, where one was asked for. */
  imapAppend?: SentCopy | undefined
}

export const readDelivery = (reply: MailReply | null): MailDelivery => ({
  refused: reply?.refused ?? [],
  imapAppend: reply?.imapAppend,
})
