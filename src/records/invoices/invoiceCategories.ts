/*
 * Edits the list of category names with their optional colours, and turns a stored colour into CSS
 * classes. An edit first normalizes the record, so that a missing one counts as empty, and
 * compares names trimmed. Colours are keyed by name, so removing or renaming has to change list
 * and map together; withColors then leaves out a map that has become empty. For display, classesOf
 * does the lookup for badge and swatch alike.
 */
import { ownEntry } from '../../engine/values'
import type { InvoiceCategories } from '../types/settings'

/** The user's own categories of manual invoices. Every change gives a new record. */
type Categories = InvoiceCategories | null | undefined
type Colors = InvoiceCategories['colors']

export const INVOICE_CATEGORY_COLORS = [
  'red',
  'rose',
  'yellow',
  'lime',
  'green',
  'teal',
  'fuchsia',
  'slate',
] as const

/** Of a category without a chosen colour; it is never stored. */
export const DEFAULT_CATEGORY_COLOR = 'indigo'

type ColorToken = (typeof INVOICE_CATEGORY_COLORS)[number] | typeof DEFAULT_CATEGORY_COLOR

/**
 * The Record type demands an entry for each token: a colour added to the list above without
 * classes here doesn't compile.
 */
const COLOR_CLASSES: Readonly<Record<ColorToken, { bg: string; text: string; swatch: string }>> = {
  red: { bg: 'bg-red-100', text: 'text-red-800', swatch: 'bg-red-500' },
  rose: { bg: 'bg-rose-100', text: 'text-rose-900', swatch: 'bg-rose-400' },
  yellow: { bg: 'bg-yellow-100', text: 'text-yellow-900', swatch: 'bg-yellow-400' },
  lime: { bg: 'bg-lime-100', text: 'text-lime-900', swatch: 'bg-lime-500' },
  green: { bg: 'bg-green-100', text: 'text-green-900', swatch: 'bg-green-600' },
  teal: { bg: 'bg-teal-100', text: 'text-teal-900', swatch: 'bg-teal-500' },
  fuchsia: { bg: 'bg-fuchsia-100', text: 'text-fuchsia-900', swatch: 'bg-fuchsia-500' },
  slate: { bg: 'bg-slate-200', text: 'text-slate-800', swatch: 'bg-slate-500' },
  indigo: { bg: 'bg-indigo-100', text: 'text-indigo-900', swatch: 'bg-indigo-500' },
}

/**
 * Two lookups in a row: the name gives the stored colour, the colour its classes. Either may miss,
 * as for a name without a colour or for 'orange', which has no classes; then the default applies.
 */
const classesOf = (name: string, colors: Colors) =>
  ownEntry(COLOR_CLASSES, ownEntry(colors, name.trim())) ?? COLOR_CLASSES[DEFAULT_CATEGORY_COLOR]

export function getInvoiceCategoryBadgeClasses(name: string, colors?: Colors) {
  const { bg, text } = classesOf(name, colors)
  return { bg, text }
}

export const getInvoiceCategorySwatchClass = (name: string, colors?: Colors) =>
  classesOf(name, colors).swatch

export function normalizeInvoiceCategories(categories: Categories): InvoiceCategories {
  // The list is copied, so the result never shares its array with the caller's record.
  const list = [...(categories?.list ?? [])]
  return withColors({ ...categories, list }, categories?.colors)
}

/** A record without any colour has no member for them. */
function withColors({ colors: _old, ...categories }: InvoiceCategories, colors: Colors) {
  const hasColors = colors && Object.keys(colors).length > 0
  return hasColors ? { ...categories, colors: { ...colors } } : categories
}

function withoutColor(colors: Colors, name: string): Colors {
  // Builds a new map and leaves the given one as it is. A missing map gives an empty one.
  return Object.fromEntries(Object.entries(colors ?? {}).filter(([key]) => key !== name))
}

export function addInvoiceCategory(categories: Categories, name: string): InvoiceCategories {
  const current = normalizeInvoiceCategories(categories)
  const added = name.trim()
  // Names are compared trimmed but with their case: 'Miete ' is a duplicate of 'Miete', while
  // 'miete' would be added beside it.
  if (!added || current.list.includes(added)) return current
  return { ...current, list: [...current.list, added] }
}

export function removeInvoiceCategory(categories: Categories, name: string): InvoiceCategories {
  const current = normalizeInvoiceCategories(categories)
  const removed = name.trim()
  const list = current.list.filter((entry) => entry !== removed)
  // The colour goes along with the name; otherwise a category added later under the same name
  // would take it over.
  return withColors({ ...current, list }, withoutColor(current.colors, removed))
}

/** A name that the list already has takes the old one in. */
export function renameInvoiceCategory(
  categories: Categories,
  oldName: string,
  newName: string,
): InvoiceCategories {
  const current = normalizeInvoiceCategories(categories)
  const [from, to] = [oldName.trim(), newName.trim()]
  if (!from || !to || from === to || !current.list.includes(from)) return current
  // If the new name exists, the old entry drops out and the other keeps its place: Miete to
  // Material leaves ['Material']. If not, the new name takes the old one's place: Miete to
  // Mietwagen gives ['Mietwagen', 'Material'].
  const renamed = current.list.includes(to)
    ? current.list.filter((entry) => entry !== from)
    : current.list.map((entry) => (entry === from ? to : entry))
  // The colour of the new name comes first, and the old one's is used only if there is none: with
  // Miete red and Material lime the result is lime, without lime it is red.
  const color = ownEntry(current.colors, to) ?? ownEntry(current.colors, from)
  const colors = { ...withoutColor(current.colors, from), ...(color && { [to]: color }) }
  // A stored list that holds the old name twice would hold the new one twice after the map; the
  // Set keeps the first.
  return withColors({ ...current, list: [...new Set(renamed)] }, colors)
}

export function setInvoiceCategoryColor(
  categories: Categories,
  name: string,
  color?: string | null,
): InvoiceCategories {
  const current = normalizeInvoiceCategories(categories)
  const key = name.trim()
  if (!key) return current
  const others = withoutColor(current.colors, key)
  // Choosing the default, null or an empty string removes the entry instead of storing one.
  const isChosen = color && color !== DEFAULT_CATEGORY_COLOR
  return withColors(current, isChosen ? { ...others, [key]: color } : others)
}

export const CATEGORY_LABEL_MAX_CHARS = 16

/** For the narrow column of the invoice list. */
export function shortenCategoryLabel(label: string | null | undefined): string | null {
  const text = label?.trim()
  if (!text) return null
  if (text.length <= CATEGORY_LABEL_MAX_CHARS) return text
  // 15 characters and the ellipsis make 16 at most; trimming the end can make it shorter.
  return `${text.slice(0, CATEGORY_LABEL_MAX_CHARS - 1).trimEnd()}…`
}
