import { db } from '../storage/database'
import { isDemo } from '../storage/demoMark'

/**
 * Whether backups are made without anybody asking. After a loss those of the empty database would push
 * out the good ones, which is what it takes to come back, and so would those of a demo business.
 */
export async function backsUpByItself() {
  if (await isDemo()) return false
  return (await db.estimates.count()) > 0 || (await db.invoices.count()) > 0
}
