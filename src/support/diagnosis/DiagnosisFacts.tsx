/*
 * Lays out a diagnosis snapshot as five groups: runtime, tables, photo folder, orphaned photos and
 * storage. DiagnosisFacts splits the snapshot and gives each group its own part, which the group
 * turns into rows with a tone. Nothing is measured or loaded here; the one action, measuring the
 * photos, goes back to the parent through onMeasure. Failures arrive as error texts within the
 * parts, so one failed check leaves the other groups readable.
 */
import { Database, FolderOpen, HardDrive, Images, type LucideIcon, MonitorCog } from 'lucide-react'
import type { ReactNode } from 'react'
import { formatDateTime, languageToLocale } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { storageLevel } from '../../settings/storage/storageLevel'
import { Button } from '../../ui/Button'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { DiagnoseRow } from './DiagnoseRow'
import { diagnosePlatformLabel, formatByteSize } from './formatDiagnosticsReport'
import type { DiagnosticsSnapshot } from './runDiagnostics'

type Props = {
  snapshot: DiagnosticsSnapshot
  /** Reads all photos, which takes a while. */
  onMeasure: () => void
}

export function DiagnosisFacts({ snapshot, onMeasure }: Props) {
  // Each part is passed on alone, so a group can't come to depend on the findings of another.
  const { runtime, tables, vault, orphanedPhotos, storage } = snapshot
  return (
    <div className="grid gap-x-8 gap-y-5 sm:grid-cols-2">
      <Runtime runtime={runtime} />
      <Tables tables={tables} />
      <Folder vault={vault} />
      <Photos photos={orphanedPhotos} />
      <Storage storage={storage} onMeasure={onMeasure} />
    </div>
  )
}

/**
 * isWide lets a group span both columns of the grid, which takes effect from the sm breakpoint up.
 */
type GroupProps = { icon: LucideIcon; title: string; isWide?: boolean; children: ReactNode }

function Group({ icon: Icon, title, isWide = false, children }: GroupProps) {
  return (
    <section className={isWide ? 'min-w-0 sm:col-span-2' : 'min-w-0'}>
      <h3 className="mb-1 flex items-center gap-2 font-semibold">
        <Icon aria-hidden className="text-ink-soft size-4 shrink-0" />
        {title}
      </h3>
      {children}
    </section>
  )
}

/**
 * The dl that DiagnoseRow needs around its dt and dd. Wide rows get two columns of their own,
 * independent of the outer grid.
 */
const Rows = ({ children, isWide = false }: { children: ReactNode; isWide?: boolean }) => (
  <dl className={isWide ? 'grid gap-x-8 sm:grid-cols-2' : undefined}>{children}</dl>
)

/**
 * Returns a function that groups digits as the chosen language does. It is a hook because it reads
 * the locale, so call it at the top of a component and not inside a map.
 */
function useWriteCount() {
  const { locale } = useI18n()
  return (count: number) => count.toLocaleString(languageToLocale(locale))
}

function Runtime({ runtime }: Pick<DiagnosticsSnapshot, 'runtime'>) {
  const { t } = useI18n()
  return (
    <Group icon={MonitorCog} title={t.diagnoseRuntime} isWide>
      <Rows isWide>
        <DiagnoseRow label={t.diagnoseAppVersion}>{runtime.appVersion}</DiagnoseRow>
        <DiagnoseRow label={t.diagnosePlatform}>
          {diagnosePlatformLabel(runtime.platform)}
        </DiagnoseRow>
        <DiagnoseRow label={t.diagnoseRegion}>{runtime.region}</DiagnoseRow>
        <DiagnoseRow label={t.diagnoseLanguage}>{runtime.locale}</DiagnoseRow>
      </Rows>
    </Group>
  )
}

/**
 * Lists each table with its count, or with the error text in place of the count if it couldn't be
 * read.
 */
function Tables({ tables }: Pick<DiagnosticsSnapshot, 'tables'>) {
  const { t } = useI18n()
  const write = useWriteCount()
  // One failed table would make the sum misleading, so the total is shown only when none has an
  // error. With counts of 3 and 4 it says 7; if the second one fails, the line is left out.
  const isWhole = tables.every(({ error }) => error === undefined)
  const total = tables.reduce((sum, { count }) => sum + count, 0)
  return (
    <Group icon={Database} title={t.diagnoseTables} isWide>
      <Rows isWide>
        {tables.map(({ table, count, error }) => (
          <DiagnoseRow key={table} label={table} tone={error === undefined ? 'ok' : 'error'}>
            {error ?? write(count)}
          </DiagnoseRow>
        ))}
      </Rows>
      {isWhole && (
        <p className="text-ink-soft mt-1 text-sm">
          {fillPlaceholders(t.diagnoseTablesTotal, { n: write(total) })}
        </p>
      )}
    </Group>
  )
}

/**
 * Shows either a single status row, where there is no folder to look at, or the full findings
 * about the folder.
 */
