/*
 * Lays out the records of one document in three collapsible sections below a checkbox that adds
 * the archived entries. The open section, the reach of the log and the state of the archive are
 * held by the caller; changes go back through onSection, onReadOn and archive.show. The history
 * arrives with the archive already merged in, so the lists and counts here need no merging of
 * their own.
 */
import type { ReactNode } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Checkbox } from '../ui/Checkbox'
import { Notice } from '../ui/Notice'
import { Section } from '../ui/Section'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { ActivityLog, type ActivityLogProps } from './ActivityLog'
import { MailLog } from './MailLog'
import type { ArchivedLogs } from './useArchivedLogs'
import { hasArchivedEntries } from './useHistory'
import { VersionList } from './VersionList'

export type HistorySection = 'activity' | 'email' | 'versions'

type Props = Omit<ActivityLogProps, 'emptyLabel'> & {
  archive: ArchivedLogs
  /** The one that is open. */
  section: HistorySection | undefined
  onSection: (section: HistorySection | undefined) => void
}

/** All that is recorded of one document. */
export function HistoryDetails({ history, archive, section, onSection, onReadOn }: Props) {
  const { t } = useI18n()
  const { logs, hasMoreLogs, mails, versions } = history
  // Set only while entries lie in the archive and are not shown, so that an empty list doesn't
  // claim there is nothing. When undefined, the mail and version lists use their own text.
  const emptyLabel =
    hasArchivedEntries(history) && !archive.isShown ? t.historyInArchive : undefined
  // The three sections compare their id with the same value, so opening one closes the others, and
  // closing the open one leaves none open. A count of 0 turns into undefined, so no summary is
  // passed.
  const part = (id: HistorySection, title: string, count: string | number, content: ReactNode) => (
    <Section
      title={title}
      summary={count || undefined}
      open={section === id}
      onOpenChange={(isOpen) => onSection(isOpen ? id : undefined)}
    >
      {content}
    </Section>
  )
  // With 300 entries read and more to come this gives "300+"; once the log is read to its end it
  // is the plain number.
  const logCount = hasMoreLogs ? `${logs.length}+` : logs.length
  return (
    <div>
      <div className="space-y-2 px-4 py-3">
        <Checkbox
          label={
            <>
              {t.auditRetentionShowArchived}
              {archive.isLoading && ' …'}
              {archive.isShown && archive.count > 0 && ` +${archive.count}`}
            </>
          }
          checked={archive.isShown}
          disabled={archive.isLoading}
          onChange={(isShown) => {
            // Else the newest of the archive would stand next to the newest here.
            if (isShown && hasMoreLogs) onReadOn(true)
            void archive.show(isShown)
          }}
        />
        {archive.unread.length > 0 && (
          <Notice tone="warning">
            {fillPlaceholders(t.archiveFilesUnread, { files: archive.unread.join(', ') })}
          </Notice>
        )}
      </div>
      {part(
        'activity',
        t.activityLog,
        logCount,
        <ActivityLog key={`${archive.isShown}`} {...{ history, emptyLabel, onReadOn }} />,
      )}
      {part('email', t.emailHistory, mails.length, <MailLog {...{ mails, emptyLabel }} />)}
      {part(
        'versions',
        t.documentVersions,
        versions.length,
        <VersionList {...{ history, emptyLabel }} />,
      )}
    </div>
  )
}
