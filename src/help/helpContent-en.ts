import { addressbook } from './en/addressbook'
import { analytics } from './en/analytics'
import { audit } from './en/audit'
import { cloudsync } from './en/cloudsync'
import { data } from './en/data'
import { documents } from './en/documents'
import { estimates } from './en/estimates'
import { insurance } from './en/insurance'
import { invoices } from './en/invoices'
import { moredocs } from './en/moredocs'
import { payments } from './en/payments'
import { pdfEmail } from './en/pdfEmail'
import { settings } from './en/settings'
import { subcontractor } from './en/subcontractor'
import { buildHelpContent } from './helpContent'

export const getHelpContent = () =>
  buildHelpContent({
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
