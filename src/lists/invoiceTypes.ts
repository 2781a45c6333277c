/*
 * Translates between the values of the invoice type filter and what people read. A value is either
 * one of a fixed list or a category behind a prefix, which keeps a category named 'park' apart
 * from the type of that name.
 */
import type { TextTable } from '../locales/types'

const CATEGORY = 'cat:'

/** What a choice of the type filter stands for. */
export const getCategory = (choice: string) =>
  choice.startsWith(CATEGORY) ? choice.slice(CATEGORY.length) : undefined

export const toCategoryChoice = (category: string) => CATEGORY + category

export const listInvoiceTypes = (t: TextTable) => [
  { value: 'hagel', label: t.hagelschaden },
  { value: 'park', label: t.parkBadge },
  { value: 'mix', label: t.invoiceTypeMix },
  { value: 'manual', label: t.invoiceTypeManual },
  { value: 'credit_note', label: t.gutschrift },
]

/**
 * A category is its own label: 'cat:park' gives 'park', while 'park' gives the translated text. An
 * unknown choice gives undefined.
 */
export const getInvoiceTypeLabel = (choice: string, t: TextTable) =>
  getCategory(choice) ?? listInvoiceTypes(t).find(({ value }) => value === choice)?.label
