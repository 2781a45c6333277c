import type { TextTable } from '../../locales/types'
import type { DocumentCategory } from '../types/document'

const LABELS = {
  insurance: 'documentsCategoryInsurance',
  customer: 'documentsCategoryCustomer',
  internal: 'documentsCategoryInternal',
  other: 'documentsCategoryOther',
} as const satisfies Record<DocumentCategory, keyof TextTable>

/** In the order in which a click steps through them. */
export const DOCUMENT_CATEGORIES = Object.keys(LABELS) as DocumentCategory[]

/** Nothing for a category that another release may have stored. */
export const getDocumentCategoryLabel = (
  category: DocumentCategory | undefined,
  texts: TextTable,
): string | undefined =>
  category && Object.hasOwn(LABELS, category) ? texts[LABELS[category]] : undefined