function Folder({ vault }: Pick<DiagnosticsSnapshot, 'vault'>) {
  const { t } = useI18n()
  const write = useWriteCount()
  // vaultPath only decides whether a folder is set; what appears on screen is vaultPathTail. A
  // scan time that formatDateTime turns into an empty text is shown as it was stored.
  const { vaultPath, vaultPathTail, reachable, lastScanAt, rootEntryCount, error } = vault
  // Both cases end here, as reachability and scan time mean nothing without a folder.
  if (!vault.platformSupportsVault || !vaultPath) {
    // A missing folder is a warning because the user can choose one; a platform without support is
    // mere information.
    const [tone, text] = vault.platformSupportsVault
      ? (['warn', t.diagnoseVaultNoFolder] as const)
      : (['info', t.diagnoseVaultUnsupported] as const)
    return (
      <Group icon={FolderOpen} title={t.diagnoseVault}>
        <Rows>
          <DiagnoseRow label={t.diagnoseVaultStatus} tone={tone}>
            {text}
          </DiagnoseRow>
        </Rows>
      </Group>
    )
  }
  // An error outweighs reachability. Without one, a reachable folder is ok and an unreachable one
  // a warning, so a folder that is reachable but gave an error still shows red.
  const tone = error === undefined ? (reachable ? 'ok' : 'warn') : 'error'
  return (
    <Group icon={FolderOpen} title={t.diagnoseVault}>
      <Rows>
        <DiagnoseRow label={t.diagnoseVaultReachable} tone={tone}>
          {reachable ? t.ja : t.nein}
        </DiagnoseRow>
        <DiagnoseRow label={t.diagnoseVaultPath}>{vaultPathTail || 'n/a'}</DiagnoseRow>
        <DiagnoseRow label={t.diagnoseVaultLastScan} tone={lastScanAt ? 'ok' : 'warn'}>
          {lastScanAt ? formatDateTime(lastScanAt) || lastScanAt : t.diagnoseNoScan}
        </DiagnoseRow>
        {rootEntryCount !== undefined && (
          <DiagnoseRow label={t.diagnoseVaultRootEntries}>{write(rootEntryCount)}</DiagnoseRow>
        )}
      </Rows>
      {error !== undefined && <p className="text-sm text-red-700">{error}</p>}
    </Group>
  )
}

function Photos({ photos }: { photos: DiagnosticsSnapshot['orphanedPhotos'] }) {
  const { t } = useI18n()
  const write = useWriteCount()
  // On failure countOrphanedPhotos returns zeros beside the error. They would read as a good
  // result, so the error replaces all the rows. As an example, 10 photos of which 3 belong to 2
  // deleted jobs and 1 names no job give 10, 3, 2 and 1. Photos without a job stay neutral, since
  // their job may not be saved yet.
  const { totalPhotos, orphanedCount, uniqueOrphanEstimateIds, unassignedCount, error } = photos
  return (
    <Group icon={Images} title={t.diagnoseOrphans}>
      {error === undefined ? (
        <Rows>
          <DiagnoseRow label={t.diagnoseOrphansTotal}>{write(totalPhotos)}</DiagnoseRow>
          <DiagnoseRow label={t.diagnoseOrphansCount} tone={orphanedCount > 0 ? 'warn' : 'ok'}>
            {write(orphanedCount)}
          </DiagnoseRow>
          {orphanedCount > 0 && (
            <DiagnoseRow label={t.diagnoseOrphansAffectedJobs} tone="warn">
              {write(uniqueOrphanEstimateIds)}
            </DiagnoseRow>
          )}
          {unassignedCount > 0 && (
            <DiagnoseRow label={t.diagnosePhotosWithoutJob}>{write(unassignedCount)}</DiagnoseRow>
          )}
        </Rows>
      ) : (
        <Rows>
          <DiagnoseRow label={t.diagnoseOrphansError} tone="error">
            {error}
          </DiagnoseRow>
        </Rows>
      )}
    </Group>
  )
}

/**
 * Translates the level names of storageLevel into the tones of DiagnoseRow.
 */
const LEVEL_TONES = { error: 'error', warning: 'warn' } as const

/**
 * Takes onMeasure from the outer props, as the size of the photos is missing until the user asks
 * for it.
 */
function Storage({
  storage,
  onMeasure,
}: Pick<DiagnosticsSnapshot, 'storage'> & Omit<Props, 'snapshot'>) {
  const { t } = useI18n()
  // An undefined photoBytesInDatabase means not measured and brings up the button; a measured 0 is
  // shown as a size.
  const { usageBytes, quotaBytes, photoBytesInDatabase } = storage
  // Unknown values go in as 0 to satisfy the call. The percentage is shown only if the quota is
  // known, so a made-up quota never reaches the screen. No tone from storageLevel counts as ok.
  const { percent, tone } = storageLevel(usageBytes ?? 0, quotaBytes ?? 0)
  return (
    <Group icon={HardDrive} title={`${t.diagnoseStorage} (IndexedDB)`}>
      <Rows>
        {quotaBytes === undefined ? (
          <DiagnoseRow label={t.diagnoseStorageUsage}>{t.storageUsageUnavailable}</DiagnoseRow>
        ) : (
          <DiagnoseRow label={t.diagnoseStorageUsage} tone={tone ? LEVEL_TONES[tone] : 'ok'}>
            {`${percent.toFixed(0)} %`}
          </DiagnoseRow>
        )}
        <DiagnoseRow label={t.diagnoseStorageUsed}>{formatByteSize(usageBytes)}</DiagnoseRow>
        <DiagnoseRow label={t.diagnoseStorageQuota}>{formatByteSize(quotaBytes)}</DiagnoseRow>
        <DiagnoseRow label={t.diagnoseStoragePhotos}>
          {photoBytesInDatabase === undefined ? (
            <Button size="sm" onClick={onMeasure}>
              {t.storageUsageMeasurePhotos}
            </Button>
          ) : (
            formatByteSize(photoBytesInDatabase)
          )}
        </DiagnoseRow>
      </Rows>
    </Group>
  )
}
