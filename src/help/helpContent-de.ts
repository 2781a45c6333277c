/*
 * Gathers the sixteen German help sections and hands them to buildHelpContent, which turns them
 * into the sections on display. The test takes the article ids of this language as the yardstick
 * for the other ones.
 */
import { addressbook } from './de/addressbook'
import { analytics } from './de/analytics'
import { audit } from './de/audit'
import { cloudsync } from './de/cloudsync'
import { dashboard } from './de/dashboard'
import { data } from './de/data'
import { documents } from './de/documents'
import { estimates } from './de/estimates'
import { insurance } from './de/insurance'
import { invoices } from './de/invoices'
import { moredocs } from './de/moredocs'
import { payments } from './de/payments'
import { pdfEmail } from './de/pdfEmail'
import { settings } from './de/settings'
import { start } from './de/start'
import { subcontractor } from './de/subcontractor'
import { buildHelpContent } from './helpContent'

/**
 * Each call builds the help anew, React elements included. The keys must be the section ids, which
 * is why pdfEmail goes in under the quoted 'pdf-email'.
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
