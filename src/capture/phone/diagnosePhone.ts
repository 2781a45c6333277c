/** How far phones have come since the session began. Times in milliseconds. */
export type PhoneContact = {
  startedAt: number
  hasConnected: boolean
  hasAsked: boolean
  /** When a phone first refused the certificate. */
  refusedAt?: number
}

export type PhoneTrouble = 'no-traffic' | 'tls-stalled' | 'tls-rejected'

const FIRST_CONTACT_MS = 12_000

/** Every browser refuses the certificate until its user has confirmed the warning. */
const CONFIRMATION_MS = 30_000

/** Why nothing arrives, as soon as there is reason to say so. */
export function diagnosePhone(contact: PhoneContact, now: number): PhoneTrouble | null {
  const { startedAt, hasConnected, hasAsked, refusedAt } = contact
  if (hasAsked) return null
  if (refusedAt !== undefined) {
    return now - refusedAt < CONFIRMATION_MS ? 'tls-stalled' : 'tls-rejected'
  }
  if (now - startedAt < FIRST_CONTACT_MS) return null
  return hasConnected ? 'tls-stalled' : 'no-traffic'
}

/** Minutes and whole seconds. */
export function formatRemaining(milliseconds: number) {
  const seconds = Math.max(0, Math.floor(milliseconds / 1000))
  return `${Math.floor(seconds / 60)}:${`${seconds % 60}`.padStart(2, '0')}`
}
