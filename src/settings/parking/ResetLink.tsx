/*
 * Offers a button that clears one group of parking overrides, with an undo in the toast.
 */
import { RotateCcw } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { AppSettings } from '../../records/types/settings'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { showToast } from '../../ui/toasts'
import { setSettings } from '../fields/SettingFields'

type Props = {
  field: 'parkBvatSettings' | 'parkSmartSettings' | 'parkDentTableSettings'
  label: string
}

/** Hundreds of typed prices can hang on it, so it can be taken back. */
export function ResetLink({ field, label }: Props) {
  const { t } = useI18n()
  const own = useSettings((settings) => settings[field])
  function reset() {
    // Captured before the store is set to null, so undo writes back exactly these overrides,
    // replacing anything entered in that field meanwhile.
    const former: Pick<AppSettings, typeof field> = { [field]: own }
    setSettings({ [field]: null })
    showToast({
      text: label,
      action: { label: t.vaultScanUndo, onClick: () => setSettings(former) },
    })
  }
  // With no overrides there is nothing to reset, and no button appears.
  return (
    own && (
      <Button size="sm" variant="ghost" icon={RotateCcw} onClick={reset}>
        {label}
      </Button>
    )
  )
}
