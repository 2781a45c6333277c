/*
 * Writes a snapshot as plain text in fixed columns. The describe functions turn one part of the
 * snapshot into rows, lines pads the labels, and part puts a heading and a rule above them.
 * formatDiagnosticsReport strings these rows together in one flat array and joins it at the very
 * end, so an entry is one line of the report.
 */
import type { HostPlatform } from '../../host/detect'
import { de } from '../../locales/de'
import { isValidDate, toIsoDay } from '../../utils/days'
import { formatFileSize } from '../../utils/formatFileSize'
import { devicePlaceholderName, formatAgo, platformLabel } from '../../vault/presence/peerTexts'
import type { PeerPresence } from '../../vault/presence/presenceBeacon'
import type { DiagnosticsSnapshot } from './runDiagnostics'

const MB = 1024 * 1024

/**
 * Zero is a finding and is written as '0', as for a root folder without entries. Undefined and the
 * empty text become 'n/a'.
 */
const orUnknown = (value: string | number | undefined) =>
  value === undefined || value === '' ? 'n/a' : String(value)

/**
 * Smaller sizes go to formatFileSize with one decimal, so 1536 gives '1.5 KB'. From 1 MB on the
 * unit stays MB, however large the number: a quota reads '1000.0 MB' and can be compared with the
 * usage above it.
 */
export function formatByteSize(bytes: number | undefined) {
  if (bytes === undefined) return 'n/a'
  return bytes < MB ? formatFileSize(bytes, 1) : `${(bytes / MB).toFixed(1)} MB`
}

/**
 * A quota of 0 counts as unknown, which also keeps the division from giving Infinity or NaN. A
 * usage of 0 is known and gives '0 %'.
 */
export const formatUsagePercent = (used: number | undefined, quota: number | undefined) =>
  used === undefined || !quota ? 'n/a' : `${Math.round((used / quota) * 100)} %`

/**
 * Through satisfies, a platform added to HostPlatform doesn't compile until it has a label here.
 */
const PLATFORMS = {
  desktop: 'Microsoft',
  android: 'Android',
  browser: 'Web',
} satisfies Record<HostPlatform, string>

export const diagnosePlatformLabel = (platform: HostPlatform) => PLATFORMS[platform]

const twoDigits = (value: number) => String(value).padStart(2, '0')

/**
 * Gives the local time of this device, to the minute; getMonth counts from 0, hence the + 1. A
 * text that is no date is passed on as it stands, so 'never' stays 'never', and an empty one
 * becomes 'n/a'.
 */
function formatDiagnoseTime(iso: string) {
  const time = new Date(iso)
  if (!isValidDate(time)) return orUnknown(iso)
  const day = [time.getFullYear(), twoDigits(time.getMonth() + 1), twoDigits(time.getDate())]
  return `${day.join('-')} ${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`
}

/** Support reads German, whatever language the screens speak. */
function formatDiagnosePeerLine(peer: PeerPresence) {
  const { deviceName, deviceId, platform, appVersion, lastSeenAt, ageMs, state } = peer
  // A device without a name is told by the end of its id: 'pdr-12ab34cd' becomes 'Gerät …34cd'.
  const name = deviceName || devicePlaceholderName(deviceId, de.t)
  const program = `${platformLabel(platform, de.t)} ${orUnknown(appVersion)}`
  const seen = `zuletzt ${formatDiagnoseTime(lastSeenAt)} (${formatAgo(ageMs, de.t)}, ${state})`
  return `  ${[name, program, seen].join(' · ')}`
}

/** In fixed widths, for a plain text. */
const lines = (width: number, facts: readonly (readonly [string, string])[]) =>
  facts.map(([label, value]) => label.padEnd(width) + value)

const DIAGNOSE_RULE = '─'.repeat(60)

const part = (heading: string, content: readonly string[]) => [
  '',
  heading,
  DIAGNOSE_RULE,
  ...content,
]

/**
 * A listing that failed must not read like one that found nobody, so it is asked for before the
 * number of peers.
 */
