import { useState } from 'react'
import { useSettings } from '../data/state/settings'
import { REGIONS } from '../engine/regions/regions'
import type { RegionCode } from '../engine/types'
import { useI18n } from '../locales/LocaleProvider'
import { isKnownLanguage, LANGUAGE_NAMES } from '../locales/languages'
import { changeRegion } from '../settings/company/changeRegion'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { RadioGroup } from '../ui/RadioGroup'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { endWelcome } from './firstQuestions'
import { chooseFirstRegion } from './firstSettings'

const CODES = Object.keys(REGIONS) as RegionCode[]

export function WelcomeModal() {
  const { t } = useI18n()
  const stored = useSettings((settings) => settings.region)
  const [chosen, setChosen] = useState<RegionCode>()
  // Other devices of the business may bring its region while this stands open.
  const region = chosen ?? CODES.find((code) => code === stored) ?? 'CH'
  const documentLanguage = useDocumentLanguage(region)
  function startEmpty() {
    chooseFirstRegion(region)
    endWelcome()
  }
  return (
    <Dialog title={t.welcomeTitle} size="sm" onSubmit={startEmpty}>
      <RadioGroup
        label={t.welcomeRegionLabel}
        look="tiles"
        options={CODES.map((value) => ({ value, label: t[`welcomeRegion${value}`] }))}
        value={region}
        onChange={setChosen}
      />
      {documentLanguage && (
        <p className="text-ink-soft mt-3 text-xs">
          {fillPlaceholders(t.docLangFirstRunHint, { sprache: documentLanguage })}
        </p>
      )}
      <div className="mt-6 grid gap-1">
        <Button type="submit" variant="primary" size="lg">
          {t.welcomeStartNewAccount}
        </Button>
        <p className="text-ink-soft text-center text-xs">{t.onboardingEmptyHint}</p>
      </div>
    </Dialog>
  )
}

/** Nothing where customers get what the user reads. */
function useDocumentLanguage(region: RegionCode) {
  const settings = useSettings()
  const { language = 'de', documentLanguage } =
    region === settings.region ? settings : changeRegion(settings, region)
  return isKnownLanguage(documentLanguage) && documentLanguage !== language
    ? LANGUAGE_NAMES[documentLanguage]
    : undefined
}
