import { expect, test } from 'vitest'
import { shiftDemoDatesToToday, shiftIsoDateString } from './shiftDates'

test.each([
  ['2026-03-08T10:00:00.000Z', 3, '2026-03-11T10:00:00.000Z'],
  ['2026-03-08T10:00:00+02:00', 1, '2026-03-09T08:00:00.000Z'],
  ['2026-03-08', -1, '2026-03-07'],
  ['2028-02-28', 1, '2028-02-29'],
  ['2026-13-45', 3, null],
  ['2026-03-08 10:00', 3, null],
  ['10:30', 3, null],
])('%s moved by %i days is %s', (text, days, moved) => {
  expect(shiftIsoDateString(text, days)).toBe(moved)
})

const createSet = (exportedAt?: string) => ({
  exportedAt,
  lines: [{ date: '30.05.2026', at: ['2026-05-30'], amount: 3 }],
  body: 'Rechnung vom 30.05.2026 über 1.250.00, fällig am 31/05/2026',
  file: '2026-05-30 [ Golf ] 26-05-30.pdf',
  logo: 'data:image/png;base64,30.05.2026',
})

test('all dates of a set move together, also those that are written amid a text', () => {
  const set = createSet('2026-05-30T22:00:00.000Z')
  shiftDemoDatesToToday(set, Date.parse('2026-06-01T21:59:00.000Z'))
  expect(set).toEqual({
    exportedAt: '2026-05-31T22:00:00.000Z',
    lines: [{ date: '31.05.2026', at: ['2026-05-31'], amount: 3 }],
    body: 'Rechnung vom 31.05.2026 über 1.250.00, fällig am 01/06/2026',
    file: '2026-05-31 [ Golf ] 26-05-30.pdf',
    logo: 'data:image/png;base64,30.05.2026',
  })
})

test.each([
  [
    'made less than a day ago',
    '2026-05-30T22:00:00.000Z',
    '2026-05-31T21:59:00.000Z',
    '2026-05-30',
  ],
  ['made after a clock was set back', '2026-05-30T22:00:00Z', '2026-05-30T21:00:00Z', '2026-05-29'],
  ['that does not tell when it was made', undefined, '2026-05-09T10:00:00Z', '2026-06-01'],
  ['of no readable time', 'yesterday', '2027-01-01T00:00:00Z', '2026-05-30'],
])('a set %s', (_, exportedAt, now, moved) => {
  const set = createSet(exportedAt)
  shiftDemoDatesToToday(set, new Date(now))
  expect(set.lines[0]?.at).toEqual([moved])
})
