/*
 * Tells, before a partner's file is taken over, what it does to the records here and what is
 * doubtful about it. Outcome speaks about the target job: an obstacle replaces all else, otherwise
 * it tells of the update, local edits, a changed price and the invoice concerned. The other
 * exported notices each deal with a doubt of their own, such as the sender, a share, photos or the
 * app version. They are drawn from the file and the findings passed in, and the one action among
 * them is the button that offers to restore an archived job.
 */
import { formatDate, formatMoney } from '../../engine/format'
import { offerRestoring } from '../../jobs/lifecycle/restoreJob'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { useInvoiceList } from '../../lists/invoiceList'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import {
  compareAppVersions,
  isConsumablesShareOnWireSender,
  parseAppVersion,
} from '../../records/jobFiles/senderVersion'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import { isShareMissing, pickPaymentModel } from '../../records/subPayment/paymentModel'
import { resolveConsumablesShare } from '../../records/subPayment/subAmount'
import type { EstimateRecord } from '../../records/types/estimate'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { APP_BUILD_VERSION } from '../../utils/version'
import { describeObstacle } from './fileTexts'
import { type Affected, isOutdated, type Obstacle } from './findAffected'
import type { ReportedChanges } from './reportedChanges'

type FileProps = { file: PartnerFile }

/**
 * Checks nothing itself: PartnerFileImport renders it only when findUnprovenSender has returned a
 * partner.
 */
export function SenderWarning({ partner }: { partner: { companyName?: string } }) {
  const { t } = useI18n()
  const company = partner.companyName || '—'
  return (
    <Notice tone="warning" title={t.subSenderUnprovenTitle}>
      {fillPlaceholders(t.subSenderUnproven, { company })}
    </Notice>
  )
}

function ObstacleNotice({ obstacle }: { obstacle: Obstacle }) {
  const { t } = useI18n()
  const { job } = obstacle
  // Restoring is offered for an archived job unless it was forwarded to someone else. An obstacle
  // without a job gets its text and no button.
  const isRestorable = job?.isArchived && !job.subJobOrigin?.forwardedTo
  return (
    <Notice
      tone="warning"
      action={
        isRestorable && (
          <Button size="sm" onClick={() => offerRestoring([job.id]).onClick()}>
            {t.wiederherstellen}
          </Button>
        )
      }
    >
      {describeObstacle(obstacle, t)}
    </Notice>
  )
}

type OutcomeProps = FileProps & {
  affected: Affected
  changes: ReportedChanges
  hasLocalEdits: boolean
}

/** What happens with the next click, and what gets lost by it. */
export function Outcome({ file, affected, changes, hasLocalEdits }: OutcomeProps) {
  const { t } = useI18n()
  const { target, obstacle, isOfPaidOrder } = affected
  // Asked before the target, so an obstacle is told even where no job here was found.
  if (obstacle) return <ObstacleNotice obstacle={obstacle} />
  if (!target) return null
  const number = target.reportNumber || '—'
  // Decides the wording about local edits and whether an enclosed invoice is worth a hint.
  const isFromSub = file.kind === 'completion' || file.kind === 'sub_originated'
  // For an outdated file the warning about its age replaces the text on the correction or update.
  // The lines on invoices, edits and changes still follow.
  const isOld = isOutdated(file, affected)
  // A completion is neither a correction nor counted as an update here, so it gets neither of the
  // two introductory texts.
  const isUpdate = file.kind !== 'correction' && file.kind !== 'completion'
  return (
    <Notice
      tone={hasLocalEdits || isOld || changes?.losesWork ? 'warning' : 'info'}
      title={fillPlaceholders(t.subCorrectionTargetTitle, { number })}
    >
      {isOld && <p className="font-medium">{t.subOlderFileWarning}</p>}
      {!isOld && file.kind === 'correction' && <p>{t.subCorrectionTargetBody}</p>}
      {!isOld && isUpdate && <p>{fillPlaceholders(t.subUpdateImportBody, { number })}</p>}
      {isOfPaidOrder && <p>{t.subReportOfPaidOrder}</p>}
      {isFromSub && !isOfPaidOrder && file.manifest.withInvoice && (
        <p>{t.subUpdateImportInvoiceHint}</p>
      )}
      {hasLocalEdits && (
        <p className="font-medium">
          {isFromSub ? t.subReportReplacesWarning : t.subCorrectionLocalEditsWarning}
        </p>
      )}
      {changes && <Changes job={target} changes={changes} />}
      {file.kind !== 'correction' && <AffectedInvoice target={target} />}
    </Notice>
  )
}

type ChangesProps = { job: EstimateRecord; changes: NonNullable<ReportedChanges> }

