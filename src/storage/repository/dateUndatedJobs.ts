import { db } from '../database'

/** Lists go by the time of the last change, so an old job without one is in none of them. */
export async function dateUndatedJobs() {
  const dated = db.estimates.orderBy('updatedAt')
  if ((await dated.count()) === (await db.estimates.count())) return
  const listed = new Set(await dated.primaryKeys())
  await db.estimates
    .filter(({ id }) => !listed.has(id))
    .modify((job) => {
      job.updatedAt = job.createdAt || new Date().toISOString()
    })
}
