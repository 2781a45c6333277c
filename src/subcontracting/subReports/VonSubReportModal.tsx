/*
 * Shows one subcontractor's report in a dialog: amount, progress, news, payment, papers and costs.
 * The job id comes from `subReportTarget`, `useSubReport` turns it into a `SubReport`, and that
 * object is handed down to the parts. Closing goes through the target as well, so the dialog keeps
 * no open state of its own. Import, reset and close sit in the footer, apart from the body and
 * available before a report is there.
 */
import { FileInput, RotateCcw } from 'lucide-react'
import { useState } from 'react'
import { chooseJobFiles } from '../../jobFiles/opening/openJobTransferImport'
import { useI18n } from '../../locales/LocaleProvider'
import { isReportPaid } from '../../records/subWork/subState'
import { SUB_PAYMENT_STEPS } from '../../records/subWork/subWorkSteps'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { StepIndicator } from '../../ui/StepIndicator'
import { useAction } from '../../ui/useAction'
import { joinNameParts, joinSearchDetails } from '../../utils/joinTexts'
import { JobCost } from '../manage/JobCost'
import { ReturnedReport } from '../manage/ReturnedReport'
import { PaperRows } from '../papers/PaperRows'
import { AuthorFacts } from './AuthorFacts'
import { ReportAmount } from './ReportAmount'
import { ReportNews } from './ReportNews'
import { listReportPapers } from './reportPapers'
import { SettleReport } from './SettleReport'
import { markVonSubPayment } from './settleReport'
import { subReportTarget } from './subReportTarget'
import { TermsForReport } from './TermsForReport'
import { type SubReport, useSubReport } from './useSubReport'

/** A report that a subcontractor wrote in the name of this business: what he asks for, and what he gets. */
export function VonSubReportModal() {
  // Without a target the id is an empty string, because the hook below has to run on every render.
  const { jobId = '' } = subReportTarget.use() ?? {}
  const { t } = useI18n()
  const report = useSubReport(jobId)
  // Null and undefined are told apart: null shows the text that nothing was found, undefined
  // leaves the body empty.
  return (
    <Dialog
      title={report?.origin.subCompany || t.subModalTitle}
      onClose={subReportTarget.close}
      closeOnBackdrop
      footer={<QuietActions report={report ?? undefined} />}
    >
      {report === null && <p>{t.estimateNotFound}</p>}
      {report && <Report report={report} />}
    </Dialog>
  )
}

/**
 * Holds the flag for the dialog with other terms, which `SettleReport` can just ask for. As
 * `TermsForReport` is mounted anew at each opening, its fields start from the terms in force and
 * not from an entry that was given up.
 */
function Report({ report }: { report: SubReport }) {
  const { t } = useI18n()
  const [isAdjusting, setAdjusting] = useState(false)
  const { job, origin } = report
  const { make, model, licensePlate } = job.estimatePayload?.vehicle ?? {}
  // The step display knows two positions, 1 while the report is unpaid and the last one once it is
  // paid. With three steps it would jump from 1 to 3.
  return (
    <div className="grid grid-cols-1 gap-4">
      <ReportAmount report={report} />
      <p>
        {joinSearchDetails([
          job.reportNumber,
          job.customerName,
          joinNameParts(make, model),
          licensePlate,
        ])}
      </p>
      <StepIndicator
        steps={SUB_PAYMENT_STEPS.map((key) => t[key])}
        reached={isReportPaid(origin) ? SUB_PAYMENT_STEPS.length : 1}
      />
      <ReturnedReport job={job} />
      <ReportNews report={report} />
      <SettleReport report={report} onAdjust={() => setAdjusting(true)} />
      <PaperRows jobId={job.id} papers={listReportPapers(report, t)} />
      <div className="border-rule -mx-4 border-y">
        <JobCost job={job} figures={report.figures} />
        <AuthorFacts report={report} />
      </div>
      {isAdjusting && <TermsForReport report={report} onClose={() => setAdjusting(false)} />}
    </div>
  )
}

/**
 * Reset is offered once there is a `paidAt`. It passes `false` with amount 0, which takes back the
 * latest payment; an earlier payment for a previous state of the report stays counted.
 */
function QuietActions({ report }: { report: SubReport | undefined }) {
  const { t } = useI18n()
  // Separate from the `useAction` in `SettleReport`, so a failed reset is told in the footer and
  // not in the payment box.
  const { isBusy, problem, run } = useAction()
  return (
    <>
      {problem && <Notice tone="error">{problem}</Notice>}
      <Button
        variant="ghost"
        icon={FileInput}
        className="mr-auto"
        onClick={() => chooseJobFiles(subReportTarget.close)}
      >
        {t.vonSubImportZvx}
      </Button>
      {report?.origin.paidAt && (
        <Button
          icon={RotateCcw}
          busy={isBusy}
          onClick={() => void run(() => markVonSubPayment(report.job.id, false, 0))}
        >
          {t.zuruecksetzen}
        </Button>
      )}
      <Button onClick={subReportTarget.close}>{t.schliessen}</Button>
    </>
  )
}
