/*
 * Brings the Spanish section texts together under their section ids and passes them to
 * buildHelpContent, which adds icons, order and badges that do not depend on the language.
 */
import { addressbook } from './es/addressbook'
import { analytics } from './es/analytics'
import { audit } from './es/audit'
import { cloudsync } from './es/cloudsync'
import { dashboard } from './es/dashboard'
import { data } from './es/data'
import { documents } from './es/documents'
import { estimates } from './es/estimates'
import { insurance } from './es/insurance'
import { invoices } from './es/invoices'
import { moredocs } from './es/moredocs'
import { payments } from './es/payments'
import { pdfEmail } from './es/pdfEmail'
import { settings } from './es/settings'
import { start } from './es/start'
import { subcontractor } from './es/subcontractor'
import { buildHelpContent } from './helpContent'

/**
 * Here 'pdf-email' stands before moredocs and insurance before subcontractor, unlike in the German
 * list. The sections still come out in the same order, because that order is read from
 * SECTION_ICONS.
 */
export const getHelpContent = () =>
  buildHelpContent({
    start,
    dashboard,
    estimates,
    documents,
    invoices,
    payments,
    'pdf-email': pdfEmail,
    moredocs,
    addressbook,
    insurance,
    subcontractor,
    analytics,
    audit,
    settings,
    data,
    cloudsync,
  })
