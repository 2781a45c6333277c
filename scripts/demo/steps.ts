/*
 * Performs the single actions of the demo stories by calling the program's own functions for jobs,
 * mails, invoices, receipts, claims and subcontracting. Stories are known by number, and two maps
 * translate the number into the ids of the stored job and invoice, so a job must be written before
 * anything else is done to it and billed before its invoice is used. Jobs are edited through the
 * one open editor, and mails go through the one shown mail, so steps must run one at a time. A
 * missing result throws, which stops the play instead of leaving a gap in the data.
 */
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { approvalTarget } from '../../src/claims/approval/approvalTarget'
import { saveApproval } from '../../src/claims/approval/saveApproval'
import { startAssignment } from '../../src/claims/assignment/assignmentForm'
import { saveAssignment } from '../../src/claims/assignment/saveAssignment'
import { closeMail, shownMail } from '../../src/delivery/compose/openMails'
import { emailInsurer } from '../../src/delivery/insuranceMails/emailInsurer'
import { emailInvoicePDF } from '../../src/delivery/invoiceMails/emailInvoicePDF'
import { emailJobPDF } from '../../src/delivery/jobMails/emailJobPDF'
import { recordSentDocuments } from '../../src/delivery/mailedDocuments'
import { getDeclaration } from '../../src/documents/claims/declaration'
import { onSelectCustomer } from '../../src/editor/customer/changeCustomer'
import type { DocumentStatus } from '../../src/engine/documentTypes'
import { updateInvoiceStatus } from '../../src/invoicing/changeInvoiceStatus'
import { createInvoiceFromJobs } from '../../src/invoicing/fromJobs/createInvoice'
import { payInFull } from '../../src/invoicing/payments/payInFull'
import { cancelInvoice } from '../../src/invoicing/takingBack/cancelInvoice'
import { updateEstimateStatus } from '../../src/jobs/lifecycle/changeStatus'
import { newJob } from '../../src/jobs/newJob'
import { openRecordInEditor } from '../../src/jobs/openRecord'
import { saveCurrentEstimate } from '../../src/jobs/saveCurrentEstimate'
import { changeWorkStatus, markAsPaid } from '../../src/jobs/subWork/changeProgress'
import { issueReceipt, readJobToSettle } from '../../src/receipts/issueReceipt'
import { startHandover } from '../../src/receipts/protocol/handover'
import { saveProtocol } from '../../src/receipts/protocol/saveProtocol'
import { personFullName } from '../../src/records/contacts/personFullName'
import type { CustomerRecord } from '../../src/records/types/customer'
import type { EstimateRecord, JobPayload } from '../../src/records/types/estimate'
import type { InvoiceRecord } from '../../src/records/types/invoice'
import type { PhotoRecord } from '../../src/records/types/photo'
import type { ReceiptRecord } from '../../src/records/types/receipt'
import { changeOpenJob, putInEditor, useOpenJob } from '../../src/state/openJob'
import { buildUserActor } from '../../src/storage/audit/auditActors'
import { auditService } from '../../src/storage/audit/auditService'
import { estimateRepo } from '../../src/storage/repository/estimateRepo'
import { currentTexts } from '../../src/storage/stores/currentTexts'
import { useMasterLists } from '../../src/storage/stores/masterLists'
import { useSettings } from '../../src/storage/stores/settings'
import { assignSubcontractor } from '../../src/subcontracting/assigning/assignSubcontractor'
import { sendStatement } from '../../src/subcontracting/statements/statementFiles'
import { sendWorkOrder } from '../../src/subcontracting/workOrders/workOrderFiles'
import { addDaysIso, todayIso } from '../../src/utils/days'
import { type Business, type DemoJob, picture, signaturePicture } from './business'

/** What a user does, each with the function that his click runs. */

export const jobIds = new Map<number, string>()
/**
 * Filled by bill(). Stories billed together hold the same id, so a step for either of them reaches
 * the shared invoice.
 */
const invoiceIds = new Map<number, string>()

