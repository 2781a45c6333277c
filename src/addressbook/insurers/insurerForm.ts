/*
 * Prepares an insurer form for storing: trims the texts, drops empty branches and carries on the
 * list of former names.
 */
import { trimmedText } from '../../engine/values'
import type { InsurerOffice, InsurerRecord } from '../../records/types/insurer'
import { patchFields } from '../../utils/patchFields'

/**
 * A blank one of these is stored as an empty text, whereas a blank text of a branch becomes
 * undefined.
 */
const TEXTS = [
  'companyName',
  'street',
  'postalCode',
  'city',
  'state',
  'phone',
  'email',
  'website',
  'contactPerson',
  'notiz',
] as const satisfies readonly (keyof InsurerRecord)[]

const OFFICE_TEXTS = ['street', 'postalCode', 'city', 'state', 'email', 'phone'] as const

function finishOffice(office: InsurerOffice): InsurerOffice {
  const texts = OFFICE_TEXTS.map((name) => [name, trimmedText(office[name]) || undefined])
  return patchFields(office, { ...Object.fromEntries(texts), name: trimmedText(office.name) })
}

/** A postal code alone is no branch. */
const isOffice = ({ name, email, phone, street, city }: InsurerOffice) =>
  Boolean(name || email || phone || street || city)

/** Jobs name their insurer by its exact name, so it is still found by the names that it had. */
function listFormerNames({ companyName, formerNames = [] }: InsurerRecord, newName: string) {
  // The set keeps a name from being listed twice when an insurer is renamed back and forth.
  const names = new Set([...formerNames, ...(companyName ? [companyName] : [])])
  // The current name is no former one. When only the case of a save without renaming is left, this
  // also takes out the name just added.
  names.delete(newName)
  return names.size > 0 ? [...names] : undefined
}

export function finishInsurer(form: InsurerRecord, before: InsurerRecord): InsurerRecord {
  const texts = Object.fromEntries(TEXTS.map((name) => [name, trimmedText(form[name])]))
  // Trimmed first, since a name of blanks would otherwise pass as a branch.
  const offices = form.offices?.map(finishOffice).filter(isOffice)
  return patchFields(form, {
    ...texts,
    offices: offices?.length ? offices : undefined,
    formerNames: listFormerNames(before, trimmedText(form.companyName)),
  })
}
