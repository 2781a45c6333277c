import { useMemo } from 'react'
import { useOpenJob } from '../../app/state/openJob'
import { useSettings } from '../../data/state/settings'
import { showDemontageColumn } from '../../engine/extras'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { type Column, Table } from '../../ui/Table'
import { TableCards } from '../../ui/TableCards'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { handleGridKeyDown } from '../shared/gridKeys'
import { useStartInGrid } from '../shared/useStartInGrid'
import { DemontageCell } from './DemontageCell'
import { DentCell } from './DentCell'
import { DENT_BANDS } from './dentBands'
import { type HailTariff, useHailTariff } from './hailTariff'
import { PanelCard } from './PanelCard'
import { PanelName } from './PanelName'
import { PanelWork } from './PanelWork'
import { SurchargeChips } from './SurchargeChips'

/** The rows are panel ids: each cell looks up its own panel, so a key redraws one row alone. */
export function PanelGrid({ panelIds }: { panelIds: readonly string[] }) {
  const { t } = useI18n()
  const tariff = useHailTariff()
  const hasDemontage = useOpenJob((job) => showDemontageColumn(job.currentEstimate))
  const isHighlighted = useSettings((settings) => settings.panelRowHighlight !== false)
  const columns = useMemo(() => listColumns(t, tariff, hasDemontage), [t, tariff, hasDemontage])
  const isTight = useMediaQuery(TIGHT)
  const Grid = isTight ? TableCards : Table
  const grid = useStartInGrid()
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys belong to the cells inside
    <div ref={grid} onKeyDown={handleGridKeyDown} className={isTight ? CARD_COLUMNS : '-mb-px'}>
      <Grid
        label={t.damageInput}
        columns={columns}
        rows={panelIds}
        rowKey={(panelId) => panelId}
        rowClassName={() => (isHighlighted ? 'hover:bg-quiet' : undefined)}
        renderCard={(panelId) => <PanelCard panelId={panelId} hasDemontage={hasDemontage} />}
      />
    </div>
  )
}

/** Where the table has no room beside the job's other sheets, or none for fingers. */
const TIGHT =
  '(max-width: 799px), (min-width: 1024px) and (max-width: 1103px), (pointer: coarse) and (max-width: 1279px)'

const CARD_COLUMNS =
  'sm:[&>ul]:columns-2 [&>ul]:gap-0 [&>ul]:[column-rule:1px_solid_var(--color-rule)] [&_li]:break-inside-avoid'

function listColumns(t: TextTable, tariff: HailTariff, hasDemontage: boolean): Column<string>[] {
  const isAustrian = tariff === 'austrian'
  const counts = DENT_BANDS[tariff].map(
    (band, index): Column<string> => ({
      id: band.size,
      header: <TwoLines texts={[t[band.label], band.range]} />,
      align: 'right',
      width: '5rem',
      cell: (panelId) => <DentCell look="cell" panelId={panelId} band={band} column={index} />,
    }),
  )
  const demontage: Column<string> = {
    id: 'demontage',
    header: isAustrian ? (
      <TwoLines texts={[t.deMontageStdColumn, t.stdUnit]} />
    ) : (
      t.deMontageAWColumn
    ),
    align: 'right',
    width: '6rem',
    cell: (panelId) => <DemontageCell look="cell" panelId={panelId} />,
  }
  return [
    { id: 'panel', header: t.panel, cell: (panelId) => <PanelName panelId={panelId} /> },
    ...counts,
    {
      id: 'surcharges',
      header: t.zuschlage,
      width: '16rem',
      cell: (panelId) => (
        <div className="flex gap-1">
          <SurchargeChips panelId={panelId} />
        </div>
      ),
    },
    ...(hasDemontage ? [demontage] : []),
    {
      id: 'work',
      header: isAustrian ? t.ausbeulenStd : t.ausbeulenAW,
      align: 'right',
      // Room for the field and its buttons, so that no column moves when one is opened.
      width: '9.5rem',
      cell: (panelId) => (
        // Of its own size, so that a new figure does not have the whole page measured anew.
        <div className="flex h-7 items-center justify-end [contain:size_layout]">
          <PanelWork panelId={panelId} />
        </div>
      ),
    },
  ]
}

function TwoLines({ texts }: { texts: [string, string] }) {
  return (
    <span className="whitespace-nowrap">
      {texts[0]}
      <br />
      {texts[1]}
    </span>
  )
}
