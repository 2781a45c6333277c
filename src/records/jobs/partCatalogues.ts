/*
 * Lists the text keys of parts and outside work, and builds the catalogues that a business can
 * replace with entries of its own. The keys are checked against the known texts at compile time
 * but keep their literal types. The two getters share one rule: the list from the settings if
 * there is one, else the keys here turned into texts.
 */
import type { TextKey, TextTable } from '../../locales/types'
import type { AppSettings, TextList } from '../types/settings'

/** Damaged parts that a car has left and right. */
export const SIDED_PART_KEYS = [
  'partDoorMouldFront',
  'partDoorMouldRear',
  'partWindowFrameMouldFront',
  'partWindowFrameMouldRear',
  'partTurretMould',
  'partMouldRearQuarter',
  'partWindscreenMould',
  'partTailLights',
  'partMirror',
  'partBPillarTrim',
  'partBPillarFilm',
] as const satisfies readonly TextKey[]

/**
 * These have no side, so their label is the part's text alone; labels from the list above also
 * carry the side.
 */
export const SIMPLE_PART_KEYS = [
  'partThirdBrakeLight',
  'partWindscreen',
  'partRearWindow',
  'partGlassRoof',
  'partAntennas',
] as const satisfies readonly TextKey[]

/** Parts to remove and refit. */
export const DEMONTAGE_PART_KEYS = [
  'demontagePartBonnetInsulation',
  'demontagePartBonnet',
  'demontagePartHeadliner',
  'demontagePartAntenna',
  'demontagePartRoofRails',
  'demontagePartSunroofCassette',
  'demontagePartWheelArchLinerFL',
  'demontagePartWheelArchLinerFR',
  'demontagePartTrimMouldingsFL',
  'demontagePartTrimMouldingsRL',
  'demontagePartTrimMouldingsFR',
  'demontagePartTrimMouldingsRR',
  'demontagePartTailLightLeft',
  'demontagePartTailLightRight',
  'demontagePartTailgate',
  'demontagePartTailgateTrim',
  'demontagePartThirdBrakeLight',
] as const satisfies readonly TextKey[]

/**
 * The order here is the order in which getFremdleistungenCatalogue returns the entries.
 */
export const FREMDLEISTUNG_KEYS = [
  'fremdleistungLackier',
  'fremdleistungSpengler',
  'fremdleistungMechanik',
  'fremdleistungFolier',
] as const satisfies readonly TextKey[]

/** The business's own list, even an empty one, else the usual entries in the user's language. */
function ownOr(own: TextList | undefined, keys: readonly TextKey[], texts: TextTable) {
  // The own list is handed out as the array of the settings itself, so a caller has to copy it
  // before changing it. The usual entries are a new array on each call.
  return Array.isArray(own?.list) ? own.list : keys.map((key) => texts[key])
}

/**
 * Entries of the business come back as they were typed, whatever language the texts are in; only
 * the usual ones follow it.
 */
export function getDemontagePartsCatalogue(settings: AppSettings, texts: TextTable): string[] {
  return ownOr(settings.demontageParts, DEMONTAGE_PART_KEYS, texts)
}

export function getFremdleistungenCatalogue(settings: AppSettings, texts: TextTable): string[] {
  return ownOr(settings.fremdleistungenCatalog, FREMDLEISTUNG_KEYS, texts)
}
