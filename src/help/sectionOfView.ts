/*
 * Finds the help section that belongs to what is on screen: in the documents view the open tab
 * decides, in the others the view itself.
 */
import type { ActiveView, DocumentTab } from '../state/navigation'
import type { SectionId } from './catalogue'

/** What the user sees is what he wants to read about. */
export const sectionOfView = (view: ActiveView, tab: DocumentTab): SectionId =>
  view === 'documents' ? TAB_SECTIONS[tab] : VIEW_SECTIONS[view]

/**
 * Has no 'documents', since sectionOfView turns to TAB_SECTIONS for that view.
 */
const VIEW_SECTIONS = {
  dashboard: 'dashboard',
  analytics: 'analytics',
  main: 'estimates',
} as const

const TAB_SECTIONS: Record<DocumentTab, SectionId> = {
  kostenvoranschlag: 'documents',
  arbeitsrapport: 'documents',
  subarbeit: 'subcontractor',
  rechnung: 'invoices',
  quittung: 'moredocs',
  mietvertrag: 'moredocs',
}
