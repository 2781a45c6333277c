import { RotateCcw } from 'lucide-react'
import type { AppSettings } from '../../data/records/settings'
import { useSettings } from '../../data/state/settings'
import { useI18n } from '../../locales/LocaleProvider'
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
    const former: Pick<AppSettings, typeof field> = { [field]: own }
    setSettings({ [field]: null })
    showToast({
      text: label,
      action: { label: t.vaultScanUndo, onClick: () => setSettings(former) },
    })
  }
  return (
    own && (
      <Button size="sm" variant="ghost" icon={RotateCcw} onClick={reset}>
        {label}
      </Button>
    )
  )
}
