/*
 * Shows the dialog for writing a manual invoice or editing a stored one. The target store says
 * what to open; the form mounts once the usual texts are loaded, and copies everything into its
 * own state. Each change is merged into that input, from which prices and totals are worked out
 * anew at each render. Saving creates or updates the invoice, and the target is closed only if
 * that worked.
 */
import { useEffect, useState } from 'react'
import { useLeave } from '../../dialogs/useLeave'
import { loadDocumentTexts } from '../../documents/loadDocumentTexts'
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import type { InvoiceRecord } from '../../records/types/invoice'
import { resolveDocumentLanguage, settingsLanguageIs } from '../../storage/documentLanguage'
import { generateInvoiceNumber } from '../../storage/numbering/nextInvoiceNumber'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { DateField } from '../../ui/DateField'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { NumberedTitle } from '../../ui/NumberedTitle'
import { useRegion } from '../../ui/region'
import { todayIso } from '../../utils/days'
import { CurrencyChoice } from './CurrencyChoice'
import { InvoiceTexts } from './InvoiceTexts'
import { ManualCustomerFields } from './ManualCustomerFields'
import { ManualLineFields } from './ManualLineFields'
import {
  type ManualInvoiceInput,
  priceManualInvoice,
  readManualInvoice,
  settingsOfEdit,
} from './manualInvoice'
import { type ManualEntry, manualInvoiceTarget } from './manualTarget'
import { createManualInvoice, updateManualInvoice } from './storeManualInvoice'
import { TaxNotice } from './TaxNotice'

export function ManualInvoiceModal() {
  const entry = manualInvoiceTarget.use()
  const usual = useUsualTexts()
  // The form reads the usual texts just once, at its start, so it has to wait for them. The key
  // makes it start afresh for another invoice; without it, the input of the one before would stay.
  return (
    entry &&
    usual && <ManualInvoice key={(entry.invoice ?? entry.replaced)?.id} {...entry} usual={usual} />
  )
}

type UsualTexts = Awaited<ReturnType<typeof loadUsualTexts>>

/** In the language of the documents; what the business wrote itself is in one language only. */
async function loadUsualTexts() {
  const settings = useSettings.getState()
  const language = resolveDocumentLanguage(settings)
  // Without reception those on screen have to do.
  const { t } = await loadDocumentTexts(language).catch(() => ({ t: currentTexts() }))
  // False or an empty text here leads to the default closing text in the document's language.
  const own = settingsLanguageIs(settings, language) && settings.invoiceClosingText
  return { intro: t.pdfManualInvoiceIntroText, closing: own || t.pdfDefaultClosingText }
}

function useUsualTexts() {
  const [texts, setTexts] = useState<UsualTexts>()
  // Loaded once per mount. The void matters, since React takes what an effect returns for its
  // cleanup, and a promise isn't one.
  useEffect(() => void loadUsualTexts().then(setTexts), [])
  return texts
}

/** Only shown: the number is given when the invoice is issued. */
function useNumberPreview(invoice: InvoiceRecord | undefined) {
  // Stays empty until the number arrives, and also if that fails; the title then shows none.
  const [next, setNext] = useState('')
  useEffect(() => {
    // An invoice that is being edited brings its own number, so no next one is asked for.
    if (invoice) return
    generateInvoiceNumber().then(
      ({ number }) => setNext(number),
      (failure) => console.warn('[invoicing] no preview of the next number', failure),
    )
  }, [invoice])
  return invoice ? invoice.invoiceNumber : next
}

type Props = ManualEntry & { usual: UsualTexts }

/**
 * What remains in entry, such as the rental agreement, is passed on when a new invoice is created.
 */
