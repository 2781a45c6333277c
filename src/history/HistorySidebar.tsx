/*
 * Shows the history of the document held in historyTarget as a dialog at the side, and keeps the
 * state its views share. useHistory reads the stored records up to a log limit, and the archive
 * hook adds its entries to them; title, footer, timeline and details draw from that merged result.
 * Typing a note switches to the details, and saving it reads the records again, so that the new
 * note turns up.
 */
import { History } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import { writeEntryCount } from '../locales/writeEntryCount'
import { customerDisplayName } from '../records/contacts/customerNames'
import { type HistoryTarget, historyTarget } from '../state/historyTarget'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { EmptyStateLabel } from '../ui/EmptyStateLabel'
import { Notice } from '../ui/Notice'
import { Spinner } from '../ui/Spinner'
import { Tabs } from '../ui/Tabs'
import { HistoryDetails, type HistorySection } from './HistoryDetails'
import { NoteComposer } from './NoteComposer'
import { Timeline } from './Timeline'
import { useArchivedLogs } from './useArchivedLogs'
import { type DocumentHistory, hasArchivedEntries, useHistory } from './useHistory'

/** As much of the log as is read at once. */
const LOG_STEP = 300

/** Who did what to a job or invoice, and when. */
export function HistorySidebar() {
  const target = historyTarget.use()
  // The key gives each document a fresh component. Without it, the view, the open section and the
  // log limit of the last document would carry over, as their start values are used only on
  // mounting.
  return target && <OpenHistory key={target.id} target={target} />
}

type View = 'story' | 'details'

function OpenHistory({ target }: { target: HistoryTarget }) {
  const { t } = useI18n()
  const [view, setView] = useState<View>(target.showsVersions ? 'details' : 'story')
  const [section, setSection] = useState<HistorySection | undefined>(
    target.showsVersions ? 'versions' : 'activity',
  )
  // Grows by one step each time more is asked for, 300, 600, 900, or goes to infinity when the
  // whole log is wanted.
  const [logLimit, setLogLimit] = useState(LOG_STEP)
  const { history: stored, hasFailed, readAgain } = useHistory(target, logLimit)
  const archive = useArchivedLogs(target)
  // Stays undefined until the first read has come in, which is what the spinner waits for unless
  // the read has failed.
  const history = stored && archive.addTo(stored)
  // Still true while the archive loads, so its button stays in place and can show that it is busy.
  // If the story has no entries then, the timeline is left out, and its empty text doesn't stand
  // beside the hint about the archive.
  const isInArchive =
    stored && hasArchivedEntries(stored) && (!archive.isShown || archive.isLoading)
  return (
    <Dialog
      size="side"
      flush
      closeOnBackdrop
      onClose={historyTarget.close}
      title={<Title {...{ target, history, view }} />}
      footer={history && <p className="text-ink-soft mr-auto">{countEntries(history, t)}</p>}
    >
      <div className="bg-sheet sticky top-0 z-1">
        <NoteComposer target={target} onBegin={() => setView('details')} onSaved={readAgain} />
        <Tabs<View>
          flush
          autoFocus
          label={t.historie}
          value={view}
          onChange={setView}
          items={[
            { value: 'story', label: t.timelineStory, title: t.timelineStoryHint },
            { value: 'details', label: t.timelineDetails, title: t.timelineDetailsHint },
          ]}
        />
      </div>
      {hasFailed && (
        <Notice
          tone="error"
          className="m-4"
          action={
            <Button size="sm" onClick={readAgain}>
              {t.retry}
            </Button>
          }
        >
          {t.historyUnreadable}
        </Notice>
      )}
      {!history && !hasFailed && <Spinner label={t.loading} className="mx-auto my-10 size-6" />}
      {history && isEmpty(history) && <EmptyStateLabel label={t.noHistoryEntries} />}
      {history && !isEmpty(history) && view === 'story' && (
        <>
          {(history.story.length > 0 || !isInArchive) && <Timeline history={history} />}
          {isInArchive && (
            <div className="text-ink-soft space-y-2 px-4 py-4 text-center">
              <p>{t.historyInArchive}</p>
              <Button size="sm" busy={archive.isLoading} onClick={() => archive.show(true)}>
                {t.auditRetentionShowArchived}
              </Button>
            </div>
          )}
        </>
      )}
      {history && !isEmpty(history) && view === 'details' && (
        <HistoryDetails
          {...{ history, archive, section }}
          onSection={setSection}
          onReadOn={(all) => setLogLimit(all ? Number.POSITIVE_INFINITY : logLimit + LOG_STEP)}
        />
      )}
    </Dialog>
  )
}

const countOf = ({ logs, mails, versions }: DocumentHistory) =>
  logs.length + mails.length + versions.length

/**
 * Archived entries alone are enough to count as not empty; otherwise the views that offer to load
 * them would never be drawn.
 */
const isEmpty = (history: DocumentHistory) => countOf(history) === 0 && !hasArchivedEntries(history)

function countEntries(history: DocumentHistory, t: TextTable) {
  const count = countOf(history)
  // The plus marks the count as a lower bound while part of the log is unread.
  return writeEntryCount(count, t, history.hasMoreLogs ? '+' : '')
}

type TitleProps = { target: HistoryTarget; history: DocumentHistory | undefined; view: View }

function Title({ target, history, view }: TitleProps) {
  const { t } = useI18n()
  // The document may be absent, before the read or when it is not found; the title then makes do
  // with what the target brings.
  const { number, customerSnapshot } = history?.document ?? {}
  const linked = view === 'story' && history ? describeLinked(target, history, t) : ''
  // The label of the target wins over the stored number. Parts without text are filtered out
  // before joining, so no stray separator is left.
  const parts = [customerDisplayName(customerSnapshot, false), target.label ?? number, linked]
  return (
    <>
      <span className="flex items-center gap-2">
        <History aria-hidden className="text-ink-soft size-4.5 shrink-0" />
        <span className="truncate">
          {t.historie} — {t.aktivitaetsprotokoll}
        </span>
      </span>
      <span className="text-ink-soft block min-h-5 truncate text-base font-normal">
        {parts.filter(Boolean).join(' · ')}
      </span>
    </>
  )
}

/** Which other documents the story is about too. */
function describeLinked({ entityType }: HistoryTarget, { related }: DocumentHistory, t: TextTable) {
  const jobs = related.estimateIds.size
  const invoices = related.invoiceIds.size
  // Both sets include the document itself, so a sum of 1 means that nothing is linked.
  if (jobs + invoices < 2) return ''
  // An invoice with 3 jobs gives "3×" and the short word for them, and one with a single job still
  // gives "1×". A job with one invoice has jobs = 1 and invoices = 1, passes this line and gets
  // the text for an invoice.
  if (jobs > 1 || (entityType === 'invoice' && jobs === 1)) return `${jobs}× ${t.rapportShort}`
  return invoices > 0 ? t.withInvoice : ''
}
