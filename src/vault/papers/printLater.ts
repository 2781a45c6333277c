import { getActiveAdapterLabel } from '../../host/workFolder/vaultAdapter'
import type { WaitingFile } from '../../storage/repository/waitingFiles'
import { noteWaitingPapers, PAPER_TABLES } from './waitingPapers'

/** A record is done without its printed form. Nobody looks into the folder of a phone itself. */
export async function printLater(files: readonly WaitingFile[]) {
  if (getActiveAdapterLabel() === 'android-local') return
  const papers = files.flatMap(({ kind, id }) => {
    const table = PAPER_TABLES.find((name) => name === kind)
    return table ? { table, id } : []
  })
  if (papers.length > 0) await noteWaitingPapers(papers)
}
