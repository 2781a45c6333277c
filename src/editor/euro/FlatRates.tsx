/*
 * Lists the vehicle-wide items of the German list with their work units or material cost, and a
 * sum below. Four of them can be switched and are stored in the estimate; glue material and finish
 * follow from the panel counts in the result. Figures come from useSettledTotals, while the
 * switches read the stored record, with defaults for what it lacks.
 */
import type { ReactNode } from 'react'
import { formatMoney } from '../../engine/format'
import { BVAT_VEHICLE_FLAT_RATES, pickDividerValue } from '../../engine/hail/bvatFlatRates'
import { useI18n } from '../../locales/LocaleProvider'
import { writePanelCount } from '../../locales/writePanelCount'
import { useOpenJob } from '../../state/openJob'
import { Checkbox } from '../../ui/Checkbox'
import { cx } from '../../ui/cx'
import { useSettledTotals } from '../jobTotals'
import { patchEstimate } from '../shared/patchEstimate'
import { useJobMoney } from '../shared/useJobMoney'
import { useWorkText } from '../shared/useWorkText'

/**
 * Applies to a switch the record doesn't hold, so an untouched estimate shows setup and transfer
 * as on.
 */
const DEFAULTS = { setup: true, overreach: false, cavity: false, transfer: true }

type Switch = keyof typeof DEFAULTS

/** What the German list bills for the vehicle beside its panels. */
export function FlatRates() {
  const { t } = useI18n()
  const { currency } = useJobMoney()
  const write = useWorkText()
  const stored = useOpenJob((job) => job.currentEstimate.bvatFlatRates)
  const { bvat, pins } = useSettledTotals()
  if (!bvat) return null
  const { flatRates, totals } = bvat
  const { setup, finish, overreachZone, cavityProtection, transfer } = BVAT_VEHICLE_FLAT_RATES
  // A stored false must stand against a default of true, hence ?? and not ||.
  const isOn = (name: Switch) => stored?.[name] ?? DEFAULTS[name]
  // Some values differ between the 10 and the 12 edition; this picks by the divider the totals
  // were made with.
  const pick = (entry: Parameters<typeof pickDividerValue>[0]) =>
    pickDividerValue(entry, pins.divider)

  // The figure stays visible when the switch is off, in a softer colour. A change writes all four
  // switches, not just the pressed one, with [name] last so that it wins. The first press thus
  // turns the defaults into stored values.
  const renderSwitch = (name: Switch, label: string, aw: number, material = '') => (
    <Line isOff={!isOn(name)} figure={write(aw) + material}>
      <Checkbox
        label={label}
        checked={isOn(name)}
        onChange={(value) =>
          patchEstimate({
            bvatFlatRates: {
              setup: isOn('setup'),
              overreach: isOn('overreach'),
              cavity: isOn('cavity'),
              transfer: isOn('transfer'),
              [name]: value,
            },
          })
        }
      />
    </Line>
  )
  // What remains of the work units once panel repair and demontage are taken off: 100 in total
  // less 70 and 10 leaves 20. Material is money and shown in the lines above, not here.
  const sum = totals.totalAW - totals.panelRepairAW - totals.demontageAW
  const cavityMaterial = ` + ${formatMoney(cavityProtection.materialCost, currency)}`
  return (
    <section className="border-rule border-t pt-2">
      <h3 className="px-4 pb-1 font-semibold">{t['flatRate.heading']}</h3>
      {flatRates.gluePanelCount > 0 && (
        <Line figure={formatMoney(flatRates.glueMaterialCost, currency)}>
          {t['flatRate.glueMaterial']} ({writePanelCount(flatRates.gluePanelCount, t)})
        </Line>
      )}
      {renderSwitch('setup', t['flatRate.setup'], pick(setup))}
      {flatRates.finishPanelCount > 0 && (
        <Line figure={write(flatRates.finishAW)}>
          {t['flatRate.finish']} ({writePanelCount(flatRates.finishPanelCount, t)}, max{' '}
          {pick(finish.maxPerVehicle)} {t.aw})
        </Line>
      )}
      {renderSwitch('overreach', t['flatRate.overreach'], pick(overreachZone))}
      {renderSwitch(
        'cavity',
        t['flatRate.cavity'],
        pick(cavityProtection),
        isOn('cavity') ? cavityMaterial : '',
      )}
      {renderSwitch('transfer', t['flatRate.transfer'], pick(transfer))}
      {sum > 0 && (
        <Line figure={<strong>{write(sum)}</strong>}>
          <span className="text-ink-soft flex-1 text-right">
            {t.summe} {t['flatRate.heading']}
          </span>
        </Line>
      )}
    </section>
  )
}

type LineProps = { figure: ReactNode; isOff?: boolean; children: ReactNode }

function Line({ figure, isOff = false, children }: LineProps) {
  return (
    <div
      className={cx(
        'border-rule flex min-h-control items-center gap-2 border-t px-4',
        isOff && 'text-ink-soft',
      )}
    >
      {children}
      <span className="ml-auto shrink-0 tabular-nums">{figure}</span>
    </div>
  )
}
