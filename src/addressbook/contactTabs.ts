import type { ContactTab } from './contactTab'
import { companyTab, privateTab } from './customers/customerTabs'
import { insurerTab } from './insurers/insurerTab'
import { principalTab } from './partners/principalTab'
import { subcontractorTab } from './partners/subcontractorTab'

/** In the order of the window. */
export const CONTACT_TABS: readonly [ContactTab, ...ContactTab[]] = [
  companyTab,
  privateTab,
  insurerTab,
  subcontractorTab,
  principalTab,
]
