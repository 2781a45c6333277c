/*
 * Builds the actions a list offers for a paper: preview, print, download, mail and opening its
 * folder. Each pairs a description, which depends on the row, with a run that gets only the id.
 */
import { Download, Eye, FolderOpen, type LucideIcon, Mail, Printer } from 'lucide-react'
import { isDesktopHost } from '../../host/detect'
import type { RowAction } from '../../jobs/jobActions'
import type { TextKey } from '../../locales/types'
import { revealPaper } from '../files/revealFolder'
import { type CounterPaper, type CounterRecord, readPaper } from './counterPaper'

/**
 * Imported when a file is first wanted, not along with the list.
 */
const loadFiles = () => import('../files/paperFiles')

/** What can be done with it from its list. */
export function offerPaper<Row extends CounterRecord>(paper: CounterPaper<Row>) {
  // Reads the row by its id when the action runs, so the page shows what is stored by then and a
  // paper that is gone throws its message.
  const loadPage = async (id: string) => paper.loadPage(await readPaper(paper, id))
  const offer = (
    icon: LucideIcon,
    label: TextKey,
    run: (id: string) => Promise<unknown>,
    isOffered: (row: Row) => boolean = () => true,
  ): RowAction<Row> => ({
    // An action that is not offered for a row has no description: a cancelled paper loses its mail
    // action but keeps preview, print and download.
    describe: (row, t) => (isOffered(row) ? { icon, label: t[label] } : undefined),
    run,
  })
  return {
    preview: offer(Eye, 'invoiceAnsehen', async (id) =>
      (await import('./openPaper')).openPaper(paper, id),
    ),
    print: offer(Printer, 'drucken', async (id) =>
      (await loadFiles()).printPaper(await loadPage(id)),
    ),
    download: offer(Download, 'download', async (id) =>
      (await loadFiles()).downloadPaper(await loadPage(id)),
    ),
    mail: offer(
      Mail,
      'emailSenden',
      async (id) => (await import('./emailPaper')).emailPaper(paper, id),
      (row) => !paper.isCancelled(row),
    ),
    reveal: offer(FolderOpen, 'ordnerOeffnen', (id) => revealPaper(paper, id), isDesktopHost),
  }
}
