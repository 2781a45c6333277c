/*
 * Turns a build function into the preview and download of a statement. Both go through load, which
 * saves the job's entries, reads the job back, builds the statement and lays it out as a page.
 * Printing is offered only from within the preview.
 */
import { makePdfOrPage } from '../../delivery/files/makePdfOrPage'
import { makePdf } from '../../documents/makePdf'
import { loadStatementPage } from '../../documents/statement/statementPdf'
import { downloadBlob } from '../../host/downloads'
import { printPdfBlob } from '../../host/printPdfBlob'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import type { EstimateRecord } from '../../records/types/estimate'
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { previewForSub } from './paperForSub'

type Build = (
  job: EstimateRecord,
) => Promise<{ statement: SubBillingStatement; language: string | undefined }>

/** A statement that is stored nowhere: it always says what the job comes to by now. */
export function offerStatement(build: Build) {
  /** With what was typed in the job. Throws what to tell the user. */
  async function load(jobId: string) {
    const { subExportSaveFailed, estimateNotFound, subBillingTitle } = currentTexts()
    // Saving has to come before reading, because build works on the stored record and would
    // otherwise miss what was just typed. A failed save stops here, so no statement is made from
    // older figures.
    if (!(await saveEntriesOf(jobId))) throw new Error(subExportSaveFailed)
    const job = await estimateRepo.get(jobId)
    if (!job) throw new Error(estimateNotFound)
    const { statement, language } = await build(job)
    const { html } = await loadStatementPage(statement, language)
    // Without a number the trim below removes the leading space, and the file name is just the
    // title.
    const number = statement.statementNumber ?? ''
    return { html, number, filename: `${number} ${subBillingTitle}.pdf`.trim() }
  }
  async function download(jobId: string) {
    const { html, filename } = await load(jobId)
    const file = await makePdfOrPage(html, filename)
    await downloadBlob(file.blob, file.filename)
  }
  async function print(jobId: string) {
    const page = await load(jobId)
    const blob = await makePdf(page)
    // Where no PDF was made, nothing is printed and no error is raised.
    if (blob) await printPdfBlob(blob, page.filename)
  }
  async function preview(jobId: string) {
    const { html, number } = await load(jobId)
    previewForSub({
      label: currentTexts().subBillingTitle,
      number,
      html,
      // Both actions load the job again when clicked, so they use its state at that moment and not
      // the page on display.
      download: () => download(jobId),
      print: () => print(jobId),
    })
  }
  return { preview, download }
}
