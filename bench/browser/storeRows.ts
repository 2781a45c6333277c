/*
 * Writes rows directly into a table of the page's IndexedDB, in portions with one transaction
 * each, so 20,000 rows take ten.
 */
import type { Page } from 'playwright-core'

/** So many at once go into the page. */
const PORTION = 2_000

/** Past the application, which would take far longer. */
export async function storeRows(page: Page, table: string, rows: readonly object[]) {
  for (let start = 0; start < rows.length; start += PORTION) {
    await storePortion(page, table, rows.slice(start, start + PORTION))
  }
}

const storePortion = (page: Page, table: string, rows: readonly object[]) =>
  page.evaluate(
    ([name, records]) =>
      new Promise<void>((resolve, reject) => {
        // The page must be on the application's origin, with the database already created.
        const opening = indexedDB.open('XQB_PDR_Database')
        opening.onerror = () => reject(opening.error)
        opening.onsuccess = () => {
          const database = opening.result
          const transaction = database.transaction(name, 'readwrite')
          // `put` replaces a row with the same key, so storing again doesn't fail on duplicates.
          for (const record of records) transaction.objectStore(name).put(record)
          transaction.onerror = () => reject(transaction.error)
          transaction.oncomplete = () => {
            // A connection left open could block a later upgrade or deletion of the database.
            database.close()
            resolve()
          }
        }
      }),
    [table, rows] as const,
  )
