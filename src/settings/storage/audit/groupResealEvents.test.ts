/*
 * Checks which reseals are put together on one line and in which order the lines come.
 */
import { expect, test } from 'vitest'
import { groupResealEvents } from './groupResealEvents'

/**
 * Reads 'time cause' and writes a single line back in that form, so events that stay apart can be
 * compared with the input itself. The times bear no zone and are read as local, so the days hold
 * on any machine.
 */
const tell = (...events: string[]) =>
  groupResealEvents(
    events.map((event) => {
      const [timestamp = '', cause = ''] = event.split(' ')
      return { timestamp, cause, actorName: '' }
    }),
  ).map((line) =>
    line.kind === 'single'
      ? `${line.reseal.timestamp} ${line.reseal.cause}`
      : `${line.date} ${line.count}x ${line.firstTs}-${line.lastTs}`,
  )

test('the synchronisations of one day are one line, also when they come unsorted', () => {
  expect(
    tell(
      '2026-03-02T10:00 vault_sync',
      '2026-03-01T12:00 vault_sync',
      '2026-03-01T10:00 vault_sync',
      '2026-03-01T11:00 vault_sync',
    ),
  ).toEqual(['2026-03-01 3x 2026-03-01T10:00-2026-03-01T12:00', '2026-03-02T10:00 vault_sync'])
})

test('another reseal parts them; a time that is none is a day of its own', () => {
  const events = [
    '2026-03-01T10:00 vault_sync',
    '2026-03-01T11:00 backup_restore',
    '2026-03-01T12:00 vault_sync',
    'gestern vault_sync',
  ]
  expect(tell(...events)).toEqual(events)
})
