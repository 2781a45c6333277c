import { getDefaultStatus, getStatusLabel, isWorkReport } from '../../engine/documentTypes'
import { hasTariffTable } from '../../jobs/editorKind'
import { getStatusTone } from '../../lists/statusColors'
import { useI18n } from '../../locales/LocaleProvider'
import { normalizeLegacyEstimate } from '../../records/jobs/normalizeEstimate'
import { useOpenJob } from '../../state/openJob'
import { PrincipalSelect } from '../../subcontracting/ownReports/PrincipalSelect'
import { Badge } from '../../ui/Badge'
import { Fields } from '../../ui/Fields'
import { FoldingCard, useIsFolded } from '../../ui/FoldingCard'
import { TextField } from '../../ui/TextField'
import { useJobAsStored } from '../shared/jobAsStored'
import { useEditorKind } from '../useEditorKind'
import { changeField } from './changeField'
import { DocumentTypeSelect } from './DocumentTypeSelect'
import { DocumentDate, RepairDate } from './JobDates'
import { TariffProfileSelect } from './TariffProfileSelect'
import { useJobTitle } from './useJobTitle'

/** A report that was copied or is older may be stored with the status of an estimate. */
function useListedStatus() {
  const { job } = useJobAsStored()
  return job && normalizeLegacyEstimate(job).status
}

/** On a phone the first thing that is said of a new job; later it stands with the rest. */
const useIsPrincipalOnTop = () => {
  const isNew = useOpenJob((job) => job.currentEstimateId === null)
  return useIsFolded() && isNew
}

/** In whose name a new job is written, without opening anything. */
export const PrincipalOnTop = () =>
  useIsPrincipalOnTop() && (
    <div className="px-4 py-2 empty:hidden">
      <PrincipalSelect hideLabel />
    </div>
  )

/** What the document is: its number, tariff, kind and dates. */
export function JobCard() {
  const { t } = useI18n()
  const reportNumber = useOpenJob((job) => job.currentEstimate.reportNumber)
  const auftragsNr = useOpenJob((job) => job.currentEstimate.auftragsNr)
  const documentType = useOpenJob((job) => job.currentEstimate.documentType)
  const kind = useEditorKind()
  const title = useJobTitle()
  const isPrincipalOnTop = useIsPrincipalOnTop()
  const status = useListedStatus() ?? getDefaultStatus(documentType)
  return (
    <FoldingCard
      title={reportNumber ? <span className="whitespace-nowrap">{reportNumber}</span> : title}
      largeTitle
      detail={isWorkReport(documentType) ? t.arbeitsrapport : t.kostenvoranschlag}
      badge={
        <span className="flex flex-wrap justify-end gap-1">
          {/* Without a number the title says it. */}
          {kind === 'parking' && reportNumber && <Badge>{t.parkschadenBadge}</Badge>}
          <Badge tone={getStatusTone(status, documentType)}>{getStatusLabel(status, t)}</Badge>
        </span>
      }
    >
      {!reportNumber && (
        <p className="text-ink-soft -mt-2 mb-3 text-xs">
          {t.reportNumber} {t.reportNumberGeneratedOnSave}
        </p>
      )}
      <Fields>
        {hasTariffTable(kind) && <TariffProfileSelect className="col-span-full" />}
        <DocumentTypeSelect className="col-span-full" />
        {!isPrincipalOnTop && <PrincipalSelect className="col-span-full" />}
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
