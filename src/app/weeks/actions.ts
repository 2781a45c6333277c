import { isInvoiceCancelled } from '../../records/invoices/invoiceFacts'
import { PRICING_UNIT_VERSION } from '../../records/pricingUnit'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import {
  chance,
  changeTo,
  type Device,
  exchangeFolder,
  killWhileLooking,
  pick,
  restart,
  type Week,
} from './devices'

async function changeJob(
  { world, ledger }: Week,
  { opened, name }: Device,
  { id }: EstimateRecord,
  change: (job: EstimateRecord) => EstimateRecord,
) {
  let states: EstimateRecord[] = []
  await world.run(
    opened.program.changeJob(id, (job) => {
      states = [job, change(job)]
      return states[1] ?? job
    }),
  )
  ledger.noteSave(`${name}, job ${id}`, states[0], states[1])
}

/** Entries and record name him both, as the editor stores them. */
const withCustomer = (job: EstimateRecord, company: string): EstimateRecord => ({
  ...job,
  customerName: company,
  customerSnapshot: { company },
  estimatePayload: { ...job.estimatePayload, customerSnapshot: { company } },
})

const changeEntries = (week: Week, device: Device, job: EstimateRecord, entries: JobPayload) =>
  changeJob(week, device, job, (now) => ({
    ...now,
    estimatePayload: { ...now.estimatePayload, ...entries },
  }))

async function changeInvoice(
  { world, ledger }: Week,
  { opened, name }: Device,
  { id }: InvoiceRecord,
  change: (invoice: InvoiceRecord) => InvoiceRecord,
) {
  let states: InvoiceRecord[] = []
  const written = await world.run(
    opened.program.changeInvoice(id, (invoice) => {
      states = [invoice, change(invoice)]
      return states[1] ?? invoice
    }),
  )
  ledger.noteSave(`${name}, invoice ${id}`, states[0], states[1])
  return written.after
}

export async function createJob({ world, ledger }: Week, { opened, name }: Device) {
  const { estimateRepo, nextNumber } = opened.program
  const entered: EstimateRecord = {
    id: `job-${ledger.next()}`,
    reportNumber: await world.run(nextNumber()),
    status: 'Neu',
    region: 'CH',
    totalCHF: 1000,
    estimatePayload: {
      documentType: 'arbeitsrapport',
      // One that no release knows: its jobs are billed at their total.
      profileId: 'tariff-2040',
      documentDate: '2026-06-01',
      pricingUnitVersion: PRICING_UNIT_VERSION,
      vehicle: { make: ledger.enter(), insurance: 'Helvetia' },
      notiz: ledger.enter(),
    },
  }
  const job = withCustomer(entered, ledger.enter())
  await world.run(estimateRepo.save(job))
  ledger.noteSave(`${name}, new ${job.id}`, undefined, job)
}

type Action<Row> = (week: Week, device: Device, row: Row) => unknown

