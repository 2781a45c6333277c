import { requestDemo } from '../src/demo/demoRequest'
import { db } from '../src/storage/database'
import { readDemoMark } from '../src/storage/demoMark'

const readAll = async () =>
  Object.fromEntries(
    await Promise.all(db.tables.map(async (table) => [table.name, await table.toArray()] as const)),
  )

/** What the tests look at inside a page. */
export const demo = {
  requestDemo,
  readAll,
  readDemoMark,
  listJobs: () => db.estimates.toCollection().primaryKeys(),
}

declare global {
  interface Window {
    demo: typeof demo
  }
}

window.demo = demo
