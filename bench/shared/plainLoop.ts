import type { Page } from 'playwright-core'
import { watchTasks } from './watchTasks'

/** The first one is slower, and a single one of few rows too short. */
const PASSES = 10

/** Sent to the page as text, as the next one. */
async function readRows([table, count]: readonly [table: string, count: number]) {
  const answer = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result)
      request.onerror = () => reject(request.error)
    })
  const database = await answer(indexedDB.open('XQB_PDR_Database'))
  const rows = await answer(database.transaction(table).objectStore(table).getAll(null, count))
  database.close()
  if (rows.length < count) throw new Error(`Only ${rows.length} rows of ${table}`)
  return rows as readonly unknown[]
}

function writeRows(rows: readonly unknown[], passes: number) {
  for (let pass = 0; pass < passes; pass += 1) {
    const letters = rows.reduce<number>((sum, row) => sum + JSON.stringify(row).length, 0)
    if (letters === 0) throw new Error('Nothing was written')
  }
}

/**
 * The least that any program does with so many records: a loop writes each as text. Measured in turns
 * with the work of the application, in the same page.
 */
export async function preparePlainLoop(page: Page, table: string, count: number) {
  const rows = await page.evaluateHandle(readRows, [table, count] as const)
  const write = () => rows.evaluate(writeRows, PASSES)
  return async () => (await watchTasks(page, write)).work / PASSES
}
