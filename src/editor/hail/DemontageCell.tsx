import { getPanelLabel } from '../../engine/format'
import { round2 } from '../../engine/money'
import { getDispatchModel } from '../../engine/profiles'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { gridCell } from '../shared/gridKeys'
import { TypedNumberField } from '../shared/TypedNumberField'
import { updateHailPanel } from './panelChanges'
import { usePanel } from './usePanel'

type Props = {
  panelId: string
  look: 'cell' | 'tile'
  /** Behind the dents and surcharges of its grid. */
  column?: number
}

/** Removal work of older jobs, which keep it with the panel. */
export function DemontageCell({ panelId, look, column = 6 }: Props) {
  const { t } = useI18n()
  const panel = usePanel(panelId, (one) => ({
    name: getPanelLabel(one, t),
    aw: one.demontageAW ?? 0,
  }))
  const model = useOpenJob((job) => getDispatchModel(job.currentEstimate.profileId))
  if (!panel) return null
  const { name, aw } = panel
  // Work units are counted in halves, hours and Belgian units to the hundredth.
  const round = ['austrian', 'upex'].includes(model)
    ? round2
    : (work: number) => Math.round(work * 2) / 2
  const label = {
    austrian: t.deMontageStdColumn,
    upex: t.upexDemontageColumn,
    others: t.deMontageAWColumn,
  }[model === 'austrian' || model === 'upex' ? model : 'others']
  return (
    <TypedNumberField
      {...gridCell(column)}
      {...(look === 'tile' ? { label } : { 'aria-label': `${name}, ${label}` })}
      look={look}
      fixed={model === 'austrian'}
      placeholder="·"
      value={aw || undefined}
      onChange={(value) => updateHailPanel(panelId, { demontageAW: round(value ?? 0) })}
    />
  )
}
