import { Download, Mail, Printer } from 'lucide-react'
import type { DocumentPage } from '../../documents/makePdf'
import { previewTarget } from '../../state/previewTarget'
import { currentTexts } from '../../storage/stores/currentTexts'

type Paper = {
  /** What it is. */
  label: string
  number: string | undefined
  loadPage: () => Promise<DocumentPage>
  /** Left out for one that was cancelled: nobody gets it any more. */
  mail: (() => Promise<unknown>) | undefined
}

const loadFiles = () => import('../files/paperFiles')

/** What was signed at the counter. The customer takes it along, so printing is the next step. */
export function previewPaper({ label, number = '', loadPage, mail }: Paper) {
  const t = currentTexts()
  previewTarget.open({
    title: `${label} ${number}`,
    variants: [
      {
        label,
        load: async () => (await loadPage()).html,
        actions: [
          {
            icon: Download,
            label: t.download,
            run: async () => (await loadFiles()).downloadPaper(await loadPage()),
          },
          ...(mail ? [{ icon: Mail, label: t.emailSenden, run: mail, closesPreview: true }] : []),
          {
            icon: Printer,
            label: t.drucken,
            run: async () => (await loadFiles()).printPaper(await loadPage()),
            isPrint: true,
          },
        ],
      },
    ],
  })
}
