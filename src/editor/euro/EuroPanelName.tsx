/*
 * Shows a panel's name with a short mark for flat or standing, and puts the panel's dent count
 * into the tooltip. The count is added up over the sizes of the current tariff.
 */
import { getPanelOrientation } from '../../engine/hail/bvatPanel'
import { sum } from '../../engine/sum'
import { useI18n } from '../../locales/LocaleProvider'
import { PanelName } from '../hail/PanelName'
import { usePanel } from '../hail/usePanel'
import { useTariff } from './tariffs'

/** The name of a panel, and whether it lies flat or stands: the German list prices both apart. */
export function EuroPanelName({ panelId }: { panelId: string }) {
  const { t } = useI18n()
  const tariff = useTariff()
  const sizes = tariff.listSizes(t)
  // Unset sizes count as 0, so 3, unset and 2 give 5. A new part is reported as 0, which leaves
  // the tooltip out.
  const panel = usePanel(panelId, (one) => ({
    dents: one.neuTeil ? 0 : sum(sizes.map((_, column) => tariff.readCount(one, column) ?? 0)),
  }))
  const isFlat = getPanelOrientation(panelId) === 'horizontal'
  return (
    <span
      className="flex items-center justify-between gap-1"
      title={panel?.dents ? `${panel.dents} ${t.upexTotalDentsLabel}` : undefined}
    >
      <PanelName panelId={panelId} />
      <abbr
        title={isFlat ? t['orientation.horizontal'] : t['orientation.vertical']}
        className={`text-xs no-underline ${isFlat ? 'text-accent' : 'text-ink-soft'}`}
      >
        {isFlat ? t['orientation.short.h'] : t['orientation.short.v']}
      </abbr>
    </span>
  )
}
