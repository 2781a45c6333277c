/*
 * Stores the user's decisions on paying a report that has an originatedBySub: a payment marked or
 * taken back, other terms for this one report, figures taken anew. All of them go through
 * changeOrigin, which gives changeStoredJob a check, a change and the lines for the history, so
 * stored state and history come from the same before and after. Other terms and new figures are
 * refused while paidAt is set, so a payment has to be taken back before either of them. Figures
 * that arrived during a payment wait in postPaymentJobExtras until then.
 */
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { refreshVonSubFigures } from '../../jobs/pricing/vonSubFigures'
import { describeNewFigures } from '../../jobs/saving/noteChangedReport'
import type { HistoryLine } from '../../jobs/writeChange'
import type { TextKey } from '../../locales/types'
import { isReportPaid } from '../../records/subWork/subState'
import type { EstimateRecord } from '../../records/types/estimate'
import type { OriginatedBySub } from '../../records/types/partnerWork'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { patchFields } from '../../utils/patchFields'

type Line = Pick<HistoryLine, 'eventName' | 'eventCategory' | 'severity' | 'summary' | 'metadata'>

/** What the user notes of a report is no change of it: its subcontractor has nothing to hear. */
const changeOrigin = (
  jobId: string,
  change: (origin: OriginatedBySub, job: EstimateRecord) => OriginatedBySub,
  describe: (before: OriginatedBySub, after: EstimateRecord) => Line | readonly Line[],
  check?: (origin: OriginatedBySub) => void,
) =>
  changeStoredJob(jobId, {
    right: 'always',
    preserveUpdatedAt: true,
    // A job without originatedBySub passes the check, comes back from the change as the same
    // object and yields no history line.
    check: ({ originatedBySub }) => originatedBySub && check?.(originatedBySub),
    change: (job) => {
      const { originatedBySub: origin } = job
      return origin ? { ...job, originatedBySub: change(origin, job) } : job
    },
    event: ({ originatedBySub: before }, after) => before && describe(before, after),
  })

/** What was paid stands. */
const refusePaid =
  (reason: TextKey) =>
  ({ paidAt }: OriginatedBySub) => {
    // The text is looked up when the check fails, not when the refusal is set up, so it is the one
    // that counts at that moment.
    if (paidAt) throw new Error(currentTexts()[reason])
  }

function describePayment(before: OriginatedBySub, { originatedBySub }: EstimateRecord): Line {
  const { auditPaymentStatus, subPayOffen, subPayBezahlt } = currentTexts()
  // The amount is read from before because taking a payment back clears or replaces it; for a new
  // payment it comes from the changed report.
  const { subCompany = 'Sub', subRapportNumber, paidAmount: amount, jobExtras } = before
  // The state after the change gives the direction, and the state before is taken to be its
  // opposite.
  const isPaid = isReportPaid(originatedBySub ?? {})
  const [from, to] = isPaid ? [subPayOffen, subPayBezahlt] : [subPayBezahlt, subPayOffen]
  const isAdopted = !isPaid && before.postPaymentJobExtras !== undefined
  return {
    eventName: isPaid ? 'sub_origin.payment_marked' : 'sub_origin.payment_cleared',
    eventCategory: 'status',
    severity: 'info',
    summary: `${auditPaymentStatus}: ${from} → ${to} (${subCompany})`,
    metadata: {
      subCompany,
      subRapportNumber,
      amount: isPaid ? originatedBySub?.paidAmount : amount,
      ...(isAdopted && {
        extrasAdoptedOnReset: true,
        totalAWBefore: jobExtras?.totalAW,
        totalAWAfter: originatedBySub?.jobExtras?.totalAW,
      }),
    },
  }
}

/** Of a payment that settled the rest only that is taken back. */
function takePaymentBack(origin: OriginatedBySub) {
  // With paidBefore, the earlier payment returns and the full amount is owed again: paidAmount
  // 1000 with paidBefore.paidAmount 800 becomes paidAmount 800 and owedAmount 1000. Without it,
  // the payment is cleared, and figures held in postPaymentJobExtras become jobExtras; where none
  // are held, the old jobExtras stay.
  const { paidBefore, paidAmount, postPaymentJobExtras, jobExtras } = origin
  return patchFields(
    origin,
    paidBefore
      ? { ...paidBefore, owedAmount: paidAmount, paidBefore: undefined }
      : {
          paidAt: undefined,
          paidAmount: undefined,
          owedAmount: undefined,
          jobExtras: postPaymentJobExtras ?? jobExtras,
          postPaymentJobExtras: undefined,
        },
  )
}

