/*
 * Lets the user pick the jobs that are to take over a VAT rate, and stores it in them. The dialog
 * is driven by `vatRateTarget`, which holds the rate with the open and the done jobs. One set of
 * job ids is shared by both groups; a job's box and the box above its group change it through
 * `choose`, and `save` works through the ids that are in it.
 */
import { useState } from 'react'
import { workThrough } from '../../../dialogs/progress'
import { formatDate, formatMoney } from '../../../engine/format'
import { vatRateOfJob } from '../../../jobs/pricing/atVatRate'
import { useI18n } from '../../../locales/LocaleProvider'
import { getJobCurrencyFormat } from '../../../records/jobs/jobCurrency'
import type { EstimateRecord } from '../../../records/types/estimate'
import { Button } from '../../../ui/Button'
import { Checkbox } from '../../../ui/Checkbox'
import { Dialog } from '../../../ui/Dialog'
import { showToast } from '../../../ui/toasts'
import { useWriteNumber } from '../../../ui/useWriteNumber'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { joinSearchDetails } from '../../../utils/joinTexts'
import { storeVatRate } from './jobsOfOtherRate'
import { type JobsOfOtherRate, vatRateTarget } from './vatRateTarget'

export function VatRateDialog() {
  const found = vatRateTarget.use()
  // Without a target nothing is mounted, so the choice inside begins anew the next time.
  return found && <JobsToChoose {...found} />
}

type Jobs = readonly EstimateRecord[]

function JobsToChoose({ vatRate, open, done }: JobsOfOtherRate) {
  const { t } = useI18n()
  // Open jobs start out chosen, done ones have to be ticked. The function runs only when the
  // dialog is mounted.
  const [chosen, setChosen] = useState<ReadonlySet<string>>(() => new Set(open.map(({ id }) => id)))
  const { close } = vatRateTarget

  const choose = (jobs: Jobs, isChosen: boolean) =>
    setChosen((now) => {
      const ids = jobs.map(({ id }) => id)
      // The given ids are taken out first and put back if chosen. With 1 and 2 chosen, ticking 2
      // and 3 gives 1, 2, 3; unticking them leaves 1.
      const others = [...now].filter((id) => !ids.includes(id))
      return new Set(isChosen ? [...others, ...ids] : others)
    })
  const save = async () => {
    const ids = [...chosen]
    // If this rejects, the lines after it don't run: the dialog isn't closed, and nothing is
    // reported as saved.
    await workThrough(t.vatRateJobsTitle, ids, (id) => storeVatRate(id, vatRate))
    close()
    showToast({ text: t.saved, tone: 'success' })
  }
  const list = (label: string, jobs: Jobs) => (
    <JobGroup label={label} jobs={jobs} chosen={chosen} onChoose={choose} />
  )
  return (
    <Dialog
      title={t.vatRateJobsTitle}
      onClose={close}
      onSubmit={save}
      footer={
        <>
          <Button onClick={close}>{t.cancel}</Button>
          <Button type="submit" variant="primary" disabled={chosen.size === 0}>
            {`${t.vatRateJobsApply} (${chosen.size})`}
          </Button>
        </>
      }
    >
      <p className="mb-4">{fillPlaceholders(t.vatRateJobsText, { satz: vatRate })}</p>
      <div className="grid gap-4">
        {list(t.vatRateJobsOpen, open)}
        {list(t.vatRateJobsDone, done)}
      </div>
    </Dialog>
  )
}

type GroupProps = {
  label: string
  jobs: Jobs
  chosen: ReadonlySet<string>
  onChoose: (jobs: Jobs, isChosen: boolean) => void
}

function JobGroup({ label, jobs, chosen, onChoose }: GroupProps) {
  const write = useWriteNumber()
  // An empty group would otherwise show as fully chosen, 0 of 0. The hook has to stay above this
  // return, as React needs the same hooks in every render.
  if (jobs.length === 0) return null
  // `chosen` holds the ids of both groups, so just this group's are counted. Of 3 jobs, 3 tick the
  // box, while 1 or 2 make it indeterminate.
  const count = jobs.filter(({ id }) => chosen.has(id)).length
  return (
    <section>
      <Checkbox
        className="font-semibold"
        label={`${label} (${jobs.length})`}
        checked={count === jobs.length}
        indeterminate={count > 0 && count < jobs.length}
        onChange={(isChosen) => onChoose(jobs, isChosen)}
      />
      <ul className="border-rule mt-1 border-t">
        {jobs.map((job) => (
          <li
            key={job.id}
            className="border-rule flex items-center gap-x-3 border-b max-sm:flex-wrap"
          >
            <Checkbox
              className="min-w-0 flex-1"
              label={joinSearchDetails([job.reportNumber ?? '', job.customerName ?? ''])}
              checked={chosen.has(job.id)}
              onChange={(isChosen) => onChoose([job], isChosen)}
            />
            <span className="text-ink-soft shrink-0 text-xs tabular-nums max-sm:order-last max-sm:basis-full max-sm:pb-1 max-sm:pl-6">
              {joinSearchDetails([
                formatDate(job.estimatePayload?.repairDate),
                `${write(vatRateOfJob(job) ?? 0)} %`,
              ])}
            </span>
            <span className="w-28 shrink-0 text-right tabular-nums">
              {formatMoney(job.totalCHF ?? 0, getJobCurrencyFormat(job))}
            </span>
          </li>
        ))}
      </ul>
    </section>
  )
}
