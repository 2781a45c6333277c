/*
 * Shows how far a demo load or its backup has come, as read from the shared demoLoadProgress. It
 * displays counts when the phase has a text and a total is known, and otherwise texts that change
 * with time.
 */
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { ProgressBar } from '../../ui/ProgressBar'
import { useTick } from '../../utils/useTick'
import { type DemoPhase, demoLoadProgress } from '../loading/demoProgress'

/**
 * Phases missing here have no text of their own and fall back to the changing ones.
 */
const PHASES: { readonly [Phase in DemoPhase]?: TextKey } = {
  importing: 'demoImportPhaseImporting',
  audit: 'demoImportPhaseAudit',
  extras: 'demoImportPhaseExtras',
}

const TICKS = [
  'demoImportTick1',
  'demoImportTick2',
  'demoImportTick3',
  'demoImportTick4',
  'demoImportTick5',
] as const satisfies readonly TextKey[]

/**
 * Five texts at ten seconds each come round again after 50 seconds.
 */
const TICK_MS = 10_000

export function DemoImportOverlay() {
  const { t } = useI18n()
  const progress = demoLoadProgress.use()
  const tick = useTick(TICK_MS)
  // Stands after the hooks, which have to run on every render.
  if (!progress) return null
  const { phase, processed, total, currentLabel, stop } = progress
  const text = total > 0 ? PHASES[phase] : undefined
  // Without a label the separator goes too: '12 / 40' alone.
  const count = [`${processed} / ${total}`, currentLabel].filter(Boolean).join(' · ')
  return (
    <Dialog
      size="sm"
      title={phase === 'backup' ? t.demoBackupTitle : t.demoImportTitle}
      footer={stop && <Button onClick={stop}>{t.abbrechen}</Button>}
    >
      {phase !== 'backup' && (
        <p className="text-ink-soft mb-4 min-h-10">
          {t[text ?? TICKS[tick % TICKS.length] ?? TICKS[0]]}
        </p>
      )}
      <ProgressBar label={text ? count : ' '} value={text && processed} max={total} />
    </Dialog>
  )
}
