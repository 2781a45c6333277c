/*
 * Checks with made-up file names which old backups are chosen to go, those with and without photos
 * being counted apart.
 */
import { expect, it } from 'vitest'
import { selectPreUpdatePruneCandidates } from './pruning'

/**
 * The day is one digit behind a fixed 0, so count may be 9 at most.
 */
const days = (count: number, rest: string) =>
  Array.from({ length: count }, (_, day) => `2026-03-0${day + 1}--101500--${rest}.zip`)

it('removes the oldest of each kind beyond those that are kept, and nothing else', () => {
  const kept = [
    ...days(2, 'pre-update-v4.26.1--daten'),
    ...days(4, 'woche'),
    ...days(9, 'manual'),
    '2026-03-01--pre-update-v4.zip',
    '2026-03-01--101500--woche.zip.partial',
    'Steuer 2025.zip',
  ]
  const names = [...kept, ...days(5, 'pre-update-v4.26.1'), ...days(6, 'woche--daten')]
  expect(selectPreUpdatePruneCandidates(names)).toEqual([
    '2026-03-02--101500--pre-update-v4.26.1.zip',
    '2026-03-01--101500--pre-update-v4.26.1.zip',
    '2026-03-02--101500--woche--daten.zip',
    '2026-03-01--101500--woche--daten.zip',
  ])
  // With 1 kept before updates, 5 full ones give 4 and 2 without photos give 1; the weekly ones
  // still give 6 - 4 = 2.
  expect(selectPreUpdatePruneCandidates(names, 1)).toHaveLength(4 + 1 + 2)
})
