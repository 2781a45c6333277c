/*
 * Shows what a backup file would add before anything is restored, and starts the restore on
 * submit. The analysis decides between two bodies: a single record, or a whole backup with its
 * tier, news, table of counts and notes on photos. If there is nothing to bring in, the dialog can
 * only be closed. Conflicts are listed below either body.
 */
import { CircleCheck, ShieldCheck, TriangleAlert } from 'lucide-react'
import { formatDateTime } from '../../engine/format'
import { isNotAndroid } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { BackupAnalysis, FileTier } from '../restoring/types'
import { ConflictNotices } from './ConflictNotices'
import { writeParts } from './countParts'
import { LackingPhotos, MissingPhotos } from './MissingPhotos'
import { PhotoSearch, usePhotoSearch } from './PhotoSearch'
import { closeRestore, restore } from './restoreFlow'

/**
 * Above either of these a hint on the size of the restore appears. The limits themselves still
 * count as small: 500 records with 100 photos give no hint, 501 records do.
 */
const MANY_ITEMS = 500
const MANY_PHOTOS = 100

/** First what the backup would add; then what it holds, and what to know of it. */
export function RestorePreviewDialog({ analysis }: { analysis: BackupAnalysis }) {
  const { t } = useI18n()
  const { singleImport } = analysis
  const submitLabel = singleImport ? t.backupImportButton : t.backupRestoreNow
  // A job may be newer than the stored one.
  const { name, otherHere } = analysis.business
  // A single job may be imported even if it exists here, a single invoice may not. A whole backup
  // needs at least some news.
  const isWanted = singleImport ? !isStoredInvoice(singleImport) : analysis.hasNews
  // Without onSubmit the dialog has nothing to start, in line with the footer, which then has just
  // a closing button. If the backup belongs to another business, the focus begins on cancel, so
  // that pressing Enter at once doesn't import foreign records.
  return (
    <Dialog
      title={t.backupRestoreTitle}
      onClose={closeRestore}
      onSubmit={isWanted ? () => void restore() : undefined}
      footer={
        isWanted ? (
          <>
            <Button autoFocus={otherHere !== undefined} onClick={closeRestore}>
              {t.abbrechen}
            </Button>
            <Button autoFocus={otherHere === undefined} type="submit" variant="primary">
              {submitLabel}
            </Button>
          </>
        ) : (
          <Button autoFocus variant="primary" onClick={closeRestore}>
            {t.schliessen}
          </Button>
        )
      }
    >
      <div className="space-y-4">
        {isWanted && otherHere !== undefined && (
          <Notice tone="warning">
            {fillPlaceholders(t.backupOtherBusiness, { name, own: otherHere })}
          </Notice>
        )}
        {singleImport ? <SingleRecord {...singleImport} /> : <WholeBackup analysis={analysis} />}
        <ConflictNotices conflicts={analysis.conflicts} />
      </div>
    </Dialog>
  )
}

type Single = NonNullable<BackupAnalysis['singleImport']>

/**
 * An invoice that is already stored stays as it is. This rule both blocks the import and picks the
 * sentence in SingleRecord, so the two can't disagree.
 */
const isStoredInvoice = ({ type, isDuplicate }: Single) => isDuplicate && type === 'single_invoice'

function SingleRecord(single: Single) {
  const { t } = useI18n()
  const { type, label, isDuplicate } = single
  // Applies to jobs, and to invoices that are new; a stored invoice gets its own sentence below.
  const hint = isDuplicate ? t.backupDocExistsHint : t.backupNewDocHint
  return (
    <div>
      <p>
        {type === 'single_estimate' ? t.backupSingleRapport : t.backupSingleInvoice}:{' '}
        <strong className="font-semibold">{label}</strong>
      </p>
      <p className="text-ink-soft">{isStoredInvoice(single) ? t.backupInvoiceStays : hint}</p>
    </div>
  )
}

/**
 * Whether there is news decides most of what is shown: the list of additions and the photo search
 * for the coming restore, or a note that all is here and the search for jobs already stored.
 */
function WholeBackup({ analysis }: { analysis: BackupAnalysis }) {
  const { t } = useI18n()
  const { backup, merge, exportedAt, tier, business } = analysis
  // Can be empty although there is news, for instance if it lies in something not counted here; a
  // general sentence then stands in for the list.
  const news = writeParts(t, {
    jobs: merge.estimatesNew,
    invoices: merge.invoicesNew,
    receipts: merge.receiptsNew,
    rentals: merge.rentalsNew,
    contacts: merge.customersNew,
    photos: merge.photosToRestore,
  })
  const { customers, estimates, invoices, receipts, rentals, photosEmbedded: photos } = backup
  const items = customers + estimates + invoices + receipts + rentals
  const isLarge = items > MANY_ITEMS || photos > MANY_PHOTOS
  // The date falls back to the raw text if it can't be formatted, and to a dash if there is none.
  return (
    <>
      <p className="flex flex-wrap items-center gap-2">
        {t.backupFrom} {formatDateTime(exportedAt) || exportedAt || '–'}
        {business.name && ` · ${business.name}`}
        <TierBadge tier={tier} />
      </p>
      {analysis.isDemo && <Notice tone="info">{t.demoBackupComesBack}</Notice>}
      {analysis.hasNews ? (
        <div>
          <p className="text-ink-soft text-xs">{t.backupAdds}</p>
          <p className="text-lg font-semibold">{news || t.backupOtherNews}</p>
          <p className="text-ink-soft mt-1 flex items-center gap-1.5">
            <ShieldCheck aria-hidden className="size-4 shrink-0 text-emerald-700" />
            {t.backupDataUnchanged}
          </p>
        </div>
      ) : (
        <Notice tone="success">{t.backupNothingNew}</Notice>
      )}
      <Overview analysis={analysis} />
      {analysis.hasNews ? (
        <PhotoNotices analysis={analysis} />
      ) : (
        isNotAndroid() && <MissingPhotos />
      )}
      {analysis.isFolderAway && <Notice tone="warning">{t.backupFolderAway}</Notice>}
      {analysis.hasNews && isLarge && (
        <p className="text-ink-soft">
          {fillPlaceholders(t.backupRestoreSizeHint, { items, photos })}
        </p>
      )}
    </>
  )
}

