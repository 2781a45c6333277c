import { Download, Eye, Mail, Printer } from 'lucide-react'
import type { JobAction } from '../../jobs/jobActions'
import { takeUpEntries } from '../../state/openJob'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { previewReports } from './previewReports'

/** As it would be stored, where something of it still waits to be saved. */
export async function previewJobPDF(id: string): Promise<void> {
  if (takeUpEntries(id)) return (await import('./previewOpenJob')).previewOpenJob()
  const t = currentTexts()
  const job = await estimateRepo.get(id)
  if (!job) {
    showToast({ text: t.stornoDokumentNichtGefunden, tone: 'error' })
    return
  }
  previewReports(job, await estimateRepo.getPhotosForEstimate(id), (variant) => [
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
    {
      icon: Mail,
      label: t.emailSenden,
      async run() {
        const { emailJobPDF } = await import('../jobMails/emailJobPDF')
        await emailJobPDF(id, { withDiscount: variant === 'mit' })
      },
      closesPreview: true,
    },
  ])
}

export const previewJob: JobAction = {
  describe: (_, t) => ({ icon: Eye, label: t.vorschau }),
  key: 'v',
  run: previewJobPDF,
}
