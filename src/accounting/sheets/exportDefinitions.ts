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
  /** The file is named by it in every language, so that a bookkeeper finds it again. */
  fileName: string
  generate: (bills: ExportBills, params: ExportParams, context: ExportContext) => GeneratedExport
}

export const EXPORT_DEFINITIONS: Readonly<Record<ExportId, ExportDefinition>> = {
  open_invoices: {
    fileName: 'Offene_Debitoren',
    generate: generateOpenInvoicesSheet,
  },
  invoices_by_period: {
    fileName: 'Rechnungen',
    generate: generateInvoicesByPeriodSheet,
  },
  vat_summary: {
    fileName: 'MwSt_Zusammenfassung',
    generate: generateVatSummarySheets,
  },
}
