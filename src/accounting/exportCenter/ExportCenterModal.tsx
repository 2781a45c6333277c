import { useRef, useState } from 'react'
import { formatDate } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { DateField } from '../../ui/DateField'
import { Dialog } from '../../ui/Dialog'
import { Fields } from '../../ui/Fields'
import { RadioGroup } from '../../ui/RadioGroup'
import { focusUnreadable } from '../../ui/unreadable'
import { todayIso } from '../../utils/days'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { Period } from '../rows/selectPeriodRowsWithReversals'
import { ExportCard } from './ExportCard'
import { exportCenterTarget } from './exportCenterTarget'
import type { ExportFormat } from './runAccountingExport'

const startPeriod = (today = todayIso()): Period => ({
  from: `${today.slice(0, 4)}-01-01`,
  to: today,
})

/** The last one that is over. In Australia it ends with June. */
export function lastFinancialYear(region: string, today = todayIso()) {
  const year = Number(today.slice(0, 4))
  if (region !== 'AU') return { from: `${year - 1}-01-01`, to: `${year - 1}-12-31` }
  const end = today < `${year}-07-01` ? year - 1 : year
  return { from: `${end - 1}-07-01`, to: `${end}-06-30` }
}

/** What the bookkeeper asks for each quarter and at the end of the year, one press a file. */
export function ExportCenterModal() {
  const { t } = useI18n()
  const region = useSettings((settings) => settings.region || 'CH')
  const [format, setFormat] = useState<ExportFormat>('xlsx')
  const [period, setPeriod] = useState(startPeriod)
  const fields = useRef<HTMLDivElement>(null)
  const { from, to } = period
  const isBackwards = Boolean(from && to && from > to)
  const range = {
    isReady: Boolean(from && to) && !isBackwards,
    check: () => !fields.current || !focusUnreadable(fields.current),
  }
  const lastYear = lastFinancialYear(region)
  const lastDay = lastYear.to
  const lastPeriod = `${formatDate(lastYear.from)} – ${formatDate(lastDay)}`
  return (
    <Dialog title={t.exportCenter} onClose={exportCenterTarget.close} closeOnBackdrop>
      <p className="text-ink-soft text-sm">{t.exportPanelDesc}</p>
      <div className="mt-3 flex flex-wrap items-end gap-x-3 gap-y-1">
        <RadioGroup
          look="buttons"
          label={t.exportFormat}
          value={format}
          onChange={setFormat}
          options={[
            { value: 'xlsx', label: t.exportFormatExcel },
            { value: 'csv', label: t.exportFormatCsv },
          ]}
        />
        <p className="text-ink-soft pb-2 text-xs">
          {format === 'xlsx' ? t.exportFormatExcelHint : t.exportFormatCsvHint}
        </p>
      </div>
      <div className="border-rule mt-4 border-y">
        <ExportCard
          title={t.exportOpenDebtorsYear}
          description={`${t.exportOpenDebtorsYearDesc} (${lastPeriod})`}
          order={{
            id: 'open_invoices',
            params: { cutoffDate: lastDay, detailLevel: 'simple' },
            format,
          }}
        />
      </div>
      {/* One period for all: who files his VAT return sends the invoices of the same quarter along. */}
      <div ref={fields} className="mt-3">
        <Fields>
          <DateField
            label={t.exportFrom}
            value={from}
            onChange={(day) => setPeriod((now) => ({ ...now, from: day }))}
          />
          <DateField
            label={t.exportTo}
            value={to}
            error={isBackwards && t.rentalErrorEndBeforeStart}
            onChange={(day) => setPeriod((now) => ({ ...now, to: day }))}
          />
        </Fields>
      </div>
      <div className="divide-rule mt-1 -mb-2 divide-y">
        <ExportCard
          {...range}
          title={t.exportOpenDebtorsCustom}
          description={t.exportOpenDebtorsCustomDesc}
          order={{
            id: 'open_invoices',
            params: { dateFrom: from, cutoffDate: to, detailLevel: 'simple' },
            format,
          }}
        />
        <ExportCard
          {...range}
          title={t.exportAllInvoices}
          description={t.exportAllInvoicesDesc}
          order={{ id: 'invoices_by_period', params: { dateFrom: from, dateTo: to }, format }}
        />
        <ExportCard
          {...range}
          {...nameVatSummary(region, t)}
          order={{ id: 'vat_summary', params: { dateFrom: from, dateTo: to }, format }}
        />
      </div>
    </Dialog>
  )
}

/** In Switzerland it is known by the authority that gets it. */
function nameVatSummary(region: string, t: TextTable) {
  if (region === 'CH') return { title: t.exportVatSummary, description: t.exportVatSummaryDesc }
  const tax = getVatLabel(t, region)
  return {
    title: fillPlaceholders(t.exportVatSummaryGeneric, { tax }),
    description: fillPlaceholders(t.exportVatSummaryGenericDesc, { tax }),
  }
}
