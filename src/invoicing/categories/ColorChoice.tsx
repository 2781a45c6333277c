/*
 * Shows the colour of a category as a round button that opens a row of colours to choose from. The
 * choice is handed to `onChange`; nothing is stored here.
 */
import { useI18n } from '../../locales/LocaleProvider'
import {
  DEFAULT_CATEGORY_COLOR,
  getInvoiceCategorySwatchClass,
  INVOICE_CATEGORY_COLORS,
} from '../../records/invoices/invoiceCategories'
import { cx } from '../../ui/cx'
import { Popover } from '../../ui/Popover'

type Props = {
  name: string
  color: string | undefined
  onChange: (color: string) => void
}

/**
 * The default is a choice like the others, so that a colour can be taken back.
 */
const COLORS = [DEFAULT_CATEGORY_COLOR, ...INVOICE_CATEGORY_COLORS]

/**
 * The class is looked up by category name, so a made-up category `it` carries the colour. Without
 * a colour the map is empty, and the lookup falls back as for a category that has none.
 */
const swatch = (color: string | undefined) =>
  cx('size-6 rounded-full', getInvoiceCategorySwatchClass('it', color ? { it: color } : {}))

/** The colour of its badge in the list. */
export function ColorChoice({ name, color, onChange }: Props) {
  const { t } = useI18n()
  const label = `${t.invoiceCategoryColorLabel}: ${name}`
  return (
    <Popover
      label={label}
      trigger={<button type="button" aria-label={label} className={swatch(color)} />}
    >
      <div className="flex justify-between">
        {COLORS.map((one) => (
          <button
            key={one}
            type="button"
            aria-label={one === DEFAULT_CATEGORY_COLOR ? t.invoiceCategoryColorDefault : one}
            aria-pressed={one === (color ?? DEFAULT_CATEGORY_COLOR)}
            className={cx(swatch(one), 'aria-pressed:ring-ink aria-pressed:ring-2')}
            onClick={() => onChange(one)}
          />
        ))}
      </div>
    </Popover>
  )
}
