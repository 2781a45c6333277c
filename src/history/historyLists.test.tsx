/*
 * Renders the timeline and the activity log with made-up events and checks how long lists are cut
 * short. The same events serve as log and as story, so no storage is read. The cases cover the job
 * labels of one row, the first 25 log rows and the buttons that show more.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import type { AuditEvent } from '../records/types/audit'
import { ActivityLog } from './ActivityLog'
import { Timeline } from './Timeline'
import type { DocumentHistory } from './useHistory'

afterEach(cleanup)

/**
 * Name, time and invoice are the same and no actor is set, so groupTimelineEvents puts them all in
 * one row. Each has its own entityId and so counts as a job of its own.
 */
const listEvents = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: `${index}`,
    entityId: `${index}`,
    entityType: 'estimate',
    eventName: 'document.invoiced',
    timestamp: '2026-03-02T12:00:00Z',
    summary: `Eintrag ${index}`,
    metadata: { invoiceId: 're' },
  })) as unknown as AuditEvent[]

const historyOf = (logs: AuditEvent[], hasMoreLogs = false) => {
  // Labels are looked up by entityId; the event id can stand in for it because listEvents gives
  // both the same value.
  const estimateLabelsById = new Map(logs.map(({ id }) => [id, `ARB-${id}`]))
  const related = { estimateLabelsById, invoiceJobCounts: new Map() }
  return { logs, hasMoreLogs, story: logs, related } as unknown as DocumentHistory
}

test('of seven jobs four are named, and the others counted', () => {
  render(<Timeline history={historyOf(listEvents(7))} />)
  expect(screen.getAllByText(/^ARB-/)).toHaveLength(4)
  expect(screen.getByText('+3')).toBeTruthy()
})

const buttonTexts = () => screen.queryAllByRole('button').map((button) => button.textContent)

// Of 60 rows 35 are still hidden, so the next step is a full 25; of 40 only 15 are, and one button
// is enough. With more rows stored the total isn't known, hence 1+.
test.each([
  { rows: 60, hasMore: false, buttons: ['Weitere 25 anzeigen', 'Alle anzeigen (60)'] },
  { rows: 40, hasMore: false, buttons: ['Weitere 15 anzeigen'] },
  { rows: 25, hasMore: false, buttons: [] },
  { rows: 1, hasMore: true, buttons: ['Weitere 25 anzeigen', 'Alle anzeigen (1+)'] },
])('$rows rows, more stored: $hasMore', ({ rows, hasMore, buttons }) => {
  const readOn = vi.fn()
  const history = historyOf(listEvents(rows), hasMore)
  render(<ActivityLog history={history} emptyLabel={undefined} onReadOn={readOn} />)
  expect(screen.getAllByRole('listitem')).toHaveLength(Math.min(rows, 25))
  expect(buttonTexts()).toEqual(buttons)
  // Only the first button is clicked, and with 25 rows there is none to click.
  for (const button of screen.queryAllByRole('button').slice(0, 1)) fireEvent.click(button)
  expect(screen.getAllByRole('listitem')).toHaveLength(Math.min(rows, 50))
  expect(readOn).toHaveBeenCalledTimes(hasMore ? 1 : 0)
})