/**
 * Only undefined, null and false count as missing; 0 and an empty string pass. Functions that
 * report failure by returning false or nothing are thus turned into errors.
 */
function need<Value>(value: Value | undefined | null | false, what: string): Value {
  if (value === undefined || value === null || value === false) throw new Error(`No ${what}`)
  return value
}

export const jobIdOf = (story: number) => need(jobIds.get(story), `job ${story}`)
const invoiceIdOf = (story: number) => need(invoiceIds.get(story), `invoice ${story}`)
const readJob = async (story: number) => need(await estimateRepo.get(jobIdOf(story)), 'job')

/**
 * Saves whatever job is in the editor and returns its id, without the navigation that would follow
 * in the program.
 */
async function save() {
  return need(await saveCurrentEstimate({ suppressNavigation: true }), 'saved job')
}

/**
 * The change gets the job as it is at that moment, so successive calls build on each other.
 */
const enter = (change: (job: JobPayload) => JobPayload) =>
  useOpenJob.setState(({ currentEstimate }) => ({ currentEstimate: change(currentEstimate) }))

/** Entries of panels are laid over those with which a new job begins. */
function withEntries(job: JobPayload, { panels = [], ...entries }: JobPayload): JobPayload {
  // Looked up by id, so the entries need not follow the order of the panels. An entry whose id the
  // job lacks is left out.
  const entered = new Map(panels.map((panel) => [panel.id, panel]))
  // Fields other than panels are replaced whole, not merged. Without panels in the entries, the
  // job keeps its own values there.
  return {
    ...job,
    ...entries,
    panels: job.panels?.map((panel) => ({ ...panel, ...entered.get(panel.id) })),
  }
}

/** As soon as a car is written down, its owner has a day for the repair. */
const planRepair = (inDays: number | undefined): JobPayload =>
  inDays === undefined ? {} : { repairDate: addDaysIso(new Date(), inDays) ?? '' }

/**
 * Fills the editor but stores nothing; the caller has to save or delegate. The order matters: the
 * customer is chosen on the new job, then the entries go over what that choice has set, and the
 * planned day comes last and wins over a repair date in the entries.
 */
function beginJob({ customers }: Business, job: DemoJob, inDays?: number) {
  const isParking = job.entries.jobType === 'PARKSCHADEN'
  const start = newJob(isParking ? 'PARKSCHADEN' : 'HAGEL', useSettings.getState())
  putInEditor({ currentEstimate: start })
  // Customers are counted from 1 in the entries: customer 3 is index 2. A number outside the list
  // throws.
  onSelectCustomer(need(customers[job.customer - 1]?.id, 'customer'))
  // The vehicle is merged here field by field, because withEntries() would replace it as a whole.
  enter((now) => withEntries({ ...now, vehicle: { ...now.vehicle, ...job.vehicle } }, job.entries))
  enter((now) => ({ ...now, ...planRepair(inDays) }))
  if (job.selbstbehalt) useOpenJob.setState({ selbstbehalt: job.selbstbehalt })
}

const jobOf = ({ jobs }: Business, story: number) => need(jobs[story], `entries of ${story}`)

/**
 * The id exists only after saving, and later steps find the job through it.
 */
export async function writeJob(business: Business, story: number, inDays?: number) {
  beginJob(business, jobOf(business, story), inDays)
  jobIds.set(story, await save())
}

/**
 * The slash at the end is needed: without it, resolving a name would replace the last folder. The
 * base is this module, so the working directory does not matter.
 */
const PICTURES = new URL('../../src/data-sets/pictures/', import.meta.url)

/** As the program names a photo by its bytes. */
const hashPicture = (name: string) =>
  createHash('sha256')
    .update(readFileSync(new URL(name, PICTURES)))
    .digest('hex')
    .slice(0, 16)

/**
 * The hash is taken from the picture file itself, not from the data URL. The date follows the
 * clock of the play, while the id is new on each run.
 */
