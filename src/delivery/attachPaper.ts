import { type DocumentPage, makePdf } from '../documents/makePdf'
import type { MailAttachment } from './mailAttachment'
import { printNewest } from './printNewest'

type Paper = {
  kind: 'receipt' | 'rental' | 'statement' | 'workOrder'
  id: string
  /** What it is, and its number. */
  label: string
  /** Throws when nobody may get it any more. */
  loadPage: () => Promise<DocumentPage>
}

/** A finished paper, for the mail that brings it to its reader. */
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
