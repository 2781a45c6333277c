import type { Enclosed } from './encloseReports'

/** How the work for a principal is billed to him. Whoever sends a bill with a mail brings it along. */
export type PrincipalBilling = {
  /** False when the user gave up. */
  ensureBillable: (jobId: string) => Promise<boolean>
  /**
   * The bill of a job, issued as the mail goes out where there is none yet, and what the principal lacks
   * of the other jobs on it. Nothing when the user stopped.
   */
  attachBill: (jobId: string) => Promise<Enclosed | undefined>
  /** For a principal who gets no mail. */
  billWithoutMail: (jobId: string) => Promise<unknown>
}
