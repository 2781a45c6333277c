/*
 * Puts the built-in insurers into the master list, at most once and only when no live insurer is
 * there.
 */
import type { InsurerRecord } from '../../records/types/insurer'
import { setLocalStorageSafe } from '../../storage/safeLocalStorage'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { normalizeName } from '../../utils/textMatching'
import { SWISS_INSURER_SEED } from './swissInsurers'
import { SEED_MARKER } from './useInsurerSeed'

/** Unchanged when one of them stands there, be it deleted: this business keeps its own list. */
export function addSwissInsurers(list: readonly InsurerRecord[]): InsurerRecord[] {
  // Compared in normalized form, so that other case or spacing doesn't hide a match. Archived rows
  // count as well.
  const names = new Set(list.map(({ companyName }) => normalizeName(companyName)))
  const isKnown = SWISS_INSURER_SEED.some(({ companyName }) =>
    names.has(normalizeName(companyName)),
  )
  return isKnown ? [...list] : [...list, ...SWISS_INSURER_SEED]
}

export function seedSwissInsurers() {
  const { insuranceCompanies } = useMasterLists.getState()
  if (insuranceCompanies.some(({ archivedAt }) => !archivedAt)) return
  // Written even if addSwissInsurers then finds a known name and adds nothing: the question is
  // settled either way.
  setLocalStorageSafe(SEED_MARKER, new Date().toISOString())
  storeMasterList('insuranceCompanies', addSwissInsurers)
}
