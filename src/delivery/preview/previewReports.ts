import { isAndroid } from '../../host/detect'
import { hydratePhotosForRender } from '../../host/photos/photoHydration'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { type PreviewVariant, previewTarget } from '../../state/previewTarget'
import { currentTexts } from '../../storage/stores/currentTexts'
import { getMainVariant, type JobVariant } from '../jobVariant'

/** Only a phone has no room for photos as they are; making them smaller takes longer than the page. */
const getPhotoOptions = () =>
  isAndroid() ? ({ renderPreset: 'preview', concurrency: 3, useCache: true } as const) : {}

/** The report of a job; with a discount, the one for the customer beside the insurer's. */
export function previewReports(
  job: EstimateRecord,
  photos: PhotoRecord[],
  listActions: (variant: JobVariant) => PreviewVariant['actions'],
  first: JobVariant = getMainVariant(job),
) {
  const t = currentTexts()
  const hydrated = hydratePhotosForRender(photos, getPhotoOptions())
  const describe = (label: string, variant: JobVariant): PreviewVariant => ({
    label,
    async load() {
      const { buildJobPage } = await import('../../documents/jobPdf/buildJobPage')
      return buildJobPage(job, { withDiscount: variant === 'mit', photos: await hydrated })
    },
    actions: listActions(variant),
  })
  const insurers = describe(t.variantVersicherung, 'ohne')
  const isSingle = !hasDiscount(job)
  previewTarget.open({
    title: job.reportNumber || t.vorschau,
    variants: isSingle ? [insurers] : [describe(t.variantKunde, 'mit'), insurers],
    start: isSingle || first === 'mit' ? 0 : 1,
  })
}
