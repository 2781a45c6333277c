/*
 * Lets the user choose how parking damage is priced and, for some jobs, in which currency.
 * `useModeGroups` builds the groups of modes from the region, the enabled modes and the origin of
 * the job. The component shows these groups as a dropdown or as chips, and either way the chosen
 * id goes to `changeParkMode`. The current mode stays listed even if it is no longer offered, so
 * that the choice on screen matches the job.
 */
import { useShallow } from 'zustand/react/shallow'
import {
  getEnabledParkModes,
  getParkModeOptionLabel,
  PARK_MODE_GROUPS,
  PARK_MODES,
  readParkMode,
} from '../../engine/parking/parkModes'
import { isCustomerCountryForeign } from '../../engine/regions/countries'
import { ownEntry } from '../../engine/values'
import { useJobSettings } from '../../jobs/jobSettings'
import { useI18n } from '../../locales/LocaleProvider'
import { translateKey } from '../../locales/translateKey'
import { useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { Notice } from '../../ui/Notice'
import { Select } from '../../ui/Select'
import { ToggleChip } from '../../ui/ToggleChip'
import { useSelectedCustomer } from '../customer/useSelectedCustomer'
import { useHasLines } from '../shared/PanelGrid'
import { patchEstimate } from '../shared/patchEstimate'
import { useJobMoney } from '../shared/useJobMoney'
import { changeParkMode } from './changeParkJob'

/** A report for a principal names its price, not how it came about. */
const SUB_MODES: readonly string[] = ['FLAT', 'ITEMIZED']

/**
 * Gathers what the selection shows, so that the dropdown and the chips can't differ in the modes
 * they offer or block.
 */
function useModeGroups() {
  const { t } = useI18n()
  const region = useJobSettings((settings) => settings.region)
  const enabled = useSettings((settings) => settings.parkModesEnabled)
  const { currency } = useJobMoney()
  // The selector builds a new object each time it runs. Without `useShallow` the store would take
  // each of them for a change and render again and again.
  const { mode, isForPrincipal } = useOpenJob(
    useShallow(({ currentEstimate: job }) => ({
      mode: readParkMode(job.parkPricingMode),
      isForPrincipal: job.subJobOrigin?.subOriginKind === 'sub_originated',
    })),
  )
  const offered = getEnabledParkModes(enabled, region).map(({ id }) => id)
  // Applies to jobs whose origin is `sub_originated`. Elsewhere no mode is blocked.
  const isBlocked = (id: string) => isForPrincipal && !SUB_MODES.includes(id)
  // A mode is listed if it is the current one, or if it is offered and not blocked. Take a job for
  // a principal that stands at `SMART`: `SMART` stays visible but disabled, `BVAT` is left out,
  // and `FLAT` and `ITEMIZED` appear if the region and the settings offer them. Groups left
  // without modes are dropped, so that no caption stands alone.
  const groups = PARK_MODE_GROUPS.map(({ captionKey, captionFallback, modes }) => ({
    caption: translateKey(t, captionKey, captionFallback),
    modes: modes
      .filter((id) => id === mode || (offered.includes(id) && !isBlocked(id)))
      .map((id) => ({
        id,
        label: getParkModeOptionLabel(id, t, region, currency.code),
        isBlocked: isBlocked(id),
      })),
  })).filter(({ modes }) => modes.length > 0)
  // The empty object keeps the destructuring from throwing if no entry matches the mode. The key
  // is then undefined.
  const { descriptionKey } = PARK_MODES.find(({ id }) => id === mode) ?? {}
  return { groups, description: ownEntry(t, descriptionKey), mode, isForPrincipal }
}

/** How the damage is priced. What was entered stays in every mode. */
export function ParkModeSelect() {
  const { t } = useI18n()
  const { groups, description, mode, isForPrincipal } = useModeGroups()
  // Changes the form only, since both branches read the same `groups`. A blocked mode is disabled
  // in either, but just the chip carries the reason as its title. In the dropdown the notice above
  // has to explain it.
  const isNarrow = useHasLines()
  return (
    <div className="grid gap-3 px-4 pt-1 pb-3">
      {isForPrincipal && <Notice>{t.subOriginatedParkModesHint}</Notice>}
      <div className="flex flex-wrap items-end gap-x-6 gap-y-2">
        {isNarrow ? (
          <Select
            className="min-w-0 flex-1"
            aria-label={t.parkErfassungSystemsHeading}
            value={mode}
            options={groups.flatMap(({ caption, modes }) =>
              modes.map(({ id, label, isBlocked }) => ({
                value: id,
                label,
                group: caption,
                disabled: isBlocked,
              })),
            )}
            onChange={changeParkMode}
          />
        ) : (
          groups.map(({ caption, modes }) => (
            <fieldset key={caption} className="flex flex-wrap gap-1.5">
              <legend className="text-ink-soft pb-1 text-xs font-medium">{caption}</legend>
              {modes.map(({ id, label, isBlocked }) => (
                <ToggleChip
                  key={id}
                  tone="accent"
                  pressed={id === mode}
                  disabled={isBlocked}
                  title={isBlocked ? t.subOriginatedParkModeBlocked : undefined}
                  onChange={() => changeParkMode(id)}
                >
                  {label}
                </ToggleChip>
              ))}
            </fieldset>
          ))
        )}
        <CurrencySwitch />
      </div>
      <p className="text-ink-soft -mt-1 text-xs">{description}</p>
    </div>
  )
}

/** A Swiss workshop may bill customers abroad in either currency. */
function CurrencySwitch() {
  const region = useJobSettings((settings) => settings.region)
  const customer = useSelectedCustomer()
  const { currency } = useJobMoney()
  // Needs both a Swiss region and a foreign customer, so elsewhere the choice never appears. The
  // pressed chip follows the currency the job reckons with, not the stored field, so one can be
  // pressed before anybody has chosen. A click passes on the code alone and no converted amounts.
  if (region !== 'CH' || !isCustomerCountryForeign(region, customer?.country)) return null
  return (
    <div className="ml-auto flex gap-1.5">
      {['CHF', 'EUR'].map((code) => (
        <ToggleChip
          key={code}
          tone="accent"
          pressed={currency.code === code}
          onChange={() => patchEstimate({ parkCurrencyCode: code })}
        >
          {code}
        </ToggleChip>
      ))}
    </div>
  )
}
