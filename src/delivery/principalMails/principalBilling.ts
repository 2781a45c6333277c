import type { MailAttachment } from '../mailAttachment'

/** How the work for a principal is billed to him. Whoever sends a bill with a mail brings it along. */
export type PrincipalBilling = {
  /** False when the user gave up. */
  ensureBillable: (jobId: string) => Promise<boolean>
  /** The bill of a job, issued as the mail goes out where there is none yet. */
  attachBill: (jobId: string) => Promise<MailAttachment | undefined>
  /** For a principal who gets no mail. */
  billWithoutMail: (jobId: string) => Promise<unknown>
}
