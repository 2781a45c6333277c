/*
 * Turns the result of a vault scan into at most two toasts: a warning about records that outlived
 * their deletion, and a summary of what came in. The summary is worded by sending device if each
 * of them can be named, otherwise as one general sentence. Either way the changed lists, merges
 * and deletions follow the record counts. Nothing is kept between calls.
 */
import { groupBy } from '../../engine/groupBy'
import { nameOfDevice } from '../../host/sharedFiles/deviceNames'
import type { TextTable } from '../../locales/types'
import { writeCount } from '../../locales/writeCount'
import { getDeviceId } from '../../storage/deviceIdentity'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { isSeen } from '../questions/arrivals'
import { openPeerUpdateInfo } from '../questions/peerUpdateInfo'
import type { ScannedKind, ScannedRecordSnapshot, VaultScanResult } from '../scan/scanResult'

/** In the order in which they are told. */
const COUNTED = {
  estimate: 'arrivedJobs',
  invoice: 'arrivedInvoices',
  receipt: 'arrivedReceipts',
  rental: 'arrivedRentals',
} as const satisfies { [Kind in ScannedKind]: string }

function writeRecords(snapshots: readonly ScannedRecordSnapshot[], t: TextTable) {
  const kinds = Object.keys(COUNTED) as ScannedKind[]
  return kinds.flatMap((kind) => {
    const count = snapshots.filter((snapshot) => snapshot.kind === kind).length
    // The empty array vanishes in flatMap, so three estimates and one rental give two parts, with
    // no zero counts between them.
    return count > 0 ? writeCount(t, COUNTED[kind], count) : []
  })
}

function writeLists(result: VaultScanResult, t: TextTable) {
  const lists = [
    [result.nextCustomers, t.peerUpdateCustomersLabel],
    [result.nextSubcontractors, t.vaultPartSubcontractors],
    [result.nextAuftraggeber, t.vaultPartAuftraggeber],
    [result.nextAuftraggeberCustomers, t.vaultPartAuftraggeberCustomers],
    [result.nextInsuranceCompanies, t.vaultPartInsuranceCompanies],
  ] as const
  // Only an absent list is passed over. An empty array is truthy, so its label is still told.
  return lists.flatMap(([list, label]) => (list ? label : []))
}

/** More names than that would hide what has come. */
const MOST_DEVICES = 2

/** "Vom Gerät Büro: 3 Rapporte"; nothing where the folder doesn't tell from whom. */
async function writeByDevice(snapshots: readonly ScannedRecordSnapshot[], t: TextTable) {
  const groups = [...groupBy(snapshots, ({ fromDeviceId }) => fromDeviceId)]
  if (groups.length === 0 || groups.length > MOST_DEVICES) return undefined
  const texts = await Promise.all(
    groups.map(async ([id, group]) => {
      // This device gets no name here, which makes the check below turn down the whole wording.
      const name = id === getDeviceId() ? undefined : await nameOfDevice(id)
      const parts = writeRecords(group, t).join(', ')
      return name && fillPlaceholders(t.arrivedFrom, { name, parts })
    }),
  )
  // One device without a name is enough to give up: its records would otherwise be missing from
  // the sentence, as the caller then leaves out the overall counts.
  return texts.every(Boolean) ? texts.join(' · ') : undefined
}

/** Whoever deleted a record finds it again, and whoever went on with it should know why. */
function tellOutlived({ outlivedDeletions }: VaultScanResult, t: TextTable) {
  if (outlivedDeletions.length === 0) return
  const labels = outlivedDeletions.map(({ label, id }) => label || id).join(', ')
  showToast({ text: fillPlaceholders(t.arrivedOutlived, { labels }), tone: 'warning' })
}

/** Who changed what. Silent when nothing on the screen has changed. */
export async function tellArrivals(result: VaultScanResult, isLaunch: boolean) {
  const t = currentTexts()
  // Stands before the early return, so the warning comes even when there is nothing else to tell.
  tellOutlived(result, t)
  const snapshots = result.replacedSnapshots.filter(isSeen)
  const { tombstonesApplied: deleted, conflictsMerged: merged } = result
  const others = [
    ...writeLists(result, t),
    ...(merged > 0 ? [fillPlaceholders(t.vaultPartConflictsMerged, { n: merged })] : []),
    ...(deleted > 0 ? [fillPlaceholders(t.vaultPartTombstones, { n: deleted })] : []),
  ]
  if (snapshots.length === 0 && others.length === 0) return
  const fromDevices = await writeByDevice(snapshots, t)
  const parts = [...writeRecords(snapshots, t), ...others].join(', ')
  // The sentence by device already holds the record counts, so only the others are added to it.
  // The general one takes both from parts.
  const text = fromDevices
    ? [fromDevices, ...others].join(', ')
    : fillPlaceholders(isLaunch ? t.vaultScanReadIn : t.vaultPeerUpdateApplied, { parts })
  // The button needs at least one seen record with an earlier state; with none there is only the
  // text.
  const hasDetails = snapshots.some(({ previous }) => previous)
  showToast({
    text,
    tone: 'success',
    action: hasDetails
      ? { label: t.peerUpdateMoreInfo, onClick: () => void openPeerUpdateInfo(result) }
      : undefined,
  })
}