/**
 * Partial on purpose of its type: a tier without an entry gets the plain word 'Backup' in
 * TierBadge.
 */
const TIER_LABELS: { readonly [Tier in FileTier]?: TextKey } = {
  standard: 'backupTierSchnell',
  'ohne-fotos': 'backupTierOhneFotos',
  vollstaendig: 'backupTierKomplett',
  archiv: 'backupTierArchivNew',
}

/**
 * Only 'standard' is marked in amber with a warning sign; the other tiers, including those without
 * a label, get the green badge.
 */
function TierBadge({ tier }: { tier: FileTier }) {
  const { t } = useI18n()
  const label = TIER_LABELS[tier]
  if (tier === 'standard') {
    return (
      <Badge tone="amber" icon={TriangleAlert}>
        {t.backupTierSchnell}
      </Badge>
    )
  }
  return (
    <Badge tone="green" icon={CircleCheck}>
      {label ? t[label] : 'Backup'}
    </Badge>
  )
}

/**
 * Compares, for each kind of record, how many the backup holds, how many are new and how many are
 * skipped. The order inside a row must match the column heads.
 */
function Overview({ analysis: { backup, merge } }: { analysis: BackupAnalysis }) {
  const { t } = useI18n()
  // Photos have no duplicate count of their own, so it is the difference: 40 embedded and 25 to
  // restore give 15 skipped. It can't fall below zero if more are to be restored than are
  // embedded.
  const rows = [
    [t.backupRapporte, backup.estimates, merge.estimatesNew, merge.estimatesDuplicate],
    [t.backupRechnungen, backup.invoices, merge.invoicesNew, merge.invoicesDuplicate],
    [t.backupQuittungen, backup.receipts, merge.receiptsNew, merge.receiptsDuplicate],
    [t.backupMietvertraege, backup.rentals, merge.rentalsNew, merge.rentalsDuplicate],
    [t.backupKontakte, backup.customers, merge.customersNew, merge.customersDuplicate],
    [
      t.backupFotos,
      backup.photosEmbedded,
      merge.photosToRestore,
      Math.max(0, backup.photosEmbedded - merge.photosToRestore),
    ],
  ] as const
  // Kinds that the backup doesn't hold get no row, and without any row there is no table. In the
  // rows that remain, a zero is written as a dash.
  const held = rows.filter(([, count]) => count > 0)
  if (held.length === 0) return null
  return (
    <table aria-label={t.backupOverview} className="w-full tabular-nums">
      <thead className="text-ink-soft text-xs">
        <tr className="border-rule border-b *:w-1/5 *:py-1.5 *:pl-2 *:text-right *:font-normal *:first:w-auto">
          <td />
          <th scope="col">{t.backupInBackup}</th>
          <th scope="col">{t.backupNew}</th>
          <th scope="col">{t.backupSkipped}</th>
        </tr>
      </thead>
      <tbody className="divide-rule divide-y">
        {held.map(([label, ...counts]) => (
          <tr key={label} className="*:py-1.5">
            <th scope="row" className="text-left font-normal">
              {label}
            </th>
            {counts.map((count, index) => (
              <td key={index} className="text-right">
                {count || '–'}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  )
}

/**
 * Used only if the backup brings news. The warnings concern the state after the restore, and the
 * search result is kept in the restore flow until the jobs arrive.
 */
function PhotoNotices({ analysis: { tier, backup, merge } }: { analysis: BackupAnalysis }) {
  const { t } = useI18n()
  const { photosReferenced: referenced, photosEmbedded: embedded } = backup
  const count = merge.estimatesIncompleteAfter
  // 12 photos referenced and 10 embedded count as short. With none embedded this warning stays
  // away; jobs that remain incomplete are then covered by the count above.
  const isShort = embedded > 0 && referenced > embedded
  const search = usePhotoSearch()
  return (
    <>
      {tier === 'ohne-fotos' && <p className="text-ink-soft">{t.backupOhneFotosNote}</p>}
      {count > 0 && <LackingPhotos count={count} />}
      {isShort && (
        <Notice tone="warning">
          {fillPlaceholders(t.backupPhotosIncompleteWarning, { referenced, embedded })}
        </Notice>
      )}
      {/* A phone has no memory for it; its photos come with the work folder. */}
      {(count > 0 || isShort) && isNotAndroid() && <PhotoSearch {...search} />}
    </>
  )
}
