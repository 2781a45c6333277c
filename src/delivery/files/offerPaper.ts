/*
 * Turns three functions that take a paper's id into row actions, each pairing an icon and a text
 * key with the function it runs.
 */
import { Download, Eye, type LucideIcon, Printer } from 'lucide-react'
import type { RowAction } from '../../jobs/jobActions'
import type { TextKey } from '../../locales/types'

type Run = (id: string) => Promise<unknown>

const offer = (icon: LucideIcon, label: TextKey, run: Run): RowAction<unknown> => ({
  // The label is looked up in the texts passed in, so it follows them on each call.
  describe: (_, t) => ({ icon, label: t[label] }),
  run,
})

/** What every paper offers that was signed at the counter. */
export const offerPaper = (paper: { preview: Run; print: Run; download: Run }) => ({
  preview: offer(Eye, 'invoiceAnsehen', paper.preview),
  print: offer(Printer, 'drucken', paper.print),
  download: offer(Download, 'download', paper.download),
})
