import { Download, Eye, Printer } from 'lucide-react'
import { type PreviewVariant, previewTarget } from '../../app/state/previewTarget'
import { hasDiscount } from '../../data/jobs/jobDiscount'
import { estimateRepo } from '../../data/repository/estimateRepo'
import { currentTexts } from '../../data/state/currentTexts'
import { hydratePhotosForRender } from '../../host/photos/photoHydration'
import type { JobAction } from '../../jobs/jobActions'
import { showToast } from '../../ui/toasts'
import type { JobVariant } from '../files/downloadJobPDFs'

const PHOTOS = { renderPreset: 'preview', concurrency: 3, useCache: true } as const

async function previewJobPDF(id: string) {
  const t = currentTexts()
  const job = await estimateRepo.get(id)
  if (!job) return showToast({ text: t.stornoDokumentNichtGefunden, tone: 'error' })
  const photos = estimateRepo
    .getPhotosForEstimate(id)
    .then((stored) => hydratePhotosForRender(stored, PHOTOS))

  const describe = (label: string, variant: JobVariant): PreviewVariant => ({
    label,
    async load() {
      const { buildJobPage } = await import('../../documents/jobPdf/buildJobPage')
      return buildJobPage(job, { withDiscount: variant === 'mit', photos: await photos })
    },
    actions: [
      {
        icon: Download,
        label: t.download,
        run: async () => (await import('../files/downloadJobPDFs')).downloadJobPDFs(id, variant),
      },
      {
        icon: Printer,
        label: t.drucken,
        run: async () => (await import('../files/printJobPDF')).printJobPDF(id, variant),
        isPrint: true,
      },
    ],
  })
  const insurers = describe(t.variantVersicherung, 'ohne')
  const isSingle = !hasDiscount(job)
  previewTarget.open({
    title: job.reportNumber || t.vorschau,
    variants: isSingle ? [insurers] : [describe(t.variantKunde, 'mit'), insurers],
    start: isSingle ? 0 : 1,
  })
}

export const previewJob: JobAction = {
  describe: (_, t) => ({ icon: Eye, label: t.vorschau }),
  key: 'v',
  run: previewJobPDF,
}
