import { splitEmailList } from '../../records/contacts/emailRecipients'
import { foldCase } from '../../utils/textMatching'

const isSame = (one: string, other: string) => foldCase(one) === foldCase(other)

export const hasRecipient = (recipients: string, address: string) =>
  splitEmailList(recipients).some((recipient) => isSame(recipient, address))

export function toggleRecipient(recipients: string, address: string) {
  const others = splitEmailList(recipients).filter((recipient) => !isSame(recipient, address))
  const isAdded = !hasRecipient(recipients, address)
  return [...others, ...(isAdded ? [address] : [])].join(', ')
}

/** Also as "Garage Müller <info@garage-müller.ch>". */
const ADDRESS = /^(?:[^<>]*<)?[^\s@<>]+@[^\s@<>]+\.[^\s@<>.]+>?$/

/** One wrong address among several would cost a mail that only some have got. */
export const findInvalidRecipient = (recipients: string | undefined) =>
  splitEmailList(recipients).find((recipient) => !ADDRESS.test(recipient))
