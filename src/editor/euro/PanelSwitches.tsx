/*
 * Renders the switches of one panel as chips, for a table cell or for the box on the phone. It
 * reads the panel and its twin into a small description, builds a list of switches that depends on
 * the tariff, and maps that list to chips. Each press goes back into the open job through the
 * panel change functions.
 */
import { getPanelLabel } from '../../engine/format'
import { BVAT_SURCHARGES } from '../../engine/hail/bvatPanel'
import { UPEX_SUPPLEMENTS } from '../../engine/hail/upexTable'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import type { JobPanel } from '../../records/types/estimate'
import { changeEstimate } from '../../state/openJob'
import { ToggleChip } from '../../ui/ToggleChip'
import { setPanelFlag, updateHailPanel } from '../hail/panelChanges'
import { switchMetal } from '../hail/TwinNote'
import { usePanel } from '../hail/usePanel'
import { gridCell } from '../shared/gridKeys'
import { TWIN_PANELS, twinOf } from '../shared/twinPanels'
import { hasWork, useIsBvat, useTariff } from './tariffs'

type Props = { panelId: string; look: 'cell' | 'box' }

/**
 * One chip before it is drawn. Fields not picked out by name in the final map are passed straight
 * on to ToggleChip.
 */
type Switch = {
  text: string
  /** Says more than the short text and is read aloud in its place. */
  name: string
  title: string
  pressed: boolean
  onChange: (pressed: boolean) => void
  tone?: 'green' | 'red' | 'outline'
  isDoubtful?: boolean
  isBlocked?: boolean
  /** Of the grid; without one the arrow keys pass it over. */
  column?: number
}

/** What makes a panel dearer, cheaper or new. */
export function PanelSwitches({ panelId, look }: Props) {
  const { t } = useI18n()
  const isBvat = useIsBvat()
  // The first place after the dent sizes. EuroGrid counts on the places used from here when it
  // numbers the demontage field.
  const column = useTariff().listSizes(t).length
  const describe = (one: JobPanel) => ({
    name: getPanelLabel(one, t),
    isMetal: one.aluminium === true,
    isGlued: one.glueTech === true,
    isPushed: one.vordrucken === true,
    reduction: one.upexPtp ?? 'none',
    isNew: one.neuTeil === true,
    isDamaged: hasWork(one, isBvat),
  })
  const panel = usePanel(panelId, describe)
  // The hook has to run for panels without a twin too, so the result is read with optional
  // chaining.
  const twin = usePanel(twinOf(TWIN_PANELS, panelId) ?? '', describe)
  if (!panel) return null
  const { isDamaged, isMetal, reduction } = panel
  // Both sides have work but just the twin is marked as metal. The chip on the unmarked side then
  // shows doubt, and its title names the other panel.
  const isOneSided = isDamaged && !isMetal && twin?.isDamaged === true && twin.isMetal
  const titles = isBvat ? bvatTitles(t) : upexTitles(t)

  // Both modes write the same field, so they exclude each other: pressing 'ptp' while 'voilage' is
  // set replaces it, and releasing the pressed one writes 'none'.
  const reduce = (mode: 'voilage' | 'ptp', text: string, title: string): Switch => ({
    text,
    name: title,
    title,
    tone: 'red',
    pressed: reduction === mode,
    onChange: (isOn) => updateHailPanel(panelId, { upexPtp: isOn ? mode : 'none' }),
  })
  // Exists under the German list alone. Without work on the panel it is blocked, and the title
  // gives the reason in place of the discount.
  const push: Switch = {
    text: t.vordrucken,
    name: t['surcharge.pushToPaint.de'],
    title: isDamaged
      ? `${t['surcharge.pushToPaint.de']} -${percent(BVAT_SURCHARGES.pushToPaint.discount)}`
      : t.vordruckenNeedsDamage,
    tone: 'red',
    column: column + 2,
    isBlocked: !isDamaged,
    pressed: panel.isPushed,
    onChange: (vordrucken) => updateHailPanel(panelId, { vordrucken }),
  }
  const switches: Switch[] = [
    {
      text: t.aluminium,
      name: t.aluminium,
      title: isOneSided
        ? t.metalOnlyOn.replace('{metal}', t.aluminium).replace('{panel}', twin.name)
        : titles.metal,
      column,
      isDoubtful: isOneSided,
      pressed: isMetal,
      // The new state isn't passed on; switchMetal works out the change from the panel id.
      onChange: () => switchMetal(panelId),
    },
    {
      text: t.glueTech,
      name: t.glueTech,
      title: titles.glue,
      column: column + 1,
      tone: isDamaged ? 'green' : 'outline',
      pressed: panel.isGlued,
      onChange: (glueTech) => updateHailPanel(panelId, { glueTech }),
    },
    ...(isBvat
      ? [push]
      : [
          reduce('voilage', t.upexVoilageShort, t.upexPtpVoilage),
          reduce('ptp', t.upexPtpShort, t.upexPtpFull),
        ]),
    {
      text: t.neuTeilShort,
      name: t.neuTeil,
      title: t.neuTeil,
      tone: 'red',
      pressed: panel.isNew,
      onChange: (isNew) => changeEstimate((job) => setPanelFlag(job, panelId, 'neuTeil', isNew)),
    },
  ]
  // The name serves as key and must differ within the list. A place is tested against undefined,
  // since 0 would be a valid column. A blocked chip still receives the press, so the handler has
  // to drop it.
  return switches.map(({ text, name, column: place, isBlocked = false, onChange, ...chip }) => (
    <ToggleChip
      key={name}
      {...chip}
      {...(place !== undefined && gridCell(place))}
      look={look}
      aria-label={`${panel.name}, ${name}`}
      // Stays in reach of the keyboard and says why it can't be pressed.
      aria-disabled={isBlocked}
      className={`aria-disabled:cursor-not-allowed aria-disabled:opacity-50 ${look === 'box' ? 'min-w-0 flex-auto truncate' : ''}`}
      onChange={(value) => !isBlocked && onChange(value)}
    >
      {text}
    </ToggleChip>
  ))
}

/**
 * Takes a fraction: 0.25 becomes 25%.
 */
const percent = (rate: number) => `${rate * 100}%`

const bvatTitles = (t: TextTable) => ({
  metal: `${t['surcharge.aluminum']} +${percent(BVAT_SURCHARGES.aluminum.rate)}`,
  glue: `${t['surcharge.glue.de']} +${percent(BVAT_SURCHARGES.glue.rate)}`,
})

/**
 * These rates are stored as percentages already and must not go through percent().
 */
const upexTitles = (t: TextTable) => ({
  metal: `${t['surcharge.aluminum']} +${UPEX_SUPPLEMENTS.aluminium.percent} %`,
  glue: `${t['surcharge.glue.de']} +${UPEX_SUPPLEMENTS.glue.percent} % (${t.upexSurchargeAdditiveHint})`,
})
