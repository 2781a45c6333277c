/*
 * Runs a fixed list of repairs one after another and skips those whose mark is set. A mark is
 * written after its repair has succeeded, so a break in between repeats that repair at the next
 * start; each one therefore has to bear being run twice. A failure is logged and doesn't hold up
 * the repairs behind it.
 */
import {
  isAufPromotionHealDone,
  isOrphanCleanupDone,
  isPaymentPlacingDone,
  isSubPermissionsMigrationDone,
  isVonSubExtrasHealDone,
  markAufPromotionHealDone,
  markOrphanCleanupDone,
  markPaymentPlacingDone,
  markSubPermissionsMigrationDone,
  markVonSubExtrasHealDone,
  UPGRADING,
} from '../storage/runOnceMarks'
import { withFreeLock } from '../utils/keyedLock'
import { cleanupOrphanedSubAssignments } from './partners/cleanupOrphanedSubAssignments'
import { dedupeSubAssignments } from './partners/dedupeSubAssignments'
import { healAuftraggeberPromotion } from './partners/healAuftraggeberPromotion'
import { healVonSubExtras } from './partners/healVonSubExtras'
import { migrateSubPermissions } from './partners/migrateSubPermissions'
import { offerSnapshotBackfill } from './pinning/offerSnapshotBackfill'
import { placeEarlierPayments } from './placeEarlierPayments'
import { unlinkLostInvoices } from './unlinkLostInvoices'

type Upgrade = {
  name: string
  /** Answers with false, or fails, while something is left for the next start. */
  run: () => Promise<unknown>
  /** Without a mark it runs with every start. */
  isDone?: () => Promise<boolean>
  /**
   * Works together with isDone: without it a finished repair would start anew each time.
   */
  markDone?: () => Promise<void>
}

const UPGRADES: readonly Upgrade[] = [
  {
    name: 'auf-promotion-heal',
    run: () => healAuftraggeberPromotion(),
    isDone: isAufPromotionHealDone,
    markDone: markAufPromotionHealDone,
  },
  {
    name: 'sub-orphan-cleanup',
    run: cleanupOrphanedSubAssignments,
    isDone: isOrphanCleanupDone,
    markDone: markOrphanCleanupDone,
  },
  { name: 'sub-dedupe', run: dedupeSubAssignments },
  {
    name: 'von-sub-extras-heal',
    run: healVonSubExtras,
    isDone: isVonSubExtrasHealDone,
    markDone: markVonSubExtrasHealDone,
  },
  {
    name: 'sub-permissions-migration',
    run: migrateSubPermissions,
    isDone: isSubPermissionsMigrationDone,
    markDone: markSubPermissionsMigrationDone,
  },
  {
    name: 'payment-places',
    run: placeEarlierPayments,
    isDone: isPaymentPlacingDone,
    markDone: markPaymentPlacingDone,
  },
  { name: 'lost-invoices', run: unlinkLostInvoices },
  // Marks itself once the user has agreed.
  { name: 'snapshot-backfill', run: offerSnapshotBackfill },
]

async function runAll() {
  for (const { name, run, isDone, markDone } of UPGRADES) {
    try {
      // Without isDone this is undefined, so the upgrade runs.
      if (await isDone?.()) continue
      // Strictly false means unfinished. A run that resolves to undefined, as placeEarlierPayments
      // does, counts as done and gets its mark.
      if ((await run()) !== false) await markDone?.()
    } catch (failure) {
      // The throw has skipped markDone, so the mark stays unset.
      console.warn(`[${name}] failed, the next start tries again:`, failure)
    }
  }
}

/** Mends what earlier releases have left behind, in one window at a time. */
export const runUpgrades = () => withFreeLock(UPGRADING, runAll)
