import { numberOfRecord } from '../../records/recordFacts'
import { currentTexts } from '../../storage/stores/currentTexts'
import { previewPaper } from '../preview/previewPaper'
import { type CounterPaper, type CounterRecord, readPaper } from './counterPaper'

/** Shows it as the customer has it, with all ways to give it to him. */
export async function openPaper<Row extends CounterRecord>(paper: CounterPaper<Row>, id: string) {
  const row = await readPaper(paper, id)
  const email = async () => (await import('./emailPaper')).emailPaper(paper, id)
  previewPaper({
    label: currentTexts()[paper.label],
    number: numberOfRecord(paper.table, row),
    loadPage: async () => paper.loadPage(await readPaper(paper, id)),
    mail: paper.isCancelled(row) ? undefined : email,
  })
}
