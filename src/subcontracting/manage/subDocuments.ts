/*
 * Describes each paper of a delegation in one shape, so that a list can treat them alike. describe
 * derives label and sent date from a DelegatedJob, or returns undefined where the paper does not
 * apply; the actions need no more than the job id and load their data themselves. An action that
 * is left out is one the paper lacks: the job file, for instance, has no preview.
 */
import type { TextTable } from '../../locales/types'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import { hasDiscount } from '../../records/jobs/jobDiscount'
import { downloadJobFile, sendJobFile } from '../sending/jobFile'
import { downloadStatement, previewStatement, sendStatement } from '../statements/statementFiles'
import type { DelegatedJob } from './useDelegatedJob'

type Work = (jobId: string) => Promise<unknown>

/** A paper between the two workshops. All of its actions throw what to tell the user. */
export type SubDocument = {
  id: string
  /** Nothing where the delegation has no such paper. */
  describe: (
    delegated: DelegatedJob,
    t: TextTable,
  ) => { label: string; sentAt?: string | undefined } | undefined
  preview?: Work
  download?: Work
  /** By mail, so only to who has an address. */
  send?: Work
}

const loadWorkOrders = () => import('../workOrders/workOrderFiles')

const workOrder: SubDocument = {
  id: 'workOrder',
  // Before a number is given, the default leaves a trailing space, which trim removes.
  describe: ({ assignment: { workOrderNumber = '', workOrderSentAt } }, t) => ({
    label: `${t.workOrderTitle} ${workOrderNumber}`.trim(),
    sentAt: workOrderSentAt,
  }),
  preview: async (id) => (await loadWorkOrders()).previewWorkOrder(id),
  download: async (id) => (await loadWorkOrders()).downloadWorkOrder(id),
  send: async (id) => (await loadWorkOrders()).sendWorkOrder(id),
}

const reportOf = (variant: 'mit' | 'ohne'): SubDocument => ({
  id: `report ${variant}`,
  // A missing variant counts as 'mit', so a sent date without one belongs to that report.
  describe({ job, assignment: { rapportSentAt, rapportSentVariant = 'mit' } }, t) {
    if (!hasDiscount(job)) {
      // Without a discount both variants would say the same, so a single report remains, and it
      // shows the sent date whatever variant was recorded.
      return variant === 'mit' ? { label: t.arbeitsrapport, sentAt: rapportSentAt } : undefined
    }
    const reader = variant === 'mit' ? t.variantKunde : t.variantVersicherung
    // With a discount there are two lines: if 'ohne' was recorded as sent, the date stands there
    // and the 'mit' line has none.
    return {
      label: `${t.arbeitsrapport} (${reader})`,
      sentAt: rapportSentVariant === variant ? rapportSentAt : undefined,
    }
  },
  preview: async (id) =>
    (await import('../../delivery/preview/previewJob')).previewJobPDF(id, variant),
  download: async (id) =>
    (await import('../../delivery/files/downloadJobPDFs')).downloadJobPDFs(id, variant),
  send: async (id) => (await import('../sending/sendReport')).sendReport(id, variant),
})

const statement: SubDocument = {
  id: 'statement',
  describe({ assignment, statement: issued }, t) {
    // Either status is enough, so a job that is paid but not yet 'Erledigt' has its statement too.
    // The label works before one is issued, just without a number.
    const isDone = assignment.workStatus === 'Erledigt' || assignment.paymentStatus === 'Bezahlt'
    if (!isDone) return undefined
    const label = `${t.subBillingDocument} ${issued?.statementNumber ?? ''}`.trim()
    return { label, sentAt: issued?.emailSentAt }
  },
  preview: previewStatement,
  download: downloadStatement,
  send: sendStatement,
}

/** For who works with the application too. */
const jobFile: SubDocument = {
  id: 'jobFile',
  describe: ({ sub, assignment }, t) =>
    partnerHasApp(sub)
      ? { label: t.subExportFileSection, sentAt: assignment.jobExportSentAt }
      : undefined,
  download: downloadJobFile,
  send: sendJobFile,
}

/** In the order in which they are needed. One line a paper. */
export const SUB_DOCUMENTS: readonly SubDocument[] = [
  jobFile,
  workOrder,
  reportOf('mit'),
  reportOf('ohne'),
  statement,
]
