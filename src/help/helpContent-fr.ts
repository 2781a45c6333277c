/*
 * Brings the French section texts together and has buildHelpContent assemble them; nothing but the
 * wording comes from this language.
 */
import { addressbook } from './fr/addressbook'
import { analytics } from './fr/analytics'
import { audit } from './fr/audit'
import { cloudsync } from './fr/cloudsync'
import { dashboard } from './fr/dashboard'
import { data } from './fr/data'
import { documents } from './fr/documents'
import { estimates } from './fr/estimates'
import { insurance } from './fr/insurance'
import { invoices } from './fr/invoices'
import { moredocs } from './fr/moredocs'
import { payments } from './fr/payments'
import { pdfEmail } from './fr/pdfEmail'
import { settings } from './fr/settings'
import { start } from './fr/start'
import { subcontractor } from './fr/subcontractor'
import { buildHelpContent } from './helpContent'

/**
 * A section left out or misspelt here is a type error, since the parameter asks for an entry for
 * each SectionId. The order of the entries has no effect on the order of the sections shown.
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
