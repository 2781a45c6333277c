/*
 * Shows the result of a finished restore: what was added or skipped, what is still lacking, and
 * what happens with the work folder. If records came in and no folder is chosen yet, the dialog
 * makes choosing one its main action; otherwise it shows how much the folder still waits for. The
 * counts come from the import result, while the folder path and its waiting count are read from
 * the work folder store and change while the dialog is open.
 */
import { CircleCheck, FolderOpen } from 'lucide-react'
import { useState } from 'react'
import { isNotAndroid } from '../../host/detect'
import { isFileSystemAccessSupported } from '../../host/workFolder/baseDirectory'
import { switchDocumentTab } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { formatNextNumbersPreview } from '../../storage/numbering/formatNextNumbersPreview'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { Spinner } from '../../ui/Spinner'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { handlePickDirectory } from '../../vault/choosing/handlePickDirectory'
import { useWorkFolder } from '../../vault/useWorkFolder'
import type { BackupImportResult } from '../restoring/types'
import { writeParts } from './countParts'
import { PhotoSearch, useStoredPhotoSearch } from './PhotoSearch'
import { closeRestore } from './restoreFlow'

/** What a restore has brought, what is still missing, and where the files go. */
export function ImportReportDialog({ result }: { result: BackupImportResult }) {
  const { t } = useI18n()
  const folder = useWorkFolder((state) => state.path)
  const { estImported, invImported, recImported, rentImported, custImported } = result
  // Photos and settings don't count here: a restore that brought only these doesn't lead to the
  // question for a folder.
  const hasRecords = estImported + invImported + recImported + rentImported + custImported > 0
  // A phone is asked for its folder where it is set up, with the server that it reaches.
  const canChoose = isNotAndroid() && isFileSystemAccessSupported()
  // Turns false as soon as the store has a path. The button for choosing then disappears, the
  // closing button becomes the primary one, and FolderFilling takes the place of the explanation.
  const needsFolder = hasRecords && folder === null && canChoose
  const [isChoosing, setChoosing] = useState(false)
  // While the picker is open the dialog has no onClose and its closing button is disabled. The
  // flag is reset in finally, so a picker that fails doesn't leave the dialog locked.
  async function choose() {
    setChoosing(true)
    await handlePickDirectory().finally(() => setChoosing(false))
  }
  // The restore is closed first, so that the list of jobs isn't covered by this dialog when its
  // tab opens.
  function showPartial() {
    closeRestore()
    switchDocumentTab('arbeitsrapport')
  }
  return (
    <Dialog
      title={t.importComplete}
      onClose={isChoosing ? undefined : closeRestore}
      footer={
        <>
          {result.documentsPartial > 0 && (
            <Button onClick={showPartial}>{t.importShowIncomplete}</Button>
          )}
          <Button
            autoFocus={!needsFolder}
            variant={needsFolder ? 'secondary' : 'primary'}
            disabled={isChoosing}
            onClick={closeRestore}
          >
            {needsFolder ? t.importSkipNoFolder : t.importUnderstood}
          </Button>
          {needsFolder && (
            <Button
              autoFocus
              variant="primary"
              icon={FolderOpen}
              busy={isChoosing}
              onClick={choose}
            >
              {t.importChooseFolder}
            </Button>
          )}
        </>
      }
    >
      <div className="space-y-4">
        <Brought result={result} />
        <Missing result={result} />
        {needsFolder ? (
          <div>
            <p className="font-semibold">{t.importSaveToFs}</p>
            <p className="text-ink-soft">{t.importSaveToFsDesc}</p>
          </div>
        ) : (
          <FolderFilling />
        )}
      </div>
    </Dialog>
  )
}

/**
 * Both lines are built by writeParts. An empty text for what was brought leads to the sentence
 * that there was nothing new; an empty text for what was skipped leaves its line out.
 */
function Brought({ result }: { result: BackupImportResult }) {
  const { t } = useI18n()
  const brought = writeParts(t, {
    jobs: result.estImported,
    invoices: result.invImported,
    receipts: result.recImported,
    rentals: result.rentImported,
    contacts: result.custImported,
    photos: result.photosImported,
  })
  // The result has no count of skipped photos among the values used here, so this line names
  // records only.
  const skipped = writeParts(t, {
    jobs: result.estSkipped,
    invoices: result.invSkipped,
    receipts: result.recSkipped,
    rentals: result.rentSkipped,
    contacts: result.custSkipped,
  })
  // The reconciliation of the number counters may be absent from the result; it then counts as no
  // changes and its line is left out.
  const { changes = [] } = result.counterReconciliation ?? {}
  return (
    <div>
      {brought ? (
        <p className="flex items-start gap-2 text-lg font-semibold">
          <CircleCheck aria-hidden className="mt-1 size-5 shrink-0 text-emerald-700" />
          {brought}
        </p>
      ) : (
        <p>{t.importNoNewData}</p>
      )}
      {skipped && (
        <p className="text-ink-soft mt-1">
          {t.backupSkipped}: {skipped}
        </p>
      )}
      {result.areSettingsKept && <p className="text-ink-soft mt-1">{t.importSettingsKept}</p>}
      {changes.length > 0 && (
        <p className="text-ink-soft mt-1">
          {fillPlaceholders(t.counterReconciledToast, {
            preview: formatNextNumbersPreview(changes),
          })}
        </p>
      )}
    </div>
  )
}

/**
 * Each notice depends on its own count, so several can appear together. The search for photos is
 * offered only if documents are incomplete, and not on Android.
 */
function Missing({ result }: { result: BackupImportResult }) {
  const { t } = useI18n()
  // The restored jobs are already stored at this point, so the search attaches what it finds
  // directly instead of keeping it for a restore.
  const search = useStoredPhotoSearch()
  // The tier only adds explanations: 'standard' explains the incomplete documents inside their
  // notice, whereas the note for 'ohne-fotos' appears even if nothing is lacking.
  const { filesMissing, photosOversized, documentsPartial, partialDocumentNumbers, backupTier } =
    result
  return (
    <>
      {documentsPartial > 0 && (
        <Notice tone="warning" title={writeCount(t, 'importIncompletePhotos', documentsPartial)}>
          <p className="max-h-32 overflow-y-auto">{partialDocumentNumbers.join(' · ')}</p>
          {backupTier === 'standard' && <p>{t.importNoPhotosBackup}</p>}
        </Notice>
      )}
      {documentsPartial > 0 && isNotAndroid() && <PhotoSearch {...search} />}
      {photosOversized > 0 && (
        <Notice tone="warning">{writeCount(t, 'photosOversized', photosOversized)}</Notice>
      )}
      {filesMissing > 0 && (
        <Notice tone="warning">{writeCount(t, 'importFilesMissing', filesMissing)}</Notice>
      )}
      {backupTier === 'ohne-fotos' && <p className="text-ink-soft">{t.backupOhneFotosNote}</p>}
    </>
  )
}

/** The work folder follows by itself. */
function FolderFilling() {
  const { t } = useI18n()
  // Without a path the waiting count is read as zero, so no spinner turns for a folder that
  // doesn't exist yet.
  const waiting = useWorkFolder((state) => (state.path ? state.waiting : 0))
  if (waiting === 0) return null
  return (
    <p role="status" className="text-ink-soft flex items-center gap-2">
      <Spinner />
      {t.postRestoreSeedCardTitle} {waiting}
    </p>
  )
}
