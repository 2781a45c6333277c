import { sameContent } from '../../records/merging/fieldRules'
import { changeOf, readStamps } from '../../records/merging/stamps'
import type { RecordStamp } from '../../records/types/stamp'
import { db } from '../database'

type Row = { id: string }

type JobCopy = RecordStamp & {
  restoredAt?: string
  restoreState?: string
  photos?: Row[]
  documents?: Row[]
}

const LISTS = ['photos', 'documents'] as const

/**
 * A job can come out of a backup without its photos and documents. Those that the folder has of it were
 * not deleted here, for then its stamps would tell: so they are still its own. Gives the same copy where
 * nothing is missing.
 */
export function completeRestored<Copy extends object>(own: Copy, file: Copy | undefined): Copy {
  const [here, there] = [own as JobCopy, file as JobCopy | undefined]
  if (!here.restoredAt || !there) return own
  const [mine, theirs] = [readStamps(here).changes, readStamps(there).changes]
  const completed = LISTS.flatMap((list) => {
    const rows = here[list] ?? []
    const lost = (there[list] ?? []).filter(({ id }) => {
      const part = `${list}.${id}`
      return (
        rows.every((row) => row.id !== id) &&
        sameContent(changeOf(mine, part), changeOf(theirs, part))
      )
    })
    return lost.length > 0 ? [[list, [...rows, ...lost]]] : []
  })
  if (completed.length === 0) return own
  const isRepaired = here.restoreState === 'partial'
  const repaired = { restoreState: 'repaired', lastAssetRepairAt: new Date().toISOString() }
  return { ...own, ...Object.fromEntries(completed), ...(isRepaired && repaired) }
}

/** Whether the folder may have more of such a job. */
export async function lacksAttached(own: { id: string }, file: object) {
  if (!(own as JobCopy).restoredAt) return false
  for (const list of LISTS) {
    const count = (file as JobCopy)[list]?.length ?? 0
    if (count > (await db[list].where('estimateId').equals(own.id).count())) return true
  }
  return false
}
