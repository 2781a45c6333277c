import { useMemo } from 'react'
import { showDemontageColumn } from '../../engine/extras'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { useOpenJob } from '../../state/openJob'
import type { Column } from '../../ui/Table'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { PanelGrid } from '../shared/PanelGrid'
import { AssignRestMenu } from './AssignRestMenu'
import { DemontageCell } from './DemontageCell'
import { DentCell } from './DentCell'
import { DENT_BANDS } from './dentBands'
import { type HailTariff, useHailTariff } from './hailTariff'
import { PanelMarks } from './PanelMarks'
import { PanelName, RemovePanelButton } from './PanelName'
import { PanelTechnician } from './PanelTechnician'
import { PanelWork } from './PanelWork'
import { SurchargeChips } from './SurchargeChips'
import { TwinNote } from './TwinNote'
import { useAssignableTechnicians } from './technicians'

type Terms = {
  tariff: HailTariff
  hasDemontage: boolean
  hasTeam: boolean
  /** Beside the job's other sheets on a small screen. */
  isTight: boolean
}

export function HailGrid({ panelIds }: { panelIds: readonly string[] }) {
  const { t } = useI18n()
  const tariff = useHailTariff()
  const hasDemontage = useOpenJob((job) => showDemontageColumn(job.currentEstimate))
  const hasTeam = useAssignableTechnicians() !== undefined
  const isTight = useMediaQuery('(max-width: 1279px)')
  const grid = useMemo(
    () => ({
      columns: listColumns(t, { tariff, hasDemontage, hasTeam, isTight }),
      lineColumns: listLineColumns(t, tariff),
      renderTools: (panelId: string) => (
        <>
          <SurchargeChips look="box" panelId={panelId} />
          {hasDemontage && <DemontageCell look="tile" panelId={panelId} />}
          <PanelTechnician look="box" panelId={panelId} />
          <RemovePanelButton panelId={panelId} />
        </>
      ),
    }),
    [t, tariff, hasDemontage, hasTeam, isTight],
  )
  return <PanelGrid panelIds={panelIds} {...grid} />
}

function listColumns(t: TextTable, terms: Terms): Column<string>[] {
  const { tariff, hasDemontage, hasTeam, isTight } = terms
  const isAustrian = tariff === 'austrian'
  const counts = DENT_BANDS[tariff].map(
    (band, index): Column<string> => ({
      id: band.size,
      header: <TwoLines texts={[t[band.label], band.range]} />,
      align: 'right',
      width: isTight ? '4rem' : '5rem',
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
    width: isTight ? '4.5rem' : '6rem',
    cell: (panelId) => <DemontageCell look="cell" panelId={panelId} />,
  }
  const technician: Column<string> = {
    id: 'technician',
    header: <AssignRestMenu />,
    align: 'right',
    width: '3.5rem',
    cell: (panelId) => <PanelTechnician look="cell" panelId={panelId} />,
  }
  return [
    {
      id: 'panel',
      header: t.panel,
      cell: (panelId) => (
        // A long name may reach to the next column, whose figures stand at its right.
        <div className="-mr-2 flex items-center gap-2">
          <div className="min-w-0 flex-1">
            <PanelName panelId={panelId} />
            {isTight && <TwinNote panelId={panelId} />}
          </div>
          <RemovePanelButton panelId={panelId} />
        </div>
      ),
    },
    ...counts,
    {
      id: 'surcharges',
      header: t.zuschlage,
      width: isTight ? '11.5rem' : '16rem',
      cell: (panelId) => (
        <div className="flex items-center gap-0.5 xl:gap-1">
          <SurchargeChips look="cell" isShort={isTight} panelId={panelId} />
          {!isTight && <TwinNote isBesideChips panelId={panelId} />}
        </div>
      ),
    },
    ...(hasDemontage ? [demontage] : []),
    {
      id: 'work',
      header: isAustrian ? t.ausbeulenStd : t.ausbeulenAW,
      align: 'right',
      // Room for the field and its buttons, so that no column moves when one is opened.
      width: isTight ? '6rem' : '9.5rem',
      cell: renderWork,
    },
    ...(hasTeam ? [technician] : []),
  ]
}

function listLineColumns(t: TextTable, tariff: HailTariff): Column<string>[] {
  const counts = DENT_BANDS[tariff].map(
    (band, index): Column<string> => ({
      id: band.size,
      header: <TwoLines texts={[t[band.label], band.range.replace('mm', '')]} />,
      align: 'right',
      // With large letters the fields leave the names their room.
      width: 'min(3.375rem, 14vw)',
      cell: (panelId) => <DentCell look="box" panelId={panelId} band={band} column={index} />,
    }),
  )
  return [
    {
      id: 'panel',
      header: t.panel,
      cell: (panelId) => (
        <>
          <PanelName panelId={panelId} />
          <PanelMarks panelId={panelId} />
          <TwinNote panelId={panelId} />
        </>
      ),
    },
    ...counts,
    {
      id: 'work',
      header: tariff === 'austrian' ? t.stdUnit : t.aw,
      align: 'right',
      width: 'min(3.5rem, 15vw)',
      cell: renderWork,
    },
  ]
}

const renderWork = (panelId: string) => (
  // Of its own size, so that a new figure does not have the whole page measured anew.
  <div className="flex h-7 items-center justify-end [contain:size_layout]">
    <PanelWork panelId={panelId} />
  </div>
)

function TwoLines({ texts }: { texts: [string, string] }) {
  return (
    <span className="whitespace-nowrap">
      {texts[0]}
      <br />
      {texts[1]}
    </span>
  )
}
