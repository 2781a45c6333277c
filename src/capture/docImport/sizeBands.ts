/*
 * Holds the dent sizes of each Swiss tariff profile and uses them twice: to decide whether a job
 * can take documents at all, and to explain why a document counted by other sizes is refused.
 */
import { HAIL_PROFILES } from '../../engine/hail/swissTariffs'
import { ownEntry } from '../../engine/values'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { AnalysisContext, DocKindContext, SizeBands } from './documentTypes'

/**
 * `satisfies` demands an entry for every key of HAIL_PROFILES, so a new profile without sizes
 * doesn't compile.
 */
export const DOC_IMPORT_SIZE_BANDS = {
  'vffs-2025': { smallMax: 25, mediumMin: 25, largeMin: 50 },
  'zurich-2024': { smallMax: 20, mediumMin: 20, largeMin: 35 },
} satisfies { [Profile in keyof typeof HAIL_PROFILES]: SizeBands }

export const getSizeBands = (profileId: string | undefined): SizeBands | undefined =>
  ownEntry(DOC_IMPORT_SIZE_BANDS, profileId)

/** Estimates are read where their sizes of dents mean the same as in the job. */
export const isSwissTariffJob = ({ region, profileId, dispatchModel }: DocKindContext) =>
  region === 'CH' && dispatchModel === 'swiss' && getSizeBands(profileId) !== undefined

/**
 * Serves for display and for comparison, so every size that matters must appear in the text.
 */
const writeBands = ({ smallMax, mediumMin, largeMin }: SizeBands) =>
  `≤ ${smallMax} mm / > ${mediumMin} mm / > ${largeMin} mm`

/** Why a document that was counted by these sizes can't enter the job. */
export function listBandBlockers(
  bands: SizeBands | undefined,
  { t, profileId }: Pick<AnalysisContext, 't' | 'profileId'>,
): string[] {
  if (!bands) return [t.docImportBlockBandsUnreadable]
  const own = getSizeBands(profileId)
  // A job without bands gets no blocker here, as isSwissTariffJob already turns it down.
  if (!own || writeBands(bands) === writeBands(own)) return []
  return [
    fillPlaceholders(t.docImportBlockBandMismatch, {
      docBands: writeBands(bands),
      jobTariff: ownEntry(HAIL_PROFILES, profileId)?.name,
      jobBands: writeBands(own),
    }),
  ]
}
