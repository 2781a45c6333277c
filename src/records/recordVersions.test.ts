/*
 * Checks what happens when a record from the vault meets the local copy, which of two records with
 * the same version wins, and how the next version is counted.
 */
import { expect, test } from 'vitest'
import { compareRecordVersions, decideVaultIngest, nextVersion } from './recordVersions'

const keep = (reMirror: boolean, absorbVersion: number | null = null) => ({
  action: 'keep-local',
  reMirror,
  absorbVersion,
})
const apply = { action: 'apply-vault' }
const at = (version: number, rest: object = {}) => ({ id: 'a', version, ...rest })

// Equal content keeps the local copy and at most takes over the higher version, 5 over 3. Where
// the content differs the higher version wins, and a newer local copy is mirrored out again.
test.each([
  ['no local copy', undefined, at(1), apply],
  [
    'only times and photos differ',
    at(3, { photoCount: 1 }),
    at(3, { updatedAt: 'x' }),
    keep(false),
  ],
  ['same content, higher version outside', at(3), at(5), keep(false, 5)],
  ['same content, higher version here', at(5), at(3), keep(false)],
  ['another snapshot outside', at(1, { s: { n: 1 } }), at(2, { s: { n: 2 } }), apply],
  ['another snapshot, newer here', at(3, { s: { n: 1 } }), at(2, { s: { n: 2 } }), keep(true)],
  ['a local copy without version', { id: 'a', n: 1 }, at(1), apply],
])('%s', (_, local, vault, decision) => {
  expect(decideVaultIngest(local, vault)).toEqual(decision)
})

// The later time decides first, even against device 'z', then the larger device id, then the
// content. Swapping the sides must swap the sign, or two devices would each keep their own.
test.each([
  [
    { updatedAt: '2025-01-02T00:00:00Z' },
    { updatedAt: '2025-01-01T00:00:00Z', lastEditedByDeviceId: 'z' },
  ],
  [
    { lastEditedByDeviceId: 'pdr-b', n: 1 },
    { lastEditedByDeviceId: 'pdr-a', n: 2 },
  ],
  [{ n: 2 }, { n: 1 }],
])('two devices agree on the winner of one version', (newer, older) => {
  expect(compareRecordVersions(at(4, newer), at(4, older))).toBe(1)
  expect(compareRecordVersions(at(4, older), at(4, newer))).toBe(-1)
})

// The larger of 7 and 9 gives 10. A version of 2.7 leads to 3, and the text '5' is ignored, or the
// result would be 6.
test('a save counts on from the larger version', () => {
  expect(nextVersion(at(7), at(9))).toBe(10)
  expect(nextVersion({})).toBe(1)
  expect(nextVersion({ version: 2.7 }, { version: '5' })).toBe(3)
})
