/*
 * Puts a payout report on the clipboard, as HTML and as plain text in one call, and tells for a
 * short while which part was copied. Name, kind and payout settings come from the view, the period
 * from the shared statistics choice, the labels from the current language. The caller hands over
 * the rows, so the same function serves a single week and the whole list.
 */
import { useRef, useState } from 'react'
import { getRegionCurrency } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { useRegion } from '../../ui/region'
import { showToast } from '../../ui/toasts'
import { copyRichToClipboard } from '../../utils/clipboard'
import { useStatsChoice } from '../statsChoice'
import {
  type ReportGroup,
  type TechnicianReport,
  technicianReportHtml,
  technicianReportText,
} from './payoutReport'
import type { TechnicianPayoutRow } from './payoutRows'
import type { PayoutView } from './usePayoutView'

const SHOWN_MS = 1800

/** Copies all rows, or those of one week, and knows for a moment which. */
export function useCopyReport(view: PayoutView) {
  const { t } = useI18n()
  const region = useRegion()
  const { dateRange, customFrom, customTo } = useStatsChoice()
  const [copied, setCopied] = useState<string>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // A custom range with only one end gives that end alone, without a dash; with neither it gives
  // an empty string.
  const period =
    dateRange === 'custom'
      ? [customFrom, customTo].filter(Boolean).join(' – ')
      : t[`analyticsDateRange_${dateRange}`]

  async function copy(
    /** A week, else all of them. */
    part: string,
    rows: readonly TechnicianPayoutRow[],
    groups: readonly ReportGroup[] = [],
  ) {
    // An empty part falls back to the period. If that is empty too, the title is just the name,
    // without a dangling dash.
    const about = part || period
    const report: TechnicianReport = {
      kind: view.kind,
      payout: view.payout,
      withPaid: view.hasPaidMarks,
      decimalSep: getRegionCurrency(region).decimalSep,
      title: about ? `${view.name} — ${about}` : view.name,
      rows,
      groups,
      labels: {
        damage: t.techJobsColDamage,
        date: t.techJobsColDate,
        company: t.techJobsColCompany,
        make: t.techJobsColMake,
        model: t.techJobsColModel,
        plate: t.techJobsColPlate,
        value: t.techJobsColValue,
        aw: t.analyticsRrAw,
        count: t.techJobsCount,
        payout: t.analyticsPayout,
        paid: t.techJobsColPaid,
        rest: t.techJobsRest,
      },
    }
    if (!(await copyRichToClipboard(technicianReportHtml(report), technicianReportText(report)))) {
      showToast({ text: t.copyFailed, tone: 'error' })
      return
    }
    // A second copy after 1000 ms would otherwise lose its mark at 1800 ms, when the first timer
    // fires, instead of at 2800 ms.
    clearTimeout(timer.current)
    // The mark can be an empty string, for all rows, so compare it with undefined instead of
    // testing whether it is truthy.
    setCopied(part)
    timer.current = setTimeout(() => setCopied(undefined), SHOWN_MS)
  }
  return { copied, copy }
}
