/*
 * Decides which protocol entries a job offers, and opens the dialog or the preview for them. The
 * actions share one gate, canHaveProtocol; behind it a finished job without a protocol can get
 * one, and a job that has one can show or replace it. Creating is split between two actions that
 * exclude each other, so the entry appears once, either as the next step or as an ordinary one.
 */
import { ClipboardCheck, ClipboardPen } from 'lucide-react'
import { isOwnWorkReport } from '../../engine/documentTypes'
import { getRegionCapabilities } from '../../engine/regions/regions'
import type { JobAction } from '../../jobs/jobActions'
import type { JobSign, MarkSource } from '../../jobs/jobMarks'
import { saveEntriesOf } from '../../jobs/saveEntriesOf'
import { useJobList } from '../../lists/loadEstimatesList'
import { isAuftraggeberBilledJob } from '../../records/subWork/subJobs'
import type { EstimateRecord } from '../../records/types/estimate'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { rememberLast } from '../../utils/rememberLast'
import { protocolTarget } from './protocolTarget'

/** A principal hands the car back himself. */
const canHaveProtocol = (job: EstimateRecord) =>
  isOwnWorkReport(job.estimatePayload?.documentType) &&
  !isAuftraggeberBilledJob(job) &&
  !job.isArchived &&
  job.status !== 'Storniert' &&
  getRegionCapabilities(useSettings.getState().region).hasAcceptanceProtocol

/** On the newest state: the row may be older. */
async function openProtocol(id: string) {
  // Has to precede the read below, which would otherwise miss unsaved entries. A false ends it
  // without a dialog.
  if (!(await saveEntriesOf(id))) return
  const job = await estimateRepo.get(id)
  if (!job) throw new Error(currentTexts().abnahmeRapportNotFound)
  protocolTarget.open(job)
}

const showProtocol = async (id: string) =>
  (await import('../../delivery/preview/previewProtocol')).previewProtocol(id)

export const viewProtocol: JobAction = {
  describe: (job, t) =>
    canHaveProtocol(job) && job.abnahmeProtokoll
      ? { icon: ClipboardCheck, label: t.abnahmeSubmenuViewLabel, tone: 'active' }
      : undefined,
  run: showProtocol,
}

/**
 * One job with a protocol is enough. A list that isn't there yet counts as empty, so the answer is
 * no until then.
 */
const isCustomary = rememberLast((jobs: readonly EstimateRecord[] = []) =>
  jobs.some(({ abnahmeProtokoll }) => abnahmeProtokoll),
)

/**
 * Only the first signing needs the finished status: a signed job that is worked on again can still
 * be viewed and signed anew.
 */
const isReady = (job: EstimateRecord) =>
  canHaveProtocol(job) && job.status === 'Erledigt' && !job.abnahmeProtokoll

/** Before the bill, in a workshop that has its customers sign. */
const isNextStep = (job: EstimateRecord) => isReady(job) && isCustomary(useJobList.getState().jobs)

/**
 * Both ways to create a protocol share label, icon and dialog, and differ only in the jobs they
 * are meant for.
 */
const offerSigning = (isMeant: (job: EstimateRecord) => boolean): JobAction => ({
  describe: (job, t) =>
    isMeant(job) ? { icon: ClipboardPen, label: t.abnahmeSubmenuCreateLabel } : undefined,
  run: openProtocol,
})

export const signNextProtocol = offerSigning(isNextStep)

/**
 * Takes the ready jobs that signNextProtocol leaves: all of them while no job in the list has a
 * protocol, and none afterwards.
 */
export const signProtocol = offerSigning((job) => isReady(job) && !isNextStep(job))

export const signProtocolAnew: JobAction = {
  describe: (job, t) =>
    canHaveProtocol(job) && job.abnahmeProtokoll
      ? { icon: ClipboardPen, label: t.abnahmeSubmenuResignLabel }
      : undefined,
  run: openProtocol,
}

const openFromSign = (id: string) => void showProtocol(id)

/**
 * Wider than canHaveProtocol: region, status and archive don't count here, so an archived job
 * still shows that it was signed.
 */
export const protocolSign: MarkSource<JobSign> = (job, t) =>
  job.abnahmeProtokoll && !isAuftraggeberBilledJob(job)
    ? { icon: ClipboardCheck, text: t.abnahmeRowIndicatorTooltip, open: openFromSign }
    : undefined
