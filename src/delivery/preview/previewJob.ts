/*
 * Opens the preview of a job, from the editor or from storage. When `takeUpEntries` says so,
 * `previewOpenJob` takes over, and it comes back here once everything is stored. Otherwise the job
 * and its photos are read and handed to `previewReports`, together with a function that makes the
 * actions for each report.
 */
import { Download, Eye, Mail, Printer } from 'lucide-react'
import type { JobAction } from '../../jobs/jobActions'
import { takeUpEntries } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import type { JobVariant } from '../jobVariant'
import { previewReports } from './previewReports'

/**
 * As it would be stored, where something of it still waits to be saved. With a discount there are two
 * reports; `first` is the one to begin with.
 */
export async function previewJobPDF(id: string, first?: JobVariant): Promise<void> {
  // `previewOpenJob` can call this again with the same id, so `takeUpEntries` must give false by
  // then, or the two would call each other without end.
  if (takeUpEntries(id)) return (await import('./previewOpenJob')).previewOpenJob(first)
  const t = currentTexts()
  const job = await estimateRepo.get(id)
  if (!job) {
    showToast({ text: t.stornoDokumentNichtGefunden, tone: 'error' })
    return
  }
  const photos = await estimateRepo.getPhotosForEstimate(id)
  const listActions = (shown: JobVariant) => [
    {
      icon: Download,
      label: t.download,
      run: async () => (await import('../files/downloadJobPDFs')).downloadJobPDFs(id, shown),
    },
    {
      icon: Printer,
      label: t.drucken,
      run: async () => (await import('../files/printJobPDF')).printJobPDF(id, shown),
      isPrint: true,
    },
    {
      icon: Mail,
      label: t.emailSenden,
      async run() {
        const { emailJobPDF } = await import('../jobMails/emailJobPDF')
        // The mail takes a yes or no where the files take the variant: `mit` becomes true, any
        // other variant false.
        await emailJobPDF(id, { withDiscount: shown === 'mit' })
      },
      closesPreview: true,
    },
  ]
  previewReports(job, photos, listActions, first)
}

export const previewJob: JobAction = {
  describe: (_, t) => ({ icon: Eye, label: t.vorschau }),
  key: 'v',
  // Hands on the id alone, so that nothing else given to `run` can be taken for `first`.
  run: (id) => previewJobPDF(id),
}
