/** A write that failed because the device has no room left. */
export class QuotaExceededWriteError extends Error {
  override readonly name = 'QuotaExceededWriteError'
  readonly table: string
  readonly inner: unknown

  constructor(table: string, inner: unknown) {
    super(`Local database quota exceeded while writing to ${table}`)
    this.table = table
    this.inner = inner
  }
}

const QUOTA_CODES: unknown[] = [22, 1014]

const saysQuota = (text: unknown) => typeof text === 'string' && /quota/i.test(text)

/** Looks through the wrappings in which the database reports such a failure. */
export function isQuotaExceededError(error: unknown): boolean {
  if (typeof error !== 'object' || error === null) return false
  const { name, message, code, inner, cause } = error as { [field: string]: unknown }
  if (saysQuota(name) || saysQuota(message)) return true
  if (error instanceof DOMException && QUOTA_CODES.includes(code)) return true
  return isQuotaExceededError(inner ?? cause)
}

/** What a full disk makes of the database: it aborts the write and then cannot be opened. */
const REFUSAL = /\b(Abort|Unknown|OpenFailed|DatabaseClosed)Error\b/

export const isDatabaseRefusal = (failure: unknown) =>
  isQuotaExceededError(failure) ||
  (failure instanceof Error &&
    !(failure instanceof DOMException) &&
    REFUSAL.test(`${failure.name} ${failure.message}`))
