import { getActiveAdapterLabel } from '../../host/workFolder/vaultAdapter'
import type { FileWriter } from '../waitingQueue'
import { noteWaitingPaper, type PaperTable } from './waitingPapers'

/** The record is done without its printed form. Nobody looks into the folder of a phone itself. */
export const printsLater =
  (table: PaperTable): FileWriter =>
  async (id) => {
    if (getActiveAdapterLabel() !== 'android-local') await noteWaitingPaper(table, id)
    return 'done'
  }
