/*
 * Turns a signed paper into a proposed mail. The stored row leads to its job, the job to the
 * customer, and the customer to the addresses; the texts come from the paper's own description.
 * The paper itself is attached with a loader for its page.
 */
import { emailKindLabels, resolveRecipientEmails } from '../../records/contacts/emailRecipients'
import { numberOfRecord, RECORD_FACTS } from '../../records/recordFacts'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { attachPaper } from '../attachPaper'
import { resolveJobCustomer } from '../jobMails/jobRecipients'
import { proposeMail } from '../proposeMail'
import { type CounterPaper, type CounterRecord, namePaper, readPaper } from './counterPaper'

/**
 * Reads the row anew instead of using the one emailPaper holds, so a cancellation stored in
 * between makes it throw rather than hand out the page.
 */
async function loadStanding<Row extends CounterRecord>(paper: CounterPaper<Row>, id: string) {
  const row = await readPaper(paper, id)
  if (!paper.isCancelled(row)) return paper.loadPage(row)
  throw new Error(`${numberOfRecord(paper.table, row)}: ${currentTexts()[paper.cancelled]}`)
}

/** Proposes the mail with which the customer gets what he has signed. */
export async function emailPaper<Row extends CounterRecord>(paper: CounterPaper<Row>, id: string) {
  const row = await readPaper(paper, id)
  const attachment = await attachPaper({
    kind: RECORD_FACTS[paper.table].marker,
    id,
    label: namePaper(paper, row),
    loadPage: () => loadStanding(paper, id),
  })
  // It may never have come from the device on which it was signed.
  const job = await estimateRepo.get(row.rapportId ?? '')
  // Without a job, an object with just the id of the paper is resolved in its place.
  const customer = resolveJobCustomer(job ?? { id })
  const { toPrimary: to, availableEmails } = resolveRecipientEmails({
    resolved: customer,
    labels: emailKindLabels(currentTexts()),
    prefer: 'billing',
  })
  // The extra files are taken out here, so the rest can be spread into the mail as its texts; the
  // signed paper stays first.
  const { offered = [], ...texts } = await paper.draftMail(row, job, customer)
  await proposeMail({
    to,
    availableEmails,
    ...texts,
    attachments: [attachment, ...offered],
    documents: { kind: paper.mailedAs, ids: [id] },
  })
}
