import { db } from '../database'

const entityKey = (entityType: unknown, entityId: unknown) => `${entityType}\0${entityId}`

const isText = (value: unknown) => typeof value === 'string' && value !== ''

/** The id of the newest version of each document. */
async function newestVersionIdMap() {
  const newest = new Map<string, unknown>()
  const inOrderOfTime = db.document_versions.orderBy('[entityType+entityId+timestamp]')
  await inOrderOfTime.eachKey((key, { primaryKey }) => {
    const [entityType, entityId] = Array.isArray(key) ? key : []
    if (!isText(entityType) || !isText(entityId)) return
    newest.set(entityKey(entityType, entityId), primaryKey)
  })
  return newest
}

/**
 * Tells the version that has to stay: the newest one of a job or invoice that exists. Fails when
 * these cannot be read, since then nothing may go.
 */
export async function buildLiveVersionGuard() {
  const jobs = await db.estimates.toCollection().primaryKeys()
  const invoices = await db.invoices.toCollection().primaryKeys()
  const living = new Set([
    ...jobs.map((id) => entityKey('estimate', id)),
    ...invoices.map((id) => entityKey('invoice', id)),
  ])
  const newest = await newestVersionIdMap().catch((failure) => {
    console.error('[auditService archiveOlderThan newest-version map] failed:', failure)
    return new Map<string, unknown>()
  })
  return ({ id, entityType, entityId }: { [field: string]: unknown }) => {
    const key = entityKey(entityType, entityId)
    return living.has(key) && (newest.get(key) ?? id) === id
  }
}
