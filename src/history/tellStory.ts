/*
 * Turns audit events into the rows of the timeline. Events that don't belong in the story, echoes
 * and repeats are dropped, and the rest is sorted and gathered into groups. Each group takes its
 * style and words from its newest event, and tellGroup lays other words over them where the row
 * stands for several jobs. No state is kept between calls.
 */
import { ownEntry } from '../engine/values'
import type { TextKey, TextTable } from '../locales/types'
import { DUNNING_STATUS_LABEL_KEYS, dunningLevelOfEvent } from '../records/invoices/dunningLevels'
import type { AuditEvent } from '../records/types/audit'
import type { StoryEventName } from '../storage/audit/eventNames'
import { newestFirst } from '../storage/audit/readActivityLog'
import { writeSummary } from '../storage/audit/writeSummary'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import type { RelatedEntities } from './collectRelatedEntities'
import {
  dropInvoiceCoveredEmails,
  dropPairedEvents,
  dropRepeatedOverdueNotes,
  groupTimelineEvents,
  type TimelineGroup,
} from './groupTimelineEvents'
import { isTimelineEvent, resolveTimelineStyle, type TimelineStyle } from './timelineEvents'

/** What the gathered documents are called, and how many jobs their invoices hold. */
type Names = Pick<RelatedEntities, 'estimateLabelsById' | 'invoiceJobCounts'>

export type StoryRow = Pick<TimelineStyle, 'tone' | 'icon'> & {
  event: AuditEvent
  label: string
  summary: string
  /** The jobs that it is about, where that is not plain. */
  threadLabels: readonly string[]
}

/** The newest first. */
export function tellStory(events: readonly AuditEvent[], names: Names, t: TextTable): StoryRow[] {
  const told = dropInvoiceCoveredEmails(dropPairedEvents(events.filter(isTimelineEvent)))
  // Sorting has to come before the next two steps, which both rely on newest first. It works in
  // place, but on the new array that the filters returned, so the caller's events keep their
  // order.
  return groupTimelineEvents(dropRepeatedOverdueNotes(told.sort(newestFirst))).flatMap((group) => {
    const style = resolveTimelineStyle(group.head)
    // An empty array makes flatMap leave the group out.
    if (!style) return []
    const { labelKey, ...look } = style
    const jobIds = listJobIds(group)
    // The order of the spreads counts: tellGroup comes last, so its label or summary replaces the
    // one above. When it returns false or undefined, nothing is replaced.
    return {
      ...look,
      event: group.head,
      label: t[labelKey],
      summary: summarize(group.head, t),
      threadLabels: listThreadLabels(group, jobIds, names),
      ...tellGroup(group, jobIds, names, t),
    }
  })
}

/** A job that was just begun has no amount yet. */
const stripZeroAmountSuffix = (summary: string) => summary.replace(/\s*\|\s*\S+\s+0[.,]00\s*$/, '')

function summarize(event: AuditEvent, t: TextTable) {
  const summary = writeSummary(event, t)
  return event.eventName === 'document.created' ? stripZeroAmountSuffix(summary) : summary
}

/**
 * A job that was mailed twice in one group counts once.
 */
function listJobIds({ members }: TimelineGroup) {
  const ofJobs = members.filter(({ entityType }) => entityType === 'estimate')
  return [...new Set(ofJobs.map(({ entityId }) => entityId))]
}

/** ARB-9 comes before ARB-10. */
const naturalOrder = new Intl.Collator('en', { numeric: true })

function listThreadLabels(
  { members }: TimelineGroup,
  jobIds: readonly string[],
  { estimateLabelsById }: Names,
) {
  // A single event in a history with at most one labelled job needs no label, as it can't be
  // mistaken for another's.
  if (members.length < 2 && estimateLabelsById.size < 2) return []
  return jobIds
    .map((id) => estimateLabelsById.get(id))
    .filter((label) => label !== undefined)
    .sort(naturalOrder.compare)
}

/**
 * Grouped 'email.sent' rows have no text here and keep the summary of their newest mail.
 */
const GROUPED_TEXTS: { readonly [Name in StoryEventName]?: TextKey } = {
  'document.invoiced': 'timelineGroupedInvoiced',
  'document.cancelled': 'timelineGroupedCancelled',
  'document.completion_sent': 'timelineGroupedCompletionSent',
}

/** What is said of several jobs at once, in place of the words of the newest event. */
function tellGroup(
  { head, members, key }: TimelineGroup,
  jobIds: readonly string[],
  { invoiceJobCounts }: Names,
  t: TextTable,
) {
  const isGrouped = members.length > 1
  const isBilling =
    head.eventName === 'document.invoiced' || head.eventName === 'document.cancelled'
  // The invoice may hold more jobs than were gathered here: with 3 gathered and 5 on the invoice,
  // n is 5. For other events, or an invoice without a count, the gathered jobs decide.
  const n = Math.max(jobIds.length, (isBilling && invoiceJobCounts.get(key)) || 0)
  if (head.eventName === 'email.viaInvoice') return tellUnattached(head, isGrouped, n, t)
  // A row of one event keeps its own summary.
  const text = isGrouped && ownEntry(GROUPED_TEXTS, head.eventName)
  const invoice = String(head.metadata?.invoiceNumber ?? '')
  return text && { summary: fillPlaceholders(t[text], { n, invoice }) }
}

function tellUnattached(mail: AuditEvent, isGrouped: boolean, n: number, t: TextTable) {
  // Without a dunning level it is a plain invoice mail: a single one keeps the label of its style,
  // several get one with their number.
  const step = dunningLevelOfEvent(mail)
  if (!step) {
    return isGrouped && { label: fillPlaceholders(t.timelineEventEmailViaInvoiceGrouped, { n }) }
  }
  const labelKey = DUNNING_STATUS_LABEL_KEYS[step]
  // A level that has no text key is shown by its own name.
  const level = labelKey ? t[labelKey] : step
  const text = isGrouped
    ? t.timelineEventDunningViaInvoiceGrouped
    : t.timelineEventDunningViaInvoice
  return { label: fillPlaceholders(text, { level, n }) }
}
