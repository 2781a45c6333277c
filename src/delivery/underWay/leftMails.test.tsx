/*
 * Covers a mail's entry from keepWhileSending to the answer in the dialog. Start joins the hook
 * that asks with the dialog that shows the question, and each time it is rendered stands for a new
 * start of the program.
 */
import 'fake-indexeddb/auto'
import { cleanup, configure, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { estimateRepo } from '../../storage/repository/estimateRepo'
// Loaded late by the page; a busy machine would take longer for it than the test waits.
import './askAboutLeftMail'
import { deliveredTo } from '../testing/deliveredTo'
import { LeftMailDialog } from './LeftMailDialog'
import { keepWhileSending, listMailsUnderWay, type MailUnderWay } from './mailsUnderWay'
import { useLeftMails } from './useLeftMails'

/** A busy machine loads the question late. */
configure({ asyncUtilTimeout: 20_000 })

const ENTRY: MailUnderWay = {
  documents: { kind: 'invoices', ids: ['re'] },
  mail: deliveredTo('anna@example.com', {
    sentAt: '2025-03-01T10:00:00Z',
    subject: 'Rechnung RE-1',
    body: 'Guten Tag',
  }),
}

function Start() {
  useLeftMails()
  return <LeftMailDialog />
}

afterEach(cleanup)

const answer = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))

test('a mail that is noted leaves nothing behind, nor does one that fails', async () => {
  await keepWhileSending(ENTRY, async () => true)
  // The entry is deleted in a finally, so a failed sending clears it too, and the error still
  // reaches the caller.
  await expect(keepWhileSending(ENTRY, () => Promise.reject(new Error('x')))).rejects.toThrow('x')
  expect(await listMailsUnderWay()).toEqual([])
})

test('a mail whose window died before it was noted is asked about until somebody knows', async () => {
  await estimateRepo.saveInvoice({
    id: 're',
    invoiceNumber: 'RE-1',
    invoiceStatus: 'Rechnung erstellt',
  })
  // It never comes back from the mail server.
  void keepWhileSending(ENTRY, () => new Promise(() => {}))
  // The entry is written asynchronously; a start before that would find nothing to ask about.
  await waitFor(async () => expect(await listMailsUnderWay()).toHaveLength(1))

  render(<Start />)
  expect((await screen.findByRole('alertdialog')).textContent).toContain('«Rechnung RE-1» an anna')
  await answer('Später')
  await waitFor(() => expect(screen.queryByRole('alertdialog')).toBeNull())
  // The hook asks once per mount, so only a fresh render asks again. The entry is still there
  // because the answer was 'later'.
  cleanup()

  render(<Start />)
  await answer('Ja, vermerken')
  await waitFor(async () => expect(await listMailsUnderWay()).toEqual([]))
  // The invoice gets the time at which the mail was sent, not that of the answer.
  expect(await estimateRepo.getInvoice('re')).toMatchObject({
    invoiceStatus: 'Rechnung zugestellt',
    emailSentAt: '2025-03-01T10:00:00Z',
  })
})
