/*
 * Edits the category marks, the introduction and the closing text of a manual invoice in three
 * sections. The texts themselves live with the owner of the input: each edit goes up as a partial
 * change and comes back as a new value. InvoiceText also reads and sets the cursor of its textarea
 * directly, to insert placeholders there.
 */
import { type RefObject, useEffect, useRef } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Card } from '../../ui/Card'
import { Fields } from '../../ui/Fields'
import { Section } from '../../ui/Section'
import { TextArea } from '../../ui/TextArea'
import { templatePlaceholder } from '../../utils/templateVariables'
import { CategoryFields } from '../categories/CategoryFields'
import type { ManualInvoiceInput } from './manualInvoice'

type Props = {
  input: ManualInvoiceInput
  /**
   * Carries just the fields that have changed, so the owner has to merge them into the input.
   */
  onChange: (changes: Partial<ManualInvoiceInput>) => void
}

/** What most invoices leave as it is. */
export function InvoiceTexts({ input, onChange }: Props) {
  const { t } = useI18n()
  const { customIntroText, customClosingText, invoiceCategory } = input
  return (
    <Card flush>
      <Section title={t.invoiceCategoryLabel} detail={invoiceCategory}>
        <Fields>
          <CategoryFields marks={input} onChange={onChange} />
        </Fields>
      </Section>
      <Section title={t.manualInvoiceIntroText} detail={customIntroText}>
        <InvoiceText
          label={t.manualInvoiceIntroText}
          value={customIntroText}
          onChange={(text) => onChange({ customIntroText: text })}
        />
      </Section>
      <Section title={t.manualInvoiceClosingText} detail={customClosingText}>
        <InvoiceText
          label={t.manualInvoiceClosingText}
          value={customClosingText}
          onChange={(text) => onChange({ customClosingText: text })}
        />
      </Section>
    </Card>
  )
}

/**
 * The key is the name handed to templatePlaceholder, the value is the text key of the button's
 * label. The buttons stand in this order.
 */
const PLACEHOLDERS: { readonly [name: string]: TextKey } = {
  Kunde: 'phKunde',
  RechnungNr: 'phRechnungNr',
  Datum: 'phDatum',
  FirmaName: 'phFirmaName',
  Betrag: 'phBetrag',
  Zahlungsfrist: 'phZahlungsfrist',
}

/**
 * Gives null or undefined while there is no textarea, so callers have to allow for both.
 */
const findArea = (box: RefObject<HTMLElement | null>) => box.current?.querySelector('textarea')

type TextProps = { label: string; value: string; onChange: (text: string) => void }

/** With what the invoice fills in by itself, put where the cursor stands. */
function InvoiceText({ label, value, onChange }: TextProps) {
  const { t } = useI18n()
  const language = useSettings((settings) => settings.language)
  // The ref sits on the surrounding div, and the textarea is looked up inside it.
  const box = useRef<HTMLDivElement>(null)
  // Else a field that nobody has clicked into has its cursor before the first letter.
  useEffect(() => {
    const area = findArea(box)
    area?.setSelectionRange(area.value.length, area.value.length)
  }, [])
  function insert(name: string) {
    const area = findArea(box)
    // Without a textarea both ends fall back to the end of the text, so the placeholder is
    // appended. Marked text is replaced: with 5 to 8 marked, the characters 5, 6 and 7 give way.
    const { selectionStart: start = value.length, selectionEnd: end = start } = area ?? {}
    const placeholder = templatePlaceholder(name, language)
    onChange(value.slice(0, start) + placeholder + value.slice(end))
    // The click has moved the focus to the button, and the new text reaches the textarea only
    // through the owner's state. The cursor is therefore set afterwards: at position 5 with a
    // placeholder of 7 characters, it ends up at 12, ready for typing on.
    queueMicrotask(() => {
      area?.focus()
      area?.setSelectionRange(start + placeholder.length, start + placeholder.length)
    })
  }
  return (
    <div ref={box}>
      <TextArea label={label} hideLabel value={value} onChange={onChange} />
      <p className="text-ink-soft mt-2 text-xs">{t.manualInvoicePlaceholderInsert}</p>
      <div className="mt-1 flex flex-wrap gap-1">
        {Object.entries(PLACEHOLDERS).map(([name, key]) => (
          <Button key={name} size="sm" onClick={() => insert(name)}>
            {t[key]}
          </Button>
        ))}
      </div>
    </div>
  )
}
