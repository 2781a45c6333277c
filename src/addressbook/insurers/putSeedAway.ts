import { stampRow } from '../../records/contacts/changedRow'
import type { InsurerRecord } from '../../records/types/insurer'
import { db } from '../../storage/database'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'

/** Has a time as soon as somebody changed, deleted or restored it. */
const isUntouched = ({ _seed, updatedAt, archivedAt }: InsurerRecord) =>
  _seed && !updatedAt && !archivedAt

/**
 * Every installation begins in Switzerland. One that turns out to be elsewhere, before it has billed
 * anything, loses the Swiss insurers that no job names, as if they had been deleted.
 */
export async function putSeedAway() {
  if (!useMasterLists.getState().insuranceCompanies.some(isUntouched)) return
  const isNew = (await db.invoices.count()) === 0
  if (!isNew) return
  const used = new Set<string | undefined>()
  await db.estimates.each(({ insurance }) => used.add(insurance))
  storeMasterList('insuranceCompanies', (list) =>
    list.map((row) =>
      isUntouched(row) && !used.has(row.companyName)
        ? stampRow({ ...row, archivedAt: Date.now() }, row)
        : row,
    ),
  )
}
