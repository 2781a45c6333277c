/*
 * Drives the hand-over dialog over a fake IndexedDB, from openHandOver to the mail draft or the
 * download. Questions and downloads are mocked, while the assessment, the packing and the
 * repository run for real. The helper open saves job 'a', sets the target and renders the dialog.
 * The tests then press buttons and change the stored job through the repository, as another window
 * would.
 */
import 'fake-indexeddb/auto'
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { closeMail, shownMail } from '../../delivery/compose/openMails'
import { showConfirm } from '../../dialogs/confirm'
import { downloadBlob } from '../../host/downloads'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { handOverTarget, openHandOver } from './handOverTarget'
import { JobTransferExportModal } from './JobTransferExportModal'

vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))
// Besides saving nothing, this mock is the witness that no file has left.
vi.mock('../../host/downloads', () => ({ downloadBlob: vi.fn() }))

freshDatabaseForEachTest()
// Answers each question with yes. The void matters: the call returns the mock, which is a
// function, and Vitest would run a function returned from beforeEach as a teardown.
beforeEach(() => void vi.mocked(showConfirm).mockResolvedValue(true))
// The target and the open mail live outside React, so unmounting does not reset them, and they
// would reach into the next test.
afterEach(() => {
  cleanup()
  handOverTarget.close()
  const mail = shownMail.get()
  if (mail) closeMail(mail.id)
})

async function open(fields: Partial<EstimateRecord> = {}) {
  await estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-1',
    status: 'In Arbeit',
    estimatePayload: { documentType: 'arbeitsrapport' },
    ...fields,
  })
  // The target is set before the render, so the dialog is there from the first draw and tests can
  // query it without waiting.
  await openHandOver('a')
  render(<JobTransferExportModal />)
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
const isChosen = (name: RegExp) => screen.getByRole<HTMLInputElement>('radio', { name }).checked

test('a job that was shared before opens as it was shared, and its key can be renewed', async () => {
  const encryptionKey = 'PDR-first'
  await open({
    transferredTo: { transferId: 't', mode: 'shared', recipientLabel: 'Muster', encryptionKey },
  })
  expect(isChosen(/Mit Partner teilen/)).toBe(true)
  expect(screen.getByText(/bereits übergeben oder geteilt.*\(Muster\)/)).toBeTruthy()
  expect(screen.getByText(encryptionKey)).toBeTruthy()
  press('Neu generieren')
  // The old key is replaced and the button is gone with it, so one open dialog renews a key once.
  expect(screen.queryByText(encryptionKey)).toBeNull()
  expect(screen.queryByRole('button', { name: 'Neu generieren' })).toBeNull()
})

test('a mail that is closed unsent brings the dialog back as it was filled in', async () => {
  await open()
  const message = screen.getByLabelText('Nachricht an den Empfänger (optional)')
  fireEvent.change(message, { target: { value: 'Bis Freitag' } })
  press('E-Mail senden')
  await waitFor(() => expect(shownMail.get()).toBeTruthy())
  // No key was chosen, so the mail channel has to ask before it goes on.
  expect(showConfirm).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Unverschlüsselt versenden?' }),
  )
  expect(screen.queryByRole('dialog')).toBeNull()
  // An open mail is not yet a sent one, so the job must not be marked.
  expect((await estimateRepo.get('a'))?.transferredTo).toBeUndefined()

  // Stands for the user closing the mail. The modal is still mounted and draws the dialog again as
  // soon as the target is back.
  shownMail.get()?.draft.onCancelled?.()
  expect(await screen.findByDisplayValue('Bis Freitag')).toBeTruthy()
})

test('a job that another window bills meanwhile does not leave the house', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  await open()
  // Billed after the dialog was opened: its assessment knows of no blocker and the button is
  // enabled, so the check during the export has to find the invoice.
  await estimateRepo.change('a', (job) => ({ ...job, invoiceId: 'i' }))
  press('Download')
  expect(await screen.findByText(/besteht bereits eine Rechnung/)).toBeTruthy()
  expect(downloadBlob).not.toHaveBeenCalled()
})

test('what another window enters while the mail is written goes along; once billed, nothing does', async () => {
  await open()
  press('E-Mail senden')
  await waitFor(() => expect(shownMail.get()).toBeTruthy())
  const [attachment] = shownMail.get()?.draft.attachments ?? []
  const first = await attachment?.getFile()
  // The very same object, as the job's version has not changed and the writer keeps its file.
  expect(await attachment?.getFile()).toBe(first)

  await estimateRepo.change('a', (job) => ({ ...job, customerName: 'Garage Seefeld' }))
  // The change gives the job another version, so the file is built again. No key was chosen, which
  // lets the name be found in its text.
  expect(await (await attachment?.getFile())?.text()).toContain('Garage Seefeld')

  await estimateRepo.change('a', (job) => ({ ...job, invoiceId: 'i' }))
  // The writer checks the job before it looks at its kept file, so even a finished one is no
  // longer given out.
  await expect(attachment?.getFile()).rejects.toThrow('besteht bereits eine Rechnung')
})

test('a job that is billed while its photos are packed does not leave the house', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  await open()
  const readPhotos = estimateRepo.readAttachments
  // The opening has done its read by now, so this one hits the export. The invoice arrives after
  // the first check has passed, and the second request for the file, right before the download,
  // has to refuse it.
  vi.spyOn(estimateRepo, 'readAttachments').mockImplementationOnce(async (id) => {
    await estimateRepo.change(id, (job) => ({ ...job, invoiceId: 'i' }))
    return readPhotos(id)
  })
  press('Download')
  expect(await screen.findByText(/besteht bereits eine Rechnung/)).toBeTruthy()
  expect(downloadBlob).not.toHaveBeenCalled()
})

test('a job whose insurer is billed directly leads to that case, where it can be reset', async () => {
  // Saved before the dialog opens, because the assessment is made once, in openHandOver.
  await estimateRepo.saveInsuranceWorkflow({ id: 'w', estimateId: 'a' })
  await open()
  expect(screen.getByRole('button', { name: 'Direkt-Versicherung' })).toBeTruthy()
  expect(screen.getByRole<HTMLButtonElement>('button', { name: 'Download' }).disabled).toBe(true)
})
