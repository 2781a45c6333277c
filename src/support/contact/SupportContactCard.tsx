/*
 * Offers a button that mails the current diagnosis to support, and shows the problem below it if
 * that fails.
 */
import { Mail } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAction } from '../../ui/useAction'
import { useDiagnosis } from '../diagnosis/diagnosisState'
import { mailDiagnosis } from './mailDiagnosis'

export function SupportContactCard() {
  const { t } = useI18n()
  // The snapshot comes from the state shared with the diagnosis panel. Without one, or while a new
  // one is being made, the button stays disabled, so no outdated report goes out.
  const { snapshot, isRunning } = useDiagnosis()
  const { isBusy, problem, run } = useAction()

  return (
    <div className="space-y-3">
      <p>{t.supportContactDescription}</p>
      <Notice>{t.supportContactHint}</Notice>
      <Button
        icon={Mail}
        busy={isBusy}
        disabled={!snapshot || isRunning}
        onClick={() => snapshot && run(() => mailDiagnosis(snapshot))}
      >
        {t.supportContactButton}
      </Button>
      {problem !== undefined && <Notice tone="error">{problem}</Notice>}
    </div>
  )
}
