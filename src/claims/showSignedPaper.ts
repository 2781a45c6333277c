import { Download, Mail, Printer } from 'lucide-react'
import type { DocumentPage } from '../documents/makePdf'
import { downloadBlob } from '../host/downloads'
import { type DocumentPreview, previewTarget } from '../state/previewTarget'
import { currentTexts } from '../storage/stores/currentTexts'

type Action = DocumentPreview['variants'][number]['actions'][number]

type SignedPaper = {
  title: string
  notice?: string | undefined
  loadPage: () => Promise<DocumentPage>
  /** Which of the papers that a mail about the job offers. */
  jobId: string
  offerId: string
  /** What else can be done with it. */
  others: readonly Action[]
  /** The others come last: one of them is the next step. */
  isOutdated?: boolean
}

async function download({ html, filename }: DocumentPage) {
  const { makePdfOrPage } = await import('../delivery/files/makePdfOrPage')
  const file = await makePdfOrPage(html, filename)
  await downloadBlob(file.blob, file.filename)
}

/** As it was signed. Mostly it is mailed next, with the report. */
export function showSignedPaper({ loadPage, jobId, offerId, others, ...paper }: SignedPaper) {
  const t = currentTexts()
  const uses: readonly Action[] = [
    { icon: Download, label: t.download, run: async () => download(await loadPage()) },
    {
      icon: Printer,
      label: t.drucken,
      run: async () => (await import('../delivery/files/paperFiles')).printPaper(await loadPage()),
      isPrint: true,
    },
    {
      icon: Mail,
      label: t.emailSenden,
      run: async () =>
        (await import('../delivery/jobMails/emailJobPDF')).emailJobPDF(jobId, { ticked: offerId }),
      closesPreview: true,
    },
  ]
  previewTarget.open({
    title: paper.title,
    notice: paper.notice,
    variants: [
      {
        label: paper.title,
        load: async () => (await loadPage()).html,
        actions: paper.isOutdated ? [...uses, ...others] : [...others, ...uses],
      },
    ],
  })
}
