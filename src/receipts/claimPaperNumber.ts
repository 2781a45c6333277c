import { type Claim, claimNumber } from '../invoicing/claimNumber'
import { countPast } from '../jobs/issueReportNumber'
import {
  holdReportNumbers,
  type NextReportNumber,
  nextReportNumber,
} from '../storage/numbering/nextReportNumber'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'

/** A receipt, or another paper that is signed at the counter. */
export type NewPaper<Row extends { id: string }> = {
  documentType: 'quittung' | 'mietvertrag'
  /** What stands in the work folder under the number of such a paper. */
  folder: Claim<NextReportNumber, Row>['folder']
  numbered: (reportNumber: string) => Row
  /** Together with all that changes through it. */
  store: (row: Row) => Promise<readonly Row[]>
  renumber: (row: Row) => Promise<readonly Row[]>
}

/** Stores the paper under the next number, and another one where that belongs to another device. */
export async function claimPaperNumber<Row extends { id: string }>(paper: NewPaper<Row>) {
  const { documentType, folder, numbered } = paper
  const findNext = () => nextReportNumber(useSettings.getState(), documentType)
  let stored: Row | undefined
  const claim: Claim<NextReportNumber, Row> = {
    folder,
    numberRows: ({ reportNumber }) => [numbered(reportNumber)],
    store: (wanted) =>
      holdReportNumbers(async () => {
        const next = await findNext()
        // A job whose numbers begin alike was quicker.
        if (next.reportNumber !== wanted.reportNumber) return undefined
        const row = numbered(next.reportNumber)
        const rows = await (stored ? paper.renumber(row) : paper.store(row))
        countPast(next, documentType)
        stored = rows[0]
        return rows
      }),
    findNext(taken) {
      countPast(taken, documentType)
      return findNext()
    },
  }
  await claimNumber(claim, await findNext())
  if (!stored) throw new Error(currentTexts().issueVerifyFailedToast)
  return stored
}
