/*
 * Renders the whole dialog on a stored job of 1081 francs gross at 8.1 percent VAT and drives it
 * by labels and roles, as a user would. The tests follow a deductible from its field through the
 * shown amounts to what is stored or billed. They read the results back from the repository, which
 * runs on an IndexedDB in memory. Saving and billing run asynchronously, so their effects are
 * polled with waitFor, while the amounts of a typed value can be read at once.
 */
import 'fake-indexeddb/auto'
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { splitJob } from '../../invoicing/split/testSplit'
import { freshBillingForEachTest } from '../../invoicing/testBilling'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { readCaseFacts } from './caseFacts'
import { InsuranceWorkflowModal } from './InsuranceWorkflowModal'
import { insuranceTarget } from './insuranceTarget'

// The company name returns in the label of the goodwill choice, "Muster übernimmt teilweise".
freshBillingForEachTest({ region: 'CH', vatRate: 8.1, company: 'Muster' })

beforeEach(async () => {
  await db.estimates.add(splitJob(1081, { customerSnapshot: { customerType: 'company' } }))
  // The facts are read after the job is stored and handed over before rendering, since the dialog
  // shows nothing without an open target.
  insuranceTarget.open(await readCaseFacts('job'))
  render(<InsuranceWorkflowModal />)
})
afterEach(() => {
  // The target lives outside the rendered tree, so cleanup alone would leave the case open for the
  // next test.
  insuranceTarget.close()
  cleanup()
})

/** The amounts below each other, without their currency. */
const amounts = () =>
  [...document.querySelectorAll('dl dd')].map((cell) => cell.textContent?.replace(/[^\d.–]/g, ''))

const field = (name: string) => screen.getByRole('textbox', { name })

function type(name: string, text: string) {
  fireEvent.change(field(name), { target: { value: text } })
}

test('the amounts follow each choice, which is stored when its field is left', async () => {
  // 1081 gross is 1000 net plus 81 VAT: the insurer pays the net amount, the company the VAT.
  expect(amounts()).toEqual(['1000.00', '81.00', '1081.00'])
  type('Selbstbehalt', '200')
  // The deductible moves 200 from the insurer to the customer: 1000 - 200 = 800 and 81 + 200 =
  // 281.
  expect(amounts()).toEqual(['800.00', '281.00', '1081.00'])
  fireEvent.blur(field('Selbstbehalt'))
  fireEvent.click(screen.getByRole('radio', { name: 'Muster übernimmt teilweise' }))
  type('Festbetrag', '50')
  // The workshop's 50 come off the customer's share, 281 - 50 = 231, and the total stays the same.
  expect(amounts()).toEqual(['800.00', '231.00', '50.00', '1081.00'])

  // 50 francs are no 50 percent.
  fireEvent.click(screen.getByRole('radio', { name: 'Prozent' }))
  expect(amounts()).toEqual(['800.00', '281.00', '1081.00'])
  await waitFor(async () => {
    expect(await estimateRepo.get('job')).toMatchObject({ selbstbehalt: 200 })
    expect(await estimateRepo.readInsuranceCase('job')).toMatchObject({
      deductibleMode: 'partial_absorb',
      workshopAbsorptionType: 'percent',
    })
  })
})

test('a deductible that leaves the insurer nothing says its limit and is not stored', async () => {
  type('Selbstbehalt', '1000')
  fireEvent.blur(field('Selbstbehalt'))
  // The limit is the net total of 1000, and a deductible of exactly that much is already refused.
  expect(screen.getByText(/muss unter CHF\s1'000.00 liegen/)).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Split-Rechnung erstellen' })).toHaveProperty(
    'disabled',
    true,
  )
  fireEvent.click(screen.getByRole('button', { name: 'Speichern' }))
  await waitFor(() => expect(document.activeElement).toBe(field('Selbstbehalt')))
  fireEvent.click(screen.getByRole('button', { name: 'Schliessen' }))
  await waitFor(() => expect(insuranceTarget.get()).toBeNull())
  // Neither leaving the field, saving nor closing may have written the refused deductible.
  expect(await estimateRepo.get('job')).not.toHaveProperty('selbstbehalt')
})

test('whoever presses the next step as soon as it stands there is heard', async () => {
  fireEvent.click(screen.getByRole('button', { name: 'Split-Rechnung erstellen' }))
  await waitFor(() => expect(screen.getByRole('button', { name: 'Stornieren' })).toBeTruthy())
})

test('the key that opened the case bills nobody while it is held down', () => {
  const bill = screen.getByRole('button', { name: 'Split-Rechnung erstellen' })
  // The browser clicks a button at each of these that nobody stops.
  expect(fireEvent.keyDown(bill, { key: 'Enter', repeat: true })).toBe(false)
  // fireEvent returns false when a handler prevented the default, so a fresh press still clicks
  // the button and a repeated one doesn't.
  expect(fireEvent.keyDown(bill, { key: 'Enter' })).toBe(true)
})

test('nobody is billed while a text stands where an amount belongs', async () => {
  // These are two letters o, not zeros, so the text can't be read as a number.
  type('Selbstbehalt', '2oo')
  fireEvent.click(screen.getByRole('button', { name: 'Split-Rechnung erstellen' }))
  await waitFor(() => expect(document.activeElement).toBe(field('Selbstbehalt')))
  expect(await db.invoices.count()).toBe(0)
})

test('a price that another window raises is shown before it is billed', async () => {
  await estimateRepo.change('job', (job) => ({ ...job, totalCHF: 2162 }))
  // Twice the gross price, 2162, gives 2000 net and 162 VAT. Pressing before these stand there
  // would test the old price.
  await waitFor(() => expect(amounts()).toEqual(['2000.00', '162.00', '2162.00']))
  fireEvent.click(screen.getByRole('button', { name: 'Split-Rechnung erstellen' }))
  await waitFor(() => expect(screen.getByText('RE-001B')).toBeTruthy())
  // Once billed, the terms are shown in place of the fields that change them.
  expect(screen.queryByRole('textbox', { name: 'Selbstbehalt' })).toBeNull()
})
