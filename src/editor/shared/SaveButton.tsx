import { Save } from 'lucide-react'
import { memo, useEffect } from 'react'
import { useIsSaving } from '../../jobs/savingState'
import { useI18n } from '../../locales/LocaleProvider'
import { saveOpenJob } from '../../subcontracting/panel/waitingDelegation'
import { Button } from '../../ui/Button'
import { isDialogOpen } from '../../ui/isLayerOpen'

/** Also answers Ctrl+S as long as it is on screen. */
export const SaveButton = memo(function SaveButton() {
  const { t } = useI18n()
  const isSaving = useIsSaving()
  useSaveKey()
  return (
    <Button
      data-save
      variant="primary"
      size="lg"
      icon={Save}
      busy={isSaving}
      className="@max-[20rem]:gap-0"
      title={isSaving ? t.savingInProgress : t.saveEstimate}
      onClick={() => void saveOpenJob()}
    >
      {/* Large letters on a phone leave room for the total or for the word. */}
      <span className="@max-[20rem]:sr-only">{t.save}</span>
    </Button>
  )
})

function useSaveKey() {
  useEffect(() => {
    function save(event: KeyboardEvent) {
      const isSaveKey = (event.ctrlKey || event.metaKey) && event.key.toLowerCase() === 's'
      if (!isSaveKey || event.altKey || event.shiftKey) return
      event.preventDefault()
      if (!event.repeat && !isDialogOpen()) void saveOpenJob()
    }
    window.addEventListener('keydown', save)
    return () => window.removeEventListener('keydown', save)
  }, [])
}
