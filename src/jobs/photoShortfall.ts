import { showConfirm } from '../dialogs/confirm'
import type { EstimateRecord } from '../records/types/estimate'
import type { PhotoRecord } from '../records/types/photo'
import { currentTexts } from '../storage/stores/currentTexts'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { joinNameParts, joinSearchDetails } from '../utils/joinTexts'

/** Who has just said yes and prints next is not asked again. */
const YES_COUNTS_MS = 120_000

const acceptedAt = new Map<string, number>()

export const countMissing = (photos: readonly PhotoRecord[]) =>
  photos.filter(({ compressedDataUrl }) => !compressedDataUrl).length

/** Asks before photos that could not be read are missing in what goes out. False when the user stops. */
export async function confirmPhotoShortfall(job: EstimateRecord, missing: number, total: number) {
  const isAccepted = Date.now() - (acceptedAt.get(job.id) ?? 0) < YES_COUNTS_MS
  if (missing === 0 || isAccepted) return true
  const t = currentTexts()
  const { make, model } = job.estimatePayload?.vehicle ?? {}
  const doc = joinSearchDetails([job.reportNumber, joinNameParts(make, model)])
  const question = fillPlaceholders(t.photosMissingConfirm, { missing, total })
  const isSure = await showConfirm({
    title: t.photosMissingTitle,
    message: doc ? `${fillPlaceholders(t.photosMissingDocLine, { doc })}\n\n${question}` : question,
    variant: 'warning',
    confirmLabel: t.weiter,
  })
  if (isSure) acceptedAt.set(job.id, Date.now())
  return isSure
}
