import { isParkingPayload, isWorkReport } from '../../engine/documentTypes'
import { formatDate } from '../../engine/format'
import { getRegionLocale } from '../../engine/regions/regions'
import { ownEntry } from '../../engine/values'
import type { TextKey, TextTable } from '../../locales/types'
import type { JobPayload } from '../../records/types/estimate'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { Logo } from '../page/Logo'
import type { JobReportContext } from './jobReportModel'

/** Title, and what its number is called. */
type Names = readonly [title: TextKey, number: TextKey]

const HAIL_NAMES: { readonly [documentType: string]: Names } = {
  kostenvoranschlag: ['kostenvoranschlag', 'offertenNr'],
  arbeitsrapport: ['hagelschadenrapport', 'rapportNr'],
  sub_arbeitsrapport: ['hagelschadenrapport', 'rapportNr'],
  quittung: ['hagelschadenrapport', 'belegNr'],
  rechnung: ['rechnung', 'rechnungsNr'],
}

function getNames(payload: JobPayload): Names {
  const { documentType } = payload
  if (isParkingPayload(payload) && documentType !== 'kostenvoranschlag') {
    return ['parkschadenrapport', 'rapportNr']
  }
  return ownEntry(HAIL_NAMES, documentType) ?? ['kostenvoranschlag', 'belegNr']
}

/** A discounted job has two reports, which must not be taken for each other. */
export function getReportTitle(
  payload: JobPayload,
  t: TextTable,
  variant: { hasDiscount: boolean; withDiscount: boolean },
): string {
  const title = t[getNames(payload)[0]]
  if (!variant.hasDiscount) return title
  return `${title} - ${variant.withDiscount ? t.variantKunde : t.variantVersicherung}`
}

function ReportNumber({
  payload,
  t,
  override,
}: {
  payload: JobPayload
  t: TextTable
  override?: string
}) {
  const { reportNumber, previousDocumentNumber } = payload
  if (override) return <p className="report-number">{override}</p>
  if (!reportNumber) return null
  return (
    <p className="report-number">
      {previousDocumentNumber && (
        <small>
          ({fillPlaceholders(t.previouslyKnownAs, { number: previousDocumentNumber })}){' '}
        </small>
      )}
      {t[getNames(payload)[1]]} {reportNumber}
    </p>
  )
}

type WriteDay = (day: Date | string | undefined) => string

function writeDates(payload: JobPayload, t: TextTable, writeDay: WriteDay) {
  const { documentType, documentDate, repairDate } = payload
  const isRepaired = isWorkReport(documentType) || isParkingPayload(payload)
  const issued = `${t.rapportDatum} ${writeDay(documentDate || new Date())}`
  return isRepaired && repairDate
    ? `${issued} · ${t.leistungsdatum} ${writeDay(repairDate)}`
    : issued
}

type ReportHeaderProps = {
  context: JobReportContext
  title: string
  /** The tariff or the way of pricing. */
  pricing: string
}

export function ReportHeader({ context, title, pricing }: ReportHeaderProps) {
  const { job, payload, settings, texts, options } = context
  const { t } = texts
  const isCancelled = job.status === 'Storniert'
  // A job from before the business moved keeps the dates of its region.
  const writeDay: WriteDay = (day) => formatDate(day, getRegionLocale(settings.region))
  const cancellation = [writeDay(job.cancelledAt), job.cancellationReason].filter(Boolean)
  return (
    <header className="report-header">
      <Logo settings={settings} />
      <div className="report-title">
        <h1>
          {title} {isCancelled && <span className="cancelled">{t.pdfStorniertTitle}</span>}
        </h1>
        <ReportNumber payload={payload} t={t} override={options.reportNumberOverride} />
        <p>{writeDates(payload, t, writeDay)}</p>
        <p>{pricing}</p>
        {isCancelled && <p className="alarm">{cancellation.join(' — ')}</p>}
      </div>
    </header>
  )
}
