/*
 * Lets the user set the prefix and the next number of each series of documents. One component for
 * each kind of series hands Series three things: the series itself, a way to write a prefix into
 * the settings and a search for the next number. Series puts edits into the live settings at once,
 * and the number found by the search fills both the preview and the counter field. Until it is
 * there, the field shows what the settings say.
 */
import { type ReactNode, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { FORCEABLE_REPORT_SLOTS } from '../../records/numbering/forcedReportCounters'
import { setReportPrefix } from '../../records/numbering/reportNumbering'
import type { AppSettings } from '../../records/types/settings'
import { nextAssignmentNumber } from '../../storage/numbering/assignmentNumbers'
import {
  generateCreditNoteNumber,
  generateInvoiceNumber,
} from '../../storage/numbering/nextInvoiceNumber'
import { nextReportNumber } from '../../storage/numbering/nextReportNumber'
import {
  ASSIGNMENT_SERIES,
  CREDIT_NOTE_SERIES,
  followPrefix,
  INVOICE_SERIES,
  type NumberSeries,
  reportSeries,
} from '../../storage/numbering/numberSeries'
import { editSettings, readStoredSettings, useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { TextField } from '../../ui/TextField'
import { SettingSwitch } from '../fields/SettingFields'
import { CounterField } from './CounterField'
import { useNextNumber } from './useNextNumber'

const REPORT_TITLES: { [slot: string]: TextKey } = {
  'kostenvoranschlag.HAGEL': 'numberingGroupKvHagel',
  'kostenvoranschlag.PARKSCHADEN': 'numberingGroupKvPark',
  'arbeitsrapport.HAGEL': 'numberingGroupRapportHagel',
  'arbeitsrapport.PARKSCHADEN': 'numberingGroupRapportPark',
  quittung: 'numberingGroupQuittung',
}

/**
 * Holds just the titles that differ in region AU. There 'arbeitsrapport.HAGEL' takes its title
 * from here, while 'quittung' falls back to REPORT_TITLES, and a slot with no title in either
 * shows its key.
 */
const AUSTRALIAN_TITLES: { [slot: string]: TextKey } = {
  'arbeitsrapport.HAGEL': 'numberingGroupRapportHagelAu',
  'arbeitsrapport.PARKSCHADEN': 'numberingGroupRapportParkAu',
}

export function NumberingCard() {
  return (
    <div className="space-y-4">
      {FORCEABLE_REPORT_SLOTS.map((slot) => (
        <ReportNumbering key={slot.slotKey} slot={slot} />
      ))}
      <InvoiceNumbering />
      <CreditNoteNumbering />
      <AssignmentNumbering />
    </div>
  )
}

function ReportNumbering({ slot }: { slot: (typeof FORCEABLE_REPORT_SLOTS)[number] }) {
  const { t } = useI18n()
  // These are the live settings, so a prefix that was just typed already counts in the search
  // below.
  const settings = useSettings()
  const { slotKey, documentType, jobType } = slot
  const title = (settings.region === 'AU' && AUSTRALIAN_TITLES[slotKey]) || REPORT_TITLES[slotKey]
  return (
    <Series
      title={title ? t[title] : slotKey}
      series={reportSeries(documentType, jobType)}
      withPrefix={(now, prefix) => {
        // The number brings its own hyphen, which the prefix of an invoice holds.
        const stem = prefix.replace(/-$/, '')
        // A typed 'KV-' is kept as 'KV'. Just one hyphen at the end goes, those within the prefix
        // stay.
        const reportPrefixes = setReportPrefix(now.reportPrefixes, documentType, jobType, stem)
        return { ...now, reportPrefixes }
      }}
      find={async () => (await nextReportNumber(settings, documentType, jobType)).reportNumber}
    />
  )
}

function InvoiceNumbering() {
  const { t } = useI18n()
  return (
    <Series
      title={t.numberingGroupRechnung}
      series={INVOICE_SERIES}
      withPrefix={(now, invoicePrefix) => ({ ...now, invoicePrefix })}
      find={async () => (await generateInvoiceNumber()).number}
    >
      <p className="text-ink-soft text-xs">{t.invoiceNumberFormatHint}</p>
      <SettingSwitch
        field="offerExistingInvoiceGaps"
        label={t.offerExistingInvoiceGapsLabel}
        hint={t.offerExistingInvoiceGapsHint}
      />
    </Series>
  )
}

function CreditNoteNumbering() {
  const { t } = useI18n()
  return (
    <Series
      title={t.numberingGroupGutschrift}
      series={CREDIT_NOTE_SERIES}
      withPrefix={(now, creditNotePrefix) => ({ ...now, creditNotePrefix })}
      find={async () => (await generateCreditNoteNumber()).number}
    />
  )
}

function AssignmentNumbering() {
  const { t } = useI18n()
  const settings = useSettings()
  return (
    <Series
      title={t.numberingGroupAbtretung}
      series={ASSIGNMENT_SERIES}
      withPrefix={(now, assignmentPrefix) => ({ ...now, assignmentPrefix })}
      find={async () => (await nextAssignmentNumber(settings)).assignmentNumber}
    />
  )
}

type SeriesProps = {
  title: string
  series: NumberSeries
  /**
   * Returns a copy of the settings with the prefix where this series keeps it. It must start from
   * the settings it is given, or other edits would be lost.
   */
  withPrefix: (now: AppSettings, prefix: string) => AppSettings
  /** The number that the next document gets. */
  find: () => Promise<string>
  children?: ReactNode
}

/** Other devices may have gone on, so both fields tell of the number that is really the next one. */
function Series({ title, series, withPrefix, find, children }: SeriesProps) {
  const { t } = useI18n()
  const settings = useSettings()
  // Undefined means that nobody is typing and the prefix of the settings shows. An empty text is
  // something else: it keeps the field empty until it is left.
  const [typed, setTyped] = useState<string>()
  const prefix = series.prefixOf(settings)
  // The text of the settings keeps its zeros. Without one, the number is filled up to three
  // places: 12 becomes '012', and 0 becomes '001'.
  const digits = series.textOf(settings) || String(series.nextOf(settings) || 1).padStart(3, '0')
  // For the counter field the prefix is cut off again: 'RE-2026-0058' less 'RE-2026-' leaves
  // '0058'. With a prefix kept without its hyphen '-0058' would be left, so the first hyphen is
  // taken out too.
  const next = useNextNumber(find, prefix + digits)
  return (
    <section>
      <h3 className="mb-1 font-medium">{title}</h3>
      <Fields>
        <TextField
          label={t.praefixLabel}
          value={typed ?? prefix}
          onChange={(text) => {
            // The field shows the raw text, since the settings may keep another one: a hyphen
            // typed at the end of a report prefix would otherwise be lost.
            setTyped(text)
            editSettings((now) => followPrefix(series, withPrefix(now, text), readStoredSettings()))
          }}
          // Emptied, it waits for a new one and gives the usual one back when left.
          onBlur={() => setTyped(undefined)}
        />
        <CounterField
          label={t.naechsteNr}
          digits={next?.slice(prefix.length).replace('-', '') ?? digits}
          onChange={(typed) =>
            editSettings((now) => series.withNext(now, Number(typed), typed.length))
          }
          hint={`${t.vorschau}: ${next ?? '…'}`}
        />
      </Fields>
      {children}
    </section>
  )
}
