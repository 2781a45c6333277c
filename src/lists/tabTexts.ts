import { DOCUMENT_TYPE_DEFS } from '../engine/documentTypes'
import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import { type DocumentTab, useNavigation } from '../state/navigation'

export const getTabName = (tab: DocumentTab, t: TextTable) => t[DOCUMENT_TYPE_DEFS[tab].tabLabelKey]

/** The active tab as the header names it. */
export function useTabName(): string {
  const { t } = useI18n()
  const tab = useNavigation((place) => place.activeDocumentTab)
  return getTabName(tab, t)
}

export function useEmptyText(): string {
  const { t } = useI18n()
  return [t.listEmptyPrefix, useTabName(), t.listEmptySuffix].filter(Boolean).join(' ')
}
