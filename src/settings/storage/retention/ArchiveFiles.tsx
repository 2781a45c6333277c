/*
 * Lists the files in the audit archive and brings the rows of a chosen one back. The files are
 * read when the list mounts, and an empty answer is checked against the state of the folder before
 * it counts as empty. A restore runs through the audit service and ends in a toast, whether it
 * worked or failed.
 */
import { useState } from 'react'
import { useI18n } from '../../../locales/LocaleProvider'
import { auditService } from '../../../storage/audit/auditService'
import { Button } from '../../../ui/Button'
import { Notice } from '../../../ui/Notice'
import { Section } from '../../../ui/Section'
import { showToast } from '../../../ui/toasts'
import { errorText } from '../../../utils/errorText'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { useRead } from '../../../utils/useRead'
import { findFolderFailure } from '../../../vault/records/findFolderFailure'
import { keepInView } from '../../keepInView'

/** What was archived, to be brought back. Each run may have added some. */
export function ArchiveFiles({ runs }: { runs: number }) {
  const { t } = useI18n()
  // The run count is the key of the list: a new number makes React mount a fresh list, which reads
  // the files again. A restore leaves the key alone, so the list stays as it was read.
  return (
    <div className="border-rule -mx-4 -mb-4 border-t">
      <Section title={t.auditRetentionRestoreSection}>
        <div ref={keepInView}>
          <FileList key={runs} />
        </div>
      </Section>
    </div>
  )
}

/** "away": no file is listed of a folder that nobody can reach. */
async function listFiles() {
  const files = await auditService.listArchiveFiles()
  // The folder is asked only when no file came back, as a listed file already proves that it was
  // reached.
  return files.length === 0 && (await findFolderFailure()) ? 'away' : files
}

function FileList() {
  const { t } = useI18n()
  const [files] = useRead(listFiles)
  const [restoring, setRestoring] = useState<string>()

  async function restore(path: string) {
    setRestoring(path)
    try {
      const result = await auditService.restoreFromArchive(path)
      showToast({ text: fillPlaceholders(t.auditRetentionRestoreResult, result), tone: 'success' })
    } catch (failure) {
      console.error('[auditRetention restore] failed:', failure)
      showToast({ text: errorText(failure), tone: 'error' })
    }
    // Runs after success and failure alike, because the catch above doesn't throw again; otherwise
    // the button would stay busy.
    setRestoring(undefined)
  }

  if (!files) return <p className="text-ink-soft">{t.loading}</p>
  // Has to come before the length check: 'away' has a length of 4, and the code below would call
  // map on a string.
  if (files === 'away') return <Notice tone="warning">{t.peerPresenceUnreachable}</Notice>
  if (files.length === 0) return <p className="text-ink-soft">{t.auditRetentionRestoreEmpty}</p>
  return (
    <ul className="divide-rule divide-y">
      {files.map(({ relPath, year, table, sizeBytes }) => (
        <li key={relPath} title={relPath} className="flex items-center gap-3 py-1.5">
          <span className="min-w-0 flex-1 truncate">
            {year} · {table}
          </span>
          <span className="text-ink-soft tabular-nums">{(sizeBytes / 1024).toFixed(1)} KB</span>
          <Button size="sm" busy={restoring === relPath} onClick={() => restore(relPath)}>
            {t.auditRetentionRestoreButton}
          </Button>
        </li>
      ))}
    </ul>
  )
}
