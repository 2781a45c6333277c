/*
 * Draws the story of a document as a vertical line of events, each with a marker, label, time,
 * summary and attachment names. tellStory turns the stored events and the related documents into
 * rows that already carry their icon, tone and texts; the components here only lay them out in the
 * order given.
 */
import { formatDateTime } from '../engine/format'
import { useI18n } from '../locales/LocaleProvider'
import { Badge } from '../ui/Badge'
import { cx } from '../ui/cx'
import { EmptyStateLabel } from '../ui/EmptyStateLabel'
import { AttachmentNames } from './AttachmentNames'
import { type StoryRow, tellStory } from './tellStory'
import { TIMELINE_TONES } from './timelineTones'
import type { DocumentHistory } from './useHistory'

/**
 * More labels than this are folded into one badge, which lists all of them in its tooltip.
 */
const TIMELINE_THREAD_LABELS_SHOWN = 4

/** What matters of a document and those linked to it, the newest first. */
export function Timeline({ history: { story, related } }: { history: DocumentHistory }) {
  const { t } = useI18n()
  const rows = tellStory(story, related, t)
  // Checked on the rows rather than the story, so the empty text depends on what tellStory
  // returned.
  if (rows.length === 0) return <EmptyStateLabel label={t.timelineEmpty} />
  return (
    <ol className="px-4 py-4">
      {rows.map((row) => (
        <TimelineRow key={row.event.id} row={row} />
      ))}
    </ol>
  )
}

function TimelineRow({ row }: { row: StoryRow }) {
  // The icon is renamed with a capital because JSX takes a lower-case tag for an HTML element.
  const { event, icon: Icon, label, summary, threadLabels } = row
  const tone = TIMELINE_TONES[row.tone]
  return (
    <li className="group flex gap-3">
      <div className="flex flex-col items-center">
        <span
          className={cx(
            'flex size-7 shrink-0 items-center justify-center rounded-full border',
            tone.marker,
          )}
        >
          <Icon aria-hidden className="size-3.5" />
        </span>
        <span className="bg-rule w-px flex-1 group-last:hidden" />
      </div>
      <div className="min-w-0 flex-1 pt-1 pb-4">
        <div className="flex flex-wrap items-center gap-x-2 gap-y-1">
          <ThreadLabels labels={threadLabels} />
          <span className={cx('font-semibold', tone.text)}>{label}</span>
          <time dateTime={event.timestamp} className="text-ink-soft ml-auto text-xs tabular-nums">
            {formatDateTime(event.timestamp) || event.timestamp}
          </time>
        </div>
        <p className="text-ink-soft wrap-break-word whitespace-pre-line">{summary}</p>
        <AttachmentNames event={event} />
      </div>
    </li>
  )
}

function ThreadLabels({ labels }: { labels: readonly string[] }) {
  // With 7 labels, 4 are shown and the badge reads "+3". With 3 labels this is -1, and no badge is
  // drawn.
  const hidden = labels.length - TIMELINE_THREAD_LABELS_SHOWN
  return (
    <>
      {labels.slice(0, TIMELINE_THREAD_LABELS_SHOWN).map((label) => (
        <Badge key={label}>{label}</Badge>
      ))}
      {hidden > 0 && <Badge title={labels.join(', ')}>+{hidden}</Badge>}
    </>
  )
}
