import { useState } from 'react'
import { formatDate } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { formatLocalDay } from '../../utils/days'
import { clearRedactionBox, getRedactionBoxSavedAt } from '../geometry/redactionMemory'

/** Where the holder's data are covered on the next document. */
export function RedBoxPlace() {
  const { t } = useI18n()
  const [savedAt, setSavedAt] = useState(getRedactionBoxSavedAt)
  const day = savedAt === null ? '' : formatDate(formatLocalDay(new Date(savedAt)))
  return (
    <div className="flex flex-wrap items-center justify-between gap-2">
      <p>
        {t.settingsScanRedactPositionTitle}
        <span className="text-ink-soft block text-xs">
          {savedAt === null
            ? t.settingsScanRedactPositionDefault
            : t.settingsScanRedactPositionCustom.replace('{datum}', day)}
        </span>
      </p>
      <Button
        size="sm"
        disabled={savedAt === null}
        onClick={() => {
          clearRedactionBox()
          setSavedAt(null)
        }}
      >
        {t.settingsScanRedactPositionReset}
      </Button>
    </div>
  )
}