const createPhoto = (name: string, caption: string): PhotoRecord => ({
  id: crypto.randomUUID(),
  caption,
  originalFilename: name,
  addedAt: new Date().toISOString(),
  compressedDataUrl: picture(name),
  contentHash: hashPicture(name),
  rotation: 0,
})

/**
 * The change must be synchronous, since the job is saved as soon as it returns.
 */
async function editJob(story: number, change: () => void) {
  await openRecordInEditor(jobIdOf(story))
  change()
  await save()
}

export async function addPhotos(
  { texts, jobs }: Business,
  story: number,
  { hasDetail }: { hasDetail: boolean },
) {
  // Car 2 with a detail gives car2a.jpg and car2b.jpg. Car 3 has a single picture without a
  // letter, so a job with that car must not ask for a detail.
  const { car = 1, entries } = jobs[story] ?? {}
  const isParking = entries?.jobType === 'PARKSCHADEN'
  const photos = hasDetail
    ? [
        createPhoto(`car${car}a.jpg`, texts.photoBefore),
        createPhoto(`car${car}b.jpg`, texts.photoDetail(isParking)),
      ]
    : [createPhoto(`car${car}${car === 3 ? '' : 'a'}.jpg`, texts.photoBefore)]
  await editJob(story, () => {
    // Read after the job has been opened, so the session is that of this job and photos already
    // attached are kept.
    const { session, attachedPhotos = [] } = useOpenJob.getState()
    changeOpenJob(session, { attachedPhotos: [...attachedPhotos, ...photos] })
  })
}

/**
 * A job without later entries is neither opened nor saved.
 */
export async function editLater(business: Business, story: number) {
  const { later } = jobOf(business, story)
  if (later) await editJob(story, () => enter((now) => withEntries(now, later)))
}

export const setStatus = (story: number, status: DocumentStatus) =>
  updateEstimateStatus(jobIdOf(story), status)

export async function writeNote(story: number, noteText: string) {
  const { company, region = 'CH' } = useSettings.getState()
  await auditService.logNote({
    entityType: 'estimate',
    entityId: jobIdOf(story),
    actor: buildUserActor(company),
    region,
    noteText,
  })
}

/** PDFs are made of the demo only once it is loaded; until then the mails say what they weighed. */
let attachedSize = 183_024 - 1024

function attach(name: string) {
  // Raised before use: the first attachment has 183024 bytes, the next 184048. The count runs on
  // across mails, so no two attachments have the same size.
  attachedSize += 1024
  return new File([new Uint8Array(attachedSize)], name, { type: 'application/pdf' })
}

/** Sends the proposed mail, with the attachments that are ticked and those that are named. */
async function sendProposed(also: (attachment: { id: string; ownerId?: string }) => boolean) {
  // The caller must have prepared a mail just before; with none shown, this throws.
  const { id, draft } = need(shownMail.get(), 'mail')
  // The callback is asked only about attachments that are not ticked already, so it can add some
  // but not remove any.
  const ticked = draft.attachments.filter((one) => one.isTicked || also(one))
  // The mail is handed to the history as sent, with the time of the play and blank files under the
  // real names.
  await recordSentDocuments(need(draft.documents, 'sent documents'), {
    channel: 'smtp',
    sentAt: new Date().toISOString(),
    to: draft.to,
    subject: draft.subject,
    body: draft.body,
    attachments: ticked.map(({ historyLabel, ownerId, isRecorded, caseStamp, filename }) => ({
      ...{ historyLabel, ownerId, isRecorded, caseStamp },
      file: attach(filename),
    })),
  })
  // Closed only after the recording, so that the next step does not find this mail still shown.
  closeMail(id)
}

export async function sendJob(story: number) {
  await emailJobPDF(jobIdOf(story))
  await sendProposed(() => false)
}

/**
 * Takes several stories for one collective invoice, such as 24 and 25, and fails if the invoice
 * comes back without a number.
 */
