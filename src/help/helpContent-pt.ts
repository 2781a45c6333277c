/*
 * Collects the Portuguese section texts and gives them to buildHelpContent, which returns them as
 * sections with icon, title and articles.
 */
import { buildHelpContent } from './helpContent'
import { addressbook } from './pt/addressbook'
import { analytics } from './pt/analytics'
import { audit } from './pt/audit'
import { cloudsync } from './pt/cloudsync'
import { dashboard } from './pt/dashboard'
import { data } from './pt/data'
import { documents } from './pt/documents'
import { estimates } from './pt/estimates'
import { insurance } from './pt/insurance'
import { invoices } from './pt/invoices'
import { moredocs } from './pt/moredocs'
import { payments } from './pt/payments'
import { pdfEmail } from './pt/pdfEmail'
import { settings } from './pt/settings'
import { start } from './pt/start'
import { subcontractor } from './pt/subcontractor'

/**
 * The sections go in together because a text may name an article of another section by its id. An
 * article that exists in German but is missing here would also fail the test that compares the id
 * lists.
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
