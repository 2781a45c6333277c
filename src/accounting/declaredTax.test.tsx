import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import { renderStoredInvoice } from '../documents/invoicePdf/loadInvoicePage'
import { getRegionCurrency } from '../engine/regions/regions'
import type { renderHtmlToPdf } from '../host/renderHtmlToPdf'
import { createInvoiceFromJobs } from '../invoicing/fromJobs/createInvoice'
import { SPLIT_CAR, splitAsShown, splitJob } from '../invoicing/split/testSplit'
import { cancelInvoice } from '../invoicing/takingBack/cancelInvoice'
import { createCreditNote } from '../invoicing/takingBack/createCreditNote'
import { freshBillingForEachTest } from '../invoicing/testBilling'
import { db } from '../storage/database'
import { useSettings } from '../storage/stores/settings'
import { readBills } from './files/readBills'

vi.mock('../host/renderHtmlToPdf', () => ({
  renderHtmlToPdf: vi.fn<typeof renderHtmlToPdf>(async (_, name) => new File(['%PDF'], name)),
}))
freshBillingForEachTest({ mietfahrzeug: { enabled: true } })

/** The same chances in each run. */
function startChances() {
  let state = 7919
  const next = () => {
    state = (state * 16_807) % 2_147_483_647
    return state / 2_147_483_647
  }
  return <T,>(...choices: readonly T[]) => choices[Math.floor(next() * choices.length)] as T
}

type Pick = ReturnType<typeof startChances>

/** Work on one car is billed, and some of it is credited or cancelled. */
async function billCar(id: string, region: string, pick: Pick) {
  const customerSnapshot = pick<object>(
    { firstName: 'Anna', surname: 'Meier', country: region },
    { customerType: 'company', company: 'Garage Nord', country: region },
    { customerType: 'company', company: 'Garage Est', country: 'FR', kundeUstIdNr: 'FR1' },
  )
  await db.estimates.add(splitJob(pick(850.8, 1563, 2693.45), { id, region, customerSnapshot }))
  const { code: currency } = getRegionCurrency(region)
  await db.rentalAgreements.add({ ...SPLIT_CAR, id: `car ${id}`, rapportId: id, currency })
  const choices = {
    selbstbehalt: pick(0, 100, 333.35),
    deductibleMode: pick('full', 'partial_absorb', 'full_absorb'),
    workshopAbsorptionValue: 50,
  } as const
  const bills = pick(true, false, false)
    ? [await createInvoiceFromJobs([id])]
    : await splitAsShown(choices, pick('none', 'customer', 'insurance'), id)
  const bill = pick(...bills)
  const after = pick('stays', 'credited', 'credited in part', 'cancelled')
  if (!bill || after === 'stays') return
  if (after === 'cancelled') return cancelInvoice(bill.id, 'Doppelt', 'nothing')
  const partialGross = after === 'credited' ? undefined : 20.35
  await createCreditNote(bill.id, { reason: 'Kratzer', partialGross })
}

/** In cents. The rate stands beside the tax, and nowhere else. */
function readTotals(html: string) {
  const page = new DOMParser().parseFromString(html, 'text/html')
  const rows = [...page.querySelectorAll('.totals tr')]
  const read = (row: Element | undefined) =>
    Number(row?.lastElementChild?.textContent?.replace(/\D/g, '') ?? 0)
  return {
    gross: read(rows.find((row) => row.matches('.grand'))),
    tax: read(rows.find((row) => row.firstElementChild?.textContent?.includes('%'))),
  }
}

const toCents = (amount: number) => Math.abs(Math.round(amount * 100))

test.each([
  ['AU', 10],
  ['BE', 21],
  ['CH', 8.1],
])(
  '%s: whatever becomes of a bill and of the business, its paper names the tax that is declared',
  async (region, vatRate) => {
    const pick = startChances()
    for (let car = 0; car < 25; car += 1) {
      useSettings.setState({ region, vatRate, mwstPflichtig: pick(true, true, false) })
      await billCar(`${car}`, region, pick)
    }
    for (const mwstPflichtig of [true, false]) {
      useSettings.setState({ mwstPflichtig })
      const { invoices } = await readBills(useSettings.getState())
      for (const { invoice, number, gross, vatAmount } of invoices) {
        const printed = readTotals(await renderStoredInvoice(invoice))
        expect([number, printed]).toEqual([
          number,
          { gross: toCents(gross), tax: toCents(vatAmount) },
        ])
      }
    }
  },
)
