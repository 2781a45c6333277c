/*
 * Builds the list of settings worth filling in before the first estimate, each with its present
 * value and a click that opens its place in the settings. All of it is derived at each render from
 * the settings and the work folder, and nothing is stored here. The folder step needs a host file
 * system and the company step an entry from listIssuerSteps, so the length of the list varies.
 */
import { getDispatchModel } from '../engine/profiles'
import { getEffectiveHourlyRate } from '../engine/rates'
import { resolveDefaultProfileId, resolveParkAnsatz } from '../engine/regions/regionDefaults'
import { getRegionConfig, getRegionCurrency } from '../engine/regions/regions'
import { hasHostFileSystem, isAndroid } from '../host/detect'
import { getUseCloudSync } from '../host/workFolder/vaultAdapter'
import { useI18n } from '../locales/LocaleProvider'
import type { TextKey } from '../locales/types'
import { useSettings } from '../storage/stores/settings'
import { StepList } from '../ui/StepList'
import { useWorkFolder } from '../vault/useWorkFolder'
import { readableAddress } from '../vault/webDav/joinWebDavUrl'
import { listIssuerSteps, type SettingsStep } from './issuerSteps'
import { openSettings } from './openSettings'

/** On another device of a business it brings all that the other steps ask for. */
function useFolderStep(): SettingsStep {
  // Only the last part of the path is shown, whichever slash it uses: "C:\Jobs\Hail" and
  // "/Jobs/Hail/" both give "Hail". A path without parts gives undefined.
  const path = readableAddress(useWorkFolder((folder) => folder.path) ?? '')
  const isPhone = isAndroid()
  return {
    tab: 'speicher',
    section: isPhone ? 'nas' : 'work-folder',
    label: 'autoSaveTitle',
    // Its own folder holds nothing that other devices know.
    value: isPhone && !getUseCloudSync() ? '' : path.split(/[\\/]/).filter(Boolean).pop(),
  }
}

/** What makes the first estimate one's own. The region comes first, since jobs keep theirs. */
export function FirstSteps() {
  const { t } = useI18n()
  const settings = useSettings()
  const { region = 'CH', logo, smtpUser } = settings
  // The first issuer step is taken out to stand right after the region; the others follow the
  // logo.
  const [company, ...payment] = listIssuerSteps(settings)
  const tariff = resolveDefaultProfileId(region, settings.enabledHailMatrices)
  // The same tariff picks the rate here and its label below, so the two belong together.
  const rate = getEffectiveHourlyRate({ profileId: tariff }, undefined, settings)
  const currency = getRegionCurrency(region).code
  // A region without a config shows the text of the field itself.
  const country = t[(getRegionConfig(region)?.labelKey ?? 'region.label') as TextKey]
  const folder = useFolderStep()
  const steps: SettingsStep[] = [
    ...(hasHostFileSystem() ? [folder] : []),
    {
      tab: 'betrieb',
      section: 'region',
      label: 'region.label',
      value: `${country} · ${currency}`,
      isOpen: region === 'CH' && !settings.regionConfirmed,
    },
    ...(company ? [company] : []),
    {
      tab: 'betrieb',
      section: 'rates',
      // The German list has a rate of its own.
      label: getDispatchModel(tariff) === 'bvat' ? 'ansatzBvatLabel' : 'ansatzAusbeulLabel',
      value: `${rate} ${currency}`,
    },
    {
      tab: 'betrieb',
      section: 'rates',
      label: 'ansatzParkschadenLabel',
      value: `${resolveParkAnsatz(undefined, settings)} ${currency}`,
    },
    { tab: 'betrieb', section: 'logo', label: 'logo', value: logo && t.yes },
    ...payment,
    { tab: 'email', section: 'smtp', label: 'email', value: smtpUser },
  ]
  return (
    <div className="mx-auto mb-8 max-w-md">
      <StepList
        steps={steps.map(({ tab, section, label, value, isOpen }) => ({
          // The value has the unit that some labels end with.
          label: t[label].replace(/ \(.*/, ''),
          value,
          isOpen,
          // The text key goes along, not the shortened text on screen.
          onClick: () => openSettings(tab, section, label),
        }))}
      />
    </div>
  )
}
