import { isRecord } from '../../engine/values'
import { parseReportSlotKey } from '../../records/numbering/forcedReportCounters'
import { getReportCounter } from '../../records/numbering/reportNumbering'
import { INVOICE_SERIES } from '../../storage/numbering/numberSeries'
import { getAppStorage, setAppStorage } from '../../storage/repository/appStorage'
import { readStoredSettings } from '../../storage/stores/settings'
import { withKeyedLock } from '../../utils/keyedLock'
import { INVOICE_FORCED_APPLIED_KEY, stampReportForcedApplied } from './appliedCounters'
import { forceSetInvoiceCounter, forceSetReportCounter } from './counters'

type ForcedNumber = {
  next: number
  text: string
  /** Under which it was typed; by the time it is published the settings may have another one. */
  stem?: string
}

/** By slot key. */
export type ForcedNumbers = { [slotKey: string]: ForcedNumber }

const KEY = 'xqb_pdr_forced_numbers'

async function readWaiting(): Promise<ForcedNumbers> {
  const waiting = await getAppStorage(KEY)
  return isRecord(waiting) ? (waiting as ForcedNumbers) : {}
}

const inTurn = <Result>(change: () => Promise<Result>) => withKeyedLock('forced numbers', change)

/**
 * Next numbers that somebody has typed count on all devices, also where they are lower. They wait until
 * the folder has taken them.
 */
export const noteForcedNumbers = (numbers: ForcedNumbers) =>
  inTurn(async () => setAppStorage(KEY, { ...(await readWaiting()), ...numbers }))

/** One that has moved on here meanwhile is taken over from the folder, as on the other devices. */
async function publish(slotKey: string, { next, text, stem }: ForcedNumber) {
  if (slotKey === INVOICE_SERIES.slotKey) {
    const setAt = await forceSetInvoiceCounter(next, text, stem)
    if (setAt && readStoredSettings().invoiceNextNumber === next) {
      await setAppStorage(INVOICE_FORCED_APPLIED_KEY, setAt)
    }
    return setAt !== null
  }
  const { documentType = '', jobType } = parseReportSlotKey(slotKey) ?? {}
  const setAt = await forceSetReportCounter(documentType, jobType, next, stem)
  const own = getReportCounter(readStoredSettings().reportCounters, documentType, jobType)
  if (setAt && own === next) await stampReportForcedApplied(slotKey, setAt)
  return setAt !== null
}

/** False while the folder doesn't take them. */
export const publishForcedNumbers = () =>
  inTurn(async () => {
    for (const [slotKey, number] of Object.entries(await readWaiting())) {
      if (!(await publish(slotKey, number))) return false
      const { [slotKey]: _, ...left } = await readWaiting()
      await setAppStorage(KEY, left)
    }
    return true
  })
