import { useState } from 'react'
import { showAlert } from '../../dialogs/notice'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { Button } from '../../ui/Button'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { runManualRecovery } from './runManualRecovery'

function describe(t: TextTable, counts: Awaited<ReturnType<typeof runManualRecovery>>) {
  if (!counts) return t.recordHealUnavailable
  const { errors: e, ...written } = counts
  const n = Object.values(written).reduce((sum, count) => sum + count, 0)
  if (e > 0) return fillPlaceholders(t.recordHealPartial, { n, e })
  return n > 0 ? fillPlaceholders(t.recordHealSuccess, { n }) : t.recordHealNoChange
}

/** Files that somebody has deleted, or that never arrived. */
export function RecordHealSection() {
  const { t } = useI18n()
  const [isRunning, setRunning] = useState(false)
  async function run() {
    setRunning(true)
    try {
      showAlert(describe(t, await runManualRecovery()))
    } catch (failure) {
      console.warn('[RecordHealSection] failed:', failure)
      showAlert(t.recordHealUnavailable)
    }
    setRunning(false)
  }
  return (
    <div className="space-y-2">
      <p className="text-ink-soft text-sm">{t.recordHealHint}</p>
      <Button busy={isRunning} onClick={() => void run()}>
        {t.recordHealRunButton}
      </Button>
    </div>
  )
}
