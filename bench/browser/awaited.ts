import { db } from '../../src/storage/database'
import { noteAwaitedInvoices } from '../../src/storage/repository/awaitedInvoices'

const JOBS = 200

const note = (name: string, count: number) =>
  db.transaction('rw', db.invoices, db.appStorage, async () => {
    for (let index = 0; index < count; index++) {
      const job = { id: `${name} ${index}`, invoiceId: `invoice of ${name} ${index}` }
      await noteAwaitedInvoices(job)
    }
  })

/** How long the jobs take that come before their invoices, where so many are awaited already. */
async function join(awaited: number) {
  await db.delete({ disableAutoOpen: false })
  await note('earlier', awaited)
  const start = performance.now()
  await note('job', JOBS)
  return performance.now() - start
}

export const works = { join }
export type Works = typeof works
Object.assign(window, { works })
