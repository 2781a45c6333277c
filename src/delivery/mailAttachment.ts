import type { CaseStamp } from './insuranceMails/caseStamps'

/** What goes with a mail, or could. */
export type MailAttachment = {
  /** Unique within the mail. */
  id: string
  /** Two of the same name are told apart when the mail is sent. */
  filename: string
  /**
   * Makes or reads the file when somebody wants to see it and when the mail goes out. Throws what to
   * tell the user; gives nothing when the user already knows.
   */
  getFile: () => Promise<File | null>
  /**
   * For what is made for good when the mail goes out, under the name that it gets then. Until then
   * `getFile` shows how it will look.
   */
  issue?: () => Promise<File | null>
  /** `getFile` has begun already: whoever asks it for the size costs nobody any time. */
  isBeingMade?: boolean
  /** 0 as long as nobody knows. */
  sizeBytes: number
  /** What it is, in a word or two before its name. */
  label?: string
  /** How the history names it. */
  historyLabel?: string
  /** The job or invoice whose document it is. */
  ownerId?: string
  isTicked: boolean
  /** The report that a job mostly goes with. All of them can be ticked at once. */
  isMainReport?: boolean
  /** The mail makes no sense without it. */
  isLocked?: boolean
  /** Of several with the same group only one goes along. */
  group?: string
  /** False for what is sent along but is no document of the owner: no copy of it is kept. */
  isRecorded?: boolean
  /** The insurance case notes when it goes out. */
  caseStamp?: CaseStamp | undefined
}
