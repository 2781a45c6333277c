/*
 * Checks which payment terms apply, from which day they run, and when an invoice is overdue or its
 * customer due for a reminder. The later tests start from one invoice delivered on 1 March with
 * zero days to pay and vary it. Where the result depends on the current day, the test passes that
 * day in.
 */
import { expect, test } from 'vitest'
import { attachInvoiceFieldsToJobs } from '../jobs/jobListFacts'
import {
  getDaysOverdue,
  isInvoiceOverdue,
  isReminderDue,
  type OverdueCheckInput,
  resolvePaymentTerms,
  toOverdueCheckInput,
} from './invoiceTerms'

// Zero days count on the invoice itself, but in the customer's snapshot they are passed over for
// the 20 of the settings. With nothing set, 30 apply.
test.each([
  [{ paymentTermsDays: 0 }, 20, 0, true],
  [{ customerSnapshot: { paymentTermsDays: 0 } }, 20, 20, false],
  [{ customerSnapshot: { paymentTermsDays: 10 } }, 20, 10, false],
  [{}, undefined, 30, false],
])('%j with %s days in the settings is due after %s days', (invoice, days, termsDays, isFrozen) => {
  const terms = resolvePaymentTerms(invoice, { paymentTermsDays: days })
  expect(terms).toEqual({ termsDays, isFrozen, dueDateIso: null, deliveryDueDateIso: null })
})

test('due days count from the creation and from the delivery', () => {
  const invoice = { createdAt: '2025-03-25', deliveredAt: '2025-03-28', emailSentAt: '2025-03-20' }
  const settings = { paymentTermsDays: 10 }
  // Ten days from 25 March end on 4 April, and from 28 March on 7 April. The e-mail of 20 March
  // plays no part, since a delivery date goes before it.
  expect(resolvePaymentTerms(invoice, settings)).toMatchObject({
    dueDateIso: '2025-04-04',
    deliveryDueDateIso: '2025-04-07',
  })
  const dated = { ...invoice, dueDate: '2025-05-01' }
  expect(resolvePaymentTerms(dated, settings).dueDateIso).toBe('2025-05-01')
})

const sent = {
  invoiceStatus: 'Rechnung zugestellt',
  deliveredAt: '2025-03-01',
  paymentTermsDays: 0,
} as const

// Due on 1 March, the invoice is overdue from 2 March. Without delivery or e-mail there is no due
// day to pass. 'Gutschrift gesendet' is not among the exempt statuses; its first word exempts it.
test.each<[OverdueCheckInput, string, boolean]>([
  [sent, '2025-03-01', false],
  [sent, '2025-03-02', true],
  [{ ...sent, deliveredAt: undefined }, '2025-03-02', false],
  [{ ...sent, deliveredAt: undefined, emailSentAt: '2025-02-01' }, '2025-03-02', true],
  [{ ...sent, invoiceStatus: 'Rechnung erstellt' }, '2025-03-02', false],
  [{ ...sent, status: 'Archiviert' }, '2025-03-02', false],
  [{ ...sent, status: 'Gutschrift gesendet' }, '2025-03-02', false],
  [{ ...sent, _isCreditNote: true }, '2025-03-02', false],
  [{ ...sent, _creditedByInvoiceId: 'c' }, '2025-03-02', false],
])('%j is overdue on %s: %s', (item, day, isOverdue) => {
  expect(isInvoiceOverdue(item, 30, new Date(`${day}T12:00`))).toBe(isOverdue)
})

// A mail up to the due day is no reminder, so the first one is due at once. After a mail on 12
// March the usual interval decides: nine days are too few, ten are enough.
test.each([
  ['2025-03-01', undefined, '2025-03-12', true],
  [undefined, undefined, '2025-03-12', true],
  ['2025-03-12', undefined, '2025-03-21', false],
  ['2025-03-12', undefined, '2025-03-22', true],
  ['2025-03-12', 0, '2025-05-01', false],
])(
  'due on 11 March, last written to on %s, with %s days between reminders: on %s %s',
  (emailSentAt, reminderIntervalDays, day, isDue) => {
    const invoice = { id: 'r', updatedAt: '', ...sent, paymentTermsDays: 10, emailSentAt }
    const now = new Date(`${day}T12:00`)
    expect(isReminderDue(invoice, { reminderIntervalDays }, now)).toBe(isDue)
  },
)

test('a job is overdue with its invoice', () => {
  const [job] = attachInvoiceFieldsToJobs([{ id: 'job', invoiceId: 'i' }], [{ id: 'i', ...sent }])
  // Months count from zero here, so this is 2 March.
  expect(job && isInvoiceOverdue(toOverdueCheckInput(job), 30, new Date(2025, 2, 2))).toBe(true)
})

test('open items age from the stated due date', () => {
  const invoice = { ...sent, dueDate: '2025-03-30' }
  // Calendar days count, not hours: 23:00 on the due day is still in time, and midnight an hour
  // later makes one day.
  expect(getDaysOverdue(invoice, 30, new Date(2025, 2, 30, 23))).toBeNull()
  expect(getDaysOverdue(invoice, 30, new Date(2025, 2, 31, 0))).toBe(1)
  expect(getDaysOverdue({}, 30)).toBeNull()
})
