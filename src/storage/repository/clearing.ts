import type { Table } from 'dexie'
import { STAMPED_TABLES } from '../../records/recordFacts'
import { putChainHead, readChainHead } from '../audit/chainHead'
import { db } from '../database'
import { deleteOtherRows } from '../storedTexts'
import { tellingQuota } from './photos'

const businessTables = (): Table[] => [
  ...STAMPED_TABLES.map((name) => db[name]),
  db.photos,
  db.documents,
  db.photoBlobCache,
]

const auditTables = (): Table[] => [
  db.activity_logs,
  db.document_versions,
  db.email_logs,
  db.pdf_snapshots,
  db.document_links,
  db.auditOutbox,
]

/** All of them or none: half a business is worse than the whole one. */
const clearTables = (tables: Table[], clearAppStorage: () => PromiseLike<unknown>) =>
  db.transaction('rw', [...tables, db.appStorage], async () => {
    for (const table of tables) await table.clear()
    await clearAppStorage()
  })

/** The address book, the settings and the audit log stay, and so does the work folder. */
export const clearAll = () =>
  clearTables(businessTables(), async () => {
    const head = await readChainHead()
    await deleteOtherRows()
    if (head) await putChainHead(head)
  })

export const clearAllIncludingAudit = () =>
  clearTables([...businessTables(), ...auditTables()], () => db.appStorage.clear())

/**
 * Another business in the place of all that is stored here, or everything stays as it is. `beside`
 * stores what belongs to it; it may await nothing but the database.
 */
export const replaceAll = (
  rows: { readonly [table: string]: readonly object[] },
  beside: () => Promise<unknown>,
  onStored: (table: string) => void = () => {},
) =>
  tellingQuota(() =>
    db.transaction('rw', db.tables, async () => {
      await clearAllIncludingAudit()
      for (const [name, list] of Object.entries(rows)) {
        await db.table(name).bulkAdd(list)
        onStored(name)
      }
      await beside()
    }),
  )
