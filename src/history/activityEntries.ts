/*
 * Prepares audit events for display in the activity log. One part folds runs of repeated system
 * events into single rows, comparing each entry only with the last row made; the other finds icon
 * and colour by going through an ordered list of rules. The tests for billing and finished work
 * serve both the rules and isPositiveActivity, so a change to one of them shows in both places.
 */
import {
  ArchiveRestore,
  Circle,
  CircleCheck,
  Handshake,
  History,
  Link,
  type LucideIcon,
  Mail,
  ReceiptText,
  StickyNote,
  TriangleAlert,
  Wrench,
} from 'lucide-react'
import { dunningLevelOfEvent, normalizeDunningLevel } from '../records/invoices/dunningLevels'
import type { AuditEvent } from '../records/types/audit'

/** One row of the log: the newest of equal events that came one after the other. */
export type FoldedActivityEntry = { entry: AuditEvent; count: number; oldestTimestamp: string }

/** The system tries on for hours while a work folder is away. */
const COLLAPSIBLE_SYSTEM_EVENTS = new Set(['vault.mirror_recovered', 'vault.mirror_failed'])

const isCollapsible = ({ eventName, actorType }: AuditEvent) =>
  actorType === 'system' && COLLAPSIBLE_SYSTEM_EVENTS.has(eventName)

/** The remark at the end counts the attempts. */
const systemEventKey = ({ eventName, entityId, summary }: AuditEvent) =>
  `${eventName} ${entityId} ${summary.replace(/\([^()]*\)\s*[.!?]?\s*$/, '').trim()}`

/** The entries come newest first. */
export function foldRepeatedSystemEvents(entries: readonly AuditEvent[]) {
  const rows: FoldedActivityEntry[] = []
  for (const entry of entries) {
    // Only the last row is looked at, so any other event in between starts a new one: A, A, B, A
    // gives three rows.
    const row = rows.at(-1)
    // The key leaves out a closing remark in brackets. "Copy failed (attempt 4)." and "Copy failed
    // (attempt 3)." both become "Copy failed" and fold if event name and entity match too.
    const isRepeated =
      row &&
      isCollapsible(entry) &&
      isCollapsible(row.entry) &&
      systemEventKey(entry) === systemEventKey(row.entry)
    if (isRepeated) {
      row.count += 1
      // The row keeps its first entry, the newest, while this moves back in time with each one
      // folded in. An entry without a timestamp leaves the last known one.
      row.oldestTimestamp = entry.timestamp || row.oldestTimestamp
    } else rows.push({ entry, count: 1, oldestTimestamp: entry.timestamp })
  }
  return rows
}

const BILLING_EVENTS = ['document.invoiced', 'invoice.created', 'splitinvoice.created']
/**
 * Compared letter for letter with the stored status, so these are data and not texts to translate.
 * The element type is unknown because includes has to accept whatever the metadata holds.
 */
const DONE_STATUSES: unknown[] = ['Erledigt', 'Rechnung bezahlt', 'Gutschrift bezahlt']

const isBilling = ({ eventName }: AuditEvent) => BILLING_EVENTS.includes(eventName)

const isDone = ({ eventName, metadata }: AuditEvent) =>
  eventName.includes('status') && DONE_STATUSES.includes(metadata?.to)

/** Work or money that is in. */
export const isPositiveActivity = (event: AuditEvent) => isBilling(event) || isDone(event)

type Rule = readonly [(event: AuditEvent) => boolean, LucideIcon, colour: string]

const named =
  (pattern: RegExp) =>
  ({ eventName }: AuditEvent) =>
    pattern.test(eventName)

/**
 * Has to stand before the general email rule, which would match the same events and colour them
 * blue.
 */
const isDunningMail = (event: AuditEvent) =>
  event.eventName.includes('email') && dunningLevelOfEvent(event) !== undefined

/**
 * Likewise has to come before the general status rule, or a dunning step would look like an
 * ordinary change.
 */
const isDunningStatus = ({ eventName, metadata }: AuditEvent) =>
  eventName.includes('status') && normalizeDunningLevel(metadata?.to) !== undefined

/** The first that holds. */
const RULES: readonly Rule[] = [
  [named(/restore/), ArchiveRestore, 'text-emerald-700'],
  [named(/^document\.repaired$/), Wrench, 'text-teal-700'],
  [named(/^(attachments\.relinked|document\.photos_relinked)$/), Link, 'text-emerald-700'],
  [named(/^document\.(re_)?approved_by_customer/), CircleCheck, 'text-emerald-700'],
  [named(/note/), StickyNote, 'text-indigo-700'],
  [isDunningMail, Mail, 'text-red-700'],
  [named(/email/), Mail, 'text-blue-700'],
  [named(/deleted|cancelled/), TriangleAlert, 'text-red-700'],
  [isBilling, ReceiptText, 'text-emerald-700'],
  [isDone, CircleCheck, 'text-emerald-700'],
  [isDunningStatus, History, 'text-red-700'],
  [named(/status/), History, 'text-amber-700'],
  [named(/^sub_(assignment|billing)/), Handshake, 'text-orange-700'],
]

export function activityEntryIcon(event: AuditEvent) {
  // An event that no rule matches gets a circle and an empty colour, which the next line replaces
  // with the soft ink.
  const [, icon, colour] = RULES.find(([holds]) => holds(event)) ?? [undefined, Circle, '']
  return { icon, colour: colour || 'text-ink-soft' }
}
