import { Mail } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useDiagnosis } from '../diagnosis/diagnosisState'
import { mailDiagnosis } from './mailDiagnosis'

export function SupportContactCard() {
  const { t } = useI18n()
  const { snapshot, isRunning } = useDiagnosis()
  const [isOpening, setOpening] = useState(false)

  async function write() {
    if (!snapshot) return
    setOpening(true)
    await mailDiagnosis(snapshot).finally(() => setOpening(false))
  }

  return (
    <div className="space-y-3">
      <p>{t.supportContactDescription}</p>
      <Notice>{t.supportContactHint}</Notice>
      <Button icon={Mail} busy={isOpening} disabled={!snapshot || isRunning} onClick={write}>
        {t.supportContactButton}
      </Button>
    </div>
  )
}
