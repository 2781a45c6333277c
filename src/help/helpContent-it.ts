/*
 * Joins the Italian section texts into one object and lets buildHelpContent resolve the references
 * between articles, which can lead from one section into another and therefore need all of them at
 * once.
 */
import { buildHelpContent } from './helpContent'
import { addressbook } from './it/addressbook'
import { analytics } from './it/analytics'
import { audit } from './it/audit'
import { cloudsync } from './it/cloudsync'
import { dashboard } from './it/dashboard'
import { data } from './it/data'
import { documents } from './it/documents'
import { estimates } from './it/estimates'
import { insurance } from './it/insurance'
import { invoices } from './it/invoices'
import { moredocs } from './it/moredocs'
import { payments } from './it/payments'
import { pdfEmail } from './it/pdfEmail'
import { settings } from './it/settings'
import { start } from './it/start'
import { subcontractor } from './it/subcontractor'

/**
 * The key 'pdf-email' is also what the texts write in references such as {section:pdf-email}, so
 * renaming it would break those lookups.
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
