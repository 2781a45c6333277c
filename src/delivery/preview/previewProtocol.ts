/*
 * Opens the signed protocol of a job with its ways to the customer. The page on screen is made
 * from the job as it was read at opening, while download and print go through `withPdf`, which
 * reads the job again and makes a new PDF. The mail gets only the id.
 */
import { Download, Mail, Printer } from 'lucide-react'
import { downloadBlob } from '../../host/downloads'
import { printPdfBlob } from '../../host/printPdfBlob'
import { previewTarget } from '../../state/previewTarget'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'

/** The page is loaded with the first one. */
const loadDocument = () => import('../../documents/protocol/protocolPdf')

type Use = (pdf: Blob, filename: string) => Promise<unknown>

/** As it stands by then: another window may have had it signed anew. */
async function withPdf(id: string, use: Use) {
  // When the job is gone by then, or no PDF comes of it, `use` isn't called and the action ends
  // without an error.
  const job = await estimateRepo.get(id)
  const pdf = job && (await (await loadDocument()).makeProtocolPdf(job))
  if (pdf) await use(pdf, pdf.name)
}

/** What the customer has signed, and how he gets it. */
export async function previewProtocol(id: string) {
  const t = currentTexts()
  const job = await estimateRepo.get(id)
  // Covers a job that doesn't exist and one without a protocol alike; no preview is opened for
  // either.
  if (!job?.abnahmeProtokoll) return showToast({ text: t.abnahmeNotFound, tone: 'error' })
  previewTarget.open({
    title: `${t.abnahmePdfTitle} ${job.reportNumber ?? ''}`.trim(),
    variants: [
      {
        label: t.abnahmePdfTitle,
        load: async () => (await (await loadDocument()).loadProtocolPage(job))?.html ?? '',
        actions: [
          { icon: Download, label: t.download, run: () => withPdf(id, downloadBlob) },
          {
            icon: Mail,
            label: t.emailSenden,
            run: async () => (await import('../protocolMails/emailProtocol')).emailProtocol(id),
            closesPreview: true,
          },
          { icon: Printer, label: t.drucken, run: () => withPdf(id, printPdfBlob), isPrint: true },
        ],
      },
    ],
  })
}
