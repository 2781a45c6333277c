import { create } from 'zustand'
import { withKeyedLock } from '../utils/keyedLock'
import { deleteAppStorage, getAppStorage, setAppStorage } from './repository/appStorage'
import { readLocalStorage, removeFromLocalStorage, setLocalStorageSafe } from './safeLocalStorage'

/** Should neither store take the mark, the step runs again and finds nothing to do. */
const runOnceMark = (key: string) => ({
  async isDone() {
    const value = await getAppStorage(key).catch(() => null)
    return value === '1' || value === true || readLocalStorage(key) === '1'
  },
  async markDone() {
    setLocalStorageSafe(key, '1')
    await setAppStorage(key, '1').catch(() => undefined)
  },
  async forget() {
    removeFromLocalStorage(key)
    await deleteAppStorage(key)
  },
})

/** The lists of device and work folder are one. */
const customersMerge = runOnceMark('xqb_pdr_customers_merge_v1')
const insuranceMerge = runOnceMark('xqb_pdr_insurance_merge_v1')
/** What earlier releases left behind is mended. */
const snapshotBackfill = runOnceMark('xqb_pdr_snapshot_backfill_v4_24_39')
const aufPromotionHeal = runOnceMark('xqb_pdr_auf_promotion_heal_v1')
const orphanCleanup = runOnceMark('xqb_pdr_sub_assignment_orphan_cleanup_v2')
const vonSubExtrasHeal = runOnceMark('xqb_pdr_von_sub_extras_heal_v1')
const subPermissionsMigration = runOnceMark('xqb_pdr_sub_permissions_takeincoming_v1')
const paymentPlacing = runOnceMark('xqb_pdr_payment_placing_v1')

export const isCustomersMergeDone = customersMerge.isDone
export const markCustomersMergeDone = customersMerge.markDone
export const isInsuranceMergeDone = insuranceMerge.isDone
export const markInsuranceMergeDone = insuranceMerge.markDone
export const isSnapshotBackfillDone = snapshotBackfill.isDone
export const markSnapshotBackfillDone = snapshotBackfill.markDone
export const isAufPromotionHealDone = aufPromotionHeal.isDone
export const markAufPromotionHealDone = aufPromotionHeal.markDone
export const isOrphanCleanupDone = orphanCleanup.isDone
export const markOrphanCleanupDone = orphanCleanup.markDone
export const isVonSubExtrasHealDone = vonSubExtrasHeal.isDone
export const markVonSubExtrasHealDone = vonSubExtrasHeal.markDone
export const isSubPermissionsMigrationDone = subPermissionsMigration.isDone
export const markSubPermissionsMigrationDone = subPermissionsMigration.markDone
export const isPaymentPlacingDone = paymentPlacing.isDone
export const markPaymentPlacingDone = paymentPlacing.markDone

/** Counts how often records of earlier releases may have come into this window. */
export const useOldRecords = create(() => ({ arrivals: 0 }))

/** Held by whoever mends old data, until its marks are set. */
export const UPGRADING = 'upgrades'

/** For a restore, and for a work folder that is new here: what mends old data looks at it again. */
export async function noteOldRecords() {
  const marks = [
    snapshotBackfill,
    aufPromotionHeal,
    orphanCleanup,
    vonSubExtrasHeal,
    subPermissionsMigration,
    paymentPlacing,
  ]
  // Whoever mends just now would mark as done what he has never seen.
  await withKeyedLock(UPGRADING, async () => {
    for (const mark of marks) await mark.forget()
  })
  useOldRecords.setState(({ arrivals }) => ({ arrivals: arrivals + 1 }))
}
