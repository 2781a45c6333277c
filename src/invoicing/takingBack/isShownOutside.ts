import { listMailsUnderWay, readMailUnderWay } from '../../delivery/underWay/mailsUnderWay'
import type { InvoiceRecord } from '../../records/types/invoice'
import { hasLeftCopy } from '../../storage/numbering/mayBeWithCustomer'

/** It may be out, or its window died before that was noted. */
async function isMailUnderWay(id: string) {
  const left = await Promise.all((await listMailsUnderWay()).map(readMailUnderWay))
  return left.some((one) => one?.mail.attachments.some(({ ownerId }) => ownerId === id))
}

/** Whether somebody may know its number, though nothing in the invoice says so. */
export async function isShownOutside(halves: readonly InvoiceRecord[]) {
  for (const { id } of halves) {
    if ((await hasLeftCopy(id)) || (await isMailUnderWay(id))) return true
  }
  return false
}
