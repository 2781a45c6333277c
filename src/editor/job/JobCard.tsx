import { useOpenJob } from '../../app/state/openJob'
import { getDefaultStatus, getStatusLabel, isWorkReport } from '../../engine/documentTypes'
import { isTariffJob } from '../../jobs/hasEditor'
import { getStatusTone } from '../../lists/statusColors'
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { Fields } from '../../ui/Fields'
import { FoldingCard } from '../../ui/FoldingCard'
import { useRegion } from '../../ui/region'
import { TextField } from '../../ui/TextField'
import { changeField } from './changeField'
import { DocumentTypeSelect } from './DocumentTypeSelect'
import { DocumentDate, RepairDate } from './JobDates'
import { TariffProfileSelect } from './TariffProfileSelect'

/** What the document is: its number, tariff, kind and dates. */
export function JobCard() {
  const { t } = useI18n()
  const reportNumber = useOpenJob((job) => job.currentEstimate.reportNumber)
  const auftragsNr = useOpenJob((job) => job.currentEstimate.auftragsNr)
  const documentType = useOpenJob((job) => job.currentEstimate.documentType)
  const region = useRegion()
  const hasTariff = useOpenJob((job) => isTariffJob(job.currentEstimate, region))
  const status = useOpenJob((job) => job.openRecord?.status) ?? getDefaultStatus(documentType)
  return (
    <FoldingCard
      title={reportNumber || t.newHagelAuftrag}
      largeTitle
      detail={isWorkReport(documentType) ? t.arbeitsrapport : t.kostenvoranschlag}
      badge={<Badge tone={getStatusTone(status, documentType)}>{getStatusLabel(status, t)}</Badge>}
    >
      {!reportNumber && (
        <p className="text-ink-soft -mt-2 mb-3 text-xs">
          {t.reportNumber} {t.reportNumberGeneratedOnSave}
        </p>
      )}
      <Fields>
        {hasTariff && <TariffProfileSelect className="col-span-full" />}
        <DocumentTypeSelect className="col-span-full" />
        <TextField
          label={t.auftragsNr}
          placeholder={t.optional}
          className="lg:coarse:col-span-full"
          value={auftragsNr}
          onChange={changeField('auftragsNr')}
        />
        <DocumentDate />
        {isWorkReport(documentType) && <RepairDate />}
      </Fields>
    </FoldingCard>
  )
}
