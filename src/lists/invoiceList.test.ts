import { afterEach, expect, test } from 'vitest'
import { isInvoiced, useInvoiceList } from './invoiceList'

afterEach(() => useInvoiceList.setState(useInvoiceList.getInitialState(), true))

test('a job is billed only by an invoice that stands', () => {
  const linked = { id: 'job', invoiceId: 'r' }
  expect(isInvoiced(linked)).toBe(true)
  useInvoiceList.setState({ invoices: [{ id: 'r', invoiceStatus: 'Rechnung erstellt' }] })
  expect(isInvoiced(linked)).toBe(true)
  useInvoiceList.setState({ invoices: [{ id: 'r', invoiceStatus: 'Storniert' }] })
  expect(isInvoiced(linked)).toBe(false)
  useInvoiceList.setState({ invoices: [] })
  expect(isInvoiced(linked)).toBe(false)
  useInvoiceList.setState({ awaitedIds: new Set(['r']) })
  expect(isInvoiced(linked)).toBe(true)
})
