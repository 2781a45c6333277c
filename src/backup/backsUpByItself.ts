import { db } from '../data/database'

/**
 * Whether backups are made without anybody asking. After a loss those of the empty database would push
 * out the good ones, which is what it takes to come back.
 */
export const backsUpByItself = async () =>
  (await db.estimates.count()) > 0 || (await db.invoices.count()) > 0
