import type { DocumentPage } from '../../documents/makePdf'
import type { TextKey } from '../../locales/types'
import type { ResolvedCustomer } from '../../records/contacts/customerResolution'
import { numberOfRecord } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { currentTexts } from '../../storage/stores/currentTexts'
import type { MailAttachment } from '../mailAttachment'
import type { MailDraft } from '../mailDraft'

export type CounterRecord = ReceiptRecord | RentalAgreementRecord

type DraftedMail = Pick<MailDraft, 'subject' | 'body' | 'toneVariants'> & {
  /** What the user may send along. */
  offered?: readonly MailAttachment[]
}

/**
 * What the customer signs at the counter and takes along, with its number. Pages and mails are loaded
 * when somebody wants them: they bring all languages.
 */
export type CounterPaper<Row extends CounterRecord> = {
  table: 'receipts' | 'rentalAgreements'
  mailedAs: 'receipts' | 'rentals'
  /** In the work folder, below the year. */
  folder: string
  label: TextKey
  find: (id: string) => Promise<Row | undefined>
  missing: TextKey
  /** Then it may be looked at, but nobody gets it any more. */
  isCancelled: (row: Row) => boolean
  cancelled: TextKey
  /** One that was corrected names no file until it is printed anew. */
  isCorrectable: boolean
  loadPage: (row: Row) => Promise<DocumentPage>
  /** Its job may not be on this device. */
  draftMail: (
    row: Row,
    job: EstimateRecord | undefined,
    customer: ResolvedCustomer,
  ) => Promise<DraftedMail>
}

/** As it is stored by now. Throws what to tell the user when it is gone. */
export async function readPaper<Row extends CounterRecord>(paper: CounterPaper<Row>, id: string) {
  const row = await paper.find(id)
  if (!row) throw new Error(currentTexts()[paper.missing])
  return row
}

/** "Quittung QUT-007" */
export const namePaper = <Row extends CounterRecord>(
  { label, table }: CounterPaper<Row>,
  row: Row,
) => `${currentTexts()[label]} ${numberOfRecord(table, row)}`