function addPayment(origin: OriginatedBySub, paidAmount: number, paidAt: string) {
  // An owedAmount, even of 0, means that an earlier payment is on record. Its date and amount move
  // into paidBefore, which takePaymentBack needs to restore them: 800 paid with 1000 owed, then a
  // payment of 1000, gives paidAmount 1000 and paidBefore.paidAmount 800.
  const { owedAmount, paidAt: before, paidAmount: part } = origin
  return patchFields(origin, {
    ...{ paidAt, paidAmount, owedAmount: undefined, postPaymentJobExtras: undefined },
    ...(owedAmount !== undefined && {
      paidBefore: patchFields<OriginatedBySub>({}, { paidAt: before, paidAmount: part }),
    }),
  })
}

/** From then on the amount stays, until the payment is taken back: then it follows the report again. */
export function markVonSubPayment(jobId: string, isPaid: boolean, amount: number) {
  // The amount counts only when a payment is marked; taking one back ignores it.
  const now = new Date().toISOString()
  return changeOrigin(
    jobId,
    (origin) => (isPaid ? addPayment(origin, amount, now) : takePaymentBack(origin)),
    describePayment,
  )
}

type Override = Pick<
  NonNullable<OriginatedBySub['assignmentTermsOverride']>,
  'paymentModel' | 'parkPaymentModel' | 'note'
>

/** Pays this one report by other terms than its subcontractor reckons with, or by his again. */
export function setVonSubTermsOverride(jobId: string, override: Override | null) {
  const { company } = useSettings.getState()
  const setAt = new Date().toISOString()
  // Null goes through as null and clears the override, while an empty object still counts as one.
  // The company is left out when its name is empty.
  const next = override && { ...override, setAt, ...(company && { setByCompany: company }) }
  return changeOrigin(
    jobId,
    (origin) => patchFields(origin, { assignmentTermsOverride: next ?? undefined }),
    (before, { reportNumber }) => {
      const t = currentTexts()
      // This is the report as it stood before the change, so overrideBefore keeps the terms that
      // are being replaced.
      const { subCompany, assignmentTerms, assignmentTermsOverride } = before
      const title = next ? t.auditVonSubTermsOverridden : t.auditVonSubTermsOverrideCleared
      return {
        eventName: next ? 'sub_job.terms_overridden' : 'sub_job.terms_override_cleared',
        eventCategory: 'document',
        severity: 'audit',
        summary: `${title}: ${reportNumber ?? ''} (${subCompany ?? ''})`,
        metadata: {
          reportNumber,
          subCompany,
          subTerms: assignmentTerms,
          overrideBefore: assignmentTermsOverride,
          overrideAfter: next,
        },
      }
    },
    refusePaid('vonSubOverridePaidBlocked'),
  )
}

/** Pays by the figures that the report has here, whatever those said that came with it. */
export async function refreshVonSubExtras(jobId: string) {
  const nowIso = new Date().toISOString()
  // Where refreshVonSubFigures gives nothing, the same origin is kept. For the history the old
  // origin is put into the changed job, so the two sides differ in originatedBySub alone. A
  // refusal rejects here, before any toast.
  const { before, after } = await changeOrigin(
    jobId,
    (origin, job) => refreshVonSubFigures(job, job, { ...getSubPricing(), nowIso }) ?? origin,
    (origin, job) =>
      describeNewFigures({ ...job, originatedBySub: origin }, job).map((line) => ({
        ...line,
        metadata: { ...line.metadata, trigger: 'manual' },
      })),
    refusePaid('vonSubRefreshPaidBlocked'),
  )
  const t = currentTexts()
  // Compared by reference: another jobExtras object counts as new, even if its figures are equal.
  const isNew = before.originatedBySub?.jobExtras !== after.originatedBySub?.jobExtras
  showToast({ text: isNew ? t.vonSubRefreshDone : t.vonSubRefreshNoChange, tone: 'success' })
}
