import { type DocumentPage, makePdf } from '../documents/makePdf'
import type { MailAttachment } from './mailAttachment'
import { printNewest } from './printNewest'

type Paper = {
  kind: 'receipt' | 'rental'
  id: string
  /** What it is, and its number. */
  label: string
  /** Throws when nobody may get it any more. */
  loadPage: () => Promise<DocumentPage>
}

/** What was signed at the counter, for the mail that brings it to the customer. */
export async function attachPaper({ kind, id, label, loadPage }: Paper): Promise<MailAttachment> {
  const page = await loadPage()
  return {
    id: `${kind}_${id}`,
    filename: page.filename,
    getFile: printNewest(page, { reload: loadPage, print: makePdf }),
    isBeingMade: true,
    sizeBytes: 0,
    label,
    historyLabel: label,
    ownerId: id,
    isTicked: true,
    isLocked: true,
  }
}