function describePeers({ peers, peerListing }: DiagnosticsSnapshot['vault']) {
  if (peerListing === 'unreachable') return 'nicht erreichbar'
  return peers.length === 0 ? 'keine gesehen' : String(peers.length)
}

/**
 * Without a file system or a path, one sentence takes the place of the table. The path shown is
 * vaultPathTail, as the full one can name the user. The width of 17 is the longest label,
 * 'Einträge (root):' with its 16 characters, and one space.
 */
function describeFolder(vault: DiagnosticsSnapshot['vault']) {
  if (!vault.platformSupportsVault) return ['Plattform unterstützt Vault nicht (Web-Modus).']
  if (!vault.vaultPath) return ['Kein Arbeitsordner konfiguriert.']
  return [
    ...lines(17, [
      ['Pfad (gekürzt):', orUnknown(vault.vaultPathTail)],
      ['Erreichbar:', vault.reachable ? 'ja' : 'nein'],
      ['Letzter Scan:', orUnknown(vault.lastScanAt)],
      ['Einträge (root):', orUnknown(vault.rootEntryCount)],
      ['Andere Geräte:', describePeers(vault)],
    ]),
    ...vault.peers.map(formatDiagnosePeerLine),
    ...(vault.error ? lines(17, [['Fehler:', vault.error]]) : []),
  ]
}

/**
 * After an error the counts are left out, since zeros would read like a result. The row for photos
 * without a job appears from one photo on; as const keeps it a pair, as lines expects.
 */
function describePhotos(photos: DiagnosticsSnapshot['orphanedPhotos']) {
  if (photos.error !== undefined) return [`Fehler: ${photos.error}`]
  const { totalPhotos, orphanedCount, uniqueOrphanEstimateIds, unassignedCount } = photos
  return lines(24, [
    ['Fotos gesamt:', String(totalPhotos)],
    ['Davon verwaist:', String(orphanedCount)],
    ['Betroffene Rapport-IDs:', String(uniqueOrphanEstimateIds)],
    ...(unassignedCount > 0 ? [['Ohne Rapport:', String(unassignedCount)] as const] : []),
  ])
}

/** What support gets. It names neither customers nor jobs. */
export function formatDiagnosticsReport({
  generatedAt,
  runtime,
  tables,
  vault,
  orphanedPhotos,
  storage,
}: DiagnosticsSnapshot) {
  const { usageBytes, quotaBytes, photoBytesInDatabase } = storage
  // The name takes 26 characters and two spaces follow, so a result starts in column 29. Counts
  // are set flush right in 7 characters, while an error text runs on from there.
  const counts = tables.map(({ table, count, error }) => {
    const found = error === undefined ? String(count).padStart(7) : `Fehler: ${error}`
    return `${table.padEnd(26)}  ${found}`
  })
  const text = [
    'Zelvano — Diagnose-Bericht / Diagnose report',
    DIAGNOSE_RULE,
    ...lines(13, [
      ['Erstellt:', generatedAt],
      ['Version:', runtime.appVersion],
      ['Plattform:', diagnosePlatformLabel(runtime.platform)],
      ['Region:', runtime.region],
      ['Sprache:', runtime.locale],
      ['User-Agent:', orUnknown(runtime.userAgent)],
    ]),
    ...part('Datenbank-Tabellen / Database tables', counts),
    ...part('Arbeitsordner / Vault', describeFolder(vault)),
    ...part('Verwaiste Fotos / Orphaned photos', describePhotos(orphanedPhotos)),
    ...part(
      'Speicher / Storage (IndexedDB)',
      lines(21, [
        ['Belegt:', formatByteSize(usageBytes)],
        ['Quota:', formatByteSize(quotaBytes)],
        ['Auslastung:', formatUsagePercent(usageBytes, quotaBytes)],
        ['Fotos in Datenbank:', formatByteSize(photoBytesInDatabase)],
      ]),
    ),
  ]
  return `${text.join('\n')}\n`
}

/**
 * The name carries the day but not the time, so two reports of one day are called the same.
 */
export const diagnoseReportFileName = ({ generatedAt }: DiagnosticsSnapshot) =>
  `diagnose-${toIsoDay(generatedAt)}.txt`
