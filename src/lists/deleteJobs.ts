import { Trash2 } from 'lucide-react'
import { showConfirm } from '../dialogs/confirm'
import { getCurrencyFormat } from '../engine/currencies'
import { formatMoney } from '../engine/format'
import type { BatchAction, JobAction } from '../jobs/jobActions'
import { archiveJob, deleteForGood, isDeletable } from '../jobs/lifecycle/removeJob'
import { offerRestoring } from '../jobs/lifecycle/restoreJob'
import { getLoggedLabel } from '../jobs/lifecycle/statusHistory'
import { getJobCurrency } from '../records/jobs/jobCurrency'
import { addAmount } from '../records/statistics/sums'
import type { EstimateRecord } from '../records/types/estimate'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'
import { useSettings } from '../storage/stores/settings'
import { showToast } from '../ui/toasts'
import { errorText } from '../utils/errorText'
import { isFinishedUnbilled } from './jobTasks'
import { useJobList } from './loadEstimatesList'
import { getCustomerName } from './rowTexts'
import { toggleSelected, useSelection } from './selection'
import { nameUnpaidTechnicians } from './unpaidTechnicians'

type Jobs = readonly EstimateRecord[]

/** So many are named in the question. */
const NAMED = 10

function nameJobs(jobs: Jobs) {
  const names = jobs
    .slice(0, NAMED)
    .map((job) => [job.reportNumber, getCustomerName(job)].filter(Boolean).join(' · '))
  const others = currentTexts().chainMoreBreaks.replace('{count}', String(jobs.length - NAMED))
  return [...names, ...(jobs.length > NAMED ? [others] : [])].join('\n')
}

/** Once they are archived, nobody is reminded of their money. */
function nameUnbilled(archived: Jobs) {
  const unbilled = archived.filter(isFinishedUnbilled)
  if (unbilled.length === 0) return []
  const sums = new Map<string, number>()
  for (const job of unbilled) addAmount(sums, getJobCurrency(job), job.totalCHF ?? 0)
  const amounts = [...sums].map(([currency, sum]) => formatMoney(sum, getCurrencyFormat(currency)))
  const title = currentTexts().archiveUnbilled.replace('{summe}', () => amounts.join(' + '))
  return [`${title}\n${nameJobs(unbilled)}`]
}

/** Nor of what technicians get for them. */
function nameUnpaid(archived: Jobs) {
  const all = useJobList.getState().jobs ?? []
  const names = nameUnpaidTechnicians(archived, all, useSettings.getState())
  return names.length > 0 ? [[currentTexts().archiveUnpaid, ...names].join('\n')] : []
}

const nameOpenMoney = (archived: Jobs) => [...nameUnbilled(archived), ...nameUnpaid(archived)]

function askToArchive(jobs: Jobs) {
  const { archivieren: title, archivierungBestaetigung, archiveSeveralQuestion } = currentTexts()
  const several = archiveSeveralQuestion.replace('{count}', String(jobs.length))
  const question = jobs.length === 1 ? archivierungBestaetigung : several
  const message = [question, nameJobs(jobs), ...nameOpenMoney(jobs)].join('\n\n')
  return showConfirm({ title, message, confirmLabel: title, variant: 'warning' })
}

function askToRemove(jobs: Jobs, archived: Jobs) {
  if (archived.length === jobs.length) return askToArchive(jobs)
  const t = currentTexts()
  const several = `${jobs.length} ${t.dokumenteLoeschenBestaetigung}`
  const question = jobs.length === 1 ? t.endgueltigLoeschenBestaetigung : several
  const remark = t.deleteOnlyArchives.replace('{count}', String(archived.length))
  const ofArchived = archived.length > 0 ? [remark, ...nameOpenMoney(archived)] : []
  const message = [question, nameJobs(jobs), ...ofArchived].join('\n\n')
  return showConfirm({ title: t.loeschen, message, confirmLabel: t.loeschen, variant: 'danger' })
}

/** One that fails stays, and stays selected; the others go. */
export async function onDeleteEstimate(ids: readonly string[]) {
  const stored = await Promise.all(ids.map((id) => estimateRepo.get(id)))
  const jobs = stored.filter((job) => job !== undefined)
  const toArchive = jobs.filter((job) => !isDeletable(job))
  if (jobs.length === 0 || !(await askToRemove(jobs, toArchive))) return
  const deleted: EstimateRecord[] = []
  const archived: EstimateRecord[] = []
  const failures: string[] = []
  for (const job of jobs) {
    const { id } = job
    const isArchiving = toArchive.includes(job)
    try {
      await (isArchiving ? archiveJob(id) : deleteForGood(id))
      const done = isArchiving ? archived : deleted
      done.push(job)
      if (useSelection.getState().selected.has(id)) toggleSelected(id)
    } catch (error) {
      console.error('Error deleting estimate:', error)
      failures.push(`${getLoggedLabel(job)}: ${errorText(error)}`)
    }
  }
  tellRemoved(deleted, archived)
  if (failures.length > 0) throw new Error(failures.join('\n'))
}

const nameOrCount = ([first, ...others]: Jobs) =>
  first && others.length === 0 ? getLoggedLabel(first) : others.length + 1

function tellRemoved(deleted: Jobs, archived: Jobs) {
  const { auditDeleted, auditArchived } = currentTexts()
  const parts = [
    deleted.length > 0 && `${nameOrCount(deleted)} ${auditDeleted}`,
    archived.length > 0 && `${nameOrCount(archived)} ${auditArchived}`,
  ].filter(Boolean)
  if (parts.length === 0) return
  const action = archived.length > 0 ? offerRestoring(archived.map(({ id }) => id)) : undefined
  showToast({ text: parts.join(', '), action })
}

export const deleteJob: JobAction = {
  describe: (_, t) => ({ icon: Trash2, label: t.delete, tone: 'danger' }),
  run: (id) => onDeleteEstimate([id]),
}

export const deleteSelected: BatchAction = {
  describe: (_, t) => ({ icon: Trash2, label: t.delete, tone: 'danger' }),
  run: onDeleteEstimate,
}
