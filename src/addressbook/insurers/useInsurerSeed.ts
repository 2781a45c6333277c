import { useEffect } from 'react'
import { useSettings } from '../../data/state/settings'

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

/** A new Swiss workshop doesn't type the insurers that it deals with. */
export function useInsurerSeed() {
  const region = useSettings((settings) => settings.region)
  useEffect(() => {
    if (region === 'CH' && isDue()) void loadAndSeed()
  }, [region])
}

const loadAndSeed = async () => (await import('./seedSwissInsurers')).seedSwissInsurers()
