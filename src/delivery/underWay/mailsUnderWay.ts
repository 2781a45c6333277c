import { estimateRepo } from '../../storage/repository/estimateRepo'
import { generateUUID } from '../../utils/uuid'
import type { DeliveredMail } from '../mailDraft'
import type { MailedDocuments } from '../mailedDocuments'

const PREFIX = 'mailUnderWay:'

export type MailUnderWay = { documents: MailedDocuments; mail: DeliveredMail }

export const listMailsUnderWay = () => estimateRepo.listAppStorageKeys(PREFIX)

/** Null when another window has dealt with it. */
export const readMailUnderWay = async (key: string) =>
  (await estimateRepo.getAppStorage(key)) as MailUnderWay | null

/** Nothing depends on it: at worst the next start asks about a mail that is noted already. */
export const forgetMailUnderWay = (key: string) =>
  estimateRepo.deleteAppStorage(key).catch(console.warn)

/**
 * A browser that dies before the mail is noted leaves it here. The next start asks about it, or else
 * it would look unsent, and the customer would get it twice.
 */
export async function keepWhileSending<Result>(entry: MailUnderWay, send: () => Promise<Result>) {
  const key = PREFIX + generateUUID()
  return holdMail(key, async () => {
    // On a full disk it goes out all the same.
    await estimateRepo.setAppStorage(key, entry).catch(console.warn)
    try {
      return await send()
    } finally {
      await forgetMailUnderWay(key)
    }
  })
}

/** While a window sends a mail or asks about it, no other one does. */
const holdMail = <Result>(key: string, work: () => Promise<Result>) =>
  navigator.locks ? navigator.locks.request(key, work) : work()

export const takeLeftMail = (key: string, work: () => Promise<unknown>) =>
  navigator.locks
    ? navigator.locks.request(key, { ifAvailable: true }, (lock) => lock && work())
    : work()
