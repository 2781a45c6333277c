/*
 * Builds reports from made-up rows and checks the cells that come out, mostly in the text form,
 * since its tabs and line breaks split back into a table. The last test also looks at the HTML
 * form, which is made from the same lines. The helpers fill in a complete row and report, so a
 * test names just the fields it is about.
 */
import { expect, test } from 'vitest'
import { type TechnicianReport, technicianReportHtml, technicianReportText } from './payoutReport'
import type { TechnicianPayoutRow } from './payoutRows'

const row = (fields: Partial<TechnicianPayoutRow>): TechnicianPayoutRow => ({
  id: 'j',
  damage: 'H',
  date: new Date(2026, 4, 3),
  customerCompany: 'Hofer & Söhne',
  make: 'VW',
  model: 'Golf',
  plateOrVin: 'ZH 1',
  currencyCode: 'CHF',
  value: 33.35,
  demontageAW: 12.5,
  payoutBaseHours: 1.25,
  jobNetTotal: 100,
  multiTech: false,
  shareOverridden: false,
  shareDerived: false,
  hasDerivedMap: false,
  paid: false,
  ...fields,
})

const labels = {
  damage: 'Art',
  date: 'Datum',
  company: 'Firma',
  make: 'Marke',
  model: 'Typ',
  plate: 'Kennzeichen',
  value: 'Wert',
  aw: 'AW',
  count: 'Aufträge',
  payout: 'Vergütung',
  paid: 'Bezahlt',
  rest: 'Rest',
}

const report = (fields: Partial<TechnicianReport>): TechnicianReport => ({
  kind: 'pdr',
  labels,
  decimalSep: '.',
  rows: [row({})],
  ...fields,
})

/**
 * A heading comes back as a row with one cell, since it holds no tab.
 */
const tableOf = (fields: Partial<TechnicianReport>) =>
  technicianReportText(report(fields))
    .split('\n')
    .map((line) => line.split('\t'))

test('each week has its heading and its total, and the total of all adds up', () => {
  const [first, second] = [row({}), row({ value: 66.65, paid: true })]
  // Another currency and an invalid date, so that neither total may mix francs with euros and the
  // date cell must stay empty.
  const euros = row({ currencyCode: 'EUR', value: 10, date: new Date(Number.NaN) })
  const table = tableOf({
    title: 'Ben — 2026',
    rows: [first, second, euros],
    groups: [
      { label: 'KW 18', rows: [first, second] },
      { label: 'ohne Datum', rows: [euros] },
    ],
    payout: { percent: 50 },
    withPaid: true,
    decimalSep: ',',
  })
  // Half of 33.35 is 16.675, written as 16,68, and half of 66.65 becomes 33,33. The total is 50,01
  // and not 50,00, because it adds the rounded payouts of the rows. Headings are kept whole, other
  // lines are cut to their last three cells.
  expect(table.map((cells) => cells.slice(cells.length > 1 ? -3 : 0))).toEqual([
    ['Ben — 2026'],
    ['Wert', 'Vergütung', 'Bezahlt'],
    ['KW 18'],
    ['33,35', '16,68', ''],
    ['66,65', '33,33', '✓'],
    ['CHF 100,00', 'CHF 50,01', ''],
    ['ohne Datum'],
    ['10,00', '5,00', ''],
    ['EUR 10,00', 'EUR 5,00', ''],
    ['CHF 100,00 / EUR 10,00', 'CHF 50,01 / EUR 5,00', ''],
  ])
  expect(table[7]?.[1]).toBe('')
})

test('a job that was paid before his part changed names what is left', () => {
  const paidBefore = { value: 20, demontageAW: 0, payoutBaseHours: 0 }
  const rows = [row({ paidBefore }), row({ value: 10, paidBefore })]
  const table = tableOf({ rows, withPaid: true, payout: { percent: 50 } })
  // 16.68 less 10.00, and 5.00 less 10.00
  expect(table.slice(1, 3).map((cells) => cells.at(-1))).toEqual(['Rest 6.68', 'Rest -5.00'])
})

// 1.25 hours at 80 make 100, of which 50 percent are 50.00. Without a rate the payout column
// stays, but is empty in the row and in the total.
test.each([
  [{ percent: 50, rate: 80 }, ['12.5', '50.00']],
  [{ percent: 50 }, ['12.5', '']],
])('removal with %j ends with %j', (payout, end) => {
  const table = tableOf({ kind: 'rr', payout })
  expect(table.slice(1).map((cells) => cells.slice(-2))).toEqual([end, end])
})

test('a name from elsewhere neither moves the columns nor runs in the spreadsheet', () => {
  // The tab and the line break would open a new cell and a new row, and a leading = or @ would
  // start a formula. The tag stays as it is in text and is escaped in HTML.
  const hostile = row({ customerCompany: '=HYPERLINK("x")\tA\nB', make: '@SUM(A1)', model: '<b>' })
  expect(tableOf({ rows: [hostile] })[1]?.slice(2, 5)).toEqual([
    `'=HYPERLINK("x") A B`,
    "'@SUM(A1)",
    '<b>',
  ])
  expect(technicianReportHtml(report({ rows: [hostile], title: '<i>' }))).toMatch(
    /<td colspan="7"[^>]*>&lt;i&gt;<\/td>.*&lt;b&gt;/,
  )
})
