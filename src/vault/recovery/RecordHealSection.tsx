/*
 * Offers a button that runs the manual recovery and tells its result in one message. The counts it
 * returns are turned into text by describe, and they also decide whether the message appears as
 * good news or as an alert.
 */
import { useState } from 'react'
import { showAlert, showGoodNews } from '../../dialogs/notice'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { writeCount } from '../../locales/writeCount'
import { areSettingsSaved } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { runManualRecovery } from './runManualRecovery'

function describe(t: TextTable, counts: Awaited<ReturnType<typeof runManualRecovery>>) {
  if (!counts) return t.recordHealUnavailable
  // Whatever isn't an error or unchecked counts as written: with errors 1, unchecked 2 and 3
  // others, n is 3 and the partial text comes first, followed by the unchecked one.
  const { errors: e, unchecked, ...written } = counts
  const n = Object.values(written).reduce((sum, count) => sum + count, 0)
  const left = unchecked > 0 ? [writeCount(t, 'recordHealUnchecked', unchecked)] : []
  if (e > 0) return [fillPlaceholders(t.recordHealPartial, { n, e }), ...left].join(' ')
  if (n > 0) return [fillPlaceholders(t.recordHealSuccess, { n }), ...left].join(' ')
  // With nothing written and no errors, the unchecked text stands alone, or else that nothing
  // changed.
  return left[0] ?? t.recordHealNoChange
}

/** Files that somebody has deleted, or that never arrived. */
export function RecordHealSection() {
  const { t } = useI18n()
  const [isRunning, setRunning] = useState(false)
  async function run() {
    // Papers are printed with them: half of what somebody is typing would stand there.
    if (!areSettingsSaved()) return showAlert(t.updaterUnsavedSettings)
    setRunning(true)
    try {
      const counts = await runManualRecovery()
      // Missing counts are not good news either: they lead to the alert.
      const isAllWell = counts && counts.errors + counts.unchecked === 0
      const tell = isAllWell ? showGoodNews : showAlert
      tell(describe(t, counts))
    } catch (failure) {
      console.warn('[RecordHealSection] failed:', failure)
      showAlert(t.recordHealUnavailable)
    }
    // Reached after a failure too, since the catch ends it; otherwise the button would stay busy.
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
