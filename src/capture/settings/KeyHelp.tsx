import { useState } from 'react'
import { getScanProvider } from '../../host/scan/scanAccess'
import type { ScanProvider } from '../../host/scan/scanProviders'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'

const TEXTS: { [Provider in ScanProvider]: TextKey } = {
  anthropic: 'settingsScanKeyHelpAnthropic',
  infomaniak: 'settingsScanKeyHelpInfomaniak',
  mistral: 'settingsScanKeyHelpMistral',
  openai: 'settingsScanKeyHelpOpenai',
}

export function KeyHelp() {
  const { t } = useI18n()
  const provider = useSettings(getScanProvider)
  const [isOpen, setOpen] = useState(false)
  return (
    <div>
      <Button
        size="sm"
        variant="ghost"
        className="-ml-2"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        {t.settingsScanKeyHelp}
      </Button>
      {isOpen && (
        <p className="text-ink-soft mt-1 text-sm whitespace-pre-line">{t[TEXTS[provider]]}</p>
      )}
    </div>
  )
}
