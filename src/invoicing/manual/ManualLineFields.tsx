/*
 * Edits the lines of a manual invoice as a table of inputs. The list belongs to the parent:
 * adding, changing and removing each hand it a complete new array, and the totals come back worked
 * out, matched by position. The one thing kept here is the last number of lines, by which an
 * effect recognises an added line and moves the focus to it.
 */
import { Plus, X } from 'lucide-react'
import { type KeyboardEvent, useEffect, useRef } from 'react'
import { formatNumber } from '../../engine/format'
import type { CurrencyFormat } from '../../engine/types'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { DateField } from '../../ui/DateField'
import { IconButton } from '../../ui/IconButton'
import { NumberField } from '../../ui/NumberField'
import { TextField } from '../../ui/TextField'
import { emptyLine, type ManualLine } from './manualInvoice'

type Props = {
  /**
   * In the same order as the lines; one without a total shows zero.
   */
  lines: readonly ManualLine[]
  /** Of each line. */
  totals: readonly number[]
  format: CurrencyFormat
  /** That of the invoice, for new lines. */
  date: string | undefined
  /**
   * Gets the whole list each time, as a new array.
   */
  onChange: (lines: readonly ManualLine[]) => void
}

/**
 * Finds the description inputs by their data attributes, so these have to stay on the line and on
 * its input.
 */
const DESCRIPTION = '[data-line] input[data-description]'

/** What is billed. Enter begins the next line. */
export function ManualLineFields({ lines, totals, format, date, onChange }: Props) {
  const { t } = useI18n()
  const list = useRef<HTMLUListElement>(null)
  // Starts with the lines already there, so opening the form doesn't pull the focus into the
  // table.
  const count = useRef(lines.length)
  useEffect(() => {
    // Going from 2 lines to 3 focuses the third description; going back to 2 only updates the
    // count. Without that update, the next added line would go unnoticed.
    const isNew = lines.length > count.current
    count.current = lines.length
    if (isNew) [...(list.current?.querySelectorAll<HTMLElement>(DESCRIPTION) ?? [])].at(-1)?.focus()
  }, [lines.length])
  const add = () => onChange([...lines, emptyLine(date)])
  // Lines are known by their position alone. Changing the quantity or price also clears the line's
  // vatAmount, which belonged to the old values; a new description or date leaves it.
  const patch = (index: number, changes: Partial<ManualLine>) =>
    onChange(lines.map((line, at) => (at === index ? { ...line, ...changes } : line)))

  function goOn(event: KeyboardEvent<HTMLElement>) {
    // Enter on the remove button is let through, so that it still works by keyboard.
    if (event.key !== 'Enter' || !(event.target instanceof HTMLInputElement)) return
    // Otherwise Enter in an input would submit the surrounding form and save the invoice.
    event.preventDefault()
    add()
  }
  // Keys by index are enough because the fields get their values from the lines: after a removal
  // the later ones move up. The last remaining line can't be removed, so the list isn't emptied
  // here.
  return (
    <section>
      <h3 className="mb-2 font-semibold">{t.manualInvoiceLineItems}</h3>
      <ul ref={list} className="grid gap-2 max-sm:gap-4">
        {lines.map((line, index) => (
          <li key={index} data-line className={LINE} onKeyDown={goOn}>
            <TextField
              data-description
              className="max-sm:col-span-3"
              label={t.manualInvoiceColBeschreibung}
              hideLabel={index > 0}
              placeholder={t.manualInvoicePlaceholderDescription}
              value={line.description}
              onChange={(description) => patch(index, { description })}
            />
            <DateField
              label={t.manualInvoiceColDatum}
              hideLabel={index > 0}
              value={line.date}
              onChange={(day) => patch(index, { date: day })}
            />
            <NumberField
              label={t.manualInvoiceColMenge}
              hideLabel={index > 0}
              value={line.quantity}
              onChange={(quantity) => patch(index, { quantity, vatAmount: undefined })}
            />
            <NumberField
              fixed
              label={t.manualInvoiceColPreis}
              hideLabel={index > 0}
              placeholder="0.00"
              value={line.unitPrice}
              onChange={(unitPrice) => patch(index, { unitPrice, vatAmount: undefined })}
            />
            <output
              aria-label={t.manualInvoiceColTotal}
              className={cx(
                'h-control text-right leading-(--spacing-control) tabular-nums',
                index === 0 && BELOW_LABELS,
              )}
            >
              {formatNumber(totals[index] ?? 0, format)}
            </output>
            <IconButton
              icon={X}
              className={cx(
                'max-sm:col-start-4 max-sm:row-start-1 max-sm:justify-self-end',
                index === 0 && BELOW_LABELS,
              )}
              label={t.manualInvoiceRemoveRow}
              disabled={lines.length === 1}
              onClick={() => onChange(lines.filter((_, at) => at !== index))}
            />
          </li>
        ))}
      </ul>
      <Button size="sm" variant="ghost" icon={Plus} className="mt-1 -ml-2" onClick={add}>
        {t.manualInvoiceAddRow}
      </Button>
    </section>
  )
}

/** Beside the boxes, also where a remark stands below one of them. */
const BELOW_LABELS = 'mt-5'

/**
 * On wide screens the six cells stand in one row. On narrow ones the description takes three of
 * four columns with the remove button in the fourth, and date, quantity, price and total fill the
 * row below.
 */
const LINE =
  'grid grid-cols-[1fr_3rem_5.25rem_4.5rem] gap-2 sm:grid-cols-[1fr_8rem_5rem_7rem_6rem_2rem]'
