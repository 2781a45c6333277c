/*
 * Runs the download and mail of work orders against a fake IndexedDB, with the PDF service and the
 * file download replaced by mocks. Each test stores its jobs through delegate, calls the public
 * functions, then reads the assignment rows, the settings and the shown mail. Together they pin
 * down when a number is used up, when the work status moves and when the terms become locked.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { closeMail, shownMail } from '../../delivery/compose/openMails'
import { recordSentDocuments } from '../../delivery/mailedDocuments'
import { deliveredTo } from '../../delivery/testing/deliveredTo'
import { downloadBlob } from '../../host/downloads'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { auditService } from '../../storage/audit/auditService'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { areTermsLocked } from '../assigning/changeAssignment'
import { downloadWorkOrder, sendWorkOrder } from './workOrderFiles'

vi.mock('../../host/downloads', () => ({ downloadBlob: vi.fn() }))

// Numbers and rows would otherwise carry over from one test to the next.
freshDatabaseForEachTest()

/**
 * Stands in for fetch and answers with a PDF, unless a test makes a single call fail.
 */
const print = vi.fn(answerWithPdf)

beforeEach(() => {
  vi.stubGlobal('fetch', print)
  vi.stubGlobal('window', { scrollTo: () => undefined })
  // The sequence starts at 7, which is where AA-007 and AA-008 below come from.
  editSettings((now) => ({ ...now, region: 'CH', company: 'Muster AG', workOrderNextNumber: 7 }))
})

afterEach(() => {
  // The open mail and the settings live in module state that outlasts a test, so both are put back
  // by hand.
  closeMail(shownMail.get()?.id ?? '')
  vi.unstubAllGlobals()
  useSettings.setState(useSettings.getInitialState(), true)
})

/**
 * Stores a job and its assignment under the id "of <job id>", which readRow and the audit check
 * rely on. The fixed price of 425 is the amount expected on the order later.
 */
async function delegate(id: string) {
  await estimateRepo.save({
    id,
    region: 'CH',
    status: 'Neu',
    customerSnapshot: {
      company: 'Garage Seefeld',
      officeTel: '044 1',
      deliveryAddress: { street: 'Seestrasse 1', postalCode: '8008', city: 'Zürich' },
    },
    estimatePayload: {
      documentType: 'arbeitsrapport',
      profileId: 'vffs-2025',
      vehicle: { make: 'VW', model: 'Golf', licensePlate: 'ZH 1' },
    },
  })
  await estimateRepo.saveSubAssignment({
    id: `of ${id}`,
    estimateId: id,
    subcontractorId: 7,
    subcontractorSnapshot: { companyName: 'Dellen Meier', email: 'meier@example.com' },
    paymentModel: { type: 'fixed', fixedAmount: 425 },
    currency: 'CHF',
    workStatus: 'Zugewiesen',
    paymentStatus: 'Offen',
    appointmentDate: '2026-03-05',
    appointmentTime: '08:30',
  })
}

/**
 * A missing row becomes a stub, so the expectations fail on its content instead of on undefined.
 */
const readRow = async (id: string) =>
  (await estimateRepo.getSubAssignment(`of ${id}`)) ?? { id: 'none' }

test('a delegation keeps the number of its work order, and no other one gets it', async () => {
  await delegate('a')
  await delegate('b')
  // Started together on purpose: without the lock both could read 7 as the next number.
  await Promise.all([downloadWorkOrder('a'), downloadWorkOrder('b')])
  // The repeat finds AA-007 on its assignment and takes nothing, so the counter ends at 9 after
  // three downloads.
  await downloadWorkOrder('a')
  expect(downloadBlob).toHaveBeenLastCalledWith(expect.anything(), 'AA-007 Dellen Meier.pdf')
  expect(await readRow('b')).toMatchObject({ workOrderNumber: 'AA-008' })
  expect(useSettings.getState().workOrderNextNumber).toBe(9)
  const row = await readRow('a')
  // Paper alone stores the agreed amount but neither starts the work nor locks the terms.
  expect(row).toMatchObject({ workStatus: 'Zugewiesen', agreedAmount: 425 })
  expect(areTermsLocked(row)).toBe(false)
})

test('without the PDF service there is a page to print', async () => {
  await delegate('a')
  // Fails one request only, and the same page is then saved under an .html name.
  print.mockRejectedValueOnce(new Error('offline'))
  await downloadWorkOrder('a')
  expect(downloadBlob).toHaveBeenLastCalledWith(expect.anything(), 'AA-007 Dellen Meier.html')
})

test('the mail tells when, where and which car, and with it the work begins', async () => {
  await delegate('a')
  await sendWorkOrder('a')
  const { subject, body, documents } = shownMail.get()?.draft ?? {}
  expect(subject).toBe('Arbeitsauftrag AA-007 — VW Golf')
  expect(body).toBe(
    [
      'Guten Tag',
      'Im Anhang finden Sie den Arbeitsauftrag.',
      'Vereinbarter Termin: 05.03.2026 08:30',
      'Einsatzort:\nGarage Seefeld\nSeestrasse 1\n8008 Zürich\n044 1',
      'Fahrzeugdaten:\nFahrzeug: VW Golf\nKennzeichen: ZH 1',
      'Freundliche Grüsse\nMuster AG',
    ].join('\n\n'),
  )
  // Proposing the mail isn't sending it: row and job keep their status until the documents are
  // recorded as sent.
  expect(await readRow('a')).toMatchObject({ workStatus: 'Zugewiesen' })
  expect((await estimateRepo.get('a'))?.status).toBe('Neu')

  // Narrows the type for the call below and gives a clear failure if no mail was opened.
  if (!documents) throw new Error('There is no mail')
  await recordSentDocuments(documents, deliveredTo('urs@example.com'))
  const row = await readRow('a')
  expect(row).toMatchObject({
    workOrderNumber: 'AA-007',
    workOrderSentTo: 'urs@example.com',
    workStatus: 'In Arbeit',
  })
  expect(areTermsLocked(row)).toBe(true)
  const job = await estimateRepo.get('a')
  expect(job?.status).toBe('In Arbeit')
  // Starting the work must not invent a repair date.
  expect(job?.estimatePayload?.repairDate).toBeUndefined()
  const [line] = await auditService.getLogsForEntity('sub_assignment', 'of a')
  expect(line).toMatchObject({ eventName: 'sub_assignment.work_order_sent' })
})
