/*
 * Shows the history of a document as a list that grows in steps of 25 rows. ActivityLog keeps just
 * the number of rows wanted; the entries come from its parent, which it asks through onReadOn to
 * read further. Repeated system events are folded before rows are counted, and ActivityRow then
 * draws each row from the newest entry's text, its badges and the details below. ChangedValues and
 * DunningFacts draw nothing when the event has no such details.
 */
import { useState } from 'react'
import { formatDate, formatDateTime, formatShortDateTime } from '../engine/format'
import { ownEntry, trimmedText } from '../engine/values'
import { describeChangedValues } from '../jobs/saving/describeChangedValues'
import { useI18n } from '../locales/LocaleProvider'
import type { AuditEvent } from '../records/types/audit'
import { isImported } from '../storage/audit/auditChain'
import { writeSummary } from '../storage/audit/writeSummary'
import { Badge } from '../ui/Badge'
import { Button } from '../ui/Button'
import { EmptyStateLabel } from '../ui/EmptyStateLabel'
import { parseIsoDayLocal } from '../utils/days'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { AttachmentNames } from './AttachmentNames'
import {
  activityEntryIcon,
  type FoldedActivityEntry,
  foldRepeatedSystemEvents,
  isPositiveActivity,
} from './activityEntries'
import { HistoryRow } from './HistoryRow'
import { NOTE_CATEGORY_KEYS } from './noteDrafts'
import type { DocumentHistory } from './useHistory'

const STEP = 25

/**
 * onReadOn gets false when the next step needs more entries and true when the user wants them all.
 */
export type ActivityLogProps = {
  history: DocumentHistory
  /** Why nothing stands here, where it isn't that nothing happened. */
  emptyLabel: string | undefined
  /** There is more than was read. */
  onReadOn: (all: boolean) => void
}

export function ActivityLog({ history, emptyLabel, onReadOn }: ActivityLogProps) {
  const { t } = useI18n()
  const [wanted, setWanted] = useState(STEP)
  const { logs, hasMoreLogs } = history
  // Folding comes before counting and cutting, so a run of repeats takes up one row of the 25.
  const rows = foldRepeatedSystemEvents(logs)
  const remaining = Math.max(0, rows.length - wanted)
  const showMore = () => {
    // Counts on from the rows really there, as wanted may be higher. With 10 rows and 25 wanted
    // the next goal is 35, not 50; after "show all" it also brings the infinite goal back to a
    // number.
    setWanted(Math.min(wanted, rows.length) + STEP)
    // Reads on if the rows at hand don't fill the step: with 40 rows and 25 wanted, 15 remain, so
    // more are fetched.
    if (hasMoreLogs && remaining < STEP) onReadOn(false)
  }
  const showAll = () => {
    // No fixed number would do, because rows that arrive after the click must show as well.
    setWanted(Number.POSITIVE_INFINITY)
    if (hasMoreLogs) onReadOn(true)
  }
  // While entries are unread, the number of rows to come is unknown, so the button offers a full
  // step. Otherwise it offers what is left: 7 for 32 rows with 25 shown. At 0 both buttons
  // disappear.
  const next = hasMoreLogs ? STEP : Math.min(STEP, remaining)
  return (
    <>
      {rows.length === 0 && <EmptyStateLabel label={emptyLabel ?? t.noActivityEntries} />}
      <ol>
        {rows.slice(0, wanted).map((row) => (
          <ActivityRow key={row.entry.id} row={row} />
        ))}
      </ol>
      {next > 0 && (
        <div className="mt-2 flex flex-wrap gap-2">
          <Button size="sm" onClick={showMore}>
            {fillPlaceholders(t.historyShowMore, { n: next })}
          </Button>
          {(remaining > STEP || hasMoreLogs) && (
            <Button size="sm" onClick={showAll}>
              {fillPlaceholders(t.historyShowAll, { n: `${rows.length}${hasMoreLogs ? '+' : ''}` })}
            </Button>
          )}
        </div>
      )}
    </>
  )
}

/** The year stands only where it isn't this one. */
const formatMoment = (time: string) =>
  new Date(time).getFullYear() === new Date().getFullYear()
    ? formatShortDateTime(time)
    : formatDateTime(time)

function ActivityRow({ row: { entry, count, oldestTimestamp } }: { row: FoldedActivityEntry }) {
  const { t } = useI18n()
  const time = formatMoment(entry.timestamp)
  // A folded row shows its own entry's time; the hint on the badge gives the whole span from the
  // oldest repeat.
  const repeated = { n: count, first: formatMoment(oldestTimestamp), last: time }
  // Stays empty for entries without a known category. General notes get no badge either.
  const category = ownEntry(NOTE_CATEGORY_KEYS, entry.metadata?.noteCategory)
  return (
    <HistoryRow
      {...activityEntryIcon(entry)}
      isHighlighted={isPositiveActivity(entry)}
      facts={
        <>
          <time dateTime={entry.timestamp}>{time}</time>
          {entry.actorType === 'system' && <span>System</span>}
          {count > 1 && (
            <Badge title={fillPlaceholders(t.historyRepeatHint, repeated)}>
              {fillPlaceholders(t.historyRepeatBadge, { n: count })}
            </Badge>
          )}
          <Severity severity={entry.severity} />
          {isImported(entry) && (
            <Badge title={t.historyFromElsewhereHint}>{t.historyFromElsewhere}</Badge>
          )}
          {category && category !== NOTE_CATEGORY_KEYS.general && <Badge>{t[category]}</Badge>}
        </>
      }
    >
      <p className="whitespace-pre-line">{writeSummary(entry, t)}</p>
      <ChangedValues event={entry} />
      <DunningFacts event={entry} />
      <AttachmentNames event={entry} />
    </HistoryRow>
  )
}

function ChangedValues({ event }: { event: AuditEvent }) {
  const { t } = useI18n()
  const values = describeChangedValues(event, t)
  return values.length > 0 && <p className="text-ink-soft text-xs">{values.join(' · ')}</p>
}

/**
 * Whatever is neither audit nor warning is shown as Info.
 */
function Severity({ severity }: Pick<AuditEvent, 'severity'>) {
  const { t } = useI18n()
  if (severity === 'audit') return <Badge tone="blue">Compliance</Badge>
  if (severity === 'warning') return <Badge tone="amber">{t.severityWarning}</Badge>
  return <span>Info</span>
}

/**
 * Falls back to the stored text when formatDate gives an empty result, so the value stays visible.
 */
const formatDay = (day: string) => formatDate(parseIsoDayLocal(day)) || day

/** How far a reminder has gone. */
function DunningFacts({ event: { metadata, timestamp } }: { event: AuditEvent }) {
  const { t } = useI18n()
  const due = trimmedText(metadata?.originalDueDateIso)
  const next = trimmedText(metadata?.nextNoticeDateIso)
  // Needs both a reminder level and a due date; other events end here.
  if (!metadata?.dunningLevel || !due) return null
  // The date of the next notice may be missing; the filter below then drops it, so no separator is
  // left dangling.
  const facts = [
    `${t.dunningInfoDueSince}: ${formatDay(due)}`,
    `${t.dunningInfoSentAt}: ${formatDateTime(timestamp)}`,
    next && `${t.dunningInfoNextNotice}: ${formatDay(next)}`,
  ]
  return <p className="text-xs text-red-700">{facts.filter(Boolean).join(' · ')}</p>
}
