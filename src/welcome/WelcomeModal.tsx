import { useState } from 'react'
import { useStartDemo } from '../demo/asking/useStartDemo'
import { REGIONS, UI_LANGUAGES_BY_REGION } from '../engine/regions/regions'
import type { RegionCode, UiLanguage } from '../engine/types'
import { useI18n } from '../locales/LocaleProvider'
import { isKnownLanguage, LANGUAGE_NAMES } from '../locales/languages'
import { BACKUP_FILES, restoreTarget } from '../state/restoreTarget'
import { changeRegion } from '../storage/stores/changeRegion'
import { useSettings } from '../storage/stores/settings'
import { Button } from '../ui/Button'
import { BACKUP_ICON } from '../ui/backupIcon'
import { Dialog } from '../ui/Dialog'
import { Notice } from '../ui/Notice'
import { RadioGroup } from '../ui/RadioGroup'
import { Select } from '../ui/Select'
import { chooseFile } from '../utils/chooseFiles'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { endWelcome, welcomeTarget } from './firstQuestions'
import { chooseFirstRegion } from './firstSettings'

const CODES = Object.keys(REGIONS) as RegionCode[]

/** These have a business of their own to show. */
const DEMO_REGIONS: readonly RegionCode[] = ['CH', 'DE', 'AT', 'AU']

export function WelcomeModal() {
  const { t } = useI18n()
  const stored = useSettings((settings) => settings.region)
  const [chosen, setChosen] = useState<RegionCode>()
  const { isLoading, failure, load } = useStartDemo('forOwn', welcomeTarget.use()?.failure)
  // Other devices of the business may bring its region while this stands open.
  const region = chosen ?? CODES.find((code) => code === stored) ?? 'CH'
  const usualLanguage = useDocumentLanguage(region)
  const [chosenLanguage, setChosenLanguage] = useState<UiLanguage>()
  const documentLanguage = chosenLanguage ?? usualLanguage
  const hasDemo = DEMO_REGIONS.includes(region)

  function startEmpty() {
    chooseFirstRegion(region, chosenLanguage)
    endWelcome()
  }

  return (
    <Dialog title={t.welcomeTitle} size="sm" onSubmit={startEmpty}>
      <Body text={t.welcomeBody} />
      <RadioGroup
        className="mt-4"
        label={t.welcomeRegionLabel}
        look="tiles"
        options={CODES.map((value) => ({ value, label: t[`welcomeRegion${value}`] }))}
        value={region}
        onChange={(next) => {
          setChosen(next)
          // Each region has its own usual one.
          setChosenLanguage(undefined)
        }}
      />
      {documentLanguage && (
        <Select
          className="mt-4"
          label={t.docLangTitle}
          options={UI_LANGUAGES_BY_REGION[region].map((value) => ({
            value,
            label: LANGUAGE_NAMES[value],
          }))}
          value={documentLanguage}
          onChange={setChosenLanguage}
          hint={fillPlaceholders(t.docLangFirstRunHint, {
            sprache: LANGUAGE_NAMES[documentLanguage],
          })}
        />
      )}
      {failure && (
        <Notice tone="error" className="mt-4 whitespace-pre-line">
          {failure}
        </Notice>
      )}
      <div className="mt-5 grid gap-1">
        <Button
          size="lg"
          icon={BACKUP_ICON}
          busy={isLoading}
          disabled={!hasDemo}
          onClick={() => void load(region)}
        >
          {t.welcomeLoadDemo}
        </Button>
        <p className="text-ink-soft mb-3 text-center text-xs">
          {hasDemo ? t.onboardingDemoHint : t.welcomeNoDemoNote}
        </p>
        <Button type="submit" variant="primary" size="lg" disabled={isLoading}>
          {t.welcomeStartNewAccount}
        </Button>
        <p className="text-ink-soft text-center text-xs">{t.onboardingEmptyHint}</p>
        <Button
          variant="ghost"
          className="mt-2"
          disabled={isLoading}
          onClick={() => void restoreOwn()}
        >
          {t.backupRestoreButton}
        </Button>
      </div>
    </Dialog>
  )
}

/** Whoever has lost his computer comes back to his own records. */
async function restoreOwn() {
  const file = await chooseFile(BACKUP_FILES)
  if (!file) return
  endWelcome()
  restoreTarget.open(file)
}

/** Shows the button that leads to the menu, as it stands in the header. */
function Body({ text }: { text: string }) {
  const [before = '', ...after] = text.split('→')
  return (
    <p className="whitespace-pre-line">
      {before}
      <span className="border-rule inline-grid size-6 place-items-center rounded-sm border align-middle">
        <BACKUP_ICON aria-hidden className="size-4" />
      </span>
      {` →${after.join('→')}`}
    </p>
  )
}

/** Nothing where customers get what the user reads. */
function useDocumentLanguage(region: RegionCode) {
  const settings = useSettings()
  const { language = 'de', documentLanguage } =
    region === settings.region ? settings : changeRegion(settings, region)
  return isKnownLanguage(documentLanguage) && documentLanguage !== language
    ? documentLanguage
    : undefined
}
