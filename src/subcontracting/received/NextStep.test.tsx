/*
 * Renders the next step of a received job on a fake database and presses its billing button twice,
 * first with the question declined, then with it accepted. After each round the stored job shows
 * whether it counts as done.
 */
import 'fake-indexeddb/auto'
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { createInvoiceQuestion } from '../../invoicing/questions'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import type { SubJobOrigin } from '../../records/types/partnerWork'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { todayIso } from '../../utils/days'
import { describeReceivedJob } from './describeReceivedJob'
import { NextStep } from './NextStep'

freshBillingForEachTest({ region: 'CH', vatRate: 8.1 })
afterEach(cleanup)

test('a job that is billed here is done from then on, not while the user may still give up', async () => {
  // There is no e-mail address of the sender here, so billing is offered as a button of its own;
  // the agreed 425 makes the job billable.
  const subJobOrigin: SubJobOrigin = {
    senderCompany: 'Beulen AG',
    assignmentTerms: { currency: 'CHF', agreedAmount: 425 },
  }
  // The payload has no `repairDate`, so finding today's date there at the end proves that
  // finishing the job filled it in.
  const job = await estimateRepo.save({
    ...{ id: 'a', reportNumber: 'SUB-1', status: 'Neu', subJobOrigin },
    estimatePayload: { documentType: 'sub_arbeitsrapport', documentDate: '2026-01-05' },
  })
  const received = describeReceivedJob(job, [], getSubPricing())
  if (!received) throw new Error('nobody has sent it')
  render(<NextStep received={received} />)
  const ask = vi.spyOn(createInvoiceQuestion, 'ask')
  // Clearing the mock lets both rounds expect exactly one question. Waiting for the enabled button
  // as well means that the whole action has ended before the database is read.
  const bill = async (isAgreed: boolean) => {
    ask.mockClear().mockResolvedValue(isAgreed)
    const button = screen.getByRole<HTMLButtonElement>('button', { name: 'Rechnung erstellen' })
    fireEvent.click(button)
    await vi.waitFor(() => expect([ask.mock.calls.length, button.disabled]).toEqual([1, false]))
  }
  await bill(false)
  expect(await estimateRepo.get('a')).toHaveProperty('status', 'Neu')
  await bill(true)
  expect(await estimateRepo.get('a')).toMatchObject({
    ...{ status: 'Erledigt', invoiceId: expect.any(String) },
    estimatePayload: { repairDate: todayIso() },
  })
  // Said before, and no failure of the bill, though nobody has been told of the work.
  expect(screen.getAllByText('Keine E-Mail-Adresse des Auftraggebers hinterlegt.')).toHaveLength(1)
})