export const JOB_ACTIONS: readonly Action<EstimateRecord>[] = [
  function writeNote(week, device, job) {
    return changeEntries(week, device, job, { notiz: week.ledger.enter() })
  },
  function emptyNote(week, device, job) {
    return changeEntries(week, device, job, { notiz: '' })
  },
  function describeVehicle(week, device, job) {
    const field = pick(week, ['make', 'color', 'licensePlate']) ?? 'make'
    const entry = week.ledger.enter()
    return changeJob(week, device, job, ({ estimatePayload, ...now }) => ({
      ...now,
      estimatePayload: {
        ...estimatePayload,
        vehicle: { ...estimatePayload?.vehicle, [field]: entry },
      },
    }))
  },
  function renameCustomer(week, device, job) {
    const company = week.ledger.enter()
    return changeJob(week, device, job, (now) => withCustomer(now, company))
  },
  function countDents(week, device, job) {
    const id = pick(week, ['hood', 'roof', 'door']) ?? ''
    const panel = { id, techniker: week.ledger.enter() }
    const isRemoved = chance(week, 0.2)
    return changeJob(week, device, job, ({ estimatePayload, ...now }) => {
      const others = (estimatePayload?.panels ?? []).filter((row) => row.id !== id)
      const panels = isRemoved ? others : [...others, panel]
      return { ...now, estimatePayload: { ...estimatePayload, panels } }
    })
  },
  async function addPhoto({ world, ledger }, device, { id }) {
    const { opened, name } = device
    // Files lie only where they were added.
    if (device.isElsewhere) return
    const photoId = ledger.enter('photo')
    const photo = {
      id: photoId,
      estimateId: id,
      caption: ledger.enter(),
      compressedDataUrl: `data:image/jpeg;base64,${btoa(photoId)}`,
    }
    await world.run(opened.program.estimateRepo.savePhoto(photo))
    ledger.noteSave(`${name}, photo of ${id}`, undefined, photo)
  },
  async function deletePhoto(week, { opened, name }, { id }) {
    const { estimateRepo } = opened.program
    const photo = pick(week, await week.world.run(estimateRepo.getPhotosForEstimate(id)))
    if (!photo) return
    await week.world.run(estimateRepo.deletePhoto(photo.id))
    week.ledger.noteSave(`${name}, photo of ${id}`, photo, undefined)
  },
  async function deleteJob(week, { opened, name }, { id, invoiceId }) {
    if (invoiceId || chance(week, 0.6)) return
    const { estimateRepo } = opened.program
    const before = await week.world.run(opened.program.readAll())
    await week.world.run(estimateRepo.remove(id))
    const after = await week.world.run(opened.program.readAll())
    week.ledger.noteSave(`${name}, deleted ${id}`, before, after)
  },
  async function bill({ world, ledger }, { opened, name }, { id }) {
    const result = await world.run(opened.program.billJob(id))
    if (result) ledger.noteSave(`${name}, bill of ${id}`, undefined, result.invoice)
  },
  async function splitBill(week, { opened, name }, { id }) {
    const carPaidBy = chance(week, 0.5) ? 'insurance' : 'customer'
    const halves = await week.world.run(opened.program.splitBill(id, carPaidBy))
    if (halves) week.ledger.noteSave(`${name}, split of ${id}`, undefined, halves)
  },
  async function lendForInsurer({ world }, { opened }, job) {
    await world.run(opened.program.lendCar(job))
  },
  async function addDocument({ world, ledger }, { opened, name, isElsewhere }, { id }) {
    if (isElsewhere) return
    const documentId = `document-${ledger.next()}`
    const document = {
      id: documentId,
      estimateId: id,
      filename: `${ledger.enter()}.pdf`,
      blob: new Blob([documentId]),
    }
    await world.run(opened.program.estimateRepo.saveDocument(document))
    ledger.noteSave(`${name}, document of ${id}`, undefined, document)
  },
  async function addSideRow({ world, ledger }, { opened, name }, { id }) {
    const { estimateRepo } = opened.program
    const row = { id: `row-${ledger.next()}`, estimateId: id }
    const entry = ledger.enter()
    let before: unknown
    const kinds = [
      () => estimateRepo.saveSubAssignment({ ...row, notes: entry }),
      // Whoever signs second finds the one that stands.
      () => estimateRepo.addAssignment({ ...row, signerName: entry, signedAt: '2026-06-01' }),
      () =>
        estimateRepo.changeInsuranceCase(id, (insuranceCase) => {
          before = insuranceCase
          return { ...insuranceCase, officeId: entry }
        }),
    ]
    const save = kinds[Math.floor(world.random() * kinds.length)]
    const saved = await world.run<unknown>(save?.() ?? Promise.resolve())
    ledger.noteSave(`${name}, side row of ${id}`, before, saved)
  },
  async function writeReceipt(week, device, job) {
    const { world, ledger } = week
    const { id, quittungId } = job
    const { opened, name } = device
    if (quittungId) return
    const number = String(Math.floor(world.random() * 3))
    const row = { id: `receipt-${ledger.next()}`, rapportId: id, place: ledger.enter() }
    const receipt = { ...row, receiptNumber: `Q-${number}`, paymentAmount: 10 }
    await world.run(opened.program.estimateRepo.saveReceipt(receipt))
    ledger.noteSave(`${name}, receipt of ${id}`, undefined, receipt)
    await changeJob(week, device, job, (now) => ({ ...now, quittungId: receipt.id }))
  },
  async function lendCar({ world, ledger }, { opened, name }, { id }) {
    const number = String(Math.floor(world.random() * 3))
    const row = { id: `rental-${ledger.next()}`, rapportId: id, place: ledger.enter() }
    const agreement = { ...row, rentalNumber: `M-${number}` }
    await world.run(opened.program.estimateRepo.saveRental(agreement))
    ledger.noteSave(`${name}, rental of ${id}`, undefined, agreement)
  },
]

