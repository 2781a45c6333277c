import type { ReactNode } from 'react'
import type { VatExemptionReason } from '../../engine/taxTreatment'
import type { CurrencyFormat, Maybe } from '../../engine/types'
import type { JobTotals } from '../../jobs/pricing/jobTotals'
import type { TranslationSet } from '../../locales/types'
import type { CustomerSnapshot, EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { AppSettings } from '../../records/types/settings'
import type { TotalsRow } from '../page/Totals'
import type { JobReportOptions } from './jobReportOptions'

export type ReportCell = ReactNode | { amount: number }

export type ReportColumn = {
  label: string
  width?: string
  /** Its cells stand at the right edge, digit below digit. */
  isFigure?: boolean
}

/** What a red mark in the rows means; without one, what else has to be known. */
export type Footnote = { mark?: string; text: ReactNode }

/** What is special about a job of one kind. The page around it is the same for all. */
export type JobReportModel = {
  /** The tariff or the way of pricing, for the head of the report. */
  pricing: string
  columns: readonly ReportColumn[]
  /** The first cell of a short row takes the room of the cells that it lacks. */
  rows: readonly (readonly ReportCell[])[]
  /** Beside the totals, before what every report says there. */
  notes: readonly ReactNode[]
  /** Who did what, where the job says it of its single parts. */
  technicians?: readonly ReactNode[]
  /** Below all notes. */
  footnotes: readonly Footnote[]
  totals: readonly TotalsRow[]
}

export type JobReportContext = {
  job: EstimateRecord
  payload: JobPayload
  /** Of the variant that is printed. */
  totals: JobTotals
  /** The customer's report shows the discount, the insurer's has none. */
  withDiscount: boolean
  customer: Maybe<CustomerSnapshot>
  /** Why a registered business charges this customer no VAT. */
  vatExemption: VatExemptionReason | null
  /** The issuer's, in the language of the document. */
  settings: AppSettings
  texts: TranslationSet
  currency: CurrencyFormat
  options: JobReportOptions
}
