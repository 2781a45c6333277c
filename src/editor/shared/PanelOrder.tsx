import { lazy, Suspense } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { translateKey } from '../../locales/translateKey'
import { loadPatiently } from '../../utils/loadPatiently'

const PanelReorderList = lazy(() =>
  loadPatiently(async () => ({
    default: (await import('./PanelReorderList')).PanelReorderList,
  })),
)

/** The car's panels to be put into the workshop's own order. */
export function PanelOrder({ panelIds }: { panelIds: readonly string[] }) {
  const { t } = useI18n()
  const panels = panelIds.map((id) => ({ id, name: translateKey(t, id, id) }))
  return (
    <Suspense>
      <PanelReorderList panels={panels} />
    </Suspense>
  )
}
