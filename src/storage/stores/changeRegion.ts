/*
 * Builds the settings for another region from the present ones. The defaults of the old and the
 * new region are worked out side by side, and `follow` compares the present country and prefixes
 * with the old ones to decide which to replace. Rates are simply replaced, and the document
 * language depends on a flag that tells whether a region or a person set it.
 */
import { regionRates } from '../../engine/regions/regionDefaults'
import { regionDocumentLanguage } from '../../engine/regions/regionDocumentLanguage'
import { getDefaultCountry, resolveRegionLanguage } from '../../engine/regions/regions'
import type { RegionCode, UiLanguage } from '../../engine/types'
import { isRecord } from '../../engine/values'
import { defaultNestedPrefixes } from '../../records/numbering/reportNumberDefaults'
import { migrateReportPrefixesToNested } from '../../records/numbering/reportNumbering'
import { PRICING_UNIT_VERSION } from '../../records/pricingUnit'
import type { AppSettings } from '../../records/types/settings'
import { creditNotePrefixOf } from '../numbering/invoiceNumbers'

/** What a business has as long as nobody chooses otherwise. */
const numbersAndCountry = (region: string | undefined) => ({
  country: getDefaultCountry(region),
  reportPrefixes: defaultNestedPrefixes(region),
  creditNotePrefix: creditNotePrefixOf({ region }),
})

/** What still is the default of the old region becomes that of the new one, each prefix by itself. */
function follow<Value>(own: Value, before: unknown, after: unknown): Value {
  // Goes deeper only where all three are records; anything else is replaced or kept whole. With
  // 'GS-' before and 'CN-' after, an own 'GS-' becomes 'CN-' and an own 'G' stays.
  if (!isRecord(own) || !isRecord(before) || !isRecord(after)) {
    return own === before ? (after as Value) : own
  }
  // Walks the own names only, so a name that just the new defaults have is not added.
  const parts = Object.entries(own)
  return Object.fromEntries(
    parts.map(([name, part]) => [name, follow(part, before[name], after[name])]),
  ) as Value
}

function documentLanguage(settings: AppSettings, region: RegionCode, language: UiLanguage) {
  // The flag marks a language set below by an earlier change of region, which may be replaced
  // again.
  const isChosen = settings.documentLanguage && !settings.documentLanguageOfRegion
  if (isChosen) return {}
  const own = regionDocumentLanguage(region, language)
  return { documentLanguage: own === language ? 'auto' : own, documentLanguageOfRegion: true }
}

/** Rates, taxes and languages of the new region. What was typed by hand stays. */
export function changeRegion(settings: AppSettings, region: RegionCode): AppSettings {
  const before = numbersAndCountry(settings.region)
  // An empty country is filled with the default, but an empty credit note prefix counts as typed
  // and stays. The prefixes are brought into the nested shape of the defaults first, or `follow`
  // could not compare them one by one.
  const own = {
    country: settings.country || before.country,
    reportPrefixes: migrateReportPrefixesToNested(settings.reportPrefixes, settings.region),
    creditNotePrefix: settings.creditNotePrefix ?? before.creditNotePrefix,
  }
  const language = resolveRegionLanguage(region, settings.language)
  // Taken out because spreading the new rates would not remove a rate that the new region lacks.
  const { bvatAwRate: _listRate, demontageAnsatz: _removalRate, ...rest } = settings
  // Later spreads win: the region's rates go over the stored ones, and the country and prefixes
  // settled by `follow` come last.
  return {
    ...rest,
    ...regionRates(region),
    region,
    regionConfirmed: true,
    pricingUnitVersion: PRICING_UNIT_VERSION,
    language,
    ...documentLanguage(settings, region, language),
    ...follow(own, before, numbersAndCountry(region)),
  }
}
