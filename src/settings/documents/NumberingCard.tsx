import { type ReactNode, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { FORCEABLE_REPORT_SLOTS } from '../../records/numbering/forcedReportCounters'
import { reportPrefixFor } from '../../records/numbering/formatReportNumber'
import {
  getReportCounter,
  setReportCounter,
  setReportPrefix,
} from '../../records/numbering/reportNumbering'
import { assignmentPrefixOf, nextAssignmentNumber } from '../../storage/numbering/assignmentNumbers'
import {
  creditNotePrefixOf,
  invoiceCounterFields,
  invoicePrefixOf,
} from '../../storage/numbering/invoiceNumbers'
import {
  generateCreditNoteNumber,
  generateInvoiceNumber,
} from '../../storage/numbering/nextInvoiceNumber'
import { nextReportNumber } from '../../storage/numbering/nextReportNumber'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { TextField } from '../../ui/TextField'
import { SettingSwitch, setSettings } from '../fields/SettingFields'
import { CounterField } from './CounterField'
import { useNextNumber } from './useNextNumber'

const REPORT_TITLES: { [slot: string]: TextKey } = {
  'kostenvoranschlag.HAGEL': 'numberingGroupKvHagel',
  'kostenvoranschlag.PARKSCHADEN': 'numberingGroupKvPark',
  'arbeitsrapport.HAGEL': 'numberingGroupRapportHagel',
  'arbeitsrapport.PARKSCHADEN': 'numberingGroupRapportPark',
  quittung: 'numberingGroupQuittung',
}

const AUSTRALIAN_TITLES: { [slot: string]: TextKey } = {
  'arbeitsrapport.HAGEL': 'numberingGroupRapportHagelAu',
  'arbeitsrapport.PARKSCHADEN': 'numberingGroupRapportParkAu',
}

const padded = (counter: number | undefined) => String(counter || 1).padStart(3, '0')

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
  const settings = useSettings()
  const { slotKey, documentType, jobType } = slot
  const prefix = reportPrefixFor(settings, documentType, jobType) ?? ''
  const digits = padded(getReportCounter(settings.reportCounters, documentType, jobType))
  const next = useNextNumber(
    async () => (await nextReportNumber(settings, documentType, jobType)).reportNumber,
    prefix + digits,
  )
  const title = (settings.region === 'AU' && AUSTRALIAN_TITLES[slotKey]) || REPORT_TITLES[slotKey]
  return (
    <Series
      title={title ? t[title] : slotKey}
      prefix={prefix}
      onPrefix={(prefix) => {
        // The number brings its own hyphen, which the prefix of an invoice holds.
        const stem = prefix.replace(/-$/, '')
        editSettings((now) => ({
          ...now,
          reportPrefixes: setReportPrefix(now.reportPrefixes, documentType, jobType, stem),
        }))
      }}
      digits={digits}
      onDigits={(typed) =>
        editSettings((now) => ({
          ...now,
          reportCounters: setReportCounter(
            now.reportCounters,
            documentType,
            jobType,
            Number(typed),
          ),
        }))
      }
      next={next}
    />
  )
}

function InvoiceNumbering() {
  const { t } = useI18n()
  const settings = useSettings()
  const { invoiceNextNumberStr, invoiceNextNumber, invoiceCounter } = settings
  const prefix = invoicePrefixOf(settings)
  const digits = invoiceNextNumberStr || padded(invoiceNextNumber || invoiceCounter)
  const next = useNextNumber(async () => (await generateInvoiceNumber()).number, prefix + digits)
  return (
    <Series
      title={t.numberingGroupRechnung}
      prefix={prefix}
      onPrefix={(invoicePrefix) => setSettings({ invoicePrefix })}
      digits={digits}
      onDigits={(typed) => setSettings(invoiceCounterFields(Number(typed), typed.length))}
      next={next}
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
  const settings = useSettings()
  const prefix = creditNotePrefixOf(settings)
  const digits = settings.creditNoteNextNumberStr || padded(settings.creditNoteNextNumber)
  const next = useNextNumber(async () => (await generateCreditNoteNumber()).number, prefix + digits)
  return (
    <Series
      title={t.numberingGroupGutschrift}
      prefix={prefix}
      onPrefix={(creditNotePrefix) => setSettings({ creditNotePrefix })}
      digits={digits}
      onDigits={(typed) =>
        setSettings({ creditNoteNextNumber: Number(typed), creditNoteNextNumberStr: typed })
      }
      next={next}
    />
  )
}

function AssignmentNumbering() {
  const { t } = useI18n()
  const settings = useSettings()
  const prefix = assignmentPrefixOf(settings)
  const digits = padded(settings.assignmentNextNumber)
  const next = useNextNumber(
    async () => (await nextAssignmentNumber(settings)).assignmentNumber,
    prefix + digits,
  )
  return (
    <Series
      title={t.numberingGroupAbtretung}
      prefix={prefix}
      onPrefix={(assignmentPrefix) => setSettings({ assignmentPrefix })}
      digits={digits}
      onDigits={(typed) => setSettings({ assignmentNextNumber: Number(typed) })}
      next={next}
    />
  )
}

type SeriesProps = {
  title: string
  prefix: string
  onPrefix: (prefix: string) => void
  digits: string
  onDigits: (digits: string) => void
  /** The number that the next document gets. */
  next: string | undefined
  children?: ReactNode
}

function Series({ title, prefix, onPrefix, digits, onDigits, next, children }: SeriesProps) {
  const { t } = useI18n()
  const [typed, setTyped] = useState<string>()
  return (
    <section>
      <h3 className="mb-1 font-medium">{title}</h3>
      <Fields>
        <TextField
          label={t.praefixLabel}
          value={typed ?? prefix}
          onChange={(text) => {
            setTyped(text)
            onPrefix(text)
          }}
          // Emptied, it waits for a new one and gives the usual one back when left.
          onBlur={() => setTyped(undefined)}
        />
        <CounterField
          label={t.naechsteNr}
          digits={digits}
          onChange={onDigits}
          hint={`${t.vorschau}: ${next ?? '…'}`}
        />
      </Fields>
      {children}
    </section>
  )
}
