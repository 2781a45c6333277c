/*
 * Builds the panel grid for both tariffs: a table with a column per dent size, and for narrow use
 * a line per panel with its fields as tiles. Both forms are made from the same tariff sizes and
 * handed to PanelGrid together. The column numbers given to the cells form one sequence across a
 * row, shared with the switches, and the arrow keys depend on it.
 */
import { type KeyboardEvent, useMemo } from 'react'
import { showDemontageColumn } from '../../engine/extras'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import type { Column } from '../../ui/Table'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { DemontageCell } from '../hail/DemontageCell'
import { PanelName } from '../hail/PanelName'
import { TwinNote } from '../hail/TwinNote'
import { usePanelIds } from '../hail/usePanelIds'
import { PanelGrid } from '../shared/PanelGrid'
import { PanelLineName } from './PanelLineName'
import { PanelOrientation } from './PanelOrientation'
import { PanelSwitches } from './PanelSwitches'
import { PanelWork } from './PanelWork'
import { usePanelResult } from './panelResults'
import { SizeCount } from './SizeCount'
import { useIsBvat, useTariff } from './tariffs'

/** The dents of each panel by size, and what it costs in work units. */
export function EuroGrid() {
  const { t } = useI18n()
  const { standardIds } = usePanelIds()
  const isBvat = useIsBvat()
  const tariff = useTariff()
  const hasDemontage = useOpenJob((job) => showDemontageColumn(job.currentEstimate))
  const isTight = useMediaQuery('(max-width: 1279px)')
  // No count or result enters this memo: the cells receive a panel id and read their figures
  // themselves. Typing a count therefore doesn't rebuild the columns, unless it changes one of the
  // listed dependencies.
  const grid = useMemo(() => {
    const sizes = tariff.listSizes(t)
    const heads = tariff.listHeads(t)
    // Sizes take the places from 0, then come the switches that have a place: metal, glue and,
    // under the German list, push. With 5 sizes the demontage field gets 8 there and 7 under the
    // other list. It must move along when PanelSwitches gains or loses a place.
    const demontageColumn = sizes.length + (isBvat ? 3 : 2)
    const counts = sizes.map(
      (size, column): Column<string> => ({
        id: size,
        header: size,
        align: 'right',
        width: isBvat ? (isTight ? '2.25rem' : '3rem') : isTight ? '3.5rem' : '4.5rem',
        cell: (panelId) => <SizeCount look="cell" panelId={panelId} column={column} />,
      }),
    )
    const demontage: Column<string> = {
      id: 'demontage',
      header: heads.demontage,
      align: 'right',
      width: isTight ? '4rem' : '5.5rem',
      cell: (panelId) => <DemontageCell look="cell" panelId={panelId} column={demontageColumn} />,
    }
    const columns: Column<string>[] = [
      {
        id: 'panel',
        header: t.panel,
        cell: (panelId) => (
          <>
            <PanelOrientation panelId={panelId}>
              <PanelName panelId={panelId} />
            </PanelOrientation>
            <TwinNote panelId={panelId} />
          </>
        ),
      },
      ...counts,
      {
        id: 'surcharges',
        header: t.zuschlage,
        width: isBvat ? '10.5rem' : '12.5rem',
        cell: (panelId) => (
          <div className="flex items-center gap-0.5 xl:gap-1">
            <PanelSwitches look="cell" panelId={panelId} />
          </div>
        ),
      },
      ...(hasDemontage ? [demontage] : []),
      {
        id: 'work',
        header: heads.work,
        align: 'right',
        width: isTight ? '4.75rem' : '9.5rem',
        cell: renderWork,
      },
    ]
    const lineColumns: Column<string>[] = [
      {
        id: 'panel',
        header: t.panel,
        cell: (panelId) => <PanelLineName panelId={panelId} />,
      },
      {
        id: 'dents',
        header: <span className="inline-block first-letter:uppercase">{t.parkDentCount}</span>,
        align: 'right',
        width: '5rem',
        cell: (panelId) => <PanelDents panelId={panelId} />,
      },
      { id: 'work', header: heads.unit, align: 'right', width: '4.5rem', cell: renderWork },
    ]
    // The tiles use the same column numbers as the table cells, so a count is read and written
    // alike in both looks. The key handler sits on the wrapper and catches Enter as it bubbles up
    // from any field.
    const renderTools = (panelId: string) => (
      // biome-ignore lint/a11y/noStaticElementInteractions: the keys belong to the fields inside
      <div className="grid min-w-0 flex-1 gap-1.5" onKeyDown={goOn}>
        <div className="grid grid-cols-4 gap-1.5">
          {sizes.map((size, column) => (
            <SizeCount key={size} look="tile" panelId={panelId} column={column} />
          ))}
        </div>
        <div className="flex gap-1.5">
          <PanelSwitches look="box" panelId={panelId} />
        </div>
        {hasDemontage && <DemontageCell look="tile" panelId={panelId} column={demontageColumn} />}
      </div>
    )
    return { columns, lineColumns, renderTools, isCrowded: isBvat && isTight && hasDemontage }
  }, [t, tariff, isBvat, hasDemontage, isTight])
  return <PanelGrid panelIds={standardIds} {...grid} />
}

const renderWork = (panelId: string) => (
  // Of its own size, so that a new figure does not have the whole page measured anew.
  <div className="flex h-7 items-center justify-end [contain:size_layout]">
    <PanelWork panelId={panelId} />
  </div>
)

function PanelDents({ panelId }: { panelId: string }) {
  // No result and zero dents both end in the dot.
  const dents = usePanelResult(panelId)?.totalDents
  return dents ? (
    <span className="tabular-nums">{dents}</span>
  ) : (
    <span className="text-ink-soft">·</span>
  )
}

/**
 * On the phone only the panel in use has its counts, so Enter goes through them and then on to the
 * next panel. The focus moves at once, and the keyboard of the phone stays.
 */
function goOn(event: KeyboardEvent<HTMLElement>) {
  const field = event.target
  // Targets other than an input are left alone, so Enter on a button still presses it.
  if (event.key !== 'Enter' || !(field instanceof HTMLInputElement)) return
  event.preventDefault()
  event.stopPropagation()
  const line = field.closest('li')
  // All inputs of the list item in page order. Outside a list item this is empty, indexOf gives
  // -1, and next[0] is undefined, so nothing moves.
  const next = [...(line?.querySelectorAll('input') ?? [])]
  const following = next[next.indexOf(field) + 1]
  if (following) return following.focus()
  const below = line?.nextElementSibling
  // The order matters: focusing the name brings the next panel into use, and its inputs can be
  // looked up after that. If none is found, the focus rests on the name. After the last panel
  // there is no sibling and the focus stays put.
  below?.querySelector<HTMLElement>('[data-panel-line]')?.focus()
  below?.querySelector('input')?.focus()
}
