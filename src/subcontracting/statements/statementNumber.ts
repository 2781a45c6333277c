/*
 * Works out the next statement number from the settings and the stored statements, without storing
 * anything.
 */
import type { AppSettings } from '../../data/records/settings'
import type { SubBillingStatement } from '../../data/records/subBillingStatement'

const DEFAULT_PREFIX = 'SUB-'

/**
 * With prefix SUB-, SUB-007 gives 7; another prefix or SUB-7a gives 0.
 */
const readCounter = (number: string | undefined, prefix: string) => {
  const digits = number?.startsWith(prefix) ? number.slice(prefix.length) : ''
  return /^\d+$/.test(digits) ? Number(digits) : 0
}

/** Above every stored one: another device may have given out more. */
export function nextStatementNumber(
  { subBillingPrefix, subBillingNextNumber }: AppSettings,
  statements: readonly SubBillingStatement[],
) {
  const prefix = subBillingPrefix || DEFAULT_PREFIX
  const used = statements.map(({ statementNumber }) => readCounter(statementNumber, prefix))
  // A setting of 3 beside a stored SUB-007 gives 8, written SUB-008.
  const counter = Math.max(subBillingNextNumber || 1, ...used.map((one) => one + 1))
  return { statementNumber: `${prefix}${String(counter).padStart(3, '0')}`, counter }
}
