import { ownEntry, trimmedText } from '../engine/values'
import type { AuditEvent } from '../records/types/audit'
import type { StoryEventName } from '../storage/audit/eventNames'

/** One row of the story: the same done to several documents. */
export type TimelineGroup = {
  /** The newest. */
  head: AuditEvent
  members: AuditEvent[]
  /** The invoice that they have in common; empty for an event of its own. */
  key: string
}

const distance = (a: AuditEvent, b: AuditEvent) =>
  Math.abs(Date.parse(a.timestamp) - Date.parse(b.timestamp))

const TIMELINE_ECHO_WINDOW_MS = 5_000

/** Each first event says the same as the second, on another document. */
const ECHOES = [
  ['document.invoiced', 'invoice.created'],
  ['document.replaced', 'document.replacement_created'],
]

export function dropPairedEvents(events: readonly AuditEvent[]) {
  const isEcho = (event: AuditEvent) =>
    ECHOES.some(
      ([echo, told]) =>
        event.eventName === echo &&
        events.some(
          (other) => other.eventName === told && distance(other, event) <= TIMELINE_ECHO_WINDOW_MS,
        ),
    )
  return events.filter((event) => !isEcho(event))
}

const isOverdueNote = ({ metadata }: AuditEvent) => metadata?.trigger === 'overdue_sweep'

/**
 * Each device notes by itself that an invoice is overdue, as long as it hasn't heard it from another one.
 * The events come newest first, and the first note is told.
 */
export function dropRepeatedOverdueNotes(events: readonly AuditEvent[]) {
  const changes = events.filter(({ eventName }) => eventName === 'status.changed')
  const isRepeated = (event: AuditEvent) => {
    const older = changes.slice(changes.indexOf(event) + 1)
    const before = older.find(({ entityId }) => entityId === event.entityId)
    return before !== undefined && isOverdueNote(before)
  }
  return events.filter((event) => !isOverdueNote(event) || !isRepeated(event))
}

/** The mail of an invoice is told once, not again for each of its jobs. */
export function dropInvoiceCoveredEmails(events: readonly AuditEvent[]) {
  const mails = events.filter(({ eventName }) => eventName === 'email.sent')
  const invoices = mails.filter(({ entityType }) => entityType === 'invoice')
  const mailed = new Set<unknown>(invoices.map(({ entityId }) => entityId))
  return events.filter(
    ({ eventName, entityType, metadata }) =>
      eventName !== 'email.sent' ||
      entityType !== 'estimate' ||
      !mailed.has(metadata?.viaInvoiceId),
  )
}

const EMAIL_GROUP_WINDOW_MS = 600_000

/** What the events of one row have in common, and how long one may follow the other. */
const TIMELINE_GROUPING: {
  readonly [Name in StoryEventName]?: readonly [field: string, ms: number]
} = {
  'document.invoiced': ['invoiceId', Number.POSITIVE_INFINITY],
  'document.cancelled': ['invoiceId', Number.POSITIVE_INFINITY],
  'email.viaInvoice': ['viaInvoiceId', EMAIL_GROUP_WINDOW_MS],
  'email.sent': ['viaInvoiceId', EMAIL_GROUP_WINDOW_MS],
  'document.completion_sent': ['viaBatchInvoiceId', EMAIL_GROUP_WINDOW_MS],
}

/** The events come and stay newest first. */
export function groupTimelineEvents(events: readonly AuditEvent[]): TimelineGroup[] {
  const groups: TimelineGroup[] = []
  const open = new Map<string, TimelineGroup>()
  for (const event of events) {
    const [field = '', window = 0] = ownEntry(TIMELINE_GROUPING, event.eventName) ?? []
    const key = event.entityType === 'estimate' ? trimmedText(event.metadata?.[field]) : ''
    const place = JSON.stringify([event.eventName, key, event.actorId])
    const group = key ? open.get(place) : undefined
    if (group && distance(group.members.at(-1) ?? group.head, event) <= window) {
      group.members.push(event)
    } else {
      const started = { head: event, members: [event], key }
      groups.push(started)
      open.set(place, started)
    }
  }
  return groups
}
