import type { EstimateRecord } from '../../data/records/estimate'
import { currentTexts } from '../../data/state/currentTexts'
import { STORED_JOBS } from '../../jobs/changeStoredJob'
import { logHistory } from '../../jobs/writeChange'

/** Copies are counted: of the document itself only what is sent. */
export const logCopy = (
  { id, reportNumber }: Pick<EstimateRecord, 'id' | 'reportNumber'>,
  done: 'download' | 'print',
  filename: string,
) =>
  logHistory(STORED_JOBS, id, () => {
    const { auditInvoiceDownloadCopy, auditInvoicePrintCopy } = currentTexts()
    const text = done === 'print' ? auditInvoicePrintCopy : auditInvoiceDownloadCopy
    return {
      eventCategory: 'pdf',
      eventName: `document.${done}.copy`,
      severity: 'audit',
      summary: `${reportNumber || id} — ${text}`,
      metadata: { filename },
    }
  })
