import type { AuditEvent } from '../../records/types/audit'

/** Of the events whose line can tell what a job costs by now. */
const TELLS_OF_PRICES =
  /status_changed|customer_notif|completion|imported|rapport.modified|sub_assignment\.(created|paid)|photo|document/i

const MAX_EVENTS = 5

const AMOUNT = String.raw`(CHF|EUR|AUD)\s+(\d[\d'’,.]*\d|\d)`
const AMOUNT_CHANGE = new RegExp(`${AMOUNT}\\s*→\\s*${AMOUNT}`)

export type PriceChange = { currency: string; before: string; now: string }

function readChange({ summary }: Partial<AuditEvent>): PriceChange | undefined {
  const found = typeof summary === 'string' ? AMOUNT_CHANGE.exec(summary) : null
  if (!found) return undefined
  const [, currency = '', before = '', , now = ''] = found
  return { currency, before, now }
}

/** What the job cost at first and costs now, as the subcontractor's history tells it, newest first. */
export function findPriceChange(events: readonly Partial<AuditEvent>[]): PriceChange | undefined {
  const changes = events
    .filter(({ eventCategory, eventName }) =>
      TELLS_OF_PRICES.test(`${eventCategory ?? ''} ${eventName ?? ''}`),
    )
    .slice(0, MAX_EVENTS)
    .flatMap((event) => readChange(event) ?? [])
  const [newest] = changes
  const before = changes.at(-1)?.before ?? ''
  return newest && before !== newest.now ? { ...newest, before } : undefined
}
