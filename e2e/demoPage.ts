import { db } from '../src/data/database'
import { readDemoMark } from '../src/data/demoMark'
import { requestDemo } from '../src/demo/demoRequest'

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
