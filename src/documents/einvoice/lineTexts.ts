import { trimmedText } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { type SentinelLineLabels, sentinelLineName } from '../../records/invoices/einvoiceTexts'
import type { InvoiceLine, InvoiceRecord } from '../../records/types/invoice'
import { readDayText } from '../../ui/dayText'
import { toIsoDay } from '../../utils/days'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNameParts } from '../../utils/joinTexts'

type LabelTexts = Pick<
  TextTable,
  'pdfRentalRowLabel' | 'rentalInvoiceLineLabel' | 'pdfLineDeduction' | 'pdfLineInsuranceCover'
>

/** How the lines that stand for no job are called in the language of the document. */
export function getZugferdSentinelLineLabels(
  texts: LabelTexts,
  { creditNoteForInvoiceId, customerSnapshot }: InvoiceRecord,
): SentinelLineLabels {
  const nummer = creditNoteForInvoiceId ? '' : trimmedText(customerSnapshot?.rentalNumber)
  return {
    rental: nummer
      ? fillPlaceholders(texts.pdfRentalRowLabel, { nummer })
      : texts.rentalInvoiceLineLabel,
    deduction: texts.pdfLineDeduction,
    insuranceCover: texts.pdfLineInsuranceCover,
  }
}

/** A line that was written by hand is called as it was described, all others by their job. */
export function einvoiceLineName(
  { reportNumber, vehicle, date, description }: InvoiceLine,
  position: number,
  labels: SentinelLineLabels | undefined,
) {
  const subject = joinNameParts(sentinelLineName(reportNumber, labels) ?? reportNumber, vehicle)
  if (!subject && trimmedText(description)) return trimmedText(description)
  return joinNameParts(subject, date && `(${date})`) || `Position ${position}`
}

const readLineDay = (text: string) =>
  /^\d{4}-\d\d-\d\d/.test(text) ? toIsoDay(text) : readDayText(text)

/** The day of the last delivery, as far as the lines tell one; a rental tells its first and last day. */
export function latestLineDate({ lines = [] }: Pick<InvoiceRecord, 'lines'>): string | undefined {
  const days = lines.flatMap(({ date = '' }) =>
    date.split('–').map((text) => readLineDay(text.trim())),
  )
  return days
    .filter((day) => typeof day === 'string')
    .sort()
    .at(-1)
}
