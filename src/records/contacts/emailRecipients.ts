/*
 * Collects the addresses to which a document can be sent and picks the one to preselect. For
 * customers, the fields of the record become labelled options, which are then merged by address;
 * for principals, the current address and the one from the order go through the same merging.
 * Missing data leads to an empty preselection and an empty list, not to an error.
 */
import type { Texts } from '../../engine/types'
import { trimmedText } from '../../engine/values'
import type { AuftraggeberRecord } from '../types/auftraggeber'
import type { CustomerRecord } from '../types/customer'
import type { SubJobOrigin } from '../types/partnerWork'
import type { ResolvedCustomer } from './customerResolution'

export type EmailKind = 'main' | 'billing' | 'werkstatt'

export type EmailOption = {
  label: string
  email: string
  /** Absent on the address that came with a principal's order. */
  kind?: EmailKind
}

export type RecipientChoice = {
  /** Preselected; may be empty. */
  toPrimary: string
  availableEmails: EmailOption[]
}

function mergeOptions(first: EmailOption, later: EmailOption): EmailOption {
  // A label already contained isn't repeated: "Haupt / Rechnung" stays as it is when another
  // "Haupt" follows.
  const isNamed = first.label.includes(later.label)
  // The spread keeps the first spelling of the address. Only billing replaces an earlier kind.
  return {
    ...first,
    label: isNamed ? first.label : [first.label, later.label].filter(Boolean).join(' / '),
    kind: later.kind === 'billing' ? 'billing' : first.kind,
  }
}

/** One entry for each address, at the place and in the spelling in which it first came. */
export function dedupeEmailOptions(options: readonly EmailOption[]): EmailOption[] {
  const byAddress = new Map<string, EmailOption>()
  for (const { label, email, kind } of options) {
    const option = { label, email: trimmedText(email), kind }
    const key = option.email.toLowerCase()
    const first = byAddress.get(key)
    // An empty key means a blank address, which is left out. Setting a known key again keeps its
    // place in the Map, so merging doesn't change the order.
    if (key) byAddress.set(key, first ? mergeOptions(first, option) : option)
  }
  return [...byAddress.values()]
}

export type EmailKindLabels = Record<EmailKind, string>

export function emailKindLabels(texts: Texts): EmailKindLabels {
  // An empty text also falls through to the next label.
  return {
    main: texts.mainEmail || texts.email || 'Haupt E-Mail',
    billing: texts.billingEmail || 'Rechnungs-E-Mail',
    werkstatt: texts.werkstattEmail || 'Werkstatt-E-Mail',
  }
}

type Customer = CustomerRecord | null | undefined

export function customerEmailOptions(customer: Customer, labels: EmailKindLabels): EmailOption[] {
  const options: EmailOption[] = [
    { label: labels.main, email: trimmedText(customer?.email), kind: 'main' },
    { label: labels.billing, email: trimmedText(customer?.billingEmail), kind: 'billing' },
    { label: labels.werkstatt, email: trimmedText(customer?.werkstattEmail), kind: 'werkstatt' },
  ]
  // The order above is also the order in which the options are offered, and fields without an
  // address give none.
  return options.filter(({ email }) => email !== '')
}

/** A recognised customer only adds to the addresses that the document itself knows. */
export function resolveRecipientEmails({
  resolved,
  labels,
  prefer = 'main',
}: {
  resolved: ResolvedCustomer
  labels: EmailKindLabels
  prefer?: 'main' | 'billing'
}): RecipientChoice {
  // The snapshot stands first so that its address is preselected and keeps its place. Without a
  // healed customer there is one source, the stored customer or the snapshot, and it may be null.
  const sources = resolved.healed ? [resolved.snapshot, resolved.healed] : [resolved.cust]
  // The preference holds within one customer before the next is asked. The werkstatt address is
  // never preselected: a customer who has only that one gets an empty toPrimary, though the
  // address is in the list.
  const preferredOf = (customer: Customer) =>
    (prefer === 'billing' && trimmedText(customer?.billingEmail)) || trimmedText(customer?.email)
  return {
    toPrimary: sources.map(preferredOf).find(Boolean) ?? '',
    availableEmails: dedupeEmailOptions(
      sources.flatMap((customer) => customerEmailOptions(customer, labels)),
    ),
  }
}

/** A quoted name may hold a comma. */
export const splitEmailList = (text: string | null | undefined) =>
  (text?.match(/(?:"[^"]*"|[^,;])+/g) ?? []).map((address) => address.trim()).filter(Boolean)

type Origin = SubJobOrigin | null | undefined

export function findAuftraggeberOfOrigin(
  origin: Origin,
  principals: readonly AuftraggeberRecord[],
): AuftraggeberRecord | undefined {
  const id = origin?.auftraggeberId
  // Zero is looked up like other ids. A missing id ends here, as it would otherwise equal that of
  // a row without one.
  return id === undefined || id === null ? undefined : principals.find((row) => row.id === id)
}

/** The principal's address of today, then the one that came with the order. */
export function resolveAuftraggeberRecipients(
  origin: Origin,
  principals: readonly AuftraggeberRecord[],
  labels: { live: string; frozen: string },
): RecipientChoice {
  const live = trimmedText(findAuftraggeberOfOrigin(origin, principals)?.email)
  const frozen = trimmedText(origin?.senderEmail)
  // If both addresses are the same, one option remains, with both labels and the kind "main".
  return {
    toPrimary: live || frozen,
    availableEmails: dedupeEmailOptions([
      { label: labels.live, email: live, kind: 'main' },
      { label: labels.frozen, email: frozen },
    ]),
  }
}

/**
 * Gives the same address as toPrimary of resolveAuftraggeberRecipients, for callers that need no
 * labels; empty when neither address is known.
 */
export function resolveAuftraggeberEmail(
  origin: Origin,
  principals: readonly AuftraggeberRecord[],
): string {
  return (
    trimmedText(findAuftraggeberOfOrigin(origin, principals)?.email) ||
    trimmedText(origin?.senderEmail)
  )
}
