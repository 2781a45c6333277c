import { ArrowUpDown, Check } from 'lucide-react'
import { useEffect } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { DEFAULT_PANEL_ORDER, isDefaultPanelOrder } from '../../records/jobs/panelOrder'
import { onPanelOrderChange } from '../../settings/storeLists'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'

type Props = { reorderMode: boolean; onToggleMode: () => void }

export function PanelReorderToggle({ reorderMode, onToggleMode }: Props) {
  const { t } = useI18n()
  useEscape(onToggleMode, reorderMode)
  const isDefault = useSettings((settings) => isDefaultPanelOrder(settings.hagelPanelOrder))
  if (!reorderMode) {
    return <IconButton icon={ArrowUpDown} label={t.hailReorderPanels} onClick={onToggleMode} />
  }
  return (
    <>
      {!isDefault && (
        <Button variant="ghost" size="sm" onClick={() => onPanelOrderChange(DEFAULT_PANEL_ORDER)}>
          {t.hailResetPanelOrder}
        </Button>
      )}
      <Button size="sm" icon={Check} onClick={onToggleMode}>
        {t.hailReorderDone}
      </Button>
    </>
  )
}

function useEscape(act: () => void, isActive: boolean) {
  useEffect(() => {
    if (!isActive) return undefined
    const hear = (event: KeyboardEvent) => event.key === 'Escape' && act()
    window.addEventListener('keydown', hear)
    return () => window.removeEventListener('keydown', hear)
  })
}
