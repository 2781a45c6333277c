/*
 * Lists, reads and saves jobs with bare IndexedDB calls, wrapped in promises, as the yardstick for
 * the application's own storage.
 */
import type { EstimateRecord } from '../../src/records/types/estimate'
import { db } from '../../src/storage/database'

/** The least that a program can do for the same result: no library, no repository. */

const answer = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

/**
 * Without a version number the database opens as it stands; its stores must already have been
 * created.
 */
export const openPlain = () => answer(indexedDB.open(db.name))

const jobsOf = (plain: IDBDatabase) =>
  plain.transaction('estimates', 'readonly').objectStore('estimates')

/**
 * The index delivers the oldest change first, so reversing puts the newest at the top.
 */
export const listPlain = async (plain: IDBDatabase) =>
  (await answer<EstimateRecord[]>(jobsOf(plain).index('updatedAt').getAll())).reverse()

export const readPlain = (plain: IDBDatabase, id: string) =>
  answer<EstimateRecord>(jobsOf(plain).get(id))

export const savePlain = (plain: IDBDatabase, job: EstimateRecord) =>
  new Promise<void>((resolve, reject) => {
    // On the disk when it is done, as every save must be.
    const transaction = plain.transaction('estimates', 'readwrite', { durability: 'strict' })
    const jobs = transaction.objectStore('estimates')
    jobs.transaction.oncomplete = () => resolve()
    jobs.transaction.onabort = () => reject(jobs.transaction.error)
    const stored = jobs.get(job.id)
    stored.onsuccess = () => {
      // The job must be stored already: with no row, this handler throws, the transaction aborts
      // and the promise is rejected. Reading and writing share one transaction, so no other save
      // can slip in between.
      const version = ((stored.result as EstimateRecord).version ?? 0) + 1
      jobs.put({ ...job, version, updatedAt: new Date().toISOString() })
    }
  })
