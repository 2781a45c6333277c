import type { AuftraggeberRecord } from '../types/auftraggeber'

const GERMAN_LABELS = [
  ['firstName', 'Vorname'],
  ['lastName', 'Nachname'],
  ['email', 'E-Mail'],
  ['phone', 'Telefon'],
  ['street', 'Strasse'],
  ['postalCode', 'PLZ'],
  ['city', 'Ort'],
  ['website', 'Website'],
  ['vatNumber', 'USt-IdNr'],
  ['ownerName', 'Inhaber'],
  ['bankName', 'Bank'],
  ['iban', 'IBAN'],
  ['swift', 'SWIFT'],
] as const satisfies [keyof AuftraggeberRecord, string][]

/** What a job file may bring anew about its principal; `fallback` is for a key without a text. */
export const AUFTRAGGEBER_PROFILE_FIELDS = GERMAN_LABELS.map(([field, fallback]) => ({
  field,
  labelKey: field,
  fallback,
}))

/** A value that an incoming profile would change. */
export type ProfileChange = Readonly<{
  field: (typeof COMPARED)[number]
  stored: string
  incoming: string
}>

const COMPARED = [...GERMAN_LABELS.map(([field]) => field), 'logoDataUrl'] as const

/** An incoming profile can add and replace, but never clear. */
export function listProfileChanges(
  stored: AuftraggeberRecord | null | undefined,
  incoming: AuftraggeberRecord | null | undefined,
): ProfileChange[] {
  return COMPARED.flatMap((field) => {
    const change = { field, stored: stored?.[field] ?? '', incoming: incoming?.[field] ?? '' }
    return change.incoming && change.incoming !== change.stored ? [change] : []
  })
}

export const hasAuftraggeberProfileChanges = (...profiles: Parameters<typeof listProfileChanges>) =>
  listProfileChanges(...profiles).length > 0
