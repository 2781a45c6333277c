/*
 * Sums up a transfer before it is imported: message, car and total, sender and customer, then
 * notes on photos and sharing. Nearly all of it comes from the manifest, so it can be shown even
 * when the job itself could not be read because a later release wrote the file. The parts take the
 * same transfer and change nothing.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { Figure } from '../../ui/Figure'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { FactList } from '../FactList'
import type { IncomingTransfer } from './readTransfer'

/** First what the other workshop has to say, then the car and what it comes to. */
export function TransferSummary({ transfer }: { transfer: IncomingTransfer }) {
  const { t } = useI18n()
  // This job is the manifest's short description, not transfer.job, which may be missing. The
  // photo count below asks for the latter, as no photos are read without it.
  const { message, sender, job, mode } = transfer.manifest
  const company = sender.company || '—'
  return (
    <>
      {message && (
        <Notice title={fillPlaceholders(t.jobTransferMessageFrom, { company })}>
          <p className="wrap-anywhere whitespace-pre-line">{message}</p>
        </Notice>
      )}
      <CarAndTotal transfer={transfer} />
      <FactList
        facts={[
          [t.jobTransferFrom, company],
          [t.kunde, job.customerName],
          [t.jobTransferOriginalNumber, job.originalReportNumber],
          [t.fotos, transfer.job && String(transfer.photos.length)],
        ]}
      />
      <MissingPhotos transfer={transfer} />
      {mode === 'shared' && <Notice>{t.jobTransferSharedNote}</Notice>}
    </>
  )
}

/**
 * The plate moves up into the heading when make and model are both missing, and the second line is
 * then left out so that it doesn't appear twice.
 */
function CarAndTotal({ transfer }: { transfer: IncomingTransfer }) {
  const { t } = useI18n()
  // Without a currency the total counts as CHF. It is compared with undefined further down, so a
  // total of 0 is still shown.
  const { vehicle, frozenGrossTotal, frozenCurrency = 'CHF' } = transfer.manifest.job
  const { make, model, plate } = vehicle ?? {}
  return (
    <div className="flex flex-wrap justify-between gap-x-6 gap-y-2">
      <div className="min-w-0 flex-1 basis-48">
        <p className="text-ink-soft text-xs font-medium">{t.fahrzeug}</p>
        <p className="font-semibold wrap-anywhere">
          {[make, model].filter(Boolean).join(' ') || plate || '—'}
        </p>
        {(make || model) && <p className="tabular-nums">{plate}</p>}
      </div>
      {frozenGrossTotal !== undefined && (
        <Figure large label={t.jobTransferSenderTotal}>
          {formatMoney(frozenGrossTotal, getCurrencyFormat(frozenCurrency))}
        </Figure>
      )}
    </div>
  )
}

/**
 * With 12 photos announced and 10 read, it tells both numbers, and adds how many were too large if
 * there were any. It speaks up as well when more arrive than announced.
 */
function MissingPhotos({ transfer }: { transfer: IncomingTransfer }) {
  const { t } = useI18n()
  const { manifest, job, photos, oversizedPhotos = 0 } = transfer
  // A manifest without a count takes the number read, so the two agree and no warning appears.
  const { photoCount: want = photos.length } = manifest.job
  if (!job || want === photos.length) return null
  const text = fillPlaceholders(t.jobTransferPhotoCountMismatch, { have: photos.length, want })
  return (
    <Notice tone="warning">
      <p>{text}</p>
      {oversizedPhotos > 0 && <p>{writeCount(t, 'photosOversized', oversizedPhotos)}</p>}
    </Notice>
  )
}
