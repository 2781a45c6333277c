import { Check, ChevronRight } from 'lucide-react'
import { useSettings } from '../data/state/settings'
import { getDispatchModel } from '../engine/profiles'
import { getEffectiveHourlyRate } from '../engine/rates'
import { resolveDefaultProfileId } from '../engine/regions/regionDefaults'
import { getRegionConfig, getRegionCurrency } from '../engine/regions/regions'
import { useI18n } from '../locales/LocaleProvider'
import type { TextKey } from '../locales/types'
import { openSettings } from './openSettings'
import type { SettingsTab } from './settingsCard'

type Step = { tab: SettingsTab; section: string; label: TextKey; value: string | undefined }

/** What makes the first estimate one's own. The region comes first, since jobs keep theirs. */
export function FirstSteps() {
  const { t } = useI18n()
  const settings = useSettings()
  const { region = 'CH', company, logo, smtpUser } = settings
  const tariff = resolveDefaultProfileId(region, settings.enabledHailMatrices)
  const rate = getEffectiveHourlyRate({ profileId: tariff }, undefined, settings)
  const currency = getRegionCurrency(region).code
  const country = t[(getRegionConfig(region)?.labelKey ?? 'region.label') as TextKey]
  const steps: Step[] = [
    {
      tab: 'betrieb',
      section: 'region',
      label: 'region.label',
      value: `${country} · ${currency}`,
    },
    { tab: 'betrieb', section: 'company', label: 'company', value: company },
    {
      tab: 'betrieb',
      section: 'rates',
      // The German list has a rate of its own.
      label: getDispatchModel(tariff) === 'bvat' ? 'ansatzBvatLabel' : 'ansatzAusbeulLabel',
      value: `${rate} ${currency}`,
    },
    { tab: 'betrieb', section: 'logo', label: 'logo', value: logo && t.yes },
    { tab: 'email', section: 'smtp', label: 'email', value: smtpUser },
  ]
  return (
    <ul className="divide-rule border-rule mx-auto mb-8 max-w-md divide-y border-y">
      {steps.map(({ tab, section, label, value }) => (
        <li key={section}>
          <button
            type="button"
            onClick={() => openSettings(tab, section, label)}
            className="hover:bg-quiet min-h-control flex w-full items-center gap-2 px-2 py-1.5 text-left"
          >
            <Check
              aria-hidden
              className={value ? 'size-4 shrink-0 text-emerald-700' : 'size-4 shrink-0 opacity-0'}
            />
            {/* The value has the unit that some labels end with. */}
            <span className="flex-1">{t[label].replace(/ \(.*/, '')}</span>
            <span className="text-ink-soft truncate">{value}</span>
            <ChevronRight aria-hidden className="text-ink-soft size-4 shrink-0" />
          </button>
        </li>
      ))}
    </ul>
  )
}
