import { attachPaper } from '../../delivery/attachPaper'
import { proposeMail } from '../../delivery/proposeMail'
import { loadStatementPage } from '../../documents/statement/statementPdf'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import {
  holdStatements,
  reserveStatement,
  storeIssuedStatement,
} from '../../jobs/subWork/storeStatement'
import { takeSubPaperNumber } from '../../storage/numbering/subPaperNumbers'
import { currentTexts } from '../../storage/stores/currentTexts'
import { downloadForSub, previewForSub, printForSub } from '../papers/paperForSub'
import { writeSubMail } from '../papers/writeSubMail'
import { draftStatement } from './draftStatement'

/** The job keeps the number, whatever becomes of the paper. */
async function numberStatement(jobId: string) {
  const { assignment, statement, isStored } = await draftStatement(jobId, takeSubPaperNumber)
  if (!isStored) await reserveStatement(statement, assignment.id)
  return statement
}

async function prepare(jobId: string) {
  const statement = await numberStatement(jobId)
  return {
    page: await loadStatementPage(statement),
    store: () => storeIssuedStatement(statement),
  }
}

/** What was typed in the job counts too. Why it can't be saved has been told. */
export async function downloadStatement(jobId: string) {
  if (await saveEntriesOf(jobId)) await downloadForSub(holdStatements, () => prepare(jobId))
}

async function printStatement(jobId: string) {
  if (await saveEntriesOf(jobId)) await printForSub(holdStatements, () => prepare(jobId))
}

/** Nobody is owed anything by it before it is out, but its number is given: it stands on the page. */
export async function sendStatement(jobId: string) {
  if (!(await saveEntriesOf(jobId))) return
  const statement = await holdStatements(() => numberStatement(jobId))
  const page = await loadStatementPage(statement)
  const { statementNumber = '', subcontractorSnapshot } = statement
  const label = `${currentTexts().subBillingTitle} ${statementNumber}`
  await proposeMail({
    to: subcontractorSnapshot?.email ?? '',
    availableEmails: [],
    ...(await writeSubMail((t) => ({
      subject: `${t.subBillingTitle} ${statementNumber}`,
      text: t.subBillingEmailBody,
    }))),
    attachments: [
      // What the user has seen goes out and is stored, whatever becomes of the job meanwhile.
      await attachPaper({ kind: 'statement', id: jobId, label, loadPage: async () => page }),
    ],
    documents: { kind: 'subStatements', ids: [jobId], statement },
  })
}

export async function previewStatement(jobId: string) {
  const { statement } = await draftStatement(jobId)
  previewForSub({
    label: currentTexts().subBillingTitle,
    number: statement.statementNumber ?? '',
    html: (await loadStatementPage(statement)).html,
    download: () => downloadStatement(jobId),
    mail: () => sendStatement(jobId),
    print: () => printStatement(jobId),
  })
}
