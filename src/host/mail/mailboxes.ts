import { host as german } from '../../locales/de/host'
import { splitEmailList } from '../../records/contacts/emailRecipients'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { withoutInvisible } from '../../utils/texts'

/** The code of a failure whose text is written for the user. */
export const NO_ADDRESS = 'EADDRESS'

const ADDRESS = String.raw`[^\s<>()@",;:\\]+@[^\s<>()@",;:\\]+`

/** An address, also with a remark behind it. */
const PLAIN = new RegExp(String.raw`^(${ADDRESS})(?:\s*\([^()]*\))?$`)

/** A name and an address. Unquoted, the name may only repeat the address: another one was meant to be reached. */
const NAMED = new RegExp(String.raw`^("[^"]*"|[^"<>@]*|(${ADDRESS})\s*(?=<\2>))\s*<(${ADDRESS})>$`)

interface Mailbox {
  name: string
  address: string
}

function readMailbox(entry: string): Mailbox | null {
  const [, plain] = PLAIN.exec(entry) ?? []
  if (plain) return { name: '', address: withoutInvisible(plain) }
  const [, name = '', , address] = NAMED.exec(entry) ?? []
  if (!address) return null
  return { name: name.replaceAll('"', '').trim(), address: withoutInvisible(address) }
}

const refuse = (entry: string) =>
  Object.assign(new Error(fillPlaceholders(german.hostMailAddress, { entry })), {
    code: NO_ADDRESS,
  })

/** A line break would begin a header of its own. */
function trimmed(field: unknown) {
  const text = String(field ?? '').trim()
  if (/\p{Cc}/u.test(text)) throw refuse(text.replace(/\p{Cc}+/gu, ' '))
  return text
}

/** The mail library leaves out what it cannot read, and the others would get the mail alone. */
export const readRecipients = (field: unknown) =>
  splitEmailList(trimmed(field)).map((entry) => {
    const mailbox = readMailbox(entry)
    if (!mailbox) throw refuse(entry)
    return mailbox
  })

/** One mailbox, whose name may hold a comma. An account may send without naming an address. */
export function readSender(field: unknown) {
  const text = trimmed(field)
  return readMailbox(text) ?? text
}

/** As every mail program reads them. Fails with the entry that is no address. */
export const formatRecipients = (field: unknown) =>
  readRecipients(field)
    .map(({ name, address }) => (name ? `"${name}" <${address}>` : address))
    .join(', ')
