import type { RegionCode } from '../../engine/types'
import type { ExportBills, ExportContext, GeneratedExport } from './exportSheet'
import { generateInvoicesByPeriodSheet } from './generateInvoicesByPeriodSheet'
import { generateOpenInvoicesSheet } from './generateOpenInvoicesSheet'
import { generateVatSummarySheets } from './generateVatSummarySheets'

export type ExportId = 'open_invoices' | 'invoices_by_period' | 'vat_summary'

/** Calendar days, and how much the open debtors tell. */
export type ExportParams = {
  cutoffDate?: string | undefined
  detailLevel?: 'simple' | 'detailed'
  dateFrom?: string | undefined
  dateTo?: string | undefined
}

type ExportDefinition = {
  regions: readonly RegionCode[]
  /** The file is named by it in every language, so that a bookkeeper finds it again. */
  fileName: string
  generate: (bills: ExportBills, params: ExportParams, context: ExportContext) => GeneratedExport
}

const ALL_REGIONS = ['CH', 'DE', 'AT', 'AU', 'BE', 'NL', 'IT'] as const

export const EXPORT_DEFINITIONS: Readonly<Record<ExportId, ExportDefinition>> = {
  open_invoices: {
    regions: ALL_REGIONS,
    fileName: 'Offene_Debitoren',
    generate: generateOpenInvoicesSheet,
  },
  invoices_by_period: {
    regions: ALL_REGIONS,
    fileName: 'Rechnungen',
    generate: generateInvoicesByPeriodSheet,
  },
  vat_summary: {
    regions: ['CH', 'DE', 'AT'],
    fileName: 'MwSt_Zusammenfassung',
    generate: generateVatSummarySheets,
  },
}

export const isExportAvailable = (region: string, id: ExportId) =>
  EXPORT_DEFINITIONS[id].regions.some((one) => one === region)
