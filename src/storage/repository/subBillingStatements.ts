/*
 * Reads and stores sub billing statements: a failed read gives nothing instead of an error, and a
 * single save also stamps the caller's own object.
 */
import type { SubBillingStatement } from '../../records/types/subBillingStatement'
import { db } from '../database'
import { softRead } from './softRead'
import { putStampedInPlace } from './stampedPut'

export const getSubBillingStatement = (id: string) =>
  softRead(() => db.sub_billing_statements.get(id), undefined)

export const listSubBillingStatements = () =>
  softRead(() => db.sub_billing_statements.toArray(), [])

export const saveSubBillingStatement = (statement: SubBillingStatement) =>
  putStampedInPlace(db.sub_billing_statements, statement)

/**
 * Stores the rows as they come, without a new version or stamps.
 */
export async function bulkSaveSubBillingStatements(statements: readonly SubBillingStatement[]) {
  await db.sub_billing_statements.bulkPut(statements)
}
