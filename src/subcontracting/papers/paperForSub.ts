import { Download, Mail, Printer } from 'lucide-react'
import { makePdfOrPage } from '../../delivery/files/makePdfOrPage'
import { type DocumentPage, makePdf } from '../../documents/makePdf'
import type { NamedBlob } from '../../host/android/androidSharing'
import { downloadBlob } from '../../host/downloads'
import { printPdfBlob } from '../../host/printPdfBlob'
import { previewTarget } from '../../state/previewTarget'
import { currentTexts } from '../../storage/stores/currentTexts'

/** A paper for a subcontractor, ready to leave the house. */
export type PaperForSub = {
  page: DocumentPage
  /** Notes that he has it. */
  store: () => Promise<unknown>
}

/** Runs one at a time: nobody else gets a number meanwhile. */
type Hold = (run: () => Promise<NamedBlob | null>) => Promise<NamedBlob | null>

/** Of a paper that could not be made only its number is noted, and none leaves that was not noted. */
async function handOut(
  hold: Hold,
  prepare: () => Promise<PaperForSub>,
  make: (page: DocumentPage) => Promise<NamedBlob | null>,
) {
  return hold(async () => {
    const { page, store } = await prepare()
    const file = await make(page)
    if (file) await store()
    return file
  })
}

export async function downloadForSub(hold: Hold, prepare: () => Promise<PaperForSub>) {
  const file = await handOut(hold, prepare, ({ html, filename }) => makePdfOrPage(html, filename))
  if (file) await downloadBlob(file.blob, file.filename)
}

export async function printForSub(hold: Hold, prepare: () => Promise<PaperForSub>) {
  const file = await handOut(hold, prepare, async (page) => {
    const blob = await makePdf(page)
    return blob && { blob, filename: page.filename }
  })
  if (file) await printPdfBlob(file.blob, file.filename)
}

type Preview = {
  /** What it is. */
  label: string
  number: string
  html: string
  download: () => Promise<unknown>
  /** Missing where it goes along with another mail. */
  mail?: () => Promise<unknown>
  print: () => Promise<unknown>
}

/** As it would go out; looking at it uses no number. */
export function previewForSub({ label, number, html, download, mail, print }: Preview) {
  const t = currentTexts()
  previewTarget.open({
    title: `${label} ${number}`,
    variants: [
      {
        label,
        load: async () => html,
        actions: [
          { icon: Printer, label: t.drucken, run: print, isPrint: true },
          { icon: Download, label: t.download, run: download },
          ...(mail ? [{ icon: Mail, label: t.emailSenden, run: mail, closesPreview: true }] : []),
        ],
      },
    ],
  })
}
