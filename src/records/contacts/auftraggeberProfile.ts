/*
 * Compares the stored profile of a principal with an incoming one and lists the fields that would
 * change. The labelled field list is the base for the comparison, and the logo is added to it. An
 * empty result means that there is nothing to ask or to take over.
 */
import type { TextKey } from '../../locales/types'
import type { AuftraggeberRecord } from '../types/auftraggeber'

/** What a job file may bring anew about its principal. */
export const AUFTRAGGEBER_PROFILE_FIELDS = [
  { field: 'firstName', labelKey: 'firstName' },
  { field: 'lastName', labelKey: 'lastName' },
  { field: 'email', labelKey: 'email' },
  { field: 'phone', labelKey: 'phone' },
  { field: 'street', labelKey: 'street' },
  { field: 'postalCode', labelKey: 'postalCode' },
  { field: 'city', labelKey: 'city' },
  { field: 'state', labelKey: 'stateLabel' },
  { field: 'website', labelKey: 'website' },
  { field: 'vatNumber', labelKey: 'vatNumber' },
  { field: 'ownerName', labelKey: 'inhaber' },
  { field: 'bankName', labelKey: 'bankName' },
  { field: 'iban', labelKey: 'iban' },
  { field: 'swift', labelKey: 'swift' },
] as const satisfies readonly { field: keyof AuftraggeberRecord; labelKey: TextKey }[]

/** A value that an incoming profile would change. */
export type ProfileChange = Readonly<{
  field: (typeof COMPARED)[number]
  stored: string
  incoming: string
}>

/**
 * The logo is compared too but stays out of the labelled list, so a change can name a field that
 * has no label there.
 */
const COMPARED = [...AUFTRAGGEBER_PROFILE_FIELDS.map(({ field }) => field), 'logoDataUrl'] as const

/** An incoming profile can add and replace, but never clear. */
export function listProfileChanges(
  stored: AuftraggeberRecord | null | undefined,
  incoming: AuftraggeberRecord | null | undefined,
): ProfileChange[] {
  return COMPARED.flatMap((field) => {
    // Missing and empty count as the same. A stored "Chur" against an empty incoming city gives no
    // change, while an incoming "Chur" against a missing one does.
    const change = { field, stored: stored?.[field] ?? '', incoming: incoming?.[field] ?? '' }
    return change.incoming && change.incoming !== change.stored ? [change] : []
  })
}

export const hasAuftraggeberProfileChanges = (...profiles: Parameters<typeof listProfileChanges>) =>
  listProfileChanges(...profiles).length > 0
