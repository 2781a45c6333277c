import { DatabaseZap, Trash2 } from 'lucide-react'
import { showAlert } from '../dialogs/notice'
import { askForPhrase } from '../dialogs/phrase'
import type { RegionCode } from '../engine/types'
import { hasHostFileSystem } from '../host/detect'
import { useI18n } from '../locales/LocaleProvider'
import { openSettings } from '../settings/openSettings'
import { requestReset } from '../settings/storage/reset/resetRequest'
import { isDemo } from '../storage/demoMark'
import { beginAnew } from '../storage/runningWindows'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import type { MenuItems } from '../ui/Menu'
import { errorText } from '../utils/errorText'
import { holdsDemo } from '../vault/choosing/demoFolder'

async function loadDemoFromBackupMenu() {
  const t = currentTexts()
  try {
    const { startDemo } = await import('./asking/startDemo')
    await startDemo((useSettings.getState().region ?? 'CH') as RegionCode, 'always')
  } catch (failure) {
    showAlert(`${t.errorLoadingDemoData}\n\n${errorText(failure)}`)
  }
}

/** One reset for whoever begins anew, and for whoever has seen enough of the demo. */
async function clearAllData() {
  const isOfDemo = await isDemo()
  // The device keeps backups of its own: the card in the settings names them, and can delete them too.
  if (hasHostFileSystem() && !isOfDemo) return openSettings('speicher', 'reset')
  const t = currentTexts()
  const phrase = t.backupClearAllPhrase
  const [warning = ''] = t.backupClearAllConfirm.split('\n\n')
  const isSure = await askForPhrase({
    title: t.backupClearAll,
    message: warning,
    confirmLabel: t.backupClearAll,
    phrase,
  })
  if (!isSure) return
  // Nobody was asked about a folder, so only one that holds nothing of anybody is emptied.
  const erasesFolder = isOfDemo && (await holdsDemo().catch(() => true))
  requestReset({ erasesFolder })
  await beginAnew()
}

/** The last section of the backup menu. */
export function useDemoEntries(): MenuItems {
  const { t } = useI18n()
  return [
    !hasHostFileSystem() && { label: t.demoFunctions, disabled: true },
    !hasHostFileSystem() && {
      icon: DatabaseZap,
      label: t.backupLoadDemo,
      onClick: () => void loadDemoFromBackupMenu(),
    },
    { icon: Trash2, label: t.backupClearAll, onClick: () => void clearAllData() },
  ]
}
