/*
 * Fixes which sections the help has, with an icon for each, and notes for some articles the
 * release that brought them. Neither depends on the language, so both stand apart from the texts.
 */
import {
  BookUser,
  Calculator,
  ChartColumn,
  CloudCog,
  Database,
  FolderOpen,
  Handshake,
  History,
  LayoutDashboard,
  type LucideIcon,
  Mail,
  Paperclip,
  ReceiptText,
  Rocket,
  Settings,
  ShieldCheck,
  Wallet,
} from 'lucide-react'

/** The sections in their order; the same in every language. */
export const SECTION_ICONS = {
  start: Rocket,
  dashboard: LayoutDashboard,
  estimates: Calculator,
  documents: FolderOpen,
  invoices: ReceiptText,
  payments: Wallet,
  moredocs: Paperclip,
  'pdf-email': Mail,
  addressbook: BookUser,
  subcontractor: Handshake,
  insurance: ShieldCheck,
  analytics: ChartColumn,
  audit: History,
  settings: Settings,
  data: Database,
  cloudsync: CloudCog,
} satisfies { [id: string]: LucideIcon }

/**
 * Gives the union of the ids and not just `string`, because `satisfies` checks the icons without
 * widening the keys. A new section above is thereby known at once wherever this type is used.
 */
export type SectionId = keyof typeof SECTION_ICONS

/** The release in which the feature of an article came. */
export const ARTICLE_RELEASES: { readonly [articleId: string]: string } = {
  'estimates-techniker-zuweisung': '4.27',
  'estimates-docimport': '4.27',
  'estimates-scanner': '4.25',
  'mietvertrag-autobill': '4.27',
  'moredocs-jobtransfer': '4.27',
  'sub-forward': '4.27',
  'sub-correction': '4.27',
  'analytics-team': '4.27',
  'settings-swiss-hail-currency': '4.27',
}
