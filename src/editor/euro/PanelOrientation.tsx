/*
 * Wraps whatever name it is given and adds the mark for flat or standing, with the dent count as
 * tooltip. The grid passes it plain text in the table and a button in the phone's line, so it must
 * not assume what its children are.
 */
import type { ReactNode } from 'react'
import { getPanelOrientation } from '../../engine/hail/bvatPanel'
import { sum } from '../../engine/sum'
import { useI18n } from '../../locales/LocaleProvider'
import { usePanel } from '../hail/usePanel'
import { useTariff } from './tariffs'

type Props = { panelId: string; children: ReactNode }

/** Beside the name of a panel, whether it lies flat or stands: the German list prices both apart. */
export function PanelOrientation({ panelId, children }: Props) {
  const { t } = useI18n()
  const tariff = useTariff()
  const sizes = tariff.listSizes(t)
  // Adds up the tariff's sizes, taking an unset one as 0. A new part yields 0 and so has no
  // tooltip, even if counts are entered.
  const panel = usePanel(panelId, (one) => ({
    dents: one.neuTeil ? 0 : sum(sizes.map((_, column) => tariff.readCount(one, column) ?? 0)),
  }))
  const isFlat = getPanelOrientation(panelId) === 'horizontal'
  return (
    <span
      className="flex items-center justify-between gap-1"
      title={panel?.dents ? `${panel.dents} ${t.upexTotalDentsLabel}` : undefined}
    >
      {children}
      <abbr
        title={isFlat ? t['orientation.horizontal'] : t['orientation.vertical']}
        className={`text-xs no-underline ${isFlat ? 'text-accent' : 'text-ink-soft'}`}
      >
        {isFlat ? t['orientation.short.h'] : t['orientation.short.v']}
      </abbr>
    </span>
  )
}