export async function bill(stories: readonly number[]) {
  const invoice = await createInvoiceFromJobs(stories.map(jobIdOf))
  if (!invoice?.invoiceNumber) throw new Error(`${stories} have no invoice`)
  for (const story of stories) invoiceIds.set(story, invoice.id)
}

/** The report of each job goes along. */
export async function sendInvoice(story: number) {
  const id = invoiceIdOf(story)
  const { jobIds: billed = [] } = need(await estimateRepo.getInvoice(id), 'invoice')
  await emailInvoicePDF(id)
  const seen = new Set<string>()
  // Of the attachments not ticked, the first of each billed job is added and its later ones are
  // not. This relies on the report standing first among them. For an invoice over two jobs, up to
  // two are added.
  await sendProposed(({ ownerId = '' }) => {
    const isReport = billed.includes(ownerId) && !seen.has(ownerId)
    seen.add(ownerId)
    return isReport
  })
}

/**
 * The level is stored before the mail is prepared, so the mail is made from an invoice that
 * already has it.
 */
export async function remind(story: number, level: '1. Mahnung' | '2. Mahnung') {
  const id = invoiceIdOf(story)
  await updateInvoiceStatus(id, level)
  await emailInvoicePDF(id)
  await sendProposed(() => false)
}

/**
 * Pays the whole invoice, including the other jobs on it.
 */
export const receivePayment = (story: number) => payInFull([invoiceIdOf(story)])

export const callOff = (story: number, reason: string) =>
  cancelInvoice(invoiceIdOf(story), reason, 'nothing')

const customerOf = ({ customerSnapshot }: EstimateRecord) => customerSnapshot ?? undefined

/** Each signs as he has always signed. */
function signAs({ region, customers }: Business, customer: CustomerRecord | undefined) {
  // Signature pictures are numbered by place in the list, with 0 for the owner, so the customer at
  // index 2 signs with picture 3. Reordering the customers would exchange their signatures.
  const place = customers.findIndex(({ id }) => id === customer?.id) + 1
  return {
    signedBy: personFullName(customer ?? {}),
    signature: picture(signaturePicture(region, place)),
    signatureType: 'canvas',
  } as const
}

const townOfWorkshop = () => useSettings.getState().city ?? ''

/**
 * Signs with the customer as the job has stored him, and with the workshop's town as the place.
 */
export async function approve(business: Business, story: number) {
  const job = await readJob(story)
  const place = townOfWorkshop()
  const signing = { ...signAs(business, customerOf(job)), place, day: undefined }
  need(await saveApproval(job, signing), 'approval')
  // The approval is closed here because no dialog does it, and the next job would otherwise meet
  // it still open.
  approvalTarget.close()
}

/**
 * The usual start of a handover is laid down first and then overridden. The mileage comes from the
 * job and stays empty if none was entered.
 */
export async function handOver(business: Business, story: number) {
  const job = await readJob(story)
  await saveProtocol(job.id, {
    ...startHandover(undefined),
    kmStand: job.estimatePayload?.vehicle?.kmStand ?? '',
    fuelLevel: business.texts.fuelLevel,
    place: townOfWorkshop(),
    ...signAs(business, customerOf(job)),
  })
}

export async function settle(
  business: Business,
  story: number,
  paymentMethod: ReceiptRecord['paymentMethod'],
) {
  // The target is read anew, so the receipt is based on the job as stored after the earlier steps.
  // Its date is the day on which the play stands.
  const target = await readJobToSettle(jobIdOf(story))
  const receipt = await issueReceipt(target, {
    paymentMethod,
    paymentDate: todayIso(),
    place: townOfWorkshop(),
    ...signAs(business, customerOf(target.job)),
  })
  need(receipt, 'receipt')
}

/**
 * The damage is dated back from the day of the step: at 21 days before loading with 4 days, that
 * is 10 June minus 4, so 6 June.
 */
