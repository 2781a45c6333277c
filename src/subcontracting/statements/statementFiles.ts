import { Download } from 'lucide-react'
import { previewTarget } from '../../app/state/previewTarget'
import { currentTexts } from '../../data/state/currentTexts'
import { makePdfOrPage } from '../../delivery/files/makePdfOrPage'
import { nameStatement } from '../../documents/statement/renderStatement'
import { loadStatementPage } from '../../documents/statement/statementPdf'
import { downloadBlob } from '../../host/downloads'
import { draftStatement, issueStatement } from './issueStatement'

/** What is downloaded counts as handed over, so it is stored first. */
export async function downloadStatement(jobId: string) {
  const { html, filename } = await loadStatementPage(await issueStatement(jobId))
  const file = await makePdfOrPage(html, filename)
  await downloadBlob(file.blob, file.filename)
}

/** As it would go out; looking at it uses no number. */
export async function previewStatement(jobId: string) {
  const { statement } = await draftStatement(jobId)
  const t = currentTexts()
  previewTarget.open({
    title: nameStatement(t, statement),
    variants: [
      {
        label: t.subBillingDocument,
        load: async () => (await loadStatementPage(statement)).html,
        actions: [{ icon: Download, label: t.download, run: () => downloadStatement(jobId) }],
      },
    ],
  })
}
