/*
 * Downloads, prints, mails and previews the work order of a delegated job. The first three save
 * the job's open entries, load its photos, then draw the order under a number that is taken and
 * reserved while the shared lock is held. What is noted afterwards differs: paper hands over a
 * callback, a mail carries the order's facts in its documents. A preview takes neither lock nor
 * reservation.
 */
import { attachPaper } from '../../delivery/attachPaper'
import { proposeMail } from '../../delivery/proposeMail'
import { loadPrintableJob } from '../../documents/jobPdf/loadPrintableJob'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { notePrintedWorkOrder, reserveWorkOrder } from '../../jobs/subWork/noteWorkOrder'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { takeSubPaperNumber } from '../../storage/numbering/subPaperNumbers'
import { currentTexts } from '../../storage/stores/currentTexts'
import { joinNameParts } from '../../utils/joinTexts'
import { withKeyedLock } from '../../utils/keyedLock'
import { downloadForSub, previewForSub, printForSub } from '../papers/paperForSub'
import { describeVisit, writeSubMail } from '../papers/writeSubMail'
import { drawWorkOrder } from './drawWorkOrder'

/** One after the other, also between windows, so that no number is given out twice. */
const holdWorkOrders = <Result>(run: () => Promise<Result>) => withKeyedLock('work orders', run)

/** Nothing where the job can't be saved or the user doesn't want it without all photos. */
const readyJob = async (jobId: string) =>
  (await saveEntriesOf(jobId)) ? loadPrintableJob(jobId) : null

/** Its delegation keeps the number, whatever becomes of the paper. */
async function issueWorkOrder(jobId: string, photos: readonly PhotoRecord[]) {
  // Taking a number and reserving it must stay within one hold of the lock, which the callers
  // provide; this function doesn't lock by itself.
  const drawn = await drawWorkOrder(jobId, photos, takeSubPaperNumber)
  if (!drawn.assignment.workOrderNumber) await reserveWorkOrder(drawn.workOrder)
  return drawn
}

/**
 * Nothing is noted as printed here: store is handed over uncalled, for whoever receives the page
 * to run.
 */
async function prepare(jobId: string, photos: readonly PhotoRecord[]) {
  const { page, workOrder } = await issueWorkOrder(jobId, photos)
  return { page, store: () => notePrintedWorkOrder(workOrder) }
}

export async function downloadWorkOrder(jobId: string) {
  const ready = await readyJob(jobId)
  if (ready) await downloadForSub(holdWorkOrders, () => prepare(jobId, ready.photos))
}

async function printWorkOrder(jobId: string) {
  const ready = await readyJob(jobId)
  if (ready) await printForSub(holdWorkOrders, () => prepare(jobId, ready.photos))
}

/**
 * Make and model are both optional, and sendWorkOrder drops an empty name from the subject
 * together with its dash.
 */
const nameCar = ({ estimatePayload }: EstimateRecord) =>
  joinNameParts(estimatePayload?.vehicle?.make, estimatePayload?.vehicle?.model)

/** The work begins once the mail is out. One that is called off leaves its number for the next. */
export async function sendWorkOrder(jobId: string) {
  const ready = await readyJob(jobId)
  if (!ready) return
  // The lock covers issuing only. It is free again before the mail is written and proposed, so an
  // open draft doesn't hold up other work orders.
  const { job, assignment, page, workOrder } = await holdWorkOrders(() =>
    issueWorkOrder(jobId, ready.photos),
  )
  const { number } = workOrder
  const label = `${currentTexts().workOrderTitle} ${number}`
  await proposeMail({
    to: assignment.subcontractorSnapshot?.email ?? '',
    availableEmails: [],
    ...(await writeSubMail((t) => ({
      subject: [`${t.workOrderTitle} ${number}`, nameCar(job)].filter(Boolean).join(' — '),
      text: t.subEmailWorkOrderBody,
      blocks: describeVisit(job, assignment, t),
    }))),
    attachments: [
      await attachPaper({ kind: 'workOrder', id: jobId, label, loadPage: async () => page }),
    ],
    documents: { kind: 'workOrders', ids: [jobId], workOrder },
  })
}

export async function previewWorkOrder(jobId: string) {
  // Looking needs no saved entries and no question about missing photos; the actions below ask for
  // both.
  const ready = await loadPrintableJob(jobId, { skipPhotoConfirm: true })
  if (!ready) return
  // Without a third argument the number comes from nextSubPaperNumber and isn't reserved, so it is
  // no promise to this job.
  const { page, workOrder } = await drawWorkOrder(jobId, ready.photos)
  previewForSub({
    label: currentTexts().workOrderTitle,
    number: workOrder.number,
    html: page.html,
    // Each action starts over from the job's id and draws the order again, rather than reusing the
    // previewed page.
    download: () => downloadWorkOrder(jobId),
    mail: () => sendWorkOrder(jobId),
    print: () => printWorkOrder(jobId),
  })
}
