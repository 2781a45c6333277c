/*
 * Lists the standard panels with one number field each, for a price or for hours, and on wide
 * screens draws the car beside them. What is typed goes straight to the panel in the open job, and
 * the car marks the panels that have a value there. The two sides are linked in both directions:
 * entering a field marks its panel on the car, and a click on the car moves the focus to the
 * field. Hourly rate and amounts come from the settled totals, so they follow the typing with a
 * short delay.
 */
import { useMemo, useRef, useState } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { formatMoney, formatNumber, getPanelLabel } from '../../engine/format'
import { readNumber } from '../../engine/values'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import type { Column } from '../../ui/Table'
import type { BoxLook } from '../../ui/TextBox'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { HailCarDiagram } from '../hail/HailCarDiagram'
import { PanelName } from '../hail/PanelName'
import { updateHailPanel } from '../hail/panelChanges'
import { usePanel } from '../hail/usePanel'
import { usePanelIds } from '../hail/usePanelIds'
import { useSettledTotals } from '../jobTotals'
import { gridCell } from '../shared/gridKeys'
import { PanelGrid } from '../shared/PanelGrid'
import { TypedNumberField } from '../shared/TypedNumberField'
import { useJobMoney } from '../shared/useJobMoney'

type ValueField = 'manualPrice' | 'manualHours'

/** A price or hours for each panel, with the car beside them. */
export function ManualPanels({ isByHours }: { isByHours: boolean }) {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const { standardIds } = usePanelIds()
  // There is no calc when the job is priced by the Austrian engine, and the rate then falls back
  // to 0.
  const rate = useSettledTotals().calc?.effectiveHourlyRate ?? 0
  const [activeId, setActiveId] = useState<string>()
  const list = useRef<HTMLDivElement>(null)
  const hasRoom = useMediaQuery('(width >= 80rem)')
  const field: ValueField = isByHours ? 'manualHours' : 'manualPrice'

  // The columns stay the same objects until a text, the currency, the field or the rate changes,
  // so marking another panel on the car does not build them anew.
  const grid = useMemo(() => {
    const listColumns = (look: BoxLook): Column<string>[] => [
      { id: 'panel', header: t.panel, cell: (panelId) => <PanelName panelId={panelId} /> },
      {
        id: 'value',
        header: isByHours ? t.hailHoursLabel : `${t.price} ${currency.symbol}`,
        align: 'right',
        width: '7rem',
        cell: (panelId) => (
          <ValueCell look={look} panelId={panelId} field={field} onUse={setActiveId} />
        ),
      },
      ...(isByHours
        ? [
            {
              id: 'amount',
              header: `× ${formatMoney(rate, currency)}`,
              align: 'right' as const,
              width: look === 'cell' ? '9rem' : '6.5rem',
              cell: (panelId: string) => <Amount panelId={panelId} />,
            },
          ]
        : []),
    ]
    return { columns: listColumns('cell'), lineColumns: listColumns('box') }
  }, [t, currency, field, isByHours, rate])

  function goTo(panelId: string) {
    // Finds the field by the attribute that ValueCell sets; the two must keep the same name. If
    // the panel has no field in the list, nothing happens.
    const input = list.current?.querySelector<HTMLInputElement>(`[data-value-of="${panelId}"]`)
    // The browser's own scrolling on focus is held back, so that the next line moves the page only
    // as far as is needed to show the field.
    input?.focus({ preventScroll: true })
    input?.scrollIntoView({ block: 'nearest' })
  }

  return (
    <div ref={list} className="border-rule grid border-t xl:grid-cols-[auto_1fr]">
      {hasRoom && (
        <div className="border-rule border-r p-4">
          <ValuedCar field={field} activeId={activeId} onPick={goTo} />
        </div>
      )}
      <PanelGrid panelIds={standardIds} {...grid} />
    </div>
  )
}

type CarProps = {
  field: ValueField
  activeId: string | undefined
  onPick: (panelId: string) => void
}

function ValuedCar({ field, activeId, onPick }: CarProps) {
  // The selector builds a new array at each call. Without the shallow comparison it would look
  // changed after every update of the store, even with the same ids in it.
  const ids = useOpenJob(
    useShallow(({ currentEstimate: { panels = [] } }) =>
      panels.flatMap((panel) => (readNumber(panel[field]) === undefined ? [] : (panel.id ?? []))),
    ),
  )
  return (
    <HailCarDiagram valuedPanelIds={new Set(ids)} activePanelId={activeId} onPanelClick={onPick} />
  )
}

type CellProps = {
  panelId: string
  field: ValueField
  look: BoxLook
  onUse: (panelId: string | undefined) => void
}

function ValueCell({ panelId, field, look, onUse }: CellProps) {
  const { t } = useI18n()
  // Reads only this panel's label and the field of the current mode; the other mode's figure stays
  // in the panel untouched.
  const panel = usePanel(panelId, (one) => ({
    name: getPanelLabel(one, t),
    value: readNumber(one[field]),
  }))
  // Covers an id in the list for which the job has no panel to read.
  if (!panel) return null
  return (
    <TypedNumberField
      {...gridCell(0)}
      data-value-of={panelId}
      look={look}
      fixed={field === 'manualPrice'}
      aria-label={`${panel.name}, ${field === 'manualPrice' ? t.price : t.hailHoursLabel}`}
      placeholder="·"
      value={panel.value}
      onChange={(value) => updateHailPanel(panelId, { [field]: value })}
      onEnter={() => onUse(panelId)}
      onLeave={() => onUse(undefined)}
    />
  )
}

/** What the panel is billed with. */
function Amount({ panelId }: { panelId: string }) {
  const { currency } = useJobMoney()
  const { calc } = useSettledTotals()
  // Taken from the calculation instead of multiplied here, so the row shows the price that counts
  // in the total. A panel without an entry, or with a price of 0, shows a dash.
  const price = calc?.breakdown.find(({ panelData }) => panelData?.id === panelId)?.price
  return (
    <span className="font-semibold tabular-nums">
      {price ? formatNumber(price, currency) : '–'}
    </span>
  )
}
