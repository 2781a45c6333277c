/*
 * Turns stored work and payment statuses into texts of the given table, through one lookup that
 * both share.
 */
import { ownEntry } from '../../engine/values'
import type { TextKey, TextTable } from '../../locales/types'

type LabelKeys = { readonly [status: string]: TextKey }

const WORK_STATUS_KEYS: LabelKeys = {
  Zugewiesen: 'subWorkZugewiesen',
  'In Arbeit': 'subWorkInArbeit',
  Erledigt: 'subWorkErledigt',
  Storniert: 'subWorkStorniert',
}

const PAYMENT_STATUS_KEYS: LabelKeys = {
  Offen: 'subPayOffen',
  'Abrechnung erstellt': 'subPayAbrechnungErstellt',
  Teilbezahlt: 'subPayTeilbezahlt',
  Bezahlt: 'subPayBezahlt',
}

/** A status that another version of the application wrote is shown as it stands. */
const labelIn = (keys: LabelKeys) => (t: TextTable, status: string) => {
  const key = ownEntry(keys, status)
  // The status itself is returned in two cases: it has no key, or the table's text for that key is
  // missing or empty.
  return (key && t[key]) || status
}

export const subWorkStatusLabel = labelIn(WORK_STATUS_KEYS)
export const subPaymentStatusLabel = labelIn(PAYMENT_STATUS_KEYS)
