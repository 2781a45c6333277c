import { DatabaseZap } from 'lucide-react'
import { useEffect, useState } from 'react'
import type { RegionCode } from '../../engine/types'
import { isFileSystemAccessSupported } from '../../host/workFolder/baseDirectory'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { PhraseField } from '../../ui/PhraseField'
import { Select } from '../../ui/Select'
import { readWorkFolderState, useWorkFolder } from '../../vault/useWorkFolder'
import { useStartDemo } from '../asking/useStartDemo'
import { DEMO_CONFIRM_PHRASE } from '../demoPhrase'

/** Named as those who live there name them. */
const REGIONS: readonly { value: RegionCode; label: string }[] = [
  { value: 'CH', label: 'Schweiz (CH)' },
  { value: 'DE', label: 'Deutschland (DE)' },
  { value: 'AT', label: 'Österreich (AT)' },
  { value: 'AU', label: 'Australia (AU)' },
  { value: 'BE', label: 'Belgien (BE)' },
]

export function DemoDataLoaderSection() {
  const { t } = useI18n()
  const own = useSettings((settings) => settings.region)
  const [chosen, setChosen] = useState<string>()
  const region = REGIONS.find(({ value }) => value === (chosen ?? own))?.value ?? 'CH'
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
        options={REGIONS}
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
  useEffect(() => void readWorkFolderState(), [])
  return isFileSystemAccessSupported() && !path
}
