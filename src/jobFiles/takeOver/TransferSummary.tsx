import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { Figure } from '../../ui/Figure'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { FactList } from '../FactList'
import type { IncomingTransfer } from './readTransfer'

/** First what the other workshop has to say, then the car and what it comes to. */
export function TransferSummary({ transfer }: { transfer: IncomingTransfer }) {
  const { t } = useI18n()
  const { message, sender, job, mode } = transfer.manifest
  const { make, model, plate } = job.vehicle ?? {}
  const company = sender.company || '—'
  const { frozenGrossTotal: total, frozenCurrency = 'CHF' } = job
  return (
    <>
      {message && (
        <Notice title={fillPlaceholders(t.jobTransferMessageFrom, { company })}>
          <p className="wrap-anywhere whitespace-pre-line">{message}</p>
        </Notice>
      )}
      <div className="flex flex-wrap items-start justify-between gap-4">
        <FactList
          facts={[
            [t.jobTransferFrom, company],
            [t.kunde, job.customerName],
            [t.fahrzeug, [make, model, plate].filter(Boolean).join(' ')],
            [t.jobTransferOriginalNumber, job.originalReportNumber],
            [t.fotos, transfer.job && String(transfer.photos.length)],
          ]}
        />
        {total !== undefined && (
          <Figure large align="right" label={t.jobTransferSenderTotal}>
            {formatMoney(total, getCurrencyFormat(frozenCurrency))}
          </Figure>
        )}
      </div>
      <MissingPhotos transfer={transfer} />
      {mode === 'shared' && <Notice>{t.jobTransferSharedNote}</Notice>}
    </>
  )
}

function MissingPhotos({ transfer: { manifest, job, photos } }: { transfer: IncomingTransfer }) {
  const { t } = useI18n()
  const { photoCount: want = photos.length } = manifest.job
  if (!job || want === photos.length) return null
  const text = fillPlaceholders(t.jobTransferPhotoCountMismatch, { have: photos.length, want })
  return <Notice tone="warning">{text}</Notice>
}
