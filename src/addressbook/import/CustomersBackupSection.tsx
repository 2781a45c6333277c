/*
 * Saves the contacts to a backup in the work folder and restores them from a chosen file. Saving
 * needs a work folder and reports the path of the file. A file is read and checked first; with an
 * empty address book it is merged at once, otherwise RestoreDialog asks for the strategy. Both
 * routes end in restore, which does the import and tells the result.
 */
import { useState } from 'react'
import { hasHostFileSystem } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { type ContactsBackup, readContactsBackup } from '../../records/contacts/contactsBackup'
import { useWorkFolderPath } from '../../settings/storage/useWorkFolderPath'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { FileButton } from '../../ui/FileButton'
import { Notice } from '../../ui/Notice'
import { showToast } from '../../ui/toasts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import {
  countShown,
  type ImportStrategy,
  onExportCustomers,
  onImportCustomers,
} from './backupActions'
import { RestoreDialog } from './RestoreDialog'

type Read = ContactsBackup & { fileName: string }

export function CustomersBackupSection({ onDone }: { onDone?: () => void }) {
  const { t } = useI18n()
  const folder = useWorkFolderPath()
  const [isExporting, setExporting] = useState(false)
  const [problem, setProblem] = useState<string>()
  const [read, setRead] = useState<Read>()

  async function save() {
    setExporting(true)
    setProblem(undefined)
    // A failed write comes back as undefined, not as an exception.
    const path = await onExportCustomers()
    setExporting(false)
    // Leaves before the toast and onDone, so that a surrounding dialog stays open and the message
    // can be read.
    if (!path) return setProblem(t.customersBackupExportFailed)
    showToast({
      text: fillPlaceholders(t.customersBackupExportSuccess, { path }),
      tone: 'success',
    })
    onDone?.()
  }

  async function choose([file]: File[]) {
    if (!file) return
    setProblem(undefined)
    try {
      // Throws for an unusable file, which leads to the notice below, before any contact is
      // touched.
      const backup = readBackup(await file.text())
      // Into an empty address book there is nothing to decide.
      if (countShown() === 0) restore(backup, 'merge')
      else setRead({ ...backup, fileName: file.name })
    } catch (failure) {
      setProblem(errorText(failure))
    }
  }

  // The merge text is counted by the contacts from the file and also names the total; the replace
  // text needs only the total, since nothing else is shown afterwards. Clearing the file closes
  // RestoreDialog, and does nothing on the route that never opened it.
  function restore(backup: ContactsBackup, strategy: ImportStrategy) {
    const { importedCount: imported, resultCount: result } = onImportCustomers(backup, strategy)
    const text =
      strategy === 'merge'
        ? writeCount(t, 'customersBackupImportSuccessMerge', imported, { imported, result })
        : writeCount(t, 'customersBackupImportSuccessReplace', result, { result })
    showToast({ text, tone: 'success' })
    setRead(undefined)
    onDone?.()
  }

  return (
    <div className="grid gap-3">
      <p>{t.customersBackupDescription}</p>
      <div className="flex flex-wrap gap-2">
        <Button busy={isExporting} disabled={!folder} onClick={() => void save()}>
          {t.customersBackupExportButton}
        </Button>
        <FileButton accept=".json,application/json" onFiles={(files) => void choose(files)}>
          {t.customersBackupImportButton}
        </FileButton>
      </div>
      {!hasHostFileSystem() && <p className="text-ink-soft">{t.customersBackupNeedsFolder}</p>}
      {problem && <Notice tone="error">{problem}</Notice>}
      {read && (
        <RestoreDialog
          fileName={read.fileName}
          imported={countShown(read.customers)}
          onClose={() => setRead(undefined)}
          onRestore={(strategy) => restore(read, strategy)}
        />
      )}
    </div>
  )
}

/** Throws what to tell the user. */
function readBackup(text: string): ContactsBackup {
  // The region of the settings goes along for reading; "CH" steps in when it is missing or empty.
  const backup = readContactsBackup(text, useSettings.getState().region || 'CH')
  const { customersBackupImportInvalidFile, customersBackupImportEmpty } = currentTexts()
  // Both errors carry texts in the user's language, because choose shows them as they are.
  if (!backup) throw new Error(customersBackupImportInvalidFile)
  // Counts all rows of the file, while the dialog counts with countShown, which leaves out
  // customers that do not belong in the address book.
  if (backup.customers.length === 0) throw new Error(customersBackupImportEmpty)
  return backup
}