export const INVOICE_ACTIONS: readonly Action<InvoiceRecord>[] = [
  function writeNote(week, device, invoice) {
    if (invoice.emailSentAt) return undefined
    const manualIntroText = week.ledger.enter()
    return changeInvoice(week, device, invoice, (now) => ({ ...now, manualIntroText }))
  },
  async function send(week, device, invoice) {
    if (!invoice.invoiceNumber || invoice.emailSentAt || isInvoiceCancelled(invoice)) return
    const emailSentAt = new Date(week.world.now()).toISOString()
    const sent = await changeInvoice(week, device, invoice, (now) => ({
      ...now,
      emailSentAt,
      invoiceStatus: 'Rechnung zugestellt',
    }))
    week.ledger.noteSending(sent)
  },
  async function pay({ world, ledger }, { opened, name }, invoice) {
    if (!invoice.invoiceNumber || isInvoiceCancelled(invoice)) return
    const paid = await world.run(opened.program.payInvoice(invoice, ledger.next(), ledger.enter()))
    ledger.noteSave(`${name}, payment of ${invoice.id}`, invoice, paid)
  },
  async function takeBackPayment({ world }, { opened }, invoice) {
    await world.run(opened.program.takeBackPayment(invoice))
  },
  async function cancel(week, { opened }, invoice) {
    if (!invoice.invoiceNumber || isInvoiceCancelled(invoice) || chance(week, 0.5)) return
    await week.world.run(opened.program.cancelBill(invoice.id))
  },
  async function deleteInvoice(week, { opened, name }, invoice) {
    if (invoice.emailSentAt || chance(week, 0.5)) return
    const halves = await week.world.run(opened.program.deleteInvoice(invoice))
    week.ledger.noteSave(`${name}, deleted ${invoice.id}`, halves, undefined)
  },
]

function changeSettings({ ledger }: Week, { opened }: Device) {
  const { before, after } = opened.program.changeSettings(ledger.enter())
  ledger.noteSettings(before, after)
}

export const DEVICE_ACTIONS: readonly ((week: Week, device: Device) => unknown)[] = [
  function loseOrFindConnection(_, { connection }) {
    connection.state.isOffline = !connection.state.isOffline
  },
  function loseOrFindConnectionToo(_, { connection }) {
    connection.state.isOffline = !connection.state.isOffline
  },
  async function changeFolder(week, device) {
    const { state } = device.connection
    const isAtHome = !device.isElsewhere
    if (state.isOffline || (isAtHome && (chance(week, 0.5) || state.folder !== device.folder)))
      return
    const other = week.createFolder()
    await other.setStoredPath({ path: 'other' })
    await changeTo(week, device, isAtHome ? other : device.folder)
  },
  exchangeFolder,
  exchangeFolder,
  restart,
  killWhileLooking,
  async function undoNews(week, { opened, name }) {
    const { program } = opened
    const news = await week.world.run(program.readNews())
    if (news.length === 0) return
    const before = await week.world.run(program.readAll())
    const undone = await week.world.run(program.undoNews(news))
    const after = await week.world.run(program.readAll())
    week.log(`${undone} undone`)
    week.ledger.noteSave(`${name}, undone`, before, after)
  },
  changeSettings,
  changeSettings,
  function changeAddressBook(week, { opened, name }) {
    const { saveCustomer, useMasterLists } = opened.program
    const known = pick(week, useMasterLists.getState().customers)
    const isNew = !known || chance(week, 0.4)
    // Of one field the newest change stands, without a question.
    const field = { office: 'phone', hall: 'street', phone: 'city' }[name] ?? 'email'
    const after = isNew
      ? { company: week.ledger.enter() }
      : { ...known, [field]: week.ledger.enter() }
    saveCustomer(after, isNew ? undefined : known)
    week.ledger.noteSave(`${name}, address book`, isNew ? undefined : known, after)
  },
]
