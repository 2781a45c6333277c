/*
 * Lists the versions of a document with the PDFs stored for them, and offers those files for
 * download. Snapshots are divided by version id: those of a listed version stand in its row, and
 * PDFs that belong to none of them get rows of their own at the end. A file is read from the work
 * folder only on a click, so each button keeps its own note of whether that read found anything.
 */
import { Download, FileClock, FileText } from 'lucide-react'
import { useState } from 'react'
import { formatDateTime } from '../engine/format'
import { ownEntry, readNumber } from '../engine/values'
import { hasHostFileSystem } from '../host/detect'
import { downloadBlob } from '../host/downloads'
import { readVaultFileAsBlob } from '../host/workFolder/vaultFiles'
import { useI18n } from '../locales/LocaleProvider'
import type { TextKey } from '../locales/types'
import type { DocumentVersion, PdfSnapshot } from '../records/types/audit'
import { Button } from '../ui/Button'
import { EmptyStateLabel } from '../ui/EmptyStateLabel'
import { toKilobytes } from './fileSize'
import { HistoryRow } from './HistoryRow'
import type { DocumentHistory } from './useHistory'

type ListProps = {
  history: DocumentHistory
  /** Stands where the rest is in the archive. */
  emptyLabel: string | undefined
}

/** How the document was before each change that mattered, and as which PDF it went out. */
export function VersionList({ history, emptyLabel }: ListProps) {
  const { t } = useI18n()
  // A version older than archivedBefore gets the text about the archive instead of the hint that
  // it has no PDF, as its snapshots may not have been read yet. Once the archive is shown,
  // emptyLabel is undefined and the usual hint returns.
  const { versions, snapshots, document, archivedBefore } = history
  const ids = new Set(versions.map(({ id }) => id))
  // Catches PDFs without a version id and those whose version is not in the list, which would
  // otherwise appear nowhere. The check for the type applies only here; a version row gets all
  // snapshots with its id.
  const others = snapshots.filter(
    ({ mimeType, versionId }) => mimeType === 'application/pdf' && !ids.has(versionId ?? ''),
  )
  // The default of 1 hides the row for the current state when the document is absent or has no
  // version number, just as for one still at its first version.
  const { currentVersion = 1, updatedAt, createdAt } = document ?? {}
  return (
    <>
      <ol>
        {currentVersion > 1 && (
          <HistoryRow
            icon={FileText}
            colour="text-emerald-700"
            isHighlighted
            facts={formatDateTime(updatedAt || createdAt)}
          >
            <strong>v{currentVersion}</strong> {t.currentVersionLabel}
          </HistoryRow>
        )}
        {versions.map((version) => (
          <VersionRow
            key={version.id}
            version={version}
            snapshots={snapshots.filter(({ versionId }) => versionId === version.id)}
            emptyLabel={version.timestamp < archivedBefore ? emptyLabel : undefined}
          />
        ))}
        {others.map((snapshot) => (
          <HistoryRow
            key={snapshot.id}
            icon={FileText}
            colour="text-ink-soft"
            facts={<time dateTime={snapshot.timestamp}>{formatDateTime(snapshot.timestamp)}</time>}
          >
            {snapshot.filename}
            <div className="mt-1">
              <SnapshotButton snapshot={snapshot} />
            </div>
          </HistoryRow>
        ))}
      </ol>
      {versions.length + others.length === 0 && (
        <EmptyStateLabel label={emptyLabel ?? t.noVersionEntries} />
      )}
    </>
  )
}

/**
 * The keys are the trigger values as stored with a version. A trigger missing here is shown in its
 * stored form, so a new one needs an entry to be translated.
 */
const VERSION_TRIGGER_KEYS: { readonly [trigger: string]: TextKey } = {
  status_change: 'versionTriggerStatus',
  pre_send: 'versionTriggerSend',
  hand_out: 'versionTriggerHandOut',
  pre_edit: 'versionTriggerEdit',
  pre_cancel: 'versionTriggerCancel',
  pre_credit_note: 'versionTriggerCreditNote',
  pre_recalc: 'versionTriggerRecalc',
  customer_approval: 'versionTriggerCustomerApproval',
  pre_sync_merge: 'versionTriggerSyncMerge',
}

/** From what to what it was changed. */
function describeChange({ metadata }: DocumentVersion) {
  const { from, to, oldGross, newGross } = metadata ?? {}
  // A change from one value to another wins over the amounts, but only if both ends are known.
  if (from && to) return `${from} → ${to}`
  // Without a readable old amount there is nothing to compare, even if a new one exists.
  if (readNumber(oldGross) === undefined) return ''
  // Amounts of 120 and 99.5 give "120.00 → 99.50"; if the new one can't be read, a dash takes its
  // place.
  const amounts = [oldGross, newGross].map((gross) => readNumber(gross)?.toFixed(2) ?? '—')
  return amounts.join(' → ')
}

type VersionProps = Pick<ListProps, 'emptyLabel'> & {
  version: DocumentVersion
  snapshots: readonly PdfSnapshot[]
}

function VersionRow({ version, snapshots, emptyLabel }: VersionProps) {
  const { t } = useI18n()
  const triggerKey = ownEntry(VERSION_TRIGGER_KEYS, version.trigger)
  return (
    <HistoryRow
      icon={FileClock}
      colour="text-ink-soft"
      facts={
        <>
          <time dateTime={version.timestamp}>{formatDateTime(version.timestamp)}</time>
          <span>{describeChange(version)}</span>
        </>
      }
    >
      <strong>v{version.versionNumber}</strong> {triggerKey ? t[triggerKey] : version.trigger}
      {snapshots.length === 0 && (
        <p className="text-ink-soft text-xs">{emptyLabel ?? t.versionNoPdfHint}</p>
      )}
      <div className="mt-1 flex flex-wrap gap-1 empty:hidden">
        {snapshots.map((snapshot) => (
          <SnapshotButton key={snapshot.id} snapshot={snapshot} />
        ))}
      </div>
    </HistoryRow>
  )
}

/** False where the file was removed or never came to this device. */
const mayBeHere = ({ filePath, fileDeletedAt }: PdfSnapshot) =>
  Boolean(filePath) && !fileDeletedAt && hasHostFileSystem()

function SnapshotButton({ snapshot }: { snapshot: PdfSnapshot }) {
  const { t } = useI18n()
  // Tells only what a click has found out; a file known to be absent beforehand is handled by
  // isOffered.
  const [isMissing, setMissing] = useState(false)
  const { variant, filename, filePath, sizeBytes } = snapshot
  async function download() {
    try {
      const pdf = await readVaultFileAsBlob(filePath)
      // Set both ways, so the message goes away when a later click finds the file.
      setMissing(!pdf)
      if (pdf) await downloadBlob(pdf, filename)
    } catch (failure) {
      console.error('[HistorySidebar] snapshot download failed:', failure)
    }
  }
  // When not offered, the text about the missing file stands in place of the button. After a
  // failed click it stands beside the button and has the alert role, so that screen readers
  // announce it.
  const isOffered = mayBeHere(snapshot)
  return (
    <>
      {isOffered && (
        <Button
          size="sm"
          icon={Download}
          title={`${t.downloadVersionPdf}\n${variant} · ${toKilobytes(sizeBytes)} KB`}
          onClick={download}
        >
          {variant}
        </Button>
      )}
      {(isMissing || !isOffered) && (
        <p role={isMissing ? 'alert' : undefined} className="text-ink-soft text-xs">
          {variant}: {t.versionPdfMissing}
        </p>
      )}
    </>
  )
}
