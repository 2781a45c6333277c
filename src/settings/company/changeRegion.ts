/*
 * Moves the settings to another region without losing what was typed. Country and number prefixes
 * are set against the defaults of the old region: a value still equal to its old default takes the
 * new one. Those results are spread last, so they win over what applyRegionDefaults gives.
 */
import { creditNotePrefixOf } from '../../data/numbering/invoiceNumbers'
import { defaultNestedPrefixes } from '../../data/numbering/reportNumberDefaults'
import { migrateReportPrefixesToNested } from '../../data/numbering/reportNumbering'
import type { AppSettings } from '../../data/records/settings'
import { applyRegionDefaults } from '../../engine/regions/regionDefaults'
import { isEuEngineRegion, resolveRegionLanguage } from '../../engine/regions/regions'
import type { RegionCode } from '../../engine/types'
import { canonicalJson } from '../../utils/json'

/** What a business has as long as nobody chooses otherwise. */
const numbersAndCountry = (region: string | undefined) => ({
  country: defaultCountry(region),
  reportPrefixes: defaultNestedPrefixes(region),
  creditNotePrefix: creditNotePrefixOf({ region }),
})

export const defaultCountry = (region = 'CH') =>
  region === 'AU' || isEuEngineRegion(region) ? region : 'CH'

/** Rates, taxes and language of the new region. What was typed by hand stays. */
export function changeRegion(settings: AppSettings, region: RegionCode): AppSettings {
  const before = numbersAndCountry(settings.region)
  // An empty country counts as not chosen, but an empty credit note prefix is a choice and stays.
  const own = {
    country: settings.country || before.country,
    reportPrefixes: migrateReportPrefixesToNested(settings.reportPrefixes, settings.region),
    creditNotePrefix: settings.creditNotePrefix ?? before.creditNotePrefix,
  }
  const after = numbersAndCountry(region)
  // Left out before the defaults are laid on, so the old region's rate can't travel along.
  const { bvatAwRate: _former, ...rest } = settings
  return {
    ...applyRegionDefaults({ ...rest, region }),
    language: resolveRegionLanguage(region, settings.language),
    ...Object.fromEntries(
      Object.entries(own).map(([name, value]) => {
        const field = name as keyof typeof own
        // Compared as JSON because the prefixes are nested objects. From AU to CH, country 'AU'
        // becomes 'CH', while a typed 'NZ' stays.
        const isDefault = canonicalJson(value) === canonicalJson(before[field])
        return [name, isDefault ? after[field] : value]
      }),
    ),
  }
}
