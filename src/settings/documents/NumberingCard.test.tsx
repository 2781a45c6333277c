/*
 * Renders the card against a database of its own and checks that the preview and the counter field
 * agree. The settings count on from 12 while an invoice 57 exists, so 0058 has to win, and a
 * prefix without invoices has to begin at 001.
 */
import { cleanup, fireEvent, render, screen, within } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { storeSettings } from '../../storage/stores/settings'
import { NumberingCard } from './NumberingCard'

freshDatabaseForEachTest()
afterEach(cleanup)

test('field and preview name the number that the next invoice really gets', async () => {
  // What is stored tells a typed number from the one before.
  vi.unstubAllGlobals()
  storeSettings((now) => ({ ...now, invoicePrefix: 'RE-2026-', invoiceNextNumber: 12 }))
  // Another device has gone on meanwhile.
  await estimateRepo.saveInvoice({ id: 'a', invoiceNumber: 'RE-2026-0057' })
  render(<NumberingCard />)
  // Each series has fields with the same labels, so the queries stay within the section under this
  // heading.
  const series = screen.getByRole('heading', { name: 'Rechnung' }).closest('section')
  const card = within(series as HTMLElement)
  const expectNext = async (prefix: string, digits: string) => {
    // The number is looked up asynchronously, so the preview has to be awaited before the field is
    // read.
    await card.findByText(`Vorschau: ${prefix}${digits}`)
    expect(card.getByLabelText('Nächste Nr.')).toHaveProperty('value', digits)
  }
  await expectNext('RE-2026-', '0058')
  fireEvent.change(card.getByLabelText('Präfix'), { target: { value: 'RE-2027-' } })
  await expectNext('RE-2027-', '001')
})