function ManualInvoice({ invoice, replaced, start: given, notice, usual, ...entry }: Props) {
  const { t } = useI18n()
  const own = useSettings()
  // An edit works with settings derived from the stored invoice. A new one uses the current
  // settings, over which the status of the entry takes precedence.
  const settings = invoice ? settingsOfEdit(invoice, own) : { ...own, ...entry.status }
  // Worked out once, so later changes of the settings don't overwrite what was typed. Later
  // spreads win: a replacement gets today's date instead of the old one, and values given by the
  // caller come before both.
  const [start] = useState(() => ({
    ...readManualInvoice(invoice ?? replaced, settings, usual),
    ...(replaced && { invoiceDate: todayIso() }),
    ...given,
  }))
  const [input, setInput] = useState(start)
  // Merges into the latest state, so two changes made before the next render both count.
  const change = (changes: Partial<ManualInvoiceInput>) =>
    setInput((before) => ({ ...before, ...changes }))
  // The VAT rate stored with the edited or replaced invoice goes into the pricing; for an entirely
  // new one it is undefined.
  const { totals } = invoice ?? replaced ?? {}
  const priced = priceManualInvoice(input, settings, totals?.vatRate)
  const number = useNumberPreview(invoice)
  const { close } = manualInvoiceTarget
  // Compares the objects, not their contents: each change makes a new object, so a letter typed
  // and deleted again still counts as a change.
  const leave = useLeave(input !== start, close)

  const save = async () => {
    const isStored = await (invoice
      ? updateManualInvoice(invoice, input)
      : createManualInvoice(input, { ...entry, replaced }))
    // If storing reports false, the dialog stays open with the input intact. It closes directly
    // rather than through leave, for which the input would still count as changed.
    if (isStored) close()
  }
  return (
    <Dialog
      size="lg"
      title={
        <NumberedTitle number={number && t.manualInvoiceNumberPreview.replace('{nummer}', number)}>
          {invoice ? t.manualInvoiceEditTitle : t.manualInvoiceTitle}
        </NumberedTitle>
      }
      onClose={leave}
      onSubmit={save}
      footer={
        <>
          <Totals {...priced} />
          <Button onClick={leave}>{t.abbrechen}</Button>
          <Button variant="primary" type="submit">
            {invoice ? t.manualInvoiceUpdate : t.manualInvoiceSubmit}
          </Button>
        </>
      }
    >
      <div className="grid gap-5">
        {notice && <Notice tone="warning">{notice}</Notice>}
        <div className="grid gap-3">
          <ManualCustomerFields
            customer={input.customer}
            onChange={(customer) => change({ customer })}
          />
          <TaxNotice
            customer={input.customer}
            exemption={priced.exemption}
            isForRental={Boolean(entry.rentalAgreementId)}
          />
        </div>
        <ManualLineFields
          lines={input.lines}
          totals={priced.perLine}
          format={getCurrencyFormat(priced.currency)}
          date={input.invoiceDate}
          onChange={(lines) => change({ lines })}
        />
        <div className="flex flex-wrap gap-x-6 gap-y-3">
          <DateField
            className="w-40"
            label={t.rechnungsdatum}
            value={input.invoiceDate}
            onChange={(invoiceDate) => change({ invoiceDate })}
          />
          <CurrencyChoice
            currency={priced.currency}
            onChange={(currency) => change({ currency })}
          />
        </div>
        <InvoiceTexts input={input} onChange={change} />
      </div>
    </Dialog>
  )
}

/**
 * Taken from the pricing function, so the footer shows the very figures that the form was priced
 * with.
 */
type TotalsProps = ReturnType<typeof priceManualInvoice>

/** Always in sight, as it will be stored. */
function Totals({ netTotal, vatAmount, gross, chargesVat, vatRate, currency }: TotalsProps) {
  const { t } = useI18n()
  const vat = getVatLabel(t, useRegion())
  const write = (amount: number) => formatMoney(amount, getCurrencyFormat(currency))
  // A net total of 200 with 10% VAT shows 220 in bold, then 200 + 10% VAT of 20. Without VAT a
  // text replaces rate and amount. Narrow screens show only the gross.
  return (
    <div className="mr-auto tabular-nums">
      <strong className="text-base font-semibold">{write(gross)}</strong>
      <span className="text-ink-soft ml-3 text-xs max-sm:hidden">
        {write(netTotal)} + {vat} {chargesVat ? `(${vatRate}%) ${write(vatAmount)}` : t.mwstKein}
      </span>
    </div>
  )
}
