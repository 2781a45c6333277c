import { personFullName } from '../records/contacts/personFullName'
import { normalizeName } from '../utils/textMatching'
import type { AppSettings } from './types/settings'

/** Countries and endings are written in many ways, the digits in one. */
const digitsOf = (text = '') => text.replace(/\D/g, '')

const compact = (text = '') => text.replace(/\s/g, '').toUpperCase()

/** Not everybody types it. */
const LEGAL_FORM = /[\s,]+(ag|sa|gmbh|sàrl|sarl|ug|kg|ohg|e\.? ?k\.?|srl|spa|bv|nv|ltd|pty)\b\.?/g

const nameOf = (company: string | undefined) => normalizeName(company).replace(LEGAL_FORM, '')

/** By which people know a business apart from others, each with its kind. */
function listMarks(settings: AppSettings) {
  const { company, vatNumber, uidNumber, abnNumber, iban, qrIban, accountNumber } = settings
  const marks: [kind: string, mark: string][] = [
    ['company', nameOf(company)],
    ...[vatNumber, uidNumber, abnNumber].map((text): [string, string] => ['vat', digitsOf(text)]),
    ...[iban, qrIban, accountNumber].map((text): [string, string] => ['account', compact(text)]),
  ]
  return marks.flatMap(([kind, mark]) => (mark ? `${kind} ${mark}` : []))
}

/** Empty where nothing tells whose settings they are. */
export const nameBusiness = (settings: AppSettings) =>
  settings.company?.trim() || personFullName(settings) || settings.iban?.trim() || ''

/** Both say whose they are, and have neither company, VAT number nor account in common. */
export function isOtherBusiness(own: AppSettings, other: AppSettings) {
  const [marks, others] = [listMarks(own), listMarks(other)]
  return marks.length > 0 && others.length > 0 && !marks.some((mark) => others.includes(mark))
}
