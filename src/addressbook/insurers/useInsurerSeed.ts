import { useEffect } from 'react'
import { settingsTarget } from '../../settings/openSettings'
import { useSettings } from '../../storage/stores/settings'
import { loadPatiently } from '../../utils/loadPatiently'
import { useIsFolderRead } from '../../vault/running/folderRead'

/** When the built-in insurers were considered; they are offered once. */
export const SEED_MARKER = 'xqb_pdr_swiss_insurance_seeded'

/** False where the storage can't tell: they would come again after every deletion. */
function isDue() {
  try {
    return localStorage.getItem(SEED_MARKER) === null
  } catch {
    return false
  }
}

/** A new Swiss workshop doesn't type the insurers that it deals with; one elsewhere has no use for them. */
export function useInsurerSeed() {
  const region = useSettings((settings) => settings.region)
  // There another region is only tried out as long as it isn't saved.
  const isInSettings = settingsTarget.use() !== null
  // Other devices may have them already.
  const isFolderRead = useIsFolderRead()
  useEffect(() => {
    if (!isFolderRead || isInSettings || !region) return
    if (region !== 'CH') void loadAndPutAway()
    else if (isDue()) void loadAndSeed()
  }, [region, isInSettings, isFolderRead])
}

const loadAndSeed = async () =>
  (await loadPatiently(() => import('./seedSwissInsurers'))).seedSwissInsurers()
const loadAndPutAway = async () =>
  (await loadPatiently(() => import('./putSeedAway'))).putSeedAway()
