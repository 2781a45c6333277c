/*
 * Gathers the English section texts and lets buildHelpContent make the finished help of them. The
 * Dutch help starts from this result too, so a change to an English article also shows there.
 */
import { addressbook } from './en/addressbook'
import { analytics } from './en/analytics'
import { audit } from './en/audit'
import { cloudsync } from './en/cloudsync'
import { dashboard } from './en/dashboard'
import { data } from './en/data'
import { documents } from './en/documents'
import { estimates } from './en/estimates'
import { insurance } from './en/insurance'
import { invoices } from './en/invoices'
import { moredocs } from './en/moredocs'
import { payments } from './en/payments'
import { pdfEmail } from './en/pdfEmail'
import { settings } from './en/settings'
import { start } from './en/start'
import { subcontractor } from './en/subcontractor'
import { buildHelpContent } from './helpContent'

/**
 * The texts are matched by key, not by position: buildHelpContent walks the keys of SECTION_ICONS,
 * so moving a line here does not move a section on the screen.
 */
export const getHelpContent = () =>
  buildHelpContent({
    start,
    dashboard,
    estimates,
    documents,
    invoices,
    payments,
    moredocs,
    'pdf-email': pdfEmail,
    addressbook,
    subcontractor,
    insurance,
    analytics,
    audit,
    settings,
    data,
    cloudsync,
  })
