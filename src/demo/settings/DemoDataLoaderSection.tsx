/*
 * Lets the user replace the data with that of a demo business, chosen by region. The button stays
 * disabled until the exact phrase is typed and, where a work folder is possible, one is set. A
 * click passes the region to `load` from `useStartDemo`, which also supplies the busy state and
 * the failure text shown above the button.
 */
import { DatabaseZap } from 'lucide-react'
import { useEffect, useState } from 'react'
import { REGIONS } from '../../engine/regions/regions'
import type { RegionCode } from '../../engine/types'
import { isFileSystemAccessSupported } from '../../host/workFolder/baseDirectory'
import { useI18n } from '../../locales/LocaleProvider'
import { translateKey } from '../../locales/translateKey'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { PhraseField } from '../../ui/PhraseField'
import { Select } from '../../ui/Select'
import { readWorkFolderState, useWorkFolder } from '../../vault/useWorkFolder'
import { useStartDemo } from '../asking/useStartDemo'
import { DEMO_CONFIRM_PHRASE } from '../demoPhrase'

/** Each has a business of its own. */
const DEMO_REGIONS = ['CH', 'DE', 'AT', 'AU', 'BE'] as const satisfies RegionCode[]

export function DemoDataLoaderSection() {
  const { t } = useI18n()
  const own = useSettings((settings) => settings.region)
  // Stays undefined until the user picks something, so the region of the settings shows through,
  // also when it changes later.
  const [chosen, setChosen] = useState<string>()
  // The pick wins over the settings, and whatever isn't in DEMO_REGIONS ends as 'CH'. With 'AT' in
  // the settings and no pick it is 'AT'; with no region at all it is 'CH'.
  const region = DEMO_REGIONS.find((code) => code === (chosen ?? own)) ?? 'CH'
  const [phrase, setPhrase] = useState('')
  const { isLoading, failure, load } = useStartDemo('typed')
  const lacksFolder = useLacksFolder()

  return (
    <div className="space-y-3">
      <p>{t.demoLoaderDescription}</p>
      <Select
        className="max-w-sm"
        label={t.demoLoaderRegionLabel}
        value={region}
        options={DEMO_REGIONS.map((value) => ({
          value,
          label: `${translateKey(t, REGIONS[value].labelKey, value)} (${value})`,
        }))}
        disabled={isLoading}
        onChange={setChosen}
      />
      <PhraseField
        label={t.demoLoaderConfirmPrompt}
        phrase={DEMO_CONFIRM_PHRASE}
        typed={phrase}
        onType={setPhrase}
      />
      {lacksFolder && <p className="text-red-700">{t.demoLoaderNoFolder}</p>}
      {failure && (
        <Notice tone="error" title={t.errorLoadingDemoData} className="whitespace-pre-line">
          {failure}
        </Notice>
      )}
      <Button
        variant="danger"
        icon={DatabaseZap}
        busy={isLoading}
        disabled={phrase !== DEMO_CONFIRM_PHRASE || lacksFolder}
        onClick={() => void load(region)}
      >
        {isLoading ? t.demoLoaderInProgress : t.demoLoaderButton}
      </Button>
    </div>
  )
}

/** Where there can be none, none is missing. */
function useLacksFolder() {
  const path = useWorkFolder((folder) => folder.path)
  // `void` keeps the effect from returning the result of the call, which React would take for a
  // cleanup.
  useEffect(() => void readWorkFolderState(), [])
  return isFileSystemAccessSupported() && !path
}
