/*
 * Keeps two questions about a failure apart: whether it speaks of a quota at any depth of its
 * wrappings, and whether the local database refused the write.
 */
import { Dexie } from 'dexie'
import { expect, test } from 'vitest'
import { isDatabaseRefusal, isQuotaExceededError, QuotaExceededWriteError } from './quotaErrors'

const full = new DOMException('', 'QuotaExceededError')

// The bare `{ code: 22 }` fails because a code counts only on a DOMException.
test.each([
  [full, true],
  [new QuotaExceededWriteError('photos', null), true],
  [new Error('write failed', { cause: full }), true],
  [Object.assign(new Error('aborted'), { inner: new Error('QUOTA reached') }), true],
  [new Error('other', { cause: new Error('unrelated') }), false],
  [{ code: 22 }, false],
  [undefined, false],
])('%s: %s', (error, isQuota) => {
  expect(isQuotaExceededError(error)).toBe(isQuota)
})

// An AbortError of Dexie counts, but as a DOMException it may come from a cancelled request. The
// mail server's quota text holds none of the error names looked for.
test.each([
  [full, true],
  [new QuotaExceededWriteError('photos', null), true],
  [new Dexie.AbortError('Transaction aborted'), true],
  [new Dexie.DatabaseClosedError('UnknownError Internal error'), true],
  [new Error('write failed', { cause: full }), true],
  [new DOMException('The user aborted a request', 'AbortError'), false],
  [new Error('552 Mailbox quota exceeded'), false],
  ['AbortError', false],
])('%s comes from a database without room: %s', (failure, isRefusal) => {
  expect(isDatabaseRefusal(failure)).toBe(isRefusal)
})