/** What the job costs from then on, and what stays though the subcontractor has changed it. */
function Changes({ job, changes: { price, disputed } }: ChangesProps) {
  const { t } = useI18n()
  // Both prices are written in the currency of the job here, not in one taken from the file.
  const write = (money: number) => formatMoney(money, getJobCurrencyFormat(job))
  return (
    <>
      {price && (
        <p className="font-medium tabular-nums">
          {fillPlaceholders(t.subReportPriceHere, {
            before: write(price.before),
            after: write(price.after),
          })}
        </p>
      )}
      {disputed.length > 0 && <p className="font-medium">{t.subReportKeepsEntries}</p>}
      {disputed.map(({ label, here, there }) => {
        // The document date is the one entry that needs formatting; the others are shown as they
        // stand. Since the label is also the key of the paragraph, it may occur only once in
        // disputed.
        const [own, reported] =
          label === 'dokumentdatum' ? [formatDate(here), formatDate(there)] : [here, there]
        return (
          <p key={label} className="wrap-anywhere whitespace-pre-line">
            {t[label]}: {fillPlaceholders(t.subReportOtherEntry, { own, reported })}
          </p>
        )
      })}
    </>
  )
}

function AffectedInvoice({ target: { invoiceId } }: { target: EstimateRecord }) {
  const { t } = useI18n()
  // The hook has to stay above the return for a job without an invoice, because hooks must run in
  // the same order on every render. An invoice that isn't found in the list leaves out the number,
  // but the hint remains.
  const invoice = useInvoiceList(({ invoices = [] }) => invoices.find(({ id }) => id === invoiceId))
  if (!invoiceId) return null
  const number = invoice?.invoiceNumber ? ` (${invoice.invoiceNumber})` : ''
  return <p>{fillPlaceholders(t.subUpdateInvoiceAffectedHint, { number })}</p>
}

/** The terms of a file say that there is a share, and not which. */
export function MissingShare({ file: { job, kind, manifest } }: FileProps) {
  const { t } = useI18n()
  // With a job, pickPaymentModel settles which of the two models applies. Without one both are
  // looked at, and a single missing share is enough for the warning.
  const { paymentModel, parkPaymentModel } = manifest.assignment ?? {}
  // Of a job that was given away the terms are known here.
  const models = job
    ? [pickPaymentModel(job, paymentModel, parkPaymentModel)]
    : [paymentModel, parkPaymentModel]
  // A completion is exempt, whatever its models say.
  if (kind === 'completion' || !models.some(isShareMissing)) return null
  return <Notice tone="warning">{t.subShareMissingInFile}</Notice>
}

/** Then those that are here already stay. */
export function MissingPhotos({ file }: FileProps) {
  const { t } = useI18n()
  const { photos, photoCount: want, oversizedPhotos = 0 } = file
  // With 8 photos read and 10 announced, the text names both figures. Where the counts agree
  // nothing is shown, not even a number of oversized photos.
  if (photos.length === want) return null
  const text = fillPlaceholders(t.jobTransferPhotoCountMismatch, { have: photos.length, want })
  return (
    <Notice tone="warning">
      <p>{text}</p>
      {oversizedPhotos > 0 && <p>{writeCount(t, 'photosOversized', oversizedPhotos)}</p>}
    </Notice>
  )
}

/**
 * Equal versions give 0 and so don't count as newer.
 */
const isNewer = (version: string) =>
  compareAppVersions(parseAppVersion(version), parseAppVersion(APP_BUILD_VERSION)) > 0

/** What another release may leave out, or not have left out. */
export function VersionWarnings({ file: { kind, manifest } }: FileProps) {
  const { t } = useI18n()
  // A file that names no version can't be compared, so the first warning is skipped. The second
  // can still appear and then shows a dash.
  const { appVersion: sender = '' } = manifest.sender
  const isReport = kind === 'completion' || kind === 'sub_originated'
  // Below 1, say 0.5, only part of the consumables is paid. Only then does it matter for a report
  // whether the sender's release passes that share on.
  const paysPart = resolveConsumablesShare(manifest.assignment?.paymentModel) < 1
  return (
    <>
      {sender && isNewer(sender) && (
        <Notice tone="warning">
          {fillPlaceholders(t.subImportNewerVersionWarning, { sender, own: APP_BUILD_VERSION })}
        </Notice>
      )}
      {isReport && paysPart && !isConsumablesShareOnWireSender(manifest) && (
        <Notice tone="warning">
          {fillPlaceholders(t.subImportShareOlderVersionWarning, { sender: sender || '—' })}
        </Notice>
      )}
    </>
  )
}
