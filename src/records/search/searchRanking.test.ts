/*
 * Covers the two steps that order search hits: ranking a record's texts against the query, then
 * sorting by rank and time and cutting the list.
 */
import { expect, test } from 'vitest'
import { createRanking, rankSearchHits, recordSortTime } from './searchRanking'

// 3 is for a whole text, 2 for its beginning, 1 for the rest. Signs, blanks and case don't lower a
// rank: 're2026' begins RE-2026-014.
test.each([
  ['ZH 123 456', 'zh123456', 3],
  ['ZH123456', 'zh 123 456', 3],
  ['Garage Weiß & Co.', 'garage weiss co', 3],
  ['RE-2026-014', 're2026', 2],
  [' Garage Hofer ', 'hofer', 1],
  ['A-1', '-', 1],
  ['& Co.', '&', 2],
  [undefined, 'a', 1],
])('%j for %j ranks %i', (text, query, rank) => {
  expect(createRanking(query)([text])).toBe(rank)
})

test('equal hits come newest first, undated ones last', () => {
  const rank = createRanking('hofer')
  const hit = (name: string, texts: string[], updatedAt?: string) => ({
    rank: rank(texts),
    time: recordSortTime({ updatedAt }),
    hit: name,
  })
  // 'found elsewhere' is the newest but has the lowest rank, so it falls off the list of three and
  // still counts in the total of 4.
  const scored = [
    hit('undated', ['Hofer']),
    hit('old', ['Hofer'], '2024-01-01T00:00:00Z'),
    hit('found elsewhere', ['Meier'], '2026-01-01T00:00:00Z'),
    hit('new', ['x', 'Hofer'], '2025-01-01T00:00:00Z'),
  ]
  expect(rankSearchHits(scored, 3)).toEqual({ hits: ['new', 'old', 'undated'], total: 4 })
})
