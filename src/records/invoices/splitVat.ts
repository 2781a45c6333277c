import { getVatRatePercent } from '../../engine/regions/regions'
import { positiveRate } from '../../engine/values'
import { resolveJobVatRate } from '../jobs/jobMoney'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import type { AppSettings } from '../types/settings'
import { deriveExportVatFromGross, type ExportVat } from './deriveExportVatFromGross'
import { classifyExportTaxTreatment, type TaxTreatment } from './exportTaxTreatment'
import { isOfSplit } from './invoiceFacts'
import { settingsOfInvoice } from './invoiceTaxes'

export const getBilledJobId = ({ jobIds, estimateId }: InvoiceRecord) => jobIds?.[0] ?? estimateId

type Context = {
  /** The half that the invoice is, or that it credits; nothing for any other invoice. */
  split: InvoiceRecord | undefined
  settings: AppSettings
  /** What was billed. Asked where the half doesn't tell by which rate it was taxed. */
  job: EstimateRecord | undefined
}

/**
 * How an invoice is declared, whatever the business has become since, and the VAT that is in a half of
 * a split or in a credit note for one: these are stored without. The paper and the return say the same.
 */
export function readDeclaredTax(
  invoice: InvoiceRecord,
  { split, settings: today, job }: Context,
): { taxTreatment: TaxTreatment; splitVat: ExportVat | undefined } {
  const settings = settingsOfInvoice(invoice, today)
  const snapshot = invoice.customerSnapshot ?? {}
  const { vatAmount = 0, gross = 0 } = invoice.totals ?? {}
  const sellerRegion = invoice.region || settings.region || 'CH'
  const half = split ?? (isOfSplit(invoice) ? invoice : undefined)
  const rate = half && findSplitRate(half, sellerRegion, settings, job)
  const wasTaxed = rate?.isKnown && rate.percent > 0 && !invoice.vatExemptionType
  const taxTreatment = wasTaxed
    ? 'standard'
    : classifyExportTaxTreatment(
        {
          customerCountry: snapshot.country,
          customerVatId: snapshot.kundeUstIdNr,
          vatRate: rate ? (rate.isKnown ? rate.percent : undefined) : invoice.totals?.vatRate,
          vatAmount,
          storedExemption: invoice.vatExemptionType,
          sellerRegion,
        },
        settings.mwstPflichtig !== false,
      )
  const splitVat =
    split && rate && taxTreatment === 'standard'
      ? deriveExportVatFromGross(
          { gross, splitGross: split.totals?.gross || gross },
          split.invoiceSubType,
          snapshot,
          rate.percent,
        )
      : undefined
  return { taxTreatment, splitVat }
}

/** What the bill says counts, then what the job was priced with, and only then the rate of today. */
function findSplitRate(
  split: InvoiceRecord,
  region: string,
  { mwstPflichtig, vatRate }: AppSettings,
  job: EstimateRecord | undefined,
) {
  const billed = split.customerSnapshot?.repairVatRate
  if (billed !== undefined) return { percent: billed, isKnown: true }
  const usual = positiveRate(vatRate) ?? getVatRatePercent(region)
  if (!job) return { percent: usual, isKnown: false }
  return { percent: resolveJobVatRate(job, mwstPflichtig === false ? 0 : usual), isKnown: true }
}