export async function assignClaim(business: Business, story: number, damagedDaysAgo: number) {
  const damageDate = addDaysIso(new Date(), -damagedDaysAgo) ?? ''
  const job = await readJob(story)
  const { insuranceCompanies } = useMasterLists.getState()
  const { repairDate = '' } = job.estimatePayload ?? {}
  // The proposed form comes first, so the two dates here replace its own.
  const form = { ...startAssignment(job, undefined, insuranceCompanies), damageDate, repairDate }
  const declaration = getDeclaration(useSettings.getState(), currentTexts())
  const signing = signAs(business, customerOf(job))
  need(await saveAssignment({ job, form, declaration, signing }, undefined), 'assignment')
}

/**
 * The stored case is spread first and its steps are merged, so a field not named here survives.
 */
export async function openCase(story: number) {
  await estimateRepo.changeInsuranceCase(jobIdOf(story), (stored) => ({
    ...stored,
    steps: { ...stored.steps, insuranceCaseConfirmed: true },
    deductibleMode: 'full',
    customerDocumentPolicy: 'invoice_only',
  }))
}

export async function sendClaim(story: number) {
  // The step is marked ready before the mail to the insurer is prepared, as that mail includes the
  // assignment.
  await estimateRepo.changeInsuranceCase(jobIdOf(story), (stored) => ({
    ...stored,
    steps: { ...stored.steps, assignmentReady: true },
  }))
  // The invoice stays out: the claim is reported before the job is billed.
  const ticked = { letter: true, report: true, assignment: true, invoice: false }
  await emailInsurer(jobIdOf(story), ticked)
  await sendProposed(() => false)
}

/** The job is written for the subcontractor at once, and so gets a number of his series. */
export async function writeForPartner(business: Business, story: number) {
  beginJob(business, jobOf(business, story))
  // No save() comes before this, so the job has no id of its own until the assigning is done. The
  // id is then read from the editor.
  await delegateOpen(business)
  jobIds.set(story, need(useOpenJob.getState().currentEstimateId, 'delegated job'))
}

/**
 * Works on the job in the editor, so nothing else may be opened between beginJob() and this call.
 * The order goes to the first subcontractor in the list, on his own payment model.
 */
async function delegateOpen({ subcontractors: [partner], texts }: Business) {
  const order = assignSubcontractor({
    subId: need(partner?.id, 'subcontractor'),
    paymentModel: need(partner?.defaultPaymentModel, 'terms'),
    paymentTermsDays: 14,
    notes: texts.workOrder,
  })
  need(await order, 'delegation')
}

/**
 * The job must already be assigned, as the order is addressed to its subcontractor.
 */
export async function orderWork(story: number) {
  await sendWorkOrder(jobIdOf(story))
  await sendProposed(() => false)
}

/**
 * Read anew for each step, so no step works on an assignment that an earlier one has changed
 * since.
 */
const readAssignment = async (story: number) =>
  need(await estimateRepo.getSubAssignmentForEstimate(jobIdOf(story)), 'assignment')

export const finishPartnerWork = async (story: number) =>
  changeWorkStatus(await readAssignment(story), 'Erledigt')

export async function stateToPartner(story: number) {
  await sendStatement(jobIdOf(story))
  await sendProposed(() => false)
}

export async function payPartner(story: number) {
  const { id, region } = await readAssignment(story)
  await markAsPaid({ id })
  // Read a second time because paying sets paidAt, which the statement has to share. The statement
  // must exist by now, so stateToPartner() comes first.
  const { subBillingStatementId = '', paidAt } = await readAssignment(story)
  const statement = await estimateRepo.getSubBillingStatement(subBillingStatementId)
  // No screen asks for the reference of the transfer.
  const paid = { status: 'Bezahlt', paidAt, paymentReference: `TXN-DEMO-${region}` }
  // The payment fields are spread last, over the stored statement, and leave the rest of it as it
  // was.
  await estimateRepo.saveSubBillingStatement({ ...need(statement, 'statement'), ...paid })
}

export const readInvoiceOf = async (story: number): Promise<InvoiceRecord> =>
  need(await estimateRepo.getInvoice(invoiceIdOf(story)), 'invoice')
