import type { ReactNode } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Section } from '../ui/Section'
import { ActivityLog, type ActivityLogProps } from './ActivityLog'
import { MailLog } from './MailLog'
import { VersionList } from './VersionList'

export type HistorySection = 'activity' | 'email' | 'versions'

type Props = ActivityLogProps & {
  /** The one that is open. */
  section: HistorySection | undefined
  onSection: (section: HistorySection | undefined) => void
}

/** All that is recorded of one document. */
export function HistoryDetails({ section, onSection, ...log }: Props) {
  const { t } = useI18n()
  const { logs, hasMoreLogs, mails, versions } = log.history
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
  const logCount = hasMoreLogs ? `${logs.length}+` : logs.length
  return (
    <div>
      {part('activity', t.activityLog, logCount, <ActivityLog {...log} />)}
      {part('email', t.emailHistory, mails.length, <MailLog mails={mails} />)}
      {part('versions', t.documentVersions, versions.length, <VersionList history={log.history} />)}
    </div>
  )
}
