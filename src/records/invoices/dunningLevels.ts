import { ownEntry } from '../../engine/values'
import type { AuditEvent } from '../types/audit'

const LEVELS = ['Zahlungserinnerung', '1. Mahnung', '2. Mahnung', '3. Mahnung'] as const

export type DunningLevel = (typeof LEVELS)[number]

/** Each has a letter. What follows is for the lawyer. */
export const REMINDERS = ['Zahlungserinnerung', '1. Mahnung', '2. Mahnung'] as const

export type Reminder = (typeof REMINDERS)[number]

/** Of the status of an invoice; older ones know a single level. */
export const normalizeDunningLevel = (status: unknown): DunningLevel | undefined =>
  status === 'Rechnung mahnen' ? '1. Mahnung' : LEVELS.find((level) => level === status)

/** Which letter belongs to a status: the friendliest is 0; -1 for whoever is not reminded. */
export function getReminderStep(status: unknown) {
  const level = normalizeDunningLevel(status)
  return level ? Math.min(LEVELS.indexOf(level), REMINDERS.length - 1) : -1
}

export const DUNNING_STATUS_LABEL_KEYS = {
  Zahlungserinnerung: 'statusZahlungserinnerung',
  '1. Mahnung': 'status1Mahnung',
  '2. Mahnung': 'status2Mahnung',
  '3. Mahnung': undefined,
} as const satisfies Record<DunningLevel, string | undefined>

/** A mail records its kind in the language of the letter. */
const DUNNING_LEVEL_BY_DOC_KIND: { readonly [docKind: string]: DunningLevel } = {
  Zahlungserinnerung: 'Zahlungserinnerung',
  'Payment reminder': 'Zahlungserinnerung',
  'Rappel de paiement': 'Zahlungserinnerung',
  'Sollecito di pagamento': 'Zahlungserinnerung',
  Betalingsherinnering: 'Zahlungserinnerung',
  'Lembrete de pagamento': 'Zahlungserinnerung',
  'Recordatorio de pago': 'Zahlungserinnerung',
  '1. Mahnung': '1. Mahnung',
  '1st reminder': '1. Mahnung',
  '1er rappel': '1. Mahnung',
  '1° sollecito': '1. Mahnung',
  '1e aanmaning': '1. Mahnung',
  '1ª cobrança': '1. Mahnung',
  '1.er requerimiento': '1. Mahnung',
  '2. Mahnung': '2. Mahnung',
  '2nd reminder': '2. Mahnung',
  '2e rappel': '2. Mahnung',
  '2° sollecito': '2. Mahnung',
  '2e aanmaning': '2. Mahnung',
  '2ª cobrança': '2. Mahnung',
  '2.º requerimiento': '2. Mahnung',
}

export const dunningLevelOfEvent = ({ metadata }: Pick<AuditEvent, 'metadata'>) =>
  normalizeDunningLevel(metadata?.dunningLevel) ??
  ownEntry(DUNNING_LEVEL_BY_DOC_KIND, metadata?.docKind)
