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
const REFUSAL = /\b(Abort|Unknown|OpenFailed|DatabaseClosed|QuotaExceeded(Write)?)Error\b/

/** Goes by the names alone: a mail server speaks of quotas too. */
export function isDatabaseRefusal(failure: unknown): boolean {
  if (!(failure instanceof Error)) return false
  // A request to a server can be aborted as well.
  if (failure instanceof DOMException) return failure.name === 'QuotaExceededError'
  return REFUSAL.test(`${failure.name} ${failure.message}`) || isDatabaseRefusal(failure.cause)
}
